/*
 * Connects the approval page to the customer's biller account and offer, and decides where the
 * sign-up goes next. Continuing sends the funnel event on the side and then pushes one of two
 * screens, depending on whether the customer is in the OA sign-up.
 */
import { useOnboardingFunnelEvents } from '@qvo/analytics/funnel/useOnboardingFunnelEvents';
import { FullScreenLoadingSpinner } from '@qvo/design-system/buttons/FullScreenLoadingSpinner';
import { ApprovedPage } from '@qvo/features/billConnect/ApprovedPage';
import { router } from '@qvo/navigation/router';
import { useBusyUntilAway } from '@qvo/navigation/useBusyUntilAway';
import { useOnboardingScreens } from '@qvo/navigation/useOnboardingScreens';
import { useBillsOnboarding } from '@qvo/providers/api/hooks/useBillsOnboarding';
import { useMultiBillAccount } from '@qvo/providers/api/hooks/useMultiBillAccount';
import { getLogger } from '@qvo/utils/logger';

const logger = getLogger('BillsApprovedContainer');

export function BillsApprovedContainer() {
  const screens = useOnboardingScreens();
  const { isInBillsOaOnboarding } = useBillsOnboarding();
  const { billerAccountPublicId, offerId } = useMultiBillAccount();
  const { trackCustomerAcceptedLoan } = useOnboardingFunnelEvents({ resolveBillAmount: true });
  const { run } = useBusyUntilAway();

  const goOn = () =>
    run(async () => {
      // Not awaited, so a slow tracking call cannot hold back the navigation. The catch turns a
      // rejection into a warning, since nothing else handles this promise.
      trackCustomerAcceptedLoan().catch((error) =>
        logger.warn('The approval was not tracked', undefined, error),
      );
      router.push(
        isInBillsOaOnboarding
          ? screens.ONBOARDING_BILLS_HOW_SPLITTING_WORKS
          : screens.ONBOARDING_BILLS_CUSTOMIZE_SCHEDULE,
      );
      return true;
    });

  // The page cannot do without the account ID. A missing offerId does not hold it back and is
  // passed on as it is.
  if (!billerAccountPublicId)
    return <FullScreenLoadingSpinner testID="approved-screen-loading-spinner" />;
  return (
    <ApprovedPage
      billerAccountPublicId={billerAccountPublicId}
      offerId={offerId}
      onContinue={goOn}
      testID="onboarding-bills-approved-screen"
    />
  );
}
