import { EmbedOnboardingConfirmSchedulePageContainer } from '@qvo/features/embed/EmbedOnboardingConfirmSchedulePageContainer';
import { useOnboardingNavigation } from '@qvo/navigation/onboarding/onboardingNavigation';
import { router } from '@qvo/navigation/router';
import { useOnboardingScreens } from '@qvo/navigation/useOnboardingScreens';
import { BillerConnectionBillerType } from '@qvo/providers/api/codegen/schemas/billerConnectionBillerType';
import { useEmbed } from '@qvo/providers/embed/EmbedProvider';

import { ConfirmSchedulePageContainer } from '../ConfirmSchedulePageContainer';

export function OnboardingConfirmScheduleContainer() {
  const { completeOnboarding } = useOnboardingNavigation();
  const screens = useOnboardingScreens();
  const proceed = (billerType: BillerConnectionBillerType | undefined) => {
    router.replace(
      billerType === BillerConnectionBillerType.ORVA_VOZEZARE
        ? screens.ONBOARDING_ORVA_VOZEZARE_HOW_IT_WORKS
        : screens.ONBOARDING_READY_TO_GO,
    );
    void completeOnboarding();
  };

  if (useEmbed().isEmbed) return <EmbedOnboardingConfirmSchedulePageContainer />;
  return (
    <ConfirmSchedulePageContainer
      onAcceptOfferSuccess={proceed}
      onChangeCardClicked={() => router.push(screens.ONBOARDING_CHANGE_CARD)}
    />
  );
}
