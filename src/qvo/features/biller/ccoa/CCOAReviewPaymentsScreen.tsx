/*
 * Shows a bill's amount and the payments it will be split into, before the first of them is made.
 * The bill is read first, because its amount is an input to the schedule request. The schedule,
 * without its MMF and refund rows, then feeds both the list on screen and the confirmation hook.
 * The footer button either confirms the plan in place, for a user that hook marks as full Orva, or
 * opens the payment screen for the down payment. Editing the amount leads to the estimate screen.
 */
import { Analytics, AnalyticsV2 } from '@varno/analytics';
import { useTranslation } from 'react-i18next';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { ObjectType } from '@qvo/analytics/eventValues';
import { Button } from '@qvo/design-system/buttons/Button';
import { FullScreenLoadingSpinner } from '@qvo/design-system/buttons/FullScreenLoadingSpinner';
import { LinkButton } from '@qvo/design-system/buttons/LinkButton';
import { LoadingSpinner } from '@qvo/design-system/buttons/LoadingSpinner';
import { Surface } from '@qvo/design-system/cards/Surface';
import { Box } from '@qvo/design-system/layout/Box';
import { Column, Columns } from '@qvo/design-system/layout/Columns';
import { Stack } from '@qvo/design-system/layout/Stack';
import { Page } from '@qvo/design-system/page/Page';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';
import { TransactionBreakdown } from '@qvo/features/fees/TransactionBreakdown';
import { BillNotLoaded } from '@qvo/navigation/BillNotLoaded';
import { readNumberParam } from '@qvo/navigation/numberParams';
import { router } from '@qvo/navigation/router';
import { Screens } from '@qvo/navigation/types';
import { useTextParams } from '@qvo/navigation/useTextParams';
import type {
  LineItem,
  MultiBillStatus,
  PaymentStatusFull,
} from '@qvo/providers/api/codegen/models';
import { LineItemLineItemType } from '@qvo/providers/api/codegen/schemas/lineItemLineItemType';
import { PaymentStatusFullCategory } from '@qvo/providers/api/codegen/schemas/paymentStatusFullCategory';
import { ProductConnectionProductType } from '@qvo/providers/api/codegen/schemas/productConnectionProductType';
import { useFrontendPricingQ32025 } from '@qvo/providers/api/hooks/useFrontendPricingQ32025';
import { useMultiBillStatus } from '@qvo/providers/api/hooks/useMultiBillStatus';
import { PageNotLoaded } from '@qvo/providers/api/NotLoaded';
import { getUnread, hasFailed } from '@qvo/providers/api/reads';
import {
  formatToWeekdayMonthDay,
  getDateTimeFromISO,
  getMonthNameFromDate,
} from '@qvo/utils/dates';
import { formatDollarAmount } from '@qvo/utils/money';
import { useIsReadyOnce } from '@qvo/utils/useIsReadyOnce';

import { getBillAmount, openMakePayment } from '../shared/billRoutes';
import { useBillPaymentRows } from '../shared/useBillPaymentRows';
import { useBillConfirmation } from './useBillConfirmation';

const { ReviewPaymentsClickedAnalyticsEvent } = AnalyticsV2.ReviewPaymentsEvents;
const { stacks } = getTheme().spacing;
/**
 * These categories decide which rows are listed, which row is paid first and how its base line is
 * labelled.
 */
const { DOWN_PAYMENT, REPAYMENT, MMF, REFUND } = PaymentStatusFullCategory;

