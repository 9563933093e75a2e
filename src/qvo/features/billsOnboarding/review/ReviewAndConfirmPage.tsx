/*
 * Shows everything the customer agrees to before accepting a bill's offer: the bill, the terms,
 * the authorization and the legal documents. One review object, read once by the page, is passed
 * to the parts below and to the hook that accepts the offer, so what is shown and what is accepted
 * come from the same data. The sign-up uses the page directly, while the bills tab goes through a
 * wrapper that first checks that the bill still exists.
 */
import { FormProvider, useForm, useWatch } from 'react-hook-form';
import { useTranslation } from 'react-i18next';

import {
  ArrowPathRoundedSquareIcon,
  CalendarRectangle,
  CreditCardIcon,
  DollarPaper,
} from '@qvo/assets/icons';
import { Button } from '@qvo/design-system/buttons/Button';
import { FullScreenLoadingSpinner } from '@qvo/design-system/buttons/FullScreenLoadingSpinner';
import { Checkbox } from '@qvo/design-system/forms/Checkbox';
import { Box } from '@qvo/design-system/layout/Box';
import { Stack } from '@qvo/design-system/layout/Stack';
import { Divider } from '@qvo/design-system/page/Divider';
import { Page } from '@qvo/design-system/page/Page';
import { Typography } from '@qvo/design-system/theme/Typography';
import { BillerImage } from '@qvo/features/bills/BillerImage';
import { getServiceTypeCategory } from '@qvo/features/bills/getServiceTypeCategory';
import { useBillerImageUrls } from '@qvo/features/bills/useBillerImageUrls';
import { BillNotLoaded } from '@qvo/navigation/BillNotLoaded';
import { useTextParams } from '@qvo/navigation/useTextParams';
import { BillStatusOrvaVozezarePayType } from '@qvo/providers/api/codegen/schemas/billStatusOrvaVozezarePayType';
import { CardCardType } from '@qvo/providers/api/codegen/schemas/cardCardType';
import { PaymentStatusFullInstallmentPlanType } from '@qvo/providers/api/codegen/schemas/paymentStatusFullInstallmentPlanType';
import { useMultiBillStatus } from '@qvo/providers/api/hooks/useMultiBillStatus';
import { NotLoaded } from '@qvo/providers/api/NotLoaded';
import { getUnread } from '@qvo/providers/api/reads';
import { formatLocalDate, getDateTimeFromISO } from '@qvo/utils/dates';
import { formatDollarAmount } from '@qvo/utils/money';
import { useIsReadyOnce } from '@qvo/utils/useIsReadyOnce';

import { DefaultCardLine } from '../shared/DefaultCardLine';
import { DetailRow } from '../shared/DetailRow';
import { StepHeading } from '../shared/StepHeading';
import { AgreementLinks } from './AgreementLinks';
import { PaymentSchedule } from './PaymentSchedule';
import { useAcceptBillOffer } from './useAcceptBillOffer';
import { useBillReview, type BillReview } from './useBillReview';
import { useCurrentDay } from './useCurrentDay';

/** The last look at a bill's offer, in the sign-up and when a bill is added from the bills tab. */
export function ReviewAndConfirmPage({ showTitle = true }: { showTitle?: boolean }) {
  const { t } = useTranslation('multiBill', { keyPrefix: 'reviewAndConfirm' });
  const review = useBillReview();
  // Takes the same review that is drawn below, so do not fetch a second one for it.
  const { confirm, isAccepting } = useAcceptBillOffer(review);
  // The full-screen spinner is for the first load. A later reload must not replace a page the
  // customer is already reading.
  const isReady = useIsReadyOnce(!review.isPageLoading);
  // The name acknowledgedSwitch has to be the same here, in useWatch and on the Checkbox, or the
  // tick would never reach the button. It starts unticked, so consent takes an action by the
  // customer.
  const form = useForm({ defaultValues: { acknowledgedSwitch: false } });
  const isAcknowledged = useWatch({ control: form.control, name: 'acknowledgedSwitch' });

  const { bill, isAutopayOn } = review;
  const isVirtualCard = bill?.orvaVozezarePayType === BillStatusOrvaVozezarePayType.VIRTUAL_CARD;
  // Covers the terms alone. If one of them fails to load, the error takes the place of the terms
  // while the bill's own row stays visible.
  const unread = getUnread(...review.terms);
  // Consent is asked for when autopay is on and the bill is not paid by virtual card. Autopay on
  // with a virtual card gives false: a divider replaces the checkbox and the button no longer
  // waits for a tick.
  const needsAuthorization = isAutopayOn && !isVirtualCard;

  // Stands after all the hooks, so that their order is the same on every render.
  if (!isReady) return <FullScreenLoadingSpinner />;
  // The button has two separate brakes. It shows as loading while the offer is being accepted or
  // the terms are still on their way, and it is disabled while a needed consent is missing. The
  // provider wraps the whole page so that the checkbox can find the form.
  return (
    <FormProvider {...form}>
      <Page backgroundColor="lighter" testID="review-and-confirm-screen">
        <Page.Content gap={4} paddingBottom={4}>
          {showTitle && <StepHeading title={t('title')} />}
          <Stack space={4} divider={<Divider />}>
            <BillRow review={review} />
            {unread.length > 0 ? <NotLoaded reads={unread} /> : <Terms review={review} />}
          </Stack>
          {needsAuthorization ? (
            <Checkbox
              name="acknowledgedSwitch"
              useSelectorCard
              accessibilityLabel={t('authorization')}
              testID="authorization-checkbox"
            >
              <Typography type="body.sm">{t('authorization')}</Typography>
            </Checkbox>
          ) : (
            <Divider />
          )}
          <AgreementLinks
            disclaimer={t(isVirtualCard ? 'disclaimerVC' : 'disclaimer')}
            agreements={review.agreements}
          />
          <Button
            label={t('cta')}
            loading={isAccepting || review.areTermsLoading}
            disabled={needsAuthorization && !isAcknowledged}
            onPress={confirm}
            testID="review-and-confirm-button"
          />
        </Page.Content>
      </Page>
    </FormProvider>
  );
}

