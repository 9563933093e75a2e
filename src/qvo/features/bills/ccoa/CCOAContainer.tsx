/*
 * Gathers the state of the card, the payments and any service issue for one bill, decides which
 * nudge and pay button apply, and passes the results to CCOAPageBody for layout. The three hooks
 * all read the same `oaBill`, and what they return is combined here. Presses come back through the
 * callbacks, which open the biller's site or the payment route.
 */
import { AnalyticsV2 } from '@varno/analytics';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { OADDAAllPaidIcon } from '@qvo/assets/icons';
import { useCCOAServiceIssueTemplate } from '@qvo/features/serviceIssues/useCCOAServiceIssueTemplate';
import { router } from '@qvo/navigation/router';
import type { MultiBillStatus, PaymentStatusFull } from '@qvo/providers/api/codegen/models';
import { MultiBillStatusBillStatusGeneral } from '@qvo/providers/api/codegen/schemas/multiBillStatusBillStatusGeneral';
import { openLink } from '@qvo/services/linkOpener/linkOpener';
import { getCurrentAmount } from '@qvo/utils/payments/getCurrentAmount';
import { isRefunded } from '@qvo/utils/payments/isRefunded';
import { getMultiBillSupportSite } from '@qvo/config/getMultiBillSupportSite';

import { getBillerShowsPayButton } from '../getBillerShowsPayButton';
import { getMakePaymentRoute } from '../hub/payNowRoute';
import { ProviderPayButton } from '../ProviderPayButton';
import { useCCOAEarlyPayDDA } from '../useCCOAEarlyPayDDA';
import { isComplete, owesRepayment } from './cardState';
import { getBillerHeaderStatus } from './ccoaBillerHeaderTemplates';
import { CCOAPageBody } from './CCOAPageBody';
import { CCOAEarlyPayDDA } from './CCOAStatusCard';
import { AllPaidNudge, UpcomingPaymentNudge } from './nudges';
import { useCCOAPaymentsTemplate } from './useCCOAPaymentsTemplate';

const { PayInProviderSiteAnalyticsEvent } = AnalyticsV2.ControlCenterBillsInAppEvents;

/** The bills tab of a user who pays the biller from an Orva bank account. */
export function CCOAContainer({ oaBill }: { oaBill: MultiBillStatus }) {
  const { logEvent } = useAnalytics();
  const card = useCCOAEarlyPayDDA(oaBill);
  const payments = useCCOAPaymentsTemplate(oaBill);
  const issue = useCCOAServiceIssueTemplate(oaBill);

  const { billerAccountPublicId, billerName, actualBalance } = oaBill;
  // The context can be absent; the empty object then leaves both payments undefined, and no nudge
  // is shown.
  const { downPayment, repayment } = card.context ?? {};
  const hasPaymentFailure = issue.context.paymentFailures.length > 0;
  // A nudge looks ahead to what comes after the first payment, so that one must be complete and
  // not refunded. A payment failure suppresses it, leaving the issue to speak for itself.
  const showsNudge =
    downPayment && isComplete(downPayment) && !isRefunded(downPayment) && !hasPaymentFailure;
  const isAvailable = oaBill.billStatusGeneral === MultiBillStatusBillStatusGeneral.AVAILABLE;
  // Needs an available bill and a biller that shows the button. An undefined site hides the button
  // further down.
  const paySite =
    isAvailable && getBillerShowsPayButton(billerName)
      ? getMultiBillSupportSite(billerName)
      : undefined;

  // Neither the event nor the link is awaited, so the link opens even while the event is still
  // being sent.
  const openPaySite = (url: string) => {
    void logEvent(PayInProviderSiteAnalyticsEvent({ biller_name: billerName }));
    void openLink(url);
  };

  // The route gets the whole bill's actual balance along with the current amount of the chosen
  // payment.
  const handlePayNow = (payment: PaymentStatusFull) =>
    router.navigate(
      getMakePaymentRoute(billerAccountPublicId, payment.id, {
        bill: actualBalance,
        payment: getCurrentAmount(payment),
      }),
    );

  // Built on every render but shown just when showsNudge holds. That is why "no repayment owed"
  // can be read as all paid: the first payment is known to be complete by then.
  const nudge = owesRepayment(payments.payments) ? (
    <UpcomingPaymentNudge values={card.translationOptions} iconSide="right" />
  ) : (
    <AllPaidNudge trailingIcon={<OADDAAllPaidIcon width={36} height={36} />} />
  );

  return (
    <CCOAPageBody
      oaBill={oaBill}
      card={card}
      payments={payments}
      issue={issue}
      headerStatus={getBillerHeaderStatus({ oaBill, downPayment, repayment, hasPaymentFailure })}
      nudge={showsNudge && nudge}
      statusCard={<CCOAEarlyPayDDA oaBill={oaBill} card={card} />}
      payButton={
        paySite ? (
          <ProviderPayButton billerName={billerName} onPress={() => openPaySite(paySite)} />
        ) : null
      }
      onPayNow={handlePayNow}
    />
  );
}
