import { renderHomeButton } from '@qvo/navigation/headers/OwnProductButton';
import { renderDefaultBackHeader } from '@qvo/navigation/headers/renderDefaultBackHeader';
import { useOnboardingNavigation } from '@qvo/navigation/onboarding/onboardingNavigation';
import { router } from '@qvo/navigation/router';
import { Screens } from '@qvo/navigation/types';
import { useHardwareBack } from '@qvo/navigation/useHardwareBack';
import { useBillsOnboarding } from '@qvo/providers/api/hooks/useBillsOnboarding';
import { PersistKey, usePersistentState } from '@qvo/utils/storage/usePersistentState';

/** Leads back to the providers, unless a biller's own link or page has settled the choice. */
export function ChangeProviderButton() {
  const { currentStep } = useOnboardingNavigation();
  const { billerId, isInBillsEmbedOnboarding } = useBillsOnboarding();
  const [isFromLink, , , isLoading] = usePersistentState({
    key: PersistKey.BILLS_ONBOARDING_AFFILIATE_SOURCED,
  });
  const isPicked = Boolean(billerId) && !isLoading && !isFromLink && !isInBillsEmbedOnboarding;

  const changeProvider = () => {
    // A customer who adds another bill picked it in the bills tab.
    if (currentStep) router.dismissTo(Screens.ONBOARDING_BILLS_SELECT_PROVIDER);
    else router.back();
  };
  useHardwareBack(changeProvider, isPicked);

  return isPicked
    ? renderDefaultBackHeader({ canGoBack: true, onBack: changeProvider })
    : renderHomeButton();
}
