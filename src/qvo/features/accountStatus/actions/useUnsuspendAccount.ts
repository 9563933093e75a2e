/*
 * Sends the request that lifts a suspension, then refreshes the account, payment status and bill
 * before it reports success. A lost response is not taken as a failure until the account has been
 * read again.
 */
import { useBusyUntilAway } from '@qvo/navigation/useBusyUntilAway';
import {
  getGetAccountQueryKey,
  useUnsuspendAccount as useUnsuspendRequest,
} from '@qvo/providers/api/codegen/account/account';
import { getGetBillQueryKey } from '@qvo/providers/api/codegen/bills/bills';
import { getPaymentStatusQueryKey } from '@qvo/providers/api/codegen/payments/payments';
import { useAccount } from '@qvo/providers/api/hooks/useAccount';
import { useInvalidateQueryPrefixes } from '@qvo/providers/api/hooks/useInvalidateQueryPrefixes';
import { isResponseLost } from '@qvo/providers/api/hooks/usePaymentLock';

import { useIsActiveAgain } from './useIsActiveAgain';
import { useKeepActive } from './useKeepActive';

interface Callbacks {
  onSuccess: () => void;
  onError: (error: unknown) => void;
}

export function useUnsuspendAccount() {
  const { billerAccountPublicId = '' } = useAccount();
  const invalidateQueryPrefixes = useInvalidateQueryPrefixes();
  const isActiveAgain = useIsActiveAgain();
  const keepActive = useKeepActive();
  const { mutateAsync, isError } = useUnsuspendRequest();
  const { isBusy, run } = useBusyUntilAway();

  const unsuspendAccount = ({ onSuccess, onError }: Callbacks) =>
    run(async () => {
      const pathParams = { billerAccountPublicId };
      try {
        await mutateAsync({ pathParams });
      } catch (error) {
        // An error that the server did answer with goes straight to onError. Only a lost response
        // leaves the outcome open, and a failed read after it counts as not gone through.
        const wentThrough = isResponseLost(error) && (await isActiveAgain().catch(() => false));
        if (!wentThrough) {
          onError(error);
          return false;
        }
      }
      // The success sheet belongs to the page that only an active account shows.
      await invalidateQueryPrefixes([
        getGetAccountQueryKey(),
        getPaymentStatusQueryKey(pathParams),
        getGetBillQueryKey(pathParams),
      ]);
      // Has to follow the invalidation, because it patches the queries whose refetch has just
      // failed.
      keepActive();
      onSuccess();
      return false;
    });

  // isError describes the request alone, so it is also true after a lost response that proved to
  // have gone through.
  return { unsuspendAccount, isUnsuspending: isBusy, isError };
}
