/*
 * Shows one bill paid at the provider in one of two forms: a card with a single amount, or a
 * comparison of charged and estimated amounts once the two differ. The route supplies the bill
 * account id. The bill found with it feeds the card context, and both feed the hook that supplies
 * the split header and the help link. Whether the first payment is complete, refunded or failed
 * then decides which parts appear and whether the estimate can still be edited. When the route
 * says the estimate was just updated, a success sheet opens on top.
 */
import { AnalyticsV2 } from '@varno/analytics';
import { useEffect } from 'react';
import { useTranslation } from 'react-i18next';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { ObjectType } from '@qvo/analytics/eventValues';
import { useFocusedScreenView } from '@qvo/analytics/screenViews/useFocusedScreenView';
import { CheckCircleGreenIcon, FullBillIcon } from '@qvo/assets/icons';
import { Button } from '@qvo/design-system/buttons/Button';
import { FullScreenLoadingSpinner } from '@qvo/design-system/buttons/FullScreenLoadingSpinner';
import { LinkButton } from '@qvo/design-system/buttons/LinkButton';
import { Stack } from '@qvo/design-system/layout/Stack';
import { Page } from '@qvo/design-system/page/Page';
import { BottomSheet } from '@qvo/design-system/sheets/BottomSheet';
import { useModalRef } from '@qvo/design-system/sheets/useModalRef';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';
import { SettingCard, SettingValue } from '@qvo/features/billConnect/SettingCard';
import { RentDifferenceBreakdown } from '@qvo/features/rentTracker/RentDifferenceBreakdown';
import { BillNotLoaded } from '@qvo/navigation/BillNotLoaded';
import { router } from '@qvo/navigation/router';
import { Screens } from '@qvo/navigation/types';
import { useTextParams } from '@qvo/navigation/useTextParams';
import type { MultiBillStatus } from '@qvo/providers/api/codegen/models';
import { PaymentStatusFullStatus } from '@qvo/providers/api/codegen/schemas/paymentStatusFullStatus';
import { useMultiBillStatus } from '@qvo/providers/api/hooks/useMultiBillStatus';
import { PageNotLoaded } from '@qvo/providers/api/NotLoaded';
import { getUnread } from '@qvo/providers/api/reads';
import { formatDollarAmount, formatToDollarAmount } from '@qvo/utils/money';
import { hasBillDifferentThanEstimated } from '@qvo/utils/payments/bills';
import { isRefunded } from '@qvo/utils/payments/isRefunded';
import { useIsReadyOnce } from '@qvo/utils/useIsReadyOnce';

import { hasCCOAPaymentFailure } from '../hasCCOAPaymentFailure';
import { getBillAmount } from '../shared/billRoutes';
import { RentTrackerCCOAContainer } from './RentTrackerCCOAContainer';
import { useCCOABalanceDetailsSteps, useCCOACardContext } from './useCCOABalanceDetailsSteps';

const {
  CcOaBillsBreakdownClickedAnalyticsEvent,
  CcOaScreenBillsBreakdownViewedAnalyticsEvent,
  CcOaScreenEstimateBillModalViewedAnalyticsEvent,
  CcOaEstimateBillModalClickedAnalyticsEvent,
} = AnalyticsV2.ControlCenterOaBillsInAppEvents;
const { stacks } = getTheme().spacing;

/**
 * Shared by the amount on the card and the amount in the click event, so both are formatted the
 * same way.
 */
const withoutCents = { showCents: false };

