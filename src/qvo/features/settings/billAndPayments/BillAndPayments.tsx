/*
 * Shows one household bill's estimate, due day, credit line and coming payments, and lets the
 * member remove it. The account hook supplies the bill id that the connection, schedule,
 * cancellation and removal hooks share, and the connection in turn supplies the offer id. A
 * spinner covers the page while any of five sources is loading; after that it shows either the
 * details or NotLoaded. A press on the remove button goes to useCancelMembership, whose refs drive
 * both the settle-first sheets and RemoveAccountModal, and that modal confirms through
 * useRemoveBill.
 */
import { AnalyticsV2 } from '@varno/analytics';
import { useEffect, useEffectEvent } from 'react';
import { useTranslation } from 'react-i18next';

import { InHomeOf } from '@qvo/navigation/InHomeOf';
import { ProductConnectionCategoryType } from '@qvo/providers/api/codegen/schemas/productConnectionCategoryType';
import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import {
  BillsIcon,
  CalendarUpdatedIcon,
  ChevronRightIcon,
  OutlineCreditCardIcon,
} from '@qvo/assets/icons';
import { LinkButton } from '@qvo/design-system/buttons/LinkButton';
import { LargeHeading } from '@qvo/design-system/forms/LargeHeading';
import { Stack } from '@qvo/design-system/layout/Stack';
import { BehindSpinner } from '@qvo/design-system/page/BehindSpinner';
import { Page } from '@qvo/design-system/page/Page';
import { useModalRef } from '@qvo/design-system/sheets/useModalRef';
import {
  UserFeedbackModal,
  UserFeedbackModalType,
} from '@qvo/design-system/sheets/UserFeedbackModal';
import { Typography } from '@qvo/design-system/theme/Typography';
import { BillsCreditLineInfoModal } from '@qvo/features/billConnect/BillsCreditLineInfoModal';
import { PAYMENT_PLAN } from '@qvo/features/billConnect/PAYMENT_PLAN';
import { getPaymentPlan, useMultiBillOffer } from '@qvo/features/billConnect/useMultiBillOffer';
import { hasCCOAPaymentFailure } from '@qvo/features/biller/hasCCOAPaymentFailure';
import { RemoveAccountModal } from '@qvo/features/biller/RemoveAccountModal';
import { useBillerProductConnection } from '@qvo/features/biller/useBillerProductConnection';
import { useIsCCOAUser } from '@qvo/providers/api/hooks/useIsCCOAUser';
import { InfoButton } from '@qvo/features/fees/InfoButton';
import { PricingPaymentScheduleBreakdown } from '@qvo/features/fees/PricingPaymentScheduleBreakdown';
import { router } from '@qvo/navigation/router';
import { Screens } from '@qvo/navigation/types';
import type { PaymentStatusFull } from '@qvo/providers/api/codegen/models';
import { ProductConnectionProductType } from '@qvo/providers/api/codegen/schemas/productConnectionProductType';
import { useMultiBillAccount } from '@qvo/providers/api/hooks/useMultiBillAccount';
import { useMultiBillStatuses } from '@qvo/providers/api/hooks/useMultiBillStatuses';
import { usePaymentStatus } from '@qvo/providers/api/hooks/usePaymentStatus';
import { NotLoaded } from '@qvo/providers/api/NotLoaded';
import { getUnread } from '@qvo/providers/api/reads';
import { formatDollarAmount } from '@qvo/utils/money';
import { paymentsOfBill } from '@qvo/utils/payments/paymentsOfBill';

import { SettleFirstSheets } from '../cancel/SettleFirstSheets';
import { useCancelMembership } from '../cancel/useCancelMembership';
import { SummaryRow } from '../SummaryRow';
import { formatOrdinalDay, toEstimatedPayments } from './toEstimatedPayments';
import { useRemoveBill } from './useRemoveBill';

const { CcPaymentScheduleViewedAnalyticsEvent, CcRemoveBillClickedAnalyticsEvent } =
  AnalyticsV2.ControlCenterOaBillsInAppEvents;

const { MULTI_BILL } = ProductConnectionProductType;

/**
 * Lists payments that toEstimatedPayments has already filtered, sorted and titled. An empty list
 * renders nothing, so the section title does not stand alone.
 */
