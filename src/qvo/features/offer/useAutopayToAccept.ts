/*
 * Tells whether autopay will be on after an offer is accepted, from one of two sources. When a
 * renter moves and the old home's autopay is kept, its current status counts; otherwise the choice
 * stored during the sign-up does. The id of the old home is the switch between them, and both
 * hooks are called on each render with at most one query enabled.
 */
import {
  useGetAccountOnboardingData,
  useGetAutopayStatus,
} from '@qvo/providers/api/codegen/account/account';
import { AutopayStatusStatus } from '@qvo/providers/api/codegen/schemas/autopayStatusStatus';
import { BillerConnectionBillerType } from '@qvo/providers/api/codegen/schemas/billerConnectionBillerType';
import { useConnectionBeingLeft } from '@qvo/providers/api/hooks/useConnectionBeingLeft';
import { useUserOnboardingFlow } from '@qvo/providers/api/hooks/useUserOnboardingFlow';
import { unlessRefused } from '@qvo/providers/api/reads';

/** A move keeps the autopay of the old home, unless that was paid in a portal, which has none. */
function useHomeWithAutopay() {
  const { isRelink } = useUserOnboardingFlow();
  const oldHome = useConnectionBeingLeft();
  const isKept = isRelink && oldHome?.billerType !== BillerConnectionBillerType.ORVA_VOZEZARE;
  // Undefined also when the old home is not known, which sends the caller to the sign-up data.
  return isKept ? oldHome?.billerAccountPublicId : undefined;
}

/** Whether autopay will be on for the rent whose offer is accepted. */
export function useAutopayToAccept({ enabled }: { enabled: boolean }) {
  const billerAccountPublicId = useHomeWithAutopay();
  const isMove = Boolean(billerAccountPublicId);
  // Asked again on every mount, so that a cached status does not settle the question by itself.
  const kept = useGetAutopayStatus(
    { billerAccountPublicId },
    { query: { enabled: enabled && isMove, refetchOnMount: 'always' } },
  );
  const signUp = useGetAccountOnboardingData({
    query: { enabled: enabled && !isMove, refetchOnMount: 'always' },
  });

  // The defaults differ: a kept autopay counts as off until its status says ENABLED, while a
  // sign-up with nothing stored counts as on. `isLoading` follows any fetch, refetches included.
  return {
    autopayEnabled: isMove
      ? kept.data?.status === AutopayStatusStatus.ENABLED
      : (signUp.data?.storedData?.autopayOptOut?.autopay_enabled ?? true),
    isLoading: kept.isFetching || signUp.isFetching,
    reads: isMove ? [kept] : unlessRefused(signUp),
  };
}
