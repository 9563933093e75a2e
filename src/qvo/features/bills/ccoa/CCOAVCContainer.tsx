/*
 * Reads what the virtual card page needs and decides what the shared page body shows. Three hooks
 * on the same bill supply the card, the payments and the issue, and the flags derived from them
 * choose the header status, the nudge and the extra pay button. These are worked out even while
 * the hooks are loading, so they must cope with absent data; the body hides the outcome until
 * loading ends. Paying from a row without its own route, or from the extra button, comes back to
 * the handlers here.
 */
import { useTranslation } from 'react-i18next';

import { Button } from '@qvo/design-system/buttons/Button';
import { useFullOrvaZeroDownpayment } from '@qvo/experimentation/eligibility/useFullOrvaZeroDownpayment';
import { useCCOAServiceIssueTemplate } from '@qvo/features/serviceIssues/useCCOAServiceIssueTemplate';
import { router } from '@qvo/navigation/router';
import { Screens } from '@qvo/navigation/types';
import type { MultiBillStatus, PaymentStatusFull } from '@qvo/providers/api/codegen/models';
import { PaymentStatusFullCategory } from '@qvo/providers/api/codegen/schemas/paymentStatusFullCategory';
import { getCurrentAmount } from '@qvo/utils/payments/getCurrentAmount';
import { isZeroDownSchedule } from '@qvo/utils/payments/isZeroDownSchedule';

import { getMakePaymentRoute } from '../hub/payNowRoute';
import { useCCOAVirtualCardTemplate } from '../useCCOAVirtualCardTemplate';
import { isBillComplete, isBillOpen, isFunded, owesRepayment } from './cardState';
import { ESTIMATE_STATUS, getBillerHeaderStatus } from './ccoaBillerHeaderTemplates';
import { CCOAPageBody } from './CCOAPageBody';
import { CCOAVirtualCard } from './CCOAStatusCard';
import { AllPaidNudge, UpcomingPaymentNudge } from './nudges';
import { useCCOAPaymentsTemplate } from './useCCOAPaymentsTemplate';

const { DOWN_PAYMENT, REPAYMENT } = PaymentStatusFullCategory;

/** The bills tab of a user who pays the biller with an Orva virtual card. */
export function CCOAVCContainer({ oaBill }: { oaBill: MultiBillStatus }) {
  const { t } = useTranslation('multiBill');
  const { isFullOrvaUser } = useFullOrvaZeroDownpayment(true);
  const card = useCCOAVirtualCardTemplate(oaBill);
  const payments = useCCOAPaymentsTemplate(oaBill);
  const issue = useCCOAServiceIssueTemplate(oaBill);

  const { billerAccountPublicId, actualBalance, estimatedBalance } = oaBill;
  // A card state without context leaves both payments undefined. isFunded then goes by whether the
  // bill was submitted.
  const { downPayment, repayment } = card.context ?? {};
  // Only the first failure counts, and an empty list gives undefined. A failure of category
  // REPAYMENT still goes through getBillerHeaderStatus, with hasPaymentFailure true, while one of
  // another category gives ESTIMATE_STATUS directly.
  const [failure] = issue.context.paymentFailures;
  // Both must hold: a complete bill whose first payment is still PENDING keeps its status card.
  const showsNudge = isFunded(oaBill, downPayment) && isBillComplete(oaBill);
  // Once the bill is COMPLETE, isBillOpen is false and the extra button goes, even though the
  // schedule is unchanged.
  const isUnconfirmed =
    isFullOrvaUser && isBillOpen(oaBill) && isZeroDownSchedule(payments.payments);
  // A failed first payment has funded nothing, so the amount is still an estimate.
  const headerStatus =
    failure && failure.category !== REPAYMENT
      ? ESTIMATE_STATUS
      : getBillerHeaderStatus({
          oaBill,
          downPayment,
          repayment,
          hasPaymentFailure: Boolean(failure),
        });

  const reviewPayments = () =>
    router.navigate({
      pathname: Screens.CC_OA_REVIEW_PAYMENTS,
      params: { billerAccountPublicId, rentAmount: estimatedBalance?.toString() },
    });
  // A first payment is reviewed together with its plan, so it does not go straight to the payment
  // route. A repayment does, with its id and amounts.
  const handlePayNow = (payment: PaymentStatusFull) => {
    if (payment.category === DOWN_PAYMENT) return reviewPayments();
    // The bill amount is the actual balance here, whereas the review screen is given the estimated
    // one.
    const amounts = { bill: actualBalance, payment: getCurrentAmount(payment) };
    router.navigate(getMakePaymentRoute(billerAccountPublicId, payment.id, amounts));
  };

  // One incomplete repayment of any month is enough for the upcoming nudge: with this month's
  // COMPLETE and last month's PENDING, the all-paid nudge stays away.
  const nudge = owesRepayment(payments.payments) ? (
    <UpcomingPaymentNudge values={card.translationOptions} iconSide="left" />
  ) : (
    <AllPaidNudge />
  );

  // `showsNudge && nudge` gives false when no nudge is due, which makes the body fall through to
  // the status card.
  return (
    <CCOAPageBody
      oaBill={oaBill}
      card={card}
      payments={payments}
      issue={issue}
      headerStatus={headerStatus}
      nudge={showsNudge && nudge}
      statusCard={<CCOAVirtualCard oaBill={oaBill} card={card} />}
      // Without a first payment, no row has a button that could start the month.
      payButton={
        isUnconfirmed && (
          <Button label={t('ccOaPayments.payNow')} onPress={reviewPayments} testID="confirm-plan" />
        )
      }
      onPayNow={handlePayNow}
    />
  );
}