function EstimatedPayments({ payments }: { payments: PaymentStatusFull[] }) {
  const { t } = useTranslation('billAndPayments');
  const { logEvent } = useAnalytics();
  const count = payments.length;

  // An effect event calls the latest logEvent without being a dependency, so a new logEvent
  // function does not make the effect below run again.
  const logViewed = useEffectEvent(() => void logEvent(CcPaymentScheduleViewedAnalyticsEvent()));
  // Logs when the count changes to something above zero, not on each render. Going from 0 to 3
  // payments logs once; a refetch that brings 3 again logs nothing more.
  useEffect(() => {
    if (count > 0) logViewed();
  }, [count]);

  if (count === 0) return null;
  return (
    <Stack space={3}>
      <Typography type="section.title" testID="payment-section-header-title">
        {t('estimatedPayments')}
      </Typography>
      {payments.map((payment, index) => (
        <PricingPaymentScheduleBreakdown
          key={index}
          paymentData={payment}
          testID={`bill-payment-${payment.category}`}
        />
      ))}
    </Stack>
  );
}

/** The standing arrangement of the account's first household bill, and the way to remove it. */
function BillAndPayments() {
  const { t } = useTranslation('billAndPayments');
  // The failure texts live in another namespace under a prefix: tFailure('title') reads
  // removeAccountFailureModal.title from billerSettings.
  const { t: tFailure } = useTranslation('billerSettings', {
    keyPrefix: 'removeAccountFailureModal',
  });
  const { logEvent } = useAnalytics();
  const { billerAccountPublicId, offerId } = useMultiBillAccount();
  const statuses = useMultiBillStatuses();
  const { productConnection, isLoading: isConnectionLoading } =
    useBillerProductConnection(billerAccountPublicId);
  // The connection's offer wins. The account's offer id serves until the connection has loaded, or
  // when it carries none; `||` also skips an empty string, which `??` would pass on as an id.
  const { offer, offerQuery } = useMultiBillOffer({
    offerId: productConnection?.offerId || offerId,
  });
  const schedule = usePaymentStatus(
    { billerAccountPublicId },
    { product: MULTI_BILL, generalizedSchedule: true },
  );
  const { isCCOAUser, isCCOAVCUser } = useIsCCOAUser();
  // This one object feeds both the page and SettleFirstSheets, so the sheets the hook opens are
  // the ones rendered below. Passing statuses.refetch lets it reload the list in which `bill` is
  // looked up.
  const cancellation = useCancelMembership({
    billerAccountPublicId,
    productStatus: productConnection?.status,
    refetchAccount: statuses.refetch,
    redirectOnSuccessRoute: Screens.BILLS,
    product: MULTI_BILL,
  });
  const { cancelMembershipModalRef, closeCancelMembershipModal, onPressCancelAccount, isCanceled } =
    cancellation;
  // failureModal carries the ref and the closer for the UserFeedbackModal at the end of the page,
  // so the hook can open it when the removal fails.
  const { handleRemoveAccount, failureModal } = useRemoveBill(billerAccountPublicId);
  const { modalRef: creditLineRef, openModal: explainCreditLine } = useModalRef();

  // Undefined until the statuses have loaded, or when none of them has this id, which is why later
  // reads use `bill?.`.
  const bill = statuses.billStatuses.find(
    (status) => status.billerAccountPublicId === billerAccountPublicId,
  );
  const payments = toEstimatedPayments(
    paymentsOfBill(schedule.nonMembershipPayments, billerAccountPublicId),
    isCCOAVCUser,
    t,
  );
  // Formatted once because each amount appears twice: the estimate in the subheading and its row,
  // the limit in its row and the info modal.
  const estimatedBill = formatDollarAmount(offer?.estimatedBillAmountCent, { showCents: false });
  const creditLimit = formatDollarAmount(offer?.creditLimitAmount);
  // Empty without a due date, which leaves the row's value blank instead of showing a sentence
  // that lacks its day.
  const dueDay = formatOrdinalDay(bill?.billDueDate);
  // After a payment failure the estimate is read-only: the row loses its press handler and its
  // chevron together, so it does not look pressable.
  const canChangeEstimate = !hasCCOAPaymentFailure(bill);
  // The connection counts here because its offer id decides which offer is fetched. Without it the
  // page could show the account's offer first and then switch to another.
  const isLoading =
    statuses.isLoading ||
    offerQuery.isLoading ||
    schedule.isLoading ||
    isConnectionLoading ||
    cancellation.isLoading;

  // One entry here is enough to replace the details with NotLoaded. The connection is not among
  // the reads, since the offer can fall back to the account's offer id.
  const unread = getUnread(statuses, offerQuery, schedule);

  const handleEstimatedBillPress = () =>
    router.push({
      pathname: Screens.MULTIBILL_BILL_ESTIMATE_CONTAINER,
      params: { billerAccountPublicId, source: 'billAndPayments' },
    });
  // Logs the press and hands over to the cancellation hook. The removal request itself is sent by
  // handleRemoveAccount, which RemoveAccountModal calls on confirmation.
  const askToRemove = () => {
    void logEvent(CcRemoveBillClickedAnalyticsEvent());
    onPressCancelAccount();
  };

  // The subheading is dropped when something is unread, because it quotes the estimate. The remove
  // button asks about the statuses alone, so a missing offer or schedule does not take away the
  // way to remove the bill; it disappears once isCanceled is true. The sheets sit outside
  // BehindSpinner, so they do not depend on what the spinner does with its children.
  return (
    <>
      <BehindSpinner isLoading={isLoading} testID="bill-and-payments-loading">
        <Page>
          <Page.Content gap={6}>
            <LargeHeading
              title={t('heading')}
              subtitle={unread.length > 0 ? undefined : t('subheading', { bill: estimatedBill })}
            />
            {unread.length > 0 ? (
              <NotLoaded reads={unread} />
            ) : (
              <>
                <Stack space={3}>
                  <Typography type="section.title" testID="bill-info-section-title">
                    {bill?.billerName}
                  </Typography>
                  <SummaryRow
                    testID="estimated-bill-row"
                    Icon={BillsIcon}
                    title={t('estimatedBill')}
                    onPress={canChangeEstimate ? handleEstimatedBillPress : undefined}
                  >
                    <Typography type="number">{estimatedBill}</Typography>
                    {canChangeEstimate && <ChevronRightIcon width={24} height={24} />}
                  </SummaryRow>
                  <SummaryRow
                    testID="bill-due-date-row"
                    Icon={CalendarUpdatedIcon}
                    title={t('billDueDate')}
                  >
                    <Typography>{dueDay && t('billDueDateValue', { day: dueDay })}</Typography>
                  </SummaryRow>
                  <SummaryRow
                    testID="credit-line-row"
                    Icon={OutlineCreditCardIcon}
                    title={t('creditLine')}
                    accessory={
                      isCCOAUser && (
                        <InfoButton
                          subject={t('creditLine')}
                          testID="credit-line-info-icon"
                          onPress={explainCreditLine}
                        />
                      )
                    }
                  >
                    <Typography type="number">{creditLimit}</Typography>
                  </SummaryRow>
                </Stack>
                <EstimatedPayments payments={payments} />
              </>
            )}
            {!isCanceled && getUnread(statuses).length === 0 && (
              <LinkButton
                color="destructive"
                label={t('removeBill')}
                testID="remove-bill-button"
                onPress={askToRemove}
              />
            )}
          </Page.Content>
        </Page>
      </BehindSpinner>
      <BillsCreditLineInfoModal
        ref={creditLineRef}
        creditLimitAmount={creditLimit}
        repaymentAmount={formatDollarAmount(offer?.repaymentAmount)}
      />
      <SettleFirstSheets cancellation={cancellation} />
      <RemoveAccountModal
        ref={cancelMembershipModalRef}
        variant="condensed"
        testID="remove-account-modal"
        billerName={bill?.billerName ?? ''}
        isSplitPay={getPaymentPlan(offer) === PAYMENT_PLAN.SPLIT_PAY}
        onConfirm={handleRemoveAccount}
        onCancel={closeCancelMembershipModal}
        closeModal={closeCancelMembershipModal}
      />
      <UserFeedbackModal
        {...failureModal}
        modalType={UserFeedbackModalType.FULL_SCREEN}
        testID="remove-account-failure-modal"
        type="error"
        title={tFailure('title')}
        message={tFailure('description')}
        ctaText={tFailure('ctaLabel')}
      />
    </>
  );
}

/**
 * BillAndPayments is a component of its own so that its hooks run below InHomeOf. Calling them
 * here would run them outside that wrapper.
 */
export const BillAndPaymentsScreen = () => (
  <InHomeOf products={[ProductConnectionCategoryType.UTILITIES]}>
    <BillAndPayments />
  </InHomeOf>
);
