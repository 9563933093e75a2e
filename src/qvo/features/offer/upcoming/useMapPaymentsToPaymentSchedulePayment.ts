/*
 * Prepares the payment schedule and the membership fee of an offer for display. The payment hook
 * delivers the two apart: the rent payments go through a pure mapping to rows, while the
 * membership payment gives an amount, a renewal date and a line of text that depends on the type
 * of customer. Loading and error flags are passed on beside the data, so the screen decides what
 * to show meanwhile.
 */
import { useTranslation } from 'react-i18next';

import type { PaymentStatusFull } from '@qvo/providers/api/codegen/models';
import { CustomerCustomerType } from '@qvo/providers/api/codegen/schemas/customerCustomerType';
import { LineItemLineItemType } from '@qvo/providers/api/codegen/schemas/lineItemLineItemType';
import { PaymentStatusFullCategory } from '@qvo/providers/api/codegen/schemas/paymentStatusFullCategory';
import { PaymentStatusFullStatus } from '@qvo/providers/api/codegen/schemas/paymentStatusFullStatus';
import { useAccount } from '@qvo/providers/api/hooks/useAccount';
import { usePaymentStatus } from '@qvo/providers/api/hooks/usePaymentStatus';
import { formatLocalDateMonthYear, getNextMonthDate, isAfterBP } from '@qvo/utils/dates';
import { formatDollarAmount } from '@qvo/utils/money';

const { PROCESSING_FEE, PROPERTY_PASSTHROUGH_FEE } = LineItemLineItemType;

interface Labels {
  /**
   * Without a label, a payment of that category falls back to its ordinal label and a test id made
   * from its position.
   */
  downpaymentLabel?: string;
  repaymentLabel?: string;
}

/** The rows of a schedule. A fee's mark stays on all rows after the first that has it. */
export function mapPaymentsToPaymentScheduleCard(
  payments: readonly PaymentStatusFull[],
  { downpaymentLabel, repaymentLabel }: Labels,
) {
  // Lives outside the loop so that it grows from row to row. If the first payment has a processing
  // fee and the second has none, both amounts end in "*". The rows therefore depend on the order
  // of the payments.
  const met = new Set<string>();
  return payments.map(({ category, displayItems, lineItems = [], totalAmountCents }, index) => {
    lineItems.forEach(({ lineItemType, displayTitle }) => {
      // A fee without a title leaves no mark.
      if (lineItemType && displayTitle) met.add(lineItemType);
    });
    // Read after the row's own items are added, so the row that brings a fee is marked as well.
    const marks = `${met.has(PROCESSING_FEE) ? '*' : ''}${met.has(PROPERTY_PASSTHROUGH_FEE) ? '†' : ''}`;
    const paymentAmount = formatDollarAmount(totalAmountCents, { showCents: false }) + marks;
    if (category === PaymentStatusFullCategory.DOWN_PAYMENT && downpaymentLabel) {
      return { testID: 'downpayment', paymentStatusLabel: downpaymentLabel, paymentAmount };
    }
    if (category === PaymentStatusFullCategory.REPAYMENT && repaymentLabel) {
      return { testID: 'repayment', paymentStatusLabel: repaymentLabel, paymentAmount };
    }
    const paymentStatusLabel = displayItems?.ordinalLabel;
    // The index counts all payments, including those that got a label of their own: after a
    // labelled first payment, the next plain one is "payment-1".
    return { testID: `payment-${index}`, paymentStatusLabel, paymentAmount };
  });
}

function getRenewalDate(payment: PaymentStatusFull | undefined): string {
  // Keeps the calendar day alone: "2026-04-15T00:00:00Z" becomes "2026-04-15", so no time zone can
  // move it to the day before.
  const dueDate = payment?.dueDate?.slice(0, 10);
  if (!dueDate) return '';
  // Decides whether this due date has passed and the next month's should be shown. A fee of zero
  // is judged by its date; any other by its status, where everything but SCHEDULED counts as over,
  // a missing status included.
  const isOver =
    payment?.totalAmountCents === 0
      ? isAfterBP(dueDate)
      : payment?.status !== PaymentStatusFullStatus.SCHEDULED;
  return formatLocalDateMonthYear(isOver ? getNextMonthDate(dueDate) : dueDate);
}

const waivedTexts: Partial<Record<string, string>> = {
  [CustomerCustomerType.ORVA_EMPLOYEE]: 'waivedForOrvaEmployeeSubtext',
  [CustomerCustomerType.PMC_EMPLOYEE]: 'waivedForPartnersSubtext',
  [CustomerCustomerType.ACTIVE_DUTY_MILITARY]: 'waivedForMilitarySubtext',
};
/**
 * Typed as unknown so that `includes` accepts a plain string, such as the empty one used when the
 * customer is not loaded.
 */
const PAYING_TYPES: readonly unknown[] = [
  CustomerCustomerType.NORMAL,
  CustomerCustomerType.VETERAN,
];

/** The schedule that the offer gives every month, and what the membership costs. */
export function useMapPaymentsToPaymentSchedulePayment({
  onPressMembershipIcon,
  ...labels
}: Labels & { onPressMembershipIcon?: () => void }) {
  const { t } = useTranslation('membership');
  const { billerAccountPublicId, customer } = useAccount();
  const { nonMembershipPayments, membershipPayment, error, isFetched, isFetching } =
    usePaymentStatus({ billerAccountPublicId }, { generalizedSchedule: true });

  // Undefined means that there is no membership payment, and gives an empty text; a fee of 0 is a
  // real amount and is still formatted.
  const feeCents = membershipPayment?.totalAmountCents;
  const customerType = customer?.customerType ?? '';
  const renewalDate = getRenewalDate(membershipPayment);
  const getSubtext = () => {
    // A waiver comes first: these customers see its text even if a renewal date is known. Others
    // get the renewal text only with a date and a paying type, or else an empty string.
    const waived = waivedTexts[customerType];
    if (waived) return t(waived);
    return renewalDate && PAYING_TYPES.includes(customerType)
      ? t('standardSubtext', { renewalDate })
      : '';
  };

  return {
    paymentsLoading: isFetching,
    paymentsError: error,
    paymentsFetched: isFetched,
    paymentItems: mapPaymentsToPaymentScheduleCard(nonMembershipPayments, labels),
    membershipPaymentCard: {
      membershipHeader: t('membershipFeeCardHeader'),
      membershipPaymentText: error || feeCents === undefined ? '' : formatDollarAmount(feeCents),
      membershipPaymentAmountCents: feeCents,
      subtext: getSubtext(),
      onPressIcon: onPressMembershipIcon,
    },
  };
}
