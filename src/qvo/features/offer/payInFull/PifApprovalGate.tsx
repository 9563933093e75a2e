/*
 * Decides whether a user sees the pay-in-full approval page, goes straight to adding a card, or is
 * sent to the tech issue screen for want of an offer.
 */
import { FullScreenLoadingSpinner } from '@qvo/design-system/buttons/FullScreenLoadingSpinner';
import { Redirect } from '@qvo/navigation/Redirect';
import { useOnboardingScreens } from '@qvo/navigation/useOnboardingScreens';
import { PageNotLoaded } from '@qvo/providers/api/NotLoaded';
import { useAccount } from '@qvo/providers/api/hooks/useAccount';
import { useIsPifUser } from '@qvo/providers/api/hooks/useIsPifUser';

import { PifApprovalContainer } from './PifApprovalContainer';

/** Users with a credit line skip straight to adding a card. */
export function PifApprovalGate() {
  const { ONBOARDING_ADD_CARD, ONBOARDING_TECH_ISSUE } = useOnboardingScreens();
  const { offerId, isFetched, isFetching } = useAccount();
  const pif = useIsPifUser();

  // The missing offer counts as final only when a fetch has completed and none is running. During
  // a refetch the spinner below shows instead, so an offer that is about to arrive isn't cut off
  // by the redirect.
  if (!offerId && isFetched && !isFetching) return <Redirect href={ONBOARDING_TECH_ISSUE} />;
  if (!offerId) return <FullScreenLoadingSpinner testID="pif-approval-gate-loading-spinner" />;
  if (!pif.isReady) return <PageNotLoaded reads={pif.reads} />;
  return pif.isPif ? <PifApprovalContainer /> : <Redirect href={ONBOARDING_ADD_CARD} />;
}
