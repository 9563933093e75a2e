/*
 * Runs the template tables for a payment card and adds what the tables do not decide: the "Pay
 * now" button's state and the values for the translated message.
 */
import { formatLocalDate } from '@qvo/utils/dates';
import { formatDollarAmount } from '@qvo/utils/money';
import { isPayNowAvailable } from '@qvo/utils/payments';
import { matchTemplate } from '@qvo/utils/templates/matchTemplate';

import { useDaysUntilDue } from '../hub/useDaysUntilDue';
import { bottomPaneTemplates, paymentCardTemplates, type PaymentCardInputs } from './templates';

/** From this many days before the due date, "Pay now" is the primary button. */
const URGENT_DAYS = 3;

export function usePaymentCardTemplate(inputs: PaymentCardInputs) {
  const daysUntilDue = useDaysUntilDue(inputs.payment.dueDate);
  // 3 days left is urgent, 4 is not, and overdue payments are urgent because their count is
  // negative. Without a day count the button stays secondary.
  const isUrgent = daysUntilDue !== undefined && daysUntilDue <= URGENT_DAYS;
  return {
    subheader: matchTemplate({ ...inputs, daysUntilDue }, paymentCardTemplates, []).template
      ?.subheader,
    shouldShowPayNow: isPayNowAvailable(inputs.payment, inputs.bill),
    payNowButtonColor: isUrgent ? 'primary' : 'secondary',
  } as const;
}

export function useBottomPaneTemplate(inputs: PaymentCardInputs) {
  const { payment, bill } = inputs;
  const daysUntilDue = useDaysUntilDue(payment.dueDate);
  // The options cover the placeholders of all pane messages, whichever one is chosen. A balance of
  // 0 is treated like a missing one and gives no formatted amount.
  return {
    bottomPane: matchTemplate({ ...inputs, daysUntilDue }, bottomPaneTemplates, []).template,
    translationOptions: {
      paymentDate: formatLocalDate(payment.dueDate, false),
      billerName: payment.billerName ?? '',
      amount: bill?.actualBalance ? formatDollarAmount(bill.actualBalance) : '',
      nextDownpaymentDate: formatLocalDate(bill?.overlappingDpDate),
    },
  };
}
