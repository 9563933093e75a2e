/*
 * Finds one payment of a bill from the ids in the route, shows it and offers the actions that fit
 * it. The bill is read first; its id then lets `useBillPayment` look for the payment in the
 * month's payment status and, if it isn't there, among the rows of the bills tab. Until both bill
 * and payment are found, a not-loaded page stands in, based on the same reads. After that
 * `BillPaymentDetails` shows the content, and its handlers pass the ids on to the next screen.
 */
import { AnalyticsV2 } from '@varno/analytics';
import { useTranslation } from 'react-i18next';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { BillPaymentDetailsObject } from '@qvo/analytics/eventValues';
import { Button } from '@qvo/design-system/buttons/Button';
import { LinkButton } from '@qvo/design-system/buttons/LinkButton';
import { Page } from '@qvo/design-system/page/Page';
import { getTheme } from '@qvo/design-system/theme/theme';
import { BillNotLoaded } from '@qvo/navigation/BillNotLoaded';
import { useIsCCOAUser } from '@qvo/providers/api/hooks/useIsCCOAUser';
import { router } from '@qvo/navigation/router';
import { Screens } from '@qvo/navigation/types';
import { useTextParams } from '@qvo/navigation/useTextParams';
import type { MultiBillStatus, PaymentStatusFull } from '@qvo/providers/api/codegen/models';
import { BillStatusOrvaVozezarePayType } from '@qvo/providers/api/codegen/schemas/billStatusOrvaVozezarePayType';
import { PaymentStatusFullAvailableActionsItem } from '@qvo/providers/api/codegen/schemas/paymentStatusFullAvailableActionsItem';
import { PaymentStatusFullCategory } from '@qvo/providers/api/codegen/schemas/paymentStatusFullCategory';
import { ProductConnectionProductType } from '@qvo/providers/api/codegen/schemas/productConnectionProductType';
import { useMultiBillStatus } from '@qvo/providers/api/hooks/useMultiBillStatus';
import { usePaymentStatus } from '@qvo/providers/api/hooks/usePaymentStatus';
import { DateTime, getDateTimeFromISO } from '@qvo/utils/dates';
import { isPayNowAvailable } from '@qvo/utils/payments';
import { paymentsOfBill } from '@qvo/utils/payments/paymentsOfBill';

import { getBillAmount, openMakePayment } from '../shared/billRoutes';
import { useBillPaymentRows } from '../shared/useBillPaymentRows';
import { BillPaymentDetailsContent } from './BillPaymentDetailsContent';
import { isSplitPayment } from './describeBillPayment';

const { CcBillsPaymentDetailsClickedAnalyticsEvent } = AnalyticsV2.ControlCenterBillsInAppEvents;
const { DOWN_PAYMENT, REPAYMENT } = PaymentStatusFullCategory;

const testID = 'bill-payment-details';

/** One payment of a connected bill, and what can be done with it. */
export function BillPaymentDetailsScreen() {
  const { billerAccountPublicId, paymentStatusId } = useTextParams();
  const status = useMultiBillStatus(billerAccountPublicId);
  const { bill } = status;
  // Hooks can't follow the early returns below, so this runs even before the bill is there. The id
  // is taken from the loaded bill and is undefined until then.
  const { payment, payments, ...rows } = useBillPayment(
    bill?.billerAccountPublicId,
    paymentStatusId,
  );

  if (!billerAccountPublicId) return null;
  // Covers a read still under way, a failed one and an unknown payment id alike; `BillNotLoaded`
  // gets all the reads to tell them apart.
  if (!bill || !payment) {
    const reads = [status, ...rows.reads];
    return <BillNotLoaded reads={reads} />;
  }
  return <BillPaymentDetails bill={bill} payment={payment} payments={payments} />;
}

/** The bills tab lists payments without naming a month, so its query is the fallback. */
function useBillPayment(billerAccountPublicId: string | undefined, paymentId: string | undefined) {
  // With `retryOnMount`, a read that failed earlier is tried again when this screen opens.
  const ofMonth = usePaymentStatus(
    { billerAccountPublicId },
    { product: ProductConnectionProductType.MULTI_BILL },
    { retryOnMount: true },
  );
  const monthPayments = paymentsOfBill(ofMonth.payments ?? [], billerAccountPublicId);
  const isInMonth = monthPayments.some(({ id }) => id === paymentId);
  // The last argument is true only once the month's payments have arrived without this payment.
  // While they are undefined it stays false, so a slow month isn't mistaken for a missing payment.
  const ofTab = useBillPaymentRows(
    billerAccountPublicId,
    {},
    Boolean(ofMonth.payments) && !isInMonth,
  );

  // The payment and its siblings come from the same source, because its status and type are judged
  // against that list. If the month holds ids a and b and the route asks for c, both come from the
  // tab's rows.
  const payments = isInMonth ? monthPayments : ofTab.payments;
  const payment = payments.find(({ id }) => id === paymentId);
  return { payment, payments, reads: [ofMonth, ofTab] };
}