/** The amount of a bill paid at the provider and how it is split, or how the payments changed. */
export function CCOABalanceDetailsScreen() {
  const { t } = useTranslation('multiBill');
  // Route params arrive as text, which is why estimateUpdated is compared with the string 'true'
  // further down and not used as a boolean.
  const { billerAccountPublicId, estimateUpdated } = useTextParams();
  const status = useMultiBillStatus(billerAccountPublicId);
  const { bill } = status;
  // The bill is still undefined while the status loads, yet this hook and the next one must run on
  // every render, so both are called with whatever is there and the checks come after them.
  const { context, isLoading, unread } = useCCOACardContext(bill);
  const { howToSplitHeader, helpLinkText, helpRoute } = useCCOABalanceDetailsSteps({
    oaBill: bill,
    context,
  });
  const { logEvent } = useAnalytics();
  useFocusedScreenView('', () => CcOaScreenBillsBreakdownViewedAnalyticsEvent());

  // This condition calls a hook, so it has to stay above every early return. Moving it below one
  // would change the number of hooks between renders, which React doesn't allow.
  if (!useIsReadyOnce(!status.isLoading && !isLoading)) {
    return <FullScreenLoadingSpinner testID="cc-oa-balance-details-loading" />;
  }
  // Reads from the bill status and from the card context are joined, so one unread entry from
  // either source replaces the whole page. Nothing below has to handle a half-loaded context.
  const missing = [...getUnread(status), ...unread];
  if (missing.length > 0) return <PageNotLoaded reads={missing} />;
  // Reached when no read is outstanding but there is still no bill. It also narrows the type, so
  // the handlers and the JSX below can use the bill without null checks.
  if (!bill) return <BillNotLoaded reads={[status]} />;

  const hasChanged = hasBillDifferentThanEstimated(bill);
  // Without a context the down payment is undefined. The first payment then counts as not done,
  // hasSteps is true, and only a payment failure can block editing.
  const { downPayment } = context ?? {};
  const isFirstPaymentDone = downPayment?.status === PaymentStatusFullStatus.COMPLETE;
  // After a refund the card or bank account stays locked for the month.
  const hasSteps = !(isFirstPaymentDone && isRefunded(downPayment));
  // Editing needs both conditions: a completed first payment ends it, and so does a failed one.
  // The same flag drives the card's press handler, its link style, its test ids and the footer
  // button, so these can't disagree.
  const canChangeEstimate = !isFirstPaymentDone && !hasCCOAPaymentFailure(bill);

  // Used by the card and by the footer button. They never show together, because the card needs an
  // unchanged bill and the button a changed one.
  const handleChangeEstimate = () => {
    void logEvent(
      CcOaBillsBreakdownClickedAnalyticsEvent({
        object_name: 'bill_estimate',
        bill_estimate: formatDollarAmount(bill.estimatedBalance, withoutCents),
      }),
    );
    // Replacing takes this screen out of the history, so going back from the estimate screen
    // doesn't land on a copy that still has the old params.
    router.replace({
      pathname: Screens.MULTIBILL_BILL_ESTIMATE_CONTAINER,
      params: { billerAccountPublicId },
    });
  };

  // At most one footer shows. An unchanged bill gets the help link, provided there are steps. A
  // changed bill gets the estimate button, provided editing is allowed. A changed bill whose first
  // payment is complete gets neither, and a completed payment that was refunded also loses the
  // steps.
  return (
    <Page backgroundColor="lighter" testID="cc-oa-balance-details-screen">
      <Page.Content gap={stacks.spacing_150} paddingTop={stacks.spacing_150}>
        {hasChanged ? (
          <UpdatedAmount bill={bill} />
        ) : (
          <SettingCard
            Icon={FullBillIcon}
            label={t(`ccOaBalanceDetails.${isFirstPaymentDone ? 'billAmount' : 'estimatedBill'}`)}
            value={
              <SettingValue isLink={canChangeEstimate}>
                {formatDollarAmount(
                  isFirstPaymentDone ? getBillAmount(bill) : bill.estimatedBalance,
                  withoutCents,
                )}
              </SettingValue>
            }
            onPress={canChangeEstimate ? handleChangeEstimate : undefined}
            testID={`cc-oa-balance-details-card${canChangeEstimate ? '-pressable' : ''}`}
            rowTestID={canChangeEstimate ? 'cc-oa-balance-details-title' : undefined}
          />
        )}
        {hasSteps && (
          <RentTrackerCCOAContainer
            oaBill={bill}
            header={howToSplitHeader}
            testID="cc-oa-how-to-split"
          />
        )}
      </Page.Content>
      {hasSteps && !hasChanged ? (
        <Page.Footer backgroundColor="lighter">
          <LinkButton
            label={helpLinkText}
            onPress={() =>
              router.navigate({ pathname: helpRoute, params: { billerAccountPublicId } })
            }
            testID="cc-oa-need-help-link"
          />
        </Page.Footer>
      ) : null}
      {hasChanged && canChangeEstimate ? (
        <Page.Footer backgroundColor="lighter">
          <Button
            label={t('ccOaUpdatedPayments.changeEstimate')}
            onPress={handleChangeEstimate}
            testID="cc-oa-change-estimate-cta"
          />
        </Page.Footer>
      ) : null}
      {estimateUpdated === 'true' ? (
        <EstimateSuccessModal cents={bill.estimatedBalance ?? 0} />
      ) : null}
    </Page>
  );
}

/**
 * Takes the place of the amount card when the bill differs from its estimate. A missing balance
 * counts as 0, so the breakdown gets a number on both sides.
 */
function UpdatedAmount({ bill }: { bill: MultiBillStatus }) {
  const { t } = useTranslation('multiBill', { keyPrefix: 'ccOaUpdatedPayments' });
  return (
    <>
      <Stack space={stacks.spacing_75}>
        <Typography type="page.title" align="center" testID="cc-oa-updated-payments-title">
          {t('title')}
        </Typography>
        <Typography align="center" color="tokens.text.subdued">
          {t('subtitle')}
        </Typography>
      </Stack>
      <RentDifferenceBreakdown
        actualBalance={bill.actualBalance ?? 0}
        estimatedBalance={bill.estimatedBalance ?? 0}
        chargedLabel={t('billCharged')}
        estimatedLabel={t('billEstimated')}
      />
    </>
  );
}

/** Opens by itself when it mounts. */
function EstimateSuccessModal({ cents }: { cents: number }) {
  const { t } = useTranslation('multiBill', { keyPrefix: 'ccOaBillEstimateSuccess' });
  const { logEvent } = useAnalytics();
  const { modalRef, openModal, closeModal } = useModalRef();
  // openModal is passed as the effect itself, so whatever it returns is treated as the cleanup. It
  // also needs a stable identity: a new function on a later render would run the effect again and
  // reopen a sheet the user had closed.
  useEffect(openModal, [openModal]);

  // Closing leaves the route param at 'true' and this component mounted. The sheet stays closed
  // only because the effect above doesn't run again.
  const handleContinue = () => {
    void logEvent(CcOaEstimateBillModalClickedAnalyticsEvent({ object_name: ObjectType.CONTINUE }));
    closeModal();
  };

  // The view event is logged from onOpen and not from the effect, so it follows the sheet's own
  // report that it opened.
  return (
    <BottomSheet
      ref={modalRef}
      variant="status"
      icon={<CheckCircleGreenIcon width={40} height={40} />}
      title={t('title', { amount: formatToDollarAmount(cents) })}
      body={t('description')}
      primaryButtonText={t('continueButton')}
      onPrimaryPress={handleContinue}
      onOpen={() => void logEvent(CcOaScreenEstimateBillModalViewedAnalyticsEvent())}
      testID="cc-oa-estimate-success-modal"
    />
  );
}