/** The plan, the payments and the card. */
function Terms({ review }: { review: BillReview }) {
  const { t } = useTranslation('multiBill', { keyPrefix: 'reviewAndConfirm' });
  const today = useCurrentDay();
  const { isOa, isAutopayOn, defaultCard, payments } = review;
  // Read from the first payment, on the assumption that all payments of an offer share one plan.
  // With an empty list it is undefined, and any value but SPLIT_2 is labelled as paid in full.
  const planType = payments[0]?.installmentPlanType;
  const firstDueDate = review.downPayment?.dueDate;
  // The due date is read in UTC so that its calendar day stays as sent. Midnight UTC on the 10th
  // is still the evening of the 9th in New York, and read in local time the payment would show as
  // due a day early. Both sides are compared as text, so useCurrentDay has to give the same
  // year-month-day form.
  const isDueToday = getDateTimeFromISO(firstDueDate, { zone: 'utc' }).toISODate() === today;

  // For an isOa review the plan and autopay rows are left out; the schedule and the card show in
  // both cases. The word for today replaces the date in the first row alone, as PaymentSchedule
  // formats the later dates itself.
  return (
    <Stack space={4} divider={<Divider />}>
      {!isOa && (
        <DetailRow Icon={DollarPaper} label={t('paymentPlan')}>
          {t(planType === PaymentStatusFullInstallmentPlanType.SPLIT_2 ? 'splitPay' : 'payInFull')}
        </DetailRow>
      )}
      <Stack space={3}>
        <DetailRow Icon={CalendarRectangle} label={t('schedule')} />
        <PaymentSchedule
          offerId={review.offerId}
          paymentStatus={payments}
          installmentType={planType}
          isCredit={defaultCard?.cardType === CardCardType.credit}
          downPaymentDueDate={
            isDueToday ? t('billDueDate', { context: 'today' }) : formatLocalDate(firstDueDate)
          }
        />
      </Stack>
      {!isOa && (
        <DetailRow Icon={ArrowPathRoundedSquareIcon} label={t('billAutopay')}>
          {t(isAutopayOn ? 'autopayOn' : 'autopayOff')}
        </DetailRow>
      )}
      <DetailRow Icon={CreditCardIcon} label={t('paymentMethod')}>
        <DefaultCardLine card={defaultCard} theme="primary" />
      </DetailRow>
    </Stack>
  );
}

/** In the bills tab the header already shows the title. */
export function BillConnectReviewAndConfirmScreen() {
  const { billerAccountPublicId } = useTextParams();
  const status = useMultiBillStatus(billerAccountPublicId, { alone: true });
  // Needs loaded data without the bill in it. While the status is loading or after it failed there
  // is no data, so the bill is not declared gone too early.
  const isGone = status.data && !status.bill;
  // A link without an account id ends here as well, since there would be no bill to review.
  if (!billerAccountPublicId || isGone) return <BillNotLoaded reads={[status]} />;
  return <ReviewAndConfirmPage showTitle={false} />;
}

/**
 * The name prefers the bill's own and falls back to the review's, so the row has a title even
 * before the bill is there. The amount has no such fallback and is left out without a bill.
 */
function BillRow({ review: { bill, billerName, isOa } }: { review: BillReview }) {
  const { t } = useTranslation('multiBill');
  // Without an icon address the image is dropped entirely, and the text moves to the left edge.
  const { iconRound40 } = useBillerImageUrls(bill?.billerId, bill?.aggregateId);

  // An isOa bill has an estimate instead of a real balance, so its subtitle says so and the amount
  // is shown without cents. Other bills show the service type and the actual balance to the cent.
  return (
    <Box direction="row" gap={3} alignY="center">
      {iconRound40 ? (
        <BillerImage imageUrl={iconRound40} size={48} serviceType={bill?.serviceType} />
      ) : null}
      <Box sizing="fluid">
        <Typography type="body.bold">{bill?.billerName ?? billerName}</Typography>
        <Typography type="body.sm" color="tokens.text.subdued">
          {isOa
            ? t('reviewAndConfirm.estimatedSubtitle')
            : t(`serviceTypes.${getServiceTypeCategory(bill?.serviceType)}`)}
        </Typography>
      </Box>
      {bill && (
        <Typography type="title.number">
          {isOa
            ? formatDollarAmount(bill.estimatedBalance, { showCents: false })
            : formatDollarAmount(bill.actualBalance)}
        </Typography>
      )}
    </Box>
  );
}