interface Props {
  bill: MultiBillStatus;
  payment: PaymentStatusFull;
  /** All payments of this bill. */
  payments: PaymentStatusFull[];
}

/**
 * Rendered only once the bill and payment exist, so the handlers don't check for either.
 */
function BillPaymentDetails({ bill, payment, payments }: Props) {
  const { t } = useTranslation('multiBill');
  const { logEvent } = useAnalytics();
  const { isCCOAUser } = useIsCCOAUser();
  const { billerAccountPublicId, billerName } = bill;

  // `void` drops the promise: navigation goes ahead without waiting for the event to be logged.
  const logClick = (object_name: string) =>
    void logEvent(CcBillsPaymentDetailsClickedAnalyticsEvent({ object_name }));

  const handleChangePaymentMethod = () => {
    logClick(BillPaymentDetailsObject.PAYMENT_METHODS);
    // This route expects the account id under a longer parameter name than the other screens
    // opened here.
    router.navigate({
      pathname: Screens.CHANGE_CARD,
      params: { multiBillBillerAccountPublicId: billerAccountPublicId, billerName },
    });
  };
  const handleViewBillDetails = () => {
    logClick(BillPaymentDetailsObject.VIEW_BILL_DETAILS);
    router.navigate({ pathname: Screens.BILLER_DETAILS, params: { billerAccountPublicId } });
  };
  const handleReschedulePayment = () =>
    router.navigate({
      pathname: Screens.CC_OA_RESCHEDULE,
      params: { billerAccountPublicId, paymentPublicId: payment.id },
    });
  const handleMakePayment = () => {
    logClick(BillPaymentDetailsObject.MAKE_PAYMENT);
    // All three conditions must hold. The down payment of a split bill goes to the review screen
    // first, unless the pay type is EARLY_PAY_DDA; a repayment or an unsplit payment goes straight
    // to paying.
    const needsReview =
      isSplitPayment(payment) &&
      payment.category === DOWN_PAYMENT &&
      bill.orvaVozezarePayType !== BillStatusOrvaVozezarePayType.EARLY_PAY_DDA;
    // The return ends the handler here, so the review screen isn't opened as well.
    if (!needsReview) {
      const rentAmount = getBillAmount(bill);
      return openMakePayment({ billerAccountPublicId, paymentId: payment.id, rentAmount });
    }
    // A payment due in February and opened in January gives true. Without a due date the value is
    // falsy and the parameter is left out.
    const isOtherMonth =
      payment.dueDate && getDateTimeFromISO(payment.dueDate).month !== DateTime.now().month;
    // Spreading a falsy value adds no key, so the flag is either "true" or absent. It is text
    // because route parameters are strings.
    router.navigate({
      pathname: Screens.BILLS_REVIEW_PAYMENTS,
      params: {
        billerAccountPublicId,
        paymentPublicId: payment.id,
        ...(isOtherMonth && { shouldOverrideBpMonth: 'true' }),
      },
    });
  };

  const isMakePaymentAvailable = isPayNowAvailable(payment, bill);
  // A missing list of actions counts as not allowed. The footer also requires a CCOA user, who
  // doesn't get the link to the bill's details; the pay button depends on neither.
  const canReschedule =
    payment.category === REPAYMENT &&
    payment.availableActions?.includes(PaymentStatusFullAvailableActionsItem.RESCHEDULE);
  return (
    <Page backgroundColor="lighter" testID={testID}>
      <Page.Content>
        <BillPaymentDetailsContent
          bill={bill}
          payment={payment}
          payments={payments}
          onChangePaymentMethod={handleChangePaymentMethod}
          testID={testID}
        />
      </Page.Content>
      <Page.Footer backgroundColor="lighter" gap={getTheme().spacing.stacks.spacing_75}>
        {isCCOAUser && canReschedule ? (
          <LinkButton
            label={t('ccOaReschedule.title')}
            onPress={handleReschedulePayment}
            testID={`${testID}-reschedule-payment`}
          />
        ) : null}
        {isCCOAUser ? null : (
          <LinkButton
            label={t('billPaymentDetails.viewBillDetails')}
            onPress={handleViewBillDetails}
            testID={`${testID}-view-bill-details`}
          />
        )}
        {isMakePaymentAvailable ? (
          <Button
            label={t('billPaymentDetails.makePayment')}
            onPress={handleMakePayment}
            testID={`${testID}-primary-cta`}
          />
        ) : null}
      </Page.Footer>
    </Page>
  );
}
