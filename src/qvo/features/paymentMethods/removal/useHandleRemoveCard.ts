/*
 * Deletes one wallet card on the server, logs whether that worked, and starts a refresh of the
 * cached card queries. The handler reads only the id of the card it is given. A failure is reduced
 * to one of two reasons for the log and then thrown on, so the caller has to catch it and decide
 * what the user sees.
 */
import { AnalyticsV2 } from '@varno/analytics';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import type { WalletCard } from '@qvo/providers/api/codegen/models';
import { ResponseErrorCode } from '@qvo/providers/api/codegen/schemas/responseErrorCode';
import { useDeleteCard } from '@qvo/providers/api/codegen/wallet/wallet';
import { OrvaError } from '@qvo/providers/api/errors';
import { useInvalidateCardQueries } from '@qvo/providers/api/hooks/useInvalidateCardQueries';
import { isResponseLost } from '@qvo/providers/api/hooks/usePaymentLock';

const { RemoveBackupCardSubmittedAnalyticsEvent } = AnalyticsV2.MultiCardsEvents;

export const RemoveCardFailureReason = Object.freeze({
  RATE_LIMIT: 'RATE_LIMIT',
  GENERIC: 'GENERIC',
});

/**
 * Anything that is not an OrvaError with this one code, including values that are not errors at
 * all, counts as GENERIC.
 */
export const getRemoveCardFailureReason = (error: unknown) =>
  error instanceof OrvaError && error.code === ResponseErrorCode.G20002
    ? RemoveCardFailureReason.RATE_LIMIT
    : RemoveCardFailureReason.GENERIC;

export function useHandleRemoveCard() {
  const { logEvent } = useAnalytics();
  const { mutateAsync: deleteCard } = useDeleteCard();
  const invalidate = useInvalidateCardQueries();

  /** Resolves once the server has removed the card, without waiting for the refetched list. */
  const handleRemoveCard = async ({ paymentMethodId }: WalletCard) => {
    if (!paymentMethodId) return;
    try {
      await deleteCard({ pathParams: { paymentMethodId } });
    } catch (error) {
      const errorCode = getRemoveCardFailureReason(error);
      void logEvent(RemoveBackupCardSubmittedAnalyticsEvent({ isSuccess: false, errorCode }));
      // The server may have removed the card anyway.
      if (isResponseLost(error)) void invalidate();
      // Thrown again so that an awaiting caller sees the failure and the success event below is
      // not reached.
      throw error;
    }
    void logEvent(RemoveBackupCardSubmittedAnalyticsEvent({ isSuccess: true }));
    void invalidate();
  };

  return { handleRemoveCard };
}
