/*
 * Draws one scheduled payment as a breakdown of line items with its membership fees merged in, and
 * adds notes below where they apply. The category decides most of it: a down payment can get
 * another title, and only a repayment can be rescheduled. Dates come from the shared
 * `repaymentDate` object, which also receives what is picked and saved here.
 */
import { Analytics } from '@varno/analytics';
import { useTranslation } from 'react-i18next';

import { NudgeBanner, NudgeBannerIcon } from '@qvo/design-system/pickers/NudgeBanner';
import { getTheme } from '@qvo/design-system/theme/theme';
import { TransactionBreakdown } from '@qvo/features/fees/TransactionBreakdown';
import {
  useEnforcedMembershipFees,
  withMembershipFees,
} from '@qvo/features/fees/withMembershipFees';
import { useExtendBpWindowFF } from '@qvo/features/serviceIssues/useExtendBpWindowFF';
import type { PaymentStatusFull } from '@qvo/providers/api/codegen/models';
import { PaymentStatusFullCategory } from '@qvo/providers/api/codegen/schemas/paymentStatusFullCategory';

import { BpWindowExtensionNudge } from './BpWindowExtensionNudge';
import type { RepaymentDate } from './useRepaymentDate';

const { tokens } = getTheme().colors;

const { DOWN_PAYMENT, REPAYMENT } = PaymentStatusFullCategory;

/**
 * Picks the translation key of the over-limit note. A denial is told on the down payment and an
 * approval on the repayment, so an approved down payment or a denied repayment gets no note. The
 * strict comparisons keep a missing decision from being taken for a denial.
 */
function getOverlimitKey({ category, overlimitDecision }: PaymentStatusFull) {
  if (category === DOWN_PAYMENT && overlimitDecision === false) return 'overlimitDenied';
  return category === REPAYMENT && overlimitDecision === true ? 'overlimitApproved' : undefined;
}

interface ScheduledPaymentCardProps {
  payment: PaymentStatusFull;
  /**
   * Without it the window extension nudge stays hidden.
   */
  bpEndDate?: string;
  /**
   * Not enough by itself: the payment must also be a repayment.
   */
  canReschedule: boolean;
  /**
   * `shown` decides whether the subtitles are dropped, while `saved` is handed to the breakdown as
   * its new date.
   */
  repaymentDate: RepaymentDate;
}

export function ScheduledPaymentCard({
  payment,
  bpEndDate,
  canReschedule,
  repaymentDate,
}: ScheduledPaymentCardProps) {
  const { t } = useTranslation('reviewPayments');
  const { isExtendBpWindowEnabled, shouldShowNudge } = useExtendBpWindowFF();
  // An undefined result is treated as no fees, as the merge below is given a list.
  const fees = useEnforcedMembershipFees(payment) ?? [];
  const { category } = payment;
  const overlimitKey = getOverlimitKey(payment);
  const isRepayment = category === REPAYMENT;
  const { lineItems, totalAmountCents } = withMembershipFees(t, payment, fees);
  // The subtitle names the day that the server has in mind.
  const withoutDay = lineItems.map((line) => ({ ...line, subtitle: undefined }));

  // Without a category the reschedule panel stores the date and asks for no suggestion.
  return (
    <TransactionBreakdown
      lineItems={isRepayment && repaymentDate.shown ? withoutDay : lineItems}
      totalAmountCents={totalAmountCents}
      displayTitle={
        isExtendBpWindowEnabled && category === DOWN_PAYMENT
          ? t('downpaymentLabel')
          : payment.displayTitle
      }
      analyticsEventName={Analytics.Events.REVIEW_PAYMENTS_CLICKED}
      showReschedule={canReschedule && isRepayment}
      newDate={repaymentDate.saved}
      handleUpdateComparisonDate={repaymentDate.pick}
      handleContinueToMakePayment={repaymentDate.save}
    >
      <BpWindowExtensionNudge show={shouldShowNudge(category)} time="3pm ET" date={bpEndDate} />
      {overlimitKey && (
        <NudgeBanner
          icon={NudgeBannerIcon.LIGHTBULB}
          iconColor={tokens['icon.warning']}
          testID="overlimit-disclaimer"
        >
          {t(overlimitKey)}
        </NudgeBanner>
      )}
    </TransactionBreakdown>
  );
}
