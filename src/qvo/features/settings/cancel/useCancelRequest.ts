import { Analytics } from '@varno/analytics';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { useCommonModal } from '@qvo/design-system/sheets/ModalProvider';
import {
  getGetAccountQueryKey,
  useCancelAccount,
} from '@qvo/providers/api/codegen/account/account';
import {
  getGetBillQueryKey,
  getGetBillStatusesQueryKey,
} from '@qvo/providers/api/codegen/bills/bills';
import {
  getGetOutstandingBalanceQueryKey,
  getPaymentStatusQueryKey,
} from '@qvo/providers/api/codegen/payments/payments';
import { ProductConnectionStatus } from '@qvo/providers/api/codegen/schemas/productConnectionStatus';
import { ResponseErrorCode } from '@qvo/providers/api/codegen/schemas/responseErrorCode';
import { OrvaError } from '@qvo/providers/api/errors';
import { useAccountReadBack } from '@qvo/providers/api/hooks/useAccountReadBack';
import { isMultiBillPaymentStatusKey } from '@qvo/providers/api/hooks/useInvalidateMultiBillQueries';
import { useInvalidateQueryPrefixes } from '@qvo/providers/api/hooks/useInvalidateQueryPrefixes';
import { getLogger } from '@qvo/utils/logger';
import { useSingleFlight } from '@qvo/utils/useSingleFlight';

const { Events } = Analytics;

const logger = getLogger('useCancelMembership');

interface Options {
  billerAccountPublicId: string | undefined;
  refetchAccount: () => Promise<unknown>;
  closeConfirmation: () => void;
  onCanceled: () => void;
  onRateLimited: () => void;
}

/** Cancels the membership and refreshes what that changes. */
export function useCancelRequest({
  billerAccountPublicId,
  refetchAccount,
  closeConfirmation,
  onCanceled,
  onRateLimited,
}: Options) {
  const { logEvent } = useAnalytics();
  const { openErrorModal } = useCommonModal();
  const invalidate = useInvalidateQueryPrefixes();
  const readBack = useAccountReadBack();
  const { mutateAsync: cancelAccount, isPending } = useCancelAccount();

  const refresh = async () => {
    const bill = { billerAccountPublicId: billerAccountPublicId ?? '' };
    await invalidate(
      [
        getGetBillStatusesQueryKey(),
        getGetBillQueryKey(bill),
        getPaymentStatusQueryKey(bill),
        getGetOutstandingBalanceQueryKey(),
        getGetAccountQueryKey(),
      ],
      isMultiBillPaymentStatusKey,
    );
    await refetchAccount();
  };

  const cancel = useSingleFlight(async () => {
    void logEvent(Events.SETTINGS_CANCEL_CONTINUE_TO_CANCEL_CLCKD);
    try {
      await cancelAccount({ data: {} }).finally(closeConfirmation);
    } catch (error) {
      const wentThrough = await readBack(
        error,
        ({ productConnections }) =>
          productConnections?.find(
            ({ billerConnection }) =>
              billerConnection?.billerAccountPublicId === billerAccountPublicId,
          )?.status === ProductConnectionStatus.CANCELED,
      );
      if (!wentThrough) {
        logger.error('cancelAccount - onError', undefined, error);
        void logEvent(Events.CANCEL_MEMBERSHIP_FAILURE);
        const isRateLimited = error instanceof OrvaError && error.code === ResponseErrorCode.G20002;
        return isRateLimited ? onRateLimited() : openErrorModal();
      }
    }
    void logEvent(Events.CANCEL_MEMBERSHIP_SUCCESS);
    // The membership is canceled whether or not the refresh works.
    await refresh().catch((error) =>
      logger.error('Refresh after canceling failed', undefined, error),
    );
    onCanceled();
  });

  return { cancel, isPending };
}
