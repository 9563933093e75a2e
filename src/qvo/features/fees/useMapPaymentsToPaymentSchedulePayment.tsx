/*
 * Prepares the payment schedule and the membership fee for display. One query reads the
 * generalized schedule, which gives the rows, the footnotes and the amount of the fee; a second
 * query without that option gives the payments of the current month. Both sets of payments go
 * through the same mapping to a membership card, so the two cards differ only in the renewal date
 * and the subtext that depends on it. The row mapping is a plain function and can be used without
 * the hook.
 */
import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';

import { Typography } from '@qvo/design-system/theme/Typography';
import type { PaymentStatusFull } from '@qvo/providers/api/codegen/models';
import { CustomerCustomerType } from '@qvo/providers/api/codegen/schemas/customerCustomerType';
import { LineItemLineItemType } from '@qvo/providers/api/codegen/schemas/lineItemLineItemType';
import { PaymentStatusFullCategory } from '@qvo/providers/api/codegen/schemas/paymentStatusFullCategory';
import { useAccount } from '@qvo/providers/api/hooks/useAccount';
import { usePaymentStatus } from '@qvo/providers/api/hooks/usePaymentStatus';
import { getUnread } from '@qvo/providers/api/reads';
import { formatDollarAmount } from '@qvo/utils/money';

import { getRenewalDate } from './membershipFeeDate';

const { PROCESSING_FEE, PROPERTY_PASSTHROUGH_FEE } = LineItemLineItemType;

interface RowOptions {
  downpaymentLabel?: string;
  repaymentLabel?: string;
  icon?: ReactNode;
  /** Marks each amount with the footnotes of its fees. */
  isOnboardingOrRelink?: boolean;
}

interface Options extends RowOptions {
  /** Replaces the footnotes made from the fee titles. */
  feesSubtext?: ReactNode[];
  /**
   * Handed on to both membership cards as their icon handler.
   */
  onPressMembershipIcon?: () => void;
}

/** The title of the last fee of a type among the payments. */
const getFeeTitle = (payments: readonly PaymentStatusFull[], type: LineItemLineItemType) =>
  payments
    .flatMap(({ lineItems = [] }) => lineItems)
    .filter(({ lineItemType }) => lineItemType === type)
    .at(-1)?.displayTitle ?? '';

/** The rows of a schedule. A fee's mark stays on all rows after the first that has the fee. */
export function mapPaymentsToPaymentScheduleCard(
  payments: readonly PaymentStatusFull[],
  { downpaymentLabel, repaymentLabel, icon, isOnboardingOrRelink }: RowOptions,
  isLoading = false,
) {
  return payments.map(({ category, displayItems, totalAmountCents }, index) => {
    // The sign depends on the title, so a fee without one is not marked. With a processing fee
    // first in the second of three payments, the second and third rows get the asterisk. Outside
    // onboarding and relinking no row is marked.
    const mark = (type: LineItemLineItemType, sign: string) =>
      isOnboardingOrRelink && getFeeTitle(payments.slice(0, index + 1), type) ? sign : '';
    const amount = formatDollarAmount(totalAmountCents, { showCents: false });
    // The row as it stands for any category; the cases below replace just its label and test ID.
    const row = {
      icon,
      paymentAmount: amount + mark(PROCESSING_FEE, '*') + mark(PROPERTY_PASSTHROUGH_FEE, '†'),
      paymentStatusLabel: displayItems?.ordinalLabel,
      testID: `payment-${index}`,
      isLoading,
    };
    // Without a label from the caller, a down payment falls through and keeps its ordinal label
    // and numbered test ID.
    if (category === PaymentStatusFullCategory.DOWN_PAYMENT && downpaymentLabel) {
      return { ...row, testID: 'downpayment', paymentStatusLabel: downpaymentLabel };
    }
    // Every repayment gets this same label and test ID, so neither tells several repayments apart.
    if (category === PaymentStatusFullCategory.REPAYMENT && repaymentLabel) {
      return { ...row, testID: 'repayment', paymentStatusLabel: repaymentLabel };
    }
    return row;
  });
}

