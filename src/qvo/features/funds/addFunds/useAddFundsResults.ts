/*
 * Translates the outcome of a deposit into finished texts and pushes the result screen with them
 * as route params. showSuccess describes the transfer and its card; showError first reduces the
 * error to a code and an amount, then looks up the matching keys. Both go through open, which adds
 * the bill and rent params of the current route.
 */
import { useTranslation } from 'react-i18next';

import { readPaymentError } from '@qvo/features/makePayment/getErrorState';
import { getCardBrandDisplayText } from '@qvo/features/paymentMethods/formatBrand';
import { router } from '@qvo/navigation/router';
import { Screens } from '@qvo/navigation/types';
import { useTextParams } from '@qvo/navigation/useTextParams';
import { formatDollarAmount } from '@qvo/utils/money';
import { useGetTransactionLimits } from '@qvo/providers/api/hooks/useGetTransactionLimits';

import type { Transfer } from '../transfer/useFundsTransfer';
import { getAddFundsErrorKeys } from './addFundsErrors';

/** The params of the result screen. Its texts arrive filled in. */
export type AddFundsFeedbackParams = Partial<
  Record<
    | 'feedbackType'
    | 'title'
    | 'message'
    | 'cta'
    | 'fromSettings'
    | 'multiBillBillerAccountPublicId'
    | 'rentAmount',
    string
  >
>;

/** Opens the result screen on top of the form. */
export function useAddFundsResults() {
  const { t } = useTranslation('addFunds');
  const { fromSettings, multiBillBillerAccountPublicId, rentAmount } = useTextParams();
  const { depositLimit } = useGetTransactionLimits();

  // The two route values come after the spread, so they override the same names in params.
  const open = (params: AddFundsFeedbackParams) =>
    router.push({
      pathname: Screens.ADD_FUNDS_USER_FEEDBACK,
      params: { ...params, multiBillBillerAccountPublicId, rentAmount },
    });

  const showSuccess = ({ amount, card }: Transfer) =>
    open({
      feedbackType: 'success',
      title: t('modal.successTitle'),
      message: t('modal.successMessage', {
        amount: formatDollarAmount(amount),
        cardBrand: getCardBrandDisplayText(card.brandDisplayText, card.brand),
        cardType: card.cardType,
        lastFourDigits: card.cardMask,
      }),
      cta: t('modalButton'),
      fromSettings,
    });

  // Both arguments are optional because a challenge that cannot start leaves no error to pass; the
  // amount handed over is then 0.
  const showError = (error?: unknown, transferCents = 0) => {
    const { code, amount } = readPaymentError(error, transferCents);
    const keys = getAddFundsErrorKeys(code);
    // Every message gets both paymentAmount and depositLimit, and i18next ignores the one a text
    // does not use. The default button label and the special ones are resolved the same way, from
    // keys.cta.
    open({
      feedbackType: 'error',
      title: t(keys.title),
      message: t(keys.message, { paymentAmount: formatDollarAmount(amount), depositLimit }),
      cta: t(keys.cta),
    });
  };

  return { showSuccess, showError };
}
