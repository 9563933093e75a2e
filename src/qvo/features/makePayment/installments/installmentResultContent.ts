import type { TFunction } from 'i18next';

import { getCardBrandDisplayText } from '@qvo/features/paymentMethods/formatBrand';
import type { InstallmentChargeResult, WalletCard } from '@qvo/providers/api/codegen/models';
import { formatLocalDateFullMonth } from '@qvo/utils/dates';
import { formatDollarAmount } from '@qvo/utils/money';

import { getInstallmentErrorState } from '../getInstallmentErrorState';

export interface InstallmentOutcome {
  installmentDetails?: InstallmentChargeResult;
  /** What the user set out to pay, in cents. */
  fullPaymentAmount?: number;
  /** What each installment of the charge owed, in cents. They differ after a partial payment. */
  installmentAmounts?: readonly number[];
  card?: WalletCard;
  /** The payment's next charge date, else its due date, as ISO text. */
  nextPaymentDate?: string;
  isPastDue?: boolean;
  isFullyPaid?: boolean;
}

interface InstallmentResultContent {
  kind: 'success' | 'partial' | 'error';
  icon: 'success' | 'warning' | 'error';
  title: string;
  message: string;
  countLine?: string;
  disclaimer?: string;
}

export function getInstallmentResultContent(
  outcome: InstallmentOutcome,
  t: TFunction<'installmentPaymentModal'>,
  tErrors: TFunction<'makePayment'>,
): InstallmentResultContent {
  const { installmentDetails = {}, fullPaymentAmount, card, isFullyPaid, isPastDue } = outcome;
  const {
    failedCharge,
    successfulNumberOfCharge: paid = 0,
    totalNumberOfCharge: total = 0,
  } = installmentDetails;
  const numberOfPaymentsRemaining = total - paid;

  if (!failedCharge) {
    const variant = isFullyPaid ? 'fullyPaid' : 'success';
    const remaining = numberOfPaymentsRemaining
      ? t('paymentsRemaining', { numberOfPaymentsRemaining })
      : undefined;
    return {
      kind: 'success',
      icon: 'success',
      title: t(`title_${variant}`),
      message: t(`message_${variant}`, {
        amount: formatDollarAmount(fullPaymentAmount),
        cardBrand: getCardBrandDisplayText(card?.brandDisplayText, card?.brand),
        cardMask: card?.cardMask,
      }),
      countLine: isFullyPaid ? t('paymentsRemaining_fullyPaid') : remaining,
    };
  }

  if (paid === 0) {
    const { type, title, message } = getInstallmentErrorState(failedCharge.stripeErrorCode ?? '', {
      t: tErrors,
      flow: 'installments',
      paymentAmount: failedCharge.totalAmountCents || fullPaymentAmount,
      nextPaymentDate: formatLocalDateFullMonth(outcome.nextPaymentDate),
    });
    return { kind: 'error', icon: type, title, message };
  }

  const amounts =
    outcome.installmentAmounts?.length === total
      ? outcome.installmentAmounts
      : Array<number>(total).fill(failedCharge.totalAmountCents ?? 0);
  const formatSum = (cents: readonly number[]) =>
    formatDollarAmount(cents.reduce((sum, amount) => sum + amount, 0));
  return {
    kind: 'partial',
    icon: 'warning',
    title: t('title_partialError', { successfulPayments: paid, totalPayments: total }),
    message: t('message_warning', {
      amount: formatSum(amounts.slice(0, paid)),
      cardBrand: getCardBrandDisplayText(undefined, failedCharge.card?.cardBrand),
      cardMask: failedCharge.card?.cardMask,
    }),
    countLine: t('paymentsRemaining_failure', { numberOfPaymentsRemaining }),
    disclaimer: isPastDue
      ? t('failure_pastDue', { amount: formatSum(amounts.slice(paid)) })
      : t('failure'),
  };
}
