import { useNavigation } from 'expo-router';

import type { MmfEnforcementStatus } from '@qvo/providers/api/codegen/models';
import { useChargeOutstandingMmfs } from '@qvo/providers/api/codegen/payments/payments';
import { useAccount } from '@qvo/providers/api/hooks/useAccount';
import { useBillStatus } from '@qvo/providers/api/hooks/useBillStatus';
import { useInvalidatePaymentQueries } from '@qvo/providers/api/hooks/useInvalidatePaymentQueries';
import { usePaymentLock, WENT_THROUGH } from '@qvo/providers/api/hooks/usePaymentLock';
import type { Read } from '@qvo/providers/api/reads';

import { useIsActiveAgain } from './useIsActiveAgain';
import { useKeepActive } from './useKeepActive';

interface Options {
  owedFees: Read<MmfEnforcementStatus>;
  onError: () => void;
}

/** Reactivates an account that owes no membership fees. The request would charge any it does owe. */
export function useReactivateAccount({ owedFees, onError }: Options) {
  // This screen's own route: the user may have switched tabs by the time the charge is done.
  const navigation = useNavigation<{ setParams: (params: Record<string, string>) => void }>();
  const { billerAccountPublicId } = useAccount();
  const { currentBpDate, billTransactionId } = useBillStatus();
  const { mutateAsync } = useChargeOutstandingMmfs();
  const invalidatePaymentQueries = useInvalidatePaymentQueries({
    billerAccountPublicId,
    overrideBpMonth: currentBpDate,
    billTransactionId,
  });
  const keepActive = useKeepActive();
  const readBack = useIsActiveAgain();
  const lock = usePaymentLock({ key: `payment:${billerAccountPublicId}`, terms: [owedFees] });

  const attemptReactivation = () =>
    lock.run(async (send) => {
      // The card names these fees and leads to their payment.
      if (owedFees.data?.unpaidMmfCount) return false;

      const reply = await send(
        () => mutateAsync({ data: { paymentIds: [] }, params: { attemptReactivation: true } }),
        { readBack },
      ).catch(() => undefined);

      if (reply === WENT_THROUGH || reply?.isSuccess) {
        // Home ignores the parameter while the account still reads as deactivated.
        await invalidatePaymentQueries();
        keepActive();
        navigation.setParams({ showMembershipReactivated: 'true' });
      } else {
        onError();
      }
      return false;
    });

  return { attemptReactivation, isReactivating: lock.isBusy };
}
