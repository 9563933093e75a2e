import { useCCOAServiceIssueTemplate } from '@qvo/features/serviceIssues/useCCOAServiceIssueTemplate';
import { router } from '@qvo/navigation/router';
import { Screens } from '@qvo/navigation/types';
import type { MultiBillStatus, PaymentStatusFull } from '@qvo/providers/api/codegen/models';
import { PaymentStatusFullCategory } from '@qvo/providers/api/codegen/schemas/paymentStatusFullCategory';

import { getMakePaymentRoute } from '../hub/payNowRoute';
import { useCCOAVirtualCardTemplate } from '../useCCOAVirtualCardTemplate';
import { isBillComplete, isComplete } from './cardState';
import { ESTIMATE_STATUS, getBillerHeaderStatus } from './ccoaBillerHeaderTemplates';
import { CCOAPageBody } from './CCOAPageBody';
import { CCOAVirtualCard } from './CCOAStatusCard';
import { AllPaidNudge, UpcomingPaymentNudge } from './nudges';
import { useCCOAPaymentsTemplate } from './useCCOAPaymentsTemplate';

const { DOWN_PAYMENT, REPAYMENT } = PaymentStatusFullCategory;

/** The bills tab of a user who pays the biller with an Orva virtual card. */
export function CCOAVCContainer({ oaBill }: { oaBill: MultiBillStatus }) {
  const card = useCCOAVirtualCardTemplate(oaBill);
  const payments = useCCOAPaymentsTemplate(oaBill);
  const issue = useCCOAServiceIssueTemplate(oaBill);

  const { billerAccountPublicId, actualBalance, estimatedBalance } = oaBill;
  const { downPayment, repayment } = card.context ?? {};
  const [failure] = issue.context.paymentFailures;
  const showsNudge = isComplete(downPayment) && isBillComplete(oaBill);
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

  const handlePayNow = ({ id, category, totalAmountCents }: PaymentStatusFull) =>
    router.navigate(
      category === DOWN_PAYMENT
        ? {
            pathname: Screens.CC_OA_REVIEW_PAYMENTS,
            params: { billerAccountPublicId, rentAmount: estimatedBalance?.toString() },
          }
        : getMakePaymentRoute(billerAccountPublicId, id, {
            bill: actualBalance,
            payment: totalAmountCents,
          }),
    );

  const nudge = isComplete(repayment) ? (
    <AllPaidNudge />
  ) : (
    <UpcomingPaymentNudge values={card.translationOptions} iconSide="left" />
  );

  return (
    <CCOAPageBody
      oaBill={oaBill}
      card={card}
      payments={payments}
      issue={issue}
      headerStatus={headerStatus}
      nudge={showsNudge && nudge}
      statusCard={<CCOAVirtualCard oaBill={oaBill} card={card} />}
      onPayNow={handlePayNow}
    />
  );
}
