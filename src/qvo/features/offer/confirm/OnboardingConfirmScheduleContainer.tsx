/*
 * Decides which confirm page an onboarding user gets: the embedded one, the pay-in-full one
 * through a redirect, or the standard one. On the standard page, accepting the offer leads to a
 * screen chosen by the biller type and completes onboarding.
 */
import { useOnboardingNavigation } from '@qvo/navigation/onboarding/onboardingNavigation';
import { Redirect } from '@qvo/navigation/Redirect';
import { router } from '@qvo/navigation/router';
import { useOnboardingScreens } from '@qvo/navigation/useOnboardingScreens';
import { PageNotLoaded } from '@qvo/providers/api/NotLoaded';
import { BillerConnectionBillerType } from '@qvo/providers/api/codegen/schemas/billerConnectionBillerType';
import { useIsPifUser } from '@qvo/providers/api/hooks/useIsPifUser';
import { useEmbed } from '@qvo/providers/embed/EmbedProvider';

import { EmbedOnboardingConfirmSchedulePageContainer } from './EmbedOnboardingConfirmSchedulePageContainer';
import { ConfirmSchedulePageContainer } from '../ConfirmSchedulePageContainer';

export function OnboardingConfirmScheduleContainer() {
  const { completeOnboarding } = useOnboardingNavigation();
  const screens = useOnboardingScreens();
  const { isEmbed } = useEmbed();
  // The embedded page does not use this answer, so the read is switched off there. The hook itself
  // still has to run before the returns below.
  const pif = useIsPifUser({ enabled: !isEmbed });
  // Replacing the screen keeps the back action from returning to an offer that is already
  // accepted. The move does not wait for completeOnboarding.
  const proceed = (billerType: BillerConnectionBillerType | undefined) => {
    router.replace(
      billerType === BillerConnectionBillerType.ORVA_VOZEZARE
        ? screens.ONBOARDING_ORVA_VOZEZARE_HOW_IT_WORKS
        : screens.ONBOARDING_READY_TO_GO,
    );
    void completeOnboarding();
  };

  // This has to come before the isReady test, since in an embed the read behind it is switched
  // off.
  if (isEmbed) return <EmbedOnboardingConfirmSchedulePageContainer />;
  // Paying in full needs other agreements. Until the offer is read, every renter is sent here.
  if (!pif.isReady) {
    return (
      <PageNotLoaded
        reads={pif.reads}
        refused={<Redirect href={screens.ONBOARDING_TECH_ISSUE} />}
      />
    );
  }
  if (pif.isPif) return <Redirect href={screens.ONBOARDING_PIF_ACCEPT_OFFER} />;
  return (
    <ConfirmSchedulePageContainer
      onAcceptOfferSuccess={proceed}
      onChangeCardClicked={() => router.push(screens.ONBOARDING_CHANGE_CARD)}
    />
  );
}
