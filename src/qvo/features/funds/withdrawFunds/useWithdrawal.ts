import { Analytics } from '@varno/analytics';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { ObjectType } from '@qvo/analytics/eventValues';
import type { UserFeedbackType } from '@qvo/design-system/sheets/UserFeedbackIcon';
import { isDefaultCard } from '@qvo/features/paymentMethods/cardRank';
import { getCardBrandDisplayText } from '@qvo/features/paymentMethods/formatBrand';
import { useStayOnScreen } from '@qvo/navigation/useStayOnScreen';
import { ResponseErrorCode } from '@qvo/providers/api/codegen/schemas/responseErrorCode';
import {
  useGetStripeConnectStatus,
  useWithdrawFunds,
} from '@qvo/providers/api/codegen/wallet/wallet';
import type { SendPayment } from '@qvo/providers/api/hooks/usePaymentLock';
import { useReadNow } from '@qvo/providers/api/hooks/useReadNow';
import { formatDollarAmount } from '@qvo/utils/money';

import { getErrorCode, toErrorProperties } from '../transfer/errorCode';
import { useFundsTransfer, type Transfer } from '../transfer/useFundsTransfer';
import { useRefreshWallet } from '../transfer/useRefreshWallet';
import type { TransferCard } from '../transfer/useTransferCard';
import { useGetTransactionLimits } from '../useGetTransactionLimits';

interface WithdrawalResult {
  type: UserFeedbackType;
  title: string;
  message: string;
  ctaText: string;
}

/** `key` starts the keys of the title and the message below `modal`. */
const errorsByCode = new Map<string | undefined, { type: UserFeedbackType; key: string }>([
  [ResponseErrorCode.G20002, { type: 'warning', key: 'rateLimit' }],
  [ResponseErrorCode.W30012, { type: 'error', key: 'newCard' }],
  [ResponseErrorCode.W30013, { type: 'warning', key: 'limitReached' }],
  [ResponseErrorCode.W30015, { type: 'warning', key: 'withdrawalInProgress' }],
]);
const UNKNOWN_ERROR = { type: 'error', key: 'unknownError' } as const;

/** Sends a withdrawal and says how it ended. */
export function useWithdrawal(
  { card, isSelectable, paymentMethodId }: TransferCard,
  onResult: () => void,
) {
  const { t } = useTranslation('withdrawFunds');
  const { logEvent } = useAnalytics();
  const { withdrawalLimit } = useGetTransactionLimits();
  const { mutateAsync: withdrawFunds } = useWithdrawFunds();
  const readNow = useReadNow();
  const refreshWallet = useRefreshWallet();
  const { funds, lock, ...transfer } = useFundsTransfer('withdrawal');
  const [result, setResult] = useState<WithdrawalResult>();
  useStayOnScreen(lock.holdsScreen);

  // The server can only tell whether the default card is set up to receive payouts.
  const needsConnectCheck = !isSelectable || !card || isDefaultCard(card);
  const connection = useGetStripeConnectStatus(
    { paymentMethodId: card?.paymentMethodId },
    { query: { enabled: needsConnectCheck && Boolean(card?.paymentMethodId) } },
  );

  const describeError = (code?: string): WithdrawalResult => {
    const { type, key } = errorsByCode.get(code) ?? UNKNOWN_ERROR;
    return {
      type,
      title: t(`modal.${key}Title`),
      message: t(`modal.${key}Message`, { withdrawalLimit }),
      ctaText: t('errorModalButton'),
    };
  };

  const describeSuccess = (sent: Transfer): WithdrawalResult => ({
    type: 'success',
    title: t('modal.successTitle'),
    message: t('modal.successMessage', {
      amount: formatDollarAmount(sent.amount, { showCents: false }),
      cardBrand: getCardBrandDisplayText(sent.card.brandDisplayText, sent.card.brand),
      lastFourDigits: sent.card.cardMask,
    }),
    ctaText: t('modalButton'),
  });

  const attempt = async (amount: number, send: SendPayment): Promise<WithdrawalResult> => {
    if (!card) return describeError();
    try {
      await send(async () => {
        await transfer.begin({ amount, card });
        return withdrawFunds({ data: { amount, paymentMethodId } });
      });
    } catch (error) {
      void logEvent(Analytics.Events.WITHDRAW_FUNDS_ERROR, toErrorProperties(error));
      transfer.settle(error);
      return describeError(getErrorCode(error));
    }
    void logEvent(Analytics.Events.WITHDRAW_FUNDS_SUCCESS);
    void refreshWallet();
    return describeSuccess(transfer.settle() ?? { amount, card });
  };

  const withdraw = (amount: number) =>
    lock.run(async (send) => {
      void logEvent(Analytics.Events.WITHDRAW_FUNDS_CLICKED, {
        object_name: ObjectType.PRIMARY_CTA,
      });
      if (needsConnectCheck && card) {
        const known = await readNow(connection);
        if (!known) return false;
        if (!known[0].isStripeConnectSetup) {
          setResult(describeError());
          onResult();
          return false;
        }
      }
      setResult(await attempt(amount, send));
      onResult();
      return false;
    });

  return {
    funds,
    withdraw,
    result,
    isWithdrawing: lock.isBusy,
    isReady: !connection.isLoading,
  };
}