/** Before the first payment of a bill paid at the provider: its amount and its schedule. */
export function CCOAReviewPaymentsScreen() {
  const { t } = useTranslation('ccOaReviewPayments');
  const { billerAccountPublicId, rentAmount } = useTextParams();
  const status = useMultiBillStatus(billerAccountPublicId);
  const { bill, isLoading: isBillLoading } = status;
  // The bill's own amount wins, and the route param is used only when the bill gives none. Because
  // of the ?? operator, an amount of 0 from the bill is kept and not replaced. The result is in
  // cents, as the override below expects.
  const amount = getBillAmount(bill) ?? readNumberParam(rentAmount);
  // The last argument holds the schedule back until the bill has loaded. Otherwise it could be
  // requested with the route's amount, or with none, and then again with the bill's.
  const schedule = useBillPaymentRows(
    billerAccountPublicId,
    { generalizedSchedule: true, overrideEstimatedBillAmountCent: amount },
    !isBillLoading,
  );
  const { logEvent } = useAnalytics();

  // Rows of DOWN_PAYMENT, REPAYMENT and MMF leave the first two, in their original order. That
  // order matters, because confirming takes its date from the first row left.
  const payments = schedule.payments.filter(
    ({ category }) => category !== MMF && category !== REFUND,
  );
  // Found by category and not by position, so it stays undefined when the schedule has no down
  // payment, even if other rows exist.
  const firstPayment = payments.find(({ category }) => category === DOWN_PAYMENT);
  const pricing = useFrontendPricingQ32025();
  // The pricing reads go to this hook but not into the error check below, so failed pricing
  // doesn't replace the page by itself.
  const fullOrva = useBillConfirmation(billerAccountPublicId, payments, [
    status,
    schedule,
    ...pricing.reads,
  ]);

  // Calls a hook, so it must stay above the early returns that follow.
  if (!useIsReadyOnce(!isBillLoading && !schedule.isLoading && !pricing.isLoading)) {
    return <FullScreenLoadingSpinner testID="cc-oa-review-payments-loading" />;
  }
  // Only a failed read counts here. One that is merely loading falls through, and the list then
  // shows its own small spinner.
  const unread = getUnread(status, schedule);
  // A confirmed plan keeps its sheet, whatever becomes of the refetch.
  if (!fullOrva.isFullOrvaUser && hasFailed(unread)) return <PageNotLoaded reads={unread} />;
  // Applies to full Orva users as well: even a confirmed plan can't be drawn without the bill.
  if (!bill) return <BillNotLoaded reads={[status]} />;

  const logClick = (object_name: string) =>
    void logEvent(ReviewPaymentsClickedAnalyticsEvent({ object_name }));

  // Opens the same estimate screen as the balance details do, but adds a source param and
  // navigates instead of replacing.
  const handleEdit = () => {
    logClick('rent-edit');
    router.navigate({
      pathname: Screens.MULTIBILL_BILL_ESTIMATE_CONTAINER,
      params: { billerAccountPublicId, source: 'reviewPayments' },
    });
  };

  const handleContinue = () => {
    // Logged before the branch, so a press is recorded even when nothing follows because there is
    // no first payment.
    logClick(fullOrva.isFullOrvaUser ? ObjectType.CONFIRM : ObjectType.PRIMARY_CTA);
    if (fullOrva.isFullOrvaUser) return fullOrva.confirm(amount, payments[0]?.dueDate);
    // Without a first payment, make payment would offer the whole bill.
    if (!firstPayment) return;
    // The same down payment is passed in two forms: with 60000 cents, paymentAmount is the
    // formatted text and downpaymentDisplayAmount the raw 60000. The bill amount is the one the
    // schedule was requested with, so both screens start from the same figure.
    openMakePayment({
      billerAccountPublicId,
      paymentId: firstPayment.id,
      rentAmount: amount,
      paymentAmount: formatDollarAmount(firstPayment.totalAmountCents),
      downpaymentDisplayAmount: firstPayment.totalAmountCents,
      useGeneralizedSchedule: 'true',
    });
  };

  // A full Orva user can press the button without a down payment, as confirming needs none;
  // everyone else needs one. Rows are keyed by id plus index, so two rows that share an id still
  // get distinct keys.
  return (
    <Page backgroundColor="dark">
      <Page.Content gap={stacks.spacing_150}>
        <Stack space={stacks.spacing_50}>
          <Typography type="page.title" align="center">
            {t('title')}
          </Typography>
          <Typography align="center">{t('subtitle')}</Typography>
        </Stack>
        <BillAmount bill={bill} cents={amount} onEdit={handleEdit} />
        <Stack space={stacks.spacing_75}>
          <Typography type="header.sm">{t('transactionBreakdownHeader')}</Typography>
          {schedule.isLoading ? (
            <Box alignX="center" padding={stacks.spacing_150}>
              <LoadingSpinner size="sm" color="light" testID="payment-status-loading" />
            </Box>
          ) : null}
          {payments.map((payment, index) => (
            <PaymentBreakdown key={`${payment.id}-${index}`} payment={payment} />
          ))}
        </Stack>
      </Page.Content>
      <Page.Footer backgroundColor="dark">
        <Button
          label={t(fullOrva.isFullOrvaUser ? 'fullOrvaButtonCta' : 'buttonCta')}
          disabled={!fullOrva.isFullOrvaUser && !firstPayment}
          // While the schedule is refetched, the amounts on screen may be out of date.
          loading={fullOrva.isConfirming || schedule.isFetching}
          onPress={handleContinue}
          testID="review-payments-cta"
        />
      </Page.Footer>
      {fullOrva.overlay}
    </Page>
  );
}

