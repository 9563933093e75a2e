/*
 * Runs a withdrawal from the press to the message about its end. `withdraw` takes the shared lock,
 * checks where needed that the card can receive payouts, and sends the request through `prepare`,
 * which lets a lost response be settled from the wallet. Success and failure both become a
 * `WithdrawalResult`, shown by the form if it is still focused and by a separate page if not.
 * `transferFunds` turns errors into results instead of throwing.
 */
import { Analytics } from '@varno/analytics';
import { useNavigation } from 'expo-router';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { ObjectType } from '@qvo/analytics/eventValues';
import type { UserFeedbackType } from '@qvo/design-system/sheets/UserFeedbackIcon';
import {
  EARLIER_PAID,
  readPaymentError,
  UNCONFIRMED,
} from '@qvo/features/makePayment/getErrorState';
import { isDefaultCard } from '@qvo/features/paymentMethods/cardRank';
import { getCardBrandDisplayText } from '@qvo/features/paymentMethods/formatBrand';
import { router } from '@qvo/navigation/router';
import { Screens } from '@qvo/navigation/types';
import { useStayOnScreen } from '@qvo/navigation/useStayOnScreen';
import { ResponseErrorCode } from '@qvo/providers/api/codegen/schemas/responseErrorCode';
import {
  useGetStripeConnectStatus,
  useWithdrawFunds,
} from '@qvo/providers/api/codegen/wallet/wallet';
import type { SendPayment } from '@qvo/providers/api/hooks/usePaymentLock';
import { useReadNow } from '@qvo/providers/api/hooks/useReadNow';
import { formatDollarAmount } from '@qvo/utils/money';
import { useGetTransactionLimits } from '@qvo/providers/api/hooks/useGetTransactionLimits';

import { toErrorProperties } from '../transfer/errorCode';
import { useFundsTransfer, type Transfer } from '../transfer/useFundsTransfer';
import { useRefreshWallet } from '../transfer/useRefreshWallet';
import type { TransferCard } from '../transfer/useTransferCard';

/**
 * The texts are already translated and filled in, so the same object can serve the form or travel
 * as route parameters.
 */
interface WithdrawalResult {
  type: UserFeedbackType;
  title: string;
  message: string;
  ctaText: string;
}

/** `key` starts the keys of the title and the message below `modal`. */
const errorsByCode = new Map<string, { type: UserFeedbackType; key: string }>([
  [UNCONFIRMED, { type: 'warning', key: 'unconfirmed' }],
  [EARLIER_PAID, { type: 'warning', key: 'earlierPaid' }],
  [ResponseErrorCode.G20002, { type: 'warning', key: 'rateLimit' }],
  [ResponseErrorCode.W30012, { type: 'error', key: 'newCard' }],
  [ResponseErrorCode.W30013, { type: 'warning', key: 'limitReached' }],
  [ResponseErrorCode.W30015, { type: 'warning', key: 'withdrawalInProgress' }],
]);
/**
 * Also covers failures without a code, such as a missing card or one that is not set up for
 * payouts.
 */
const UNKNOWN_ERROR = { type: 'error', key: 'unknownError' } as const;

/** Sends a withdrawal and says how it ended. */
export function useWithdrawal(
  { card, isSelectable, paymentMethodId }: TransferCard,
  onResult: () => void,
) {
  const { t } = useTranslation('withdrawFunds');
  const navigation = useNavigation();
  const { logEvent } = useAnalytics();
  const { withdrawalLimit } = useGetTransactionLimits();
  const { mutateAsync: withdrawFunds } = useWithdrawFunds();
  const readNow = useReadNow();
  const refreshWallet = useRefreshWallet();
  const { funds, lock, prepare } = useFundsTransfer('withdrawal');
  const [result, setResult] = useState<WithdrawalResult>();
  // Keeps the user here for as long as the lock asks for it, so that Back does not hide a request
  // whose end is unknown.
  useStayOnScreen(lock.holdsScreen);

  // The server can only tell whether the default card is set up to receive payouts.
  const needsConnectCheck = !isSelectable || !card || isDefaultCard(card);
  // Read ahead of the press, so the answer is usually there by then. It stays off without a card
  // id or where the check does not apply.
  const connection = useGetStripeConnectStatus(
    { paymentMethodId: card?.paymentMethodId },
    { query: { enabled: needsConnectCheck && Boolean(card?.paymentMethodId) } },
  );

  // The amount in the message comes from `readPaymentError`, not straight from the argument, which
  // is 0 when nothing was sent.
  const describeError = (error?: unknown, transferCents = 0): WithdrawalResult => {
    const { code, amount } = readPaymentError(error, transferCents);
    const { type, key } = errorsByCode.get(code) ?? UNKNOWN_ERROR;
    return {
      type,
      title: t(`modal.${key}Title`),
      message: t(`modal.${key}Message`, {
        withdrawalLimit,
        paymentAmount: formatDollarAmount(amount),
      }),
      ctaText: t('errorModalButton'),
    };
  };

  const describeSuccess = ({ amount, card: to }: Transfer): WithdrawalResult => ({
    type: 'success',
    title: t('modal.successTitle'),
    message: t('modal.successMessage', {
      amount: formatDollarAmount(amount, { showCents: false }),
      cardBrand: getCardBrandDisplayText(to.brandDisplayText, to.brand),
      lastFourDigits: to.cardMask,
    }),
    ctaText: t('modalButton'),
  });

  // The lock's `send` gets the request together with its `attempt`. Calling `withdrawFunds`
  // directly would skip the wallet read before it and the comparison after a lost response.
  const transferFunds = async (amount: number, send: SendPayment): Promise<WithdrawalResult> => {
    if (!card) return describeError();
    const transfer = { amount, card };
    const { attempt, sendRequest } = prepare(transfer, () =>
      withdrawFunds({ data: { amount, paymentMethodId } }),
    );
    try {
      await send(sendRequest, attempt);
      void logEvent(Analytics.Events.WITHDRAW_FUNDS_SUCCESS);
      return describeSuccess(transfer);
    } catch (error) {
      void logEvent(Analytics.Events.WITHDRAW_FUNDS_ERROR, toErrorProperties(error));
      return describeError(error, amount);
    } finally {
      // Runs after a failure as well, since the money may have moved although an error came back.
      // It is not awaited, so the result does not wait for the refetch.
      void refreshWallet();
    }
  };

  const withdraw = (amount: number) =>
    lock.run(async (send) => {
      void logEvent(Analytics.Events.WITHDRAW_FUNDS_CLICKED, {
        object_name: ObjectType.PRIMARY_CTA,
      });
      // Comes before the request, so a card that cannot receive payouts never gets as far as a
      // withdrawal.
      if (needsConnectCheck && card) {
        // Without an answer the withdrawal ends here and sets no result of its own. Going on would
        // mean sending money without knowing whether the card can take it.
        const known = await readNow(connection);
        if (!known) return false;
        if (!known[0].isStripeConnectSetup) {
          setResult(describeError());
          onResult();
          return false;
        }
      }
      const ended = await transferFunds(amount, send);
      // Asked only after the request has ended, because the user may have left in the meantime.
      // Setting the result on a form out of sight would leave them without an answer.
      if (navigation.isFocused()) {
        setResult(ended);
        onResult();
      } else {
        // Whoever has left the form gets the page that also shows how a deposit ended.
        const { type: feedbackType, title, message, ctaText: cta } = ended;
        const params = { feedbackType, title, message, cta };
        router.push({ pathname: Screens.ADD_FUNDS_USER_FEEDBACK, params });
      }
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
