/*
 * Picks the texts and icon for the result of charging installments. Without a failed charge the
 * result is a success; a failure before any charge went through is an error, and one after some
 * had succeeded is partial. The counts come from the server's result, but the amounts of a partial
 * result are summed from `installments`, which must be in the order of charging.
 */
import type { TFunction } from 'i18next';

import { getCardBrandDisplayText } from '@qvo/features/paymentMethods/formatBrand';
import type {
  InstallmentChargeResult,
  PaymentStatusFull,
  WalletCard,
} from '@qvo/providers/api/codegen/models';
import { formatLocalDateFullMonth } from '@qvo/utils/dates';
import { formatDollarAmount } from '@qvo/utils/money';
import { getAmountOwed } from '@qvo/utils/payments/getAmountOwed';
import { getNextChargeDate } from '@qvo/utils/payments/getNextChargeDate';
import { isDue } from '@qvo/utils/payments/installments';

import { withoutApproval } from '../getErrorState';
import { getInstallmentErrorState } from '../getInstallmentErrorState';

export interface InstallmentOutcome {
  installmentDetails?: InstallmentChargeResult;
  /** What the user set out to pay, in cents. */
  fullPaymentAmount?: number;
  /** What the charge was for, as it was before. */
  installments?: readonly PaymentStatusFull[];
  card?: WalletCard;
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
  const { installmentDetails = {}, fullPaymentAmount, installments = [], card } = outcome;
  const {
    failedCharge,
    successfulNumberOfCharge: paid = 0,
    totalNumberOfCharge: total = 0,
  } = installmentDetails;
  // With a total of 4 and 1 paid, 3 remain. At 0 the success branch has no remaining line, unless
  // `isFullyPaid` supplies its own.
  const numberOfPaymentsRemaining = total - paid;

  if (!failedCharge) {
    const variant = outcome.isFullyPaid ? 'fullyPaid' : 'success';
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
      countLine: outcome.isFullyPaid ? t('paymentsRemaining_fullyPaid') : remaining,
    };
  }

  // Nothing was charged, so the first installment supplies the date. Since the flow isn't
  // `payNow`, code `G20000` gets its scheduled text when that date is present. A failed amount of
  // 0 is replaced by the full amount.
  if (paid === 0) {
    const [next] = installments;
    const { type, title, message } = getInstallmentErrorState(
      withoutApproval(failedCharge.stripeErrorCode ?? ''),
      {
        t: tErrors,
        flow: 'installments',
        paymentAmount: failedCharge.totalAmountCents || fullPaymentAmount,
        nextPaymentDate: formatLocalDateFullMonth(next?.nextChargeDate && getNextChargeDate(next)),
      },
    );
    return { kind: 'error', icon: type, title, message };
  }

  // The first `paid` rows count as the charged ones. With 5 installments and 2 paid, `slice(0, 2)`
  // gives the amount that went through and `slice(2)` the rest, of which only the rows already due
  // enter the past-due amount.
  const overdue = installments.slice(paid).filter(({ dueDate }) => isDue(dueDate));
  return {
    kind: 'partial',
    icon: 'warning',
    title: t('title_partialError', { successfulPayments: paid, totalPayments: total }),
    message: t('message_warning', {
      amount: formatDollarAmount(getAmountOwed(installments.slice(0, paid))),
      cardBrand: getCardBrandDisplayText(undefined, failedCharge.card?.cardBrand),
      cardMask: failedCharge.card?.cardMask,
    }),
    countLine: t('paymentsRemaining_failure', { numberOfPaymentsRemaining }),
    disclaimer:
      overdue.length > 0
        ? t('failure_pastDue', { amount: formatDollarAmount(getAmountOwed(overdue)) })
        : t('failure'),
  };
}