interface BillAmountProps {
  bill: MultiBillStatus;
  /**
   * In cents, and undefined when neither the bill nor the route supplies an amount.
   */
  cents: number | undefined;
  onEdit: () => void;
}

function BillAmount({ bill, cents, onEdit }: BillAmountProps) {
  const { t } = useTranslation('ccOaReviewPayments');
  // A due date that yields no month leaves the month blank in the label. The label also serves as
  // the subject of the edit link, tying that link to this amount.
  const label = t('inputLabel', { month: getMonthNameFromDate(bill.billDueDate) ?? '' });
  // The empty first column is as wide as the one with the edit link. Without it, the centred
  // amount would shift to the left.
  return (
    <Stack space={stacks.spacing_75}>
      <Typography type="header.sm">{label}</Typography>
      <Surface variant="outlined" radius="lg" padding={stacks.spacing_100}>
        <Columns alignY="center">
          <Column sizing="1/6" />
          <Column>
            <Typography type="hero.lg.number" align="center" numberOfLines={1} adjustsFontSizeToFit>
              {formatDollarAmount(cents, { showCents: false })}
            </Typography>
          </Column>
          <Column sizing="1/6" alignX="right">
            <LinkButton
              size="md"
              label={t('editInputText')}
              subject={label}
              onPress={onEdit}
              testID="edit-rent-amount-button"
            />
          </Column>
        </Columns>
      </Surface>
    </Stack>
  );
}

/**
 * One row of the schedule with its line items. Titles sent by the server take precedence, and the
 * texts built here only fill the gaps.
 */
function PaymentBreakdown({ payment }: { payment: PaymentStatusFull }) {
  const { t } = useTranslation('ccOaReviewPayments', { keyPrefix: 'lineItem' });
  const { category, displayTitle, dueDate, totalAmountCents, lineItems } = payment;

  // The default of 0 applies only when the percentage is undefined.
  const getLineItemLabel = ({ lineItemType, processingFeePercent = 0 }: LineItem) => {
    if (lineItemType === LineItemLineItemType.PROCESSING_FEE) {
      return t('processingFee', { processingFeePercent });
    }
    // The fee was handled above, so any other type that isn't BASE gets an empty label. Only base
    // lines are named after the payment's category.
    if (lineItemType !== LineItemLineItemType.BASE) return '';
    if (category === DOWN_PAYMENT) return t('downPayment');
    // A down payment has already returned, so this separates repayments from all remaining
    // categories, which share the fallback text.
    return t(category === REPAYMENT ? 'repayment' : 'fallback');
  };

  // Titles use || and not ??, so an empty title is replaced too, by the due date for the row and
  // by the label for an item. The item is spread first, because otherwise its own empty title
  // would overwrite the label.
  return (
    <TransactionBreakdown
      displayTitle={displayTitle || formatToWeekdayMonthDay(getDateTimeFromISO(dueDate))}
      totalAmountCents={totalAmountCents}
      lineItems={lineItems?.map((item) => ({
        ...item,
        displayTitle: item.displayTitle || getLineItemLabel(item),
      }))}
      category={category}
      productType={ProductConnectionProductType.MULTI_BILL}
      analyticsEventName={Analytics.Events.REVIEW_PAYMENTS_CLICKED}
    />
  );
}