/**
 * Gives two elements in the order of the signs, asterisk before dagger. A fee that no payment has
 * still yields an element, with empty text.
 */
const mapFeesToFeesSubtext = (payments: readonly PaymentStatusFull[]) =>
  [PROCESSING_FEE, PROPERTY_PASSTHROUGH_FEE].map((type) => (
    <Typography key={type} type="body.sm" color="tokens.text.subdued">
      {getFeeTitle(payments, type)}
    </Typography>
  ));

/**
 * Customer types without an entry, and an account that is not read yet, get no subtext. Only the
 * standard text depends on a renewal date.
 */
const subtextKeys: Partial<Record<string, string>> = {
  [CustomerCustomerType.NORMAL]: 'standardSubtext',
  [CustomerCustomerType.VETERAN]: 'standardSubtext',
  [CustomerCustomerType.ORVA_EMPLOYEE]: 'waivedForOrvaEmployeeSubtext',
  [CustomerCustomerType.PMC_EMPLOYEE]: 'waivedForPartnersSubtext',
  [CustomerCustomerType.ACTIVE_DUTY_MILITARY]: 'waivedForMilitarySubtext',
};

/** The recurring payment schedule and the membership fee, ready to be shown. */
export function useMapPaymentsToPaymentSchedulePayment({
  feesSubtext,
  onPressMembershipIcon,
  ...rowOptions
}: Options = {}) {
  const { t } = useTranslation('membership');
  const { billerAccountPublicId, customer } = useAccount();
  const { payments, nonMembershipPayments, membershipPayment, error, isFetched, isFetching } =
    usePaymentStatus(
      { billerAccountPublicId },
      { generalizedSchedule: true },
      { retryOnMount: true },
    );
  // Read apart from the schedule above, because its payments decide the renewal date of the
  // current card.
  const currentMonth = usePaymentStatus({ billerAccountPublicId });

  // Taken from the generalized schedule for both cards, so the current card shows this amount as
  // well.
  const feeCents = membershipPayment?.totalAmountCents;
  const subtextKey = subtextKeys[customer?.customerType ?? ''];
  const mapMembershipToMembershipPaymentCard = (renewing: PaymentStatusFull[] | undefined) => {
    const renewalDate = getRenewalDate(renewing);
    // The standard text waits until there is a renewal date to put into it. The texts for a waived
    // fee are shown without one.
    const hasSubtext = subtextKey && (subtextKey !== 'standardSubtext' || renewalDate);
    // After an error the text is empty, while the amount in cents keeps whatever value was read. A
    // fee of 0 is still formatted, since only undefined counts as unknown.
    return {
      membershipHeader: t('membershipFeeCardHeader'),
      membershipPaymentText: error || feeCents === undefined ? '' : formatDollarAmount(feeCents),
      membershipPaymentAmountCents: feeCents,
      onPressIcon: onPressMembershipIcon,
      subtext: hasSubtext ? t(subtextKey, { renewalDate }) : '',
      isLoading: isFetching,
    };
  };

  // While fetching, the rows stay and are flagged as loading, but the footnotes are undefined.
  // Footnotes passed by the caller take precedence over those made from the titles, even if the
  // list is empty.
  return {
    paymentsLoading: isFetching,
    // A failed refetch leaves the schedule on screen.
    paymentsError: nonMembershipPayments.length ? null : error,
    paymentItems: mapPaymentsToPaymentScheduleCard(nonMembershipPayments, rowOptions, isFetching),
    membershipPaymentCard: mapMembershipToMembershipPaymentCard(payments),
    currentMembershipPaymentCard: mapMembershipToMembershipPaymentCard(currentMonth.payments),
    /** Of the fee of this month. */
    unread: getUnread(currentMonth),
    feesItems: isFetching
      ? undefined
      : (feesSubtext ?? mapFeesToFeesSubtext(nonMembershipPayments)),
    paymentsFetched: isFetched,
  };
}
