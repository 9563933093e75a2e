/*
 * Asks the user to confirm a changed rent amount and shows the payment schedule that would follow
 * from it. The pending change is read first, and its amount feeds usePaymentStatus as the bill
 * estimate, so the two payments shown match the new rent. Both reads must be finished before the
 * page first appears, and LandlordChangePage then handles the confirmation around the cards.
 */
import { AnalyticsV2 } from '@varno/analytics';
import { useTranslation } from 'react-i18next';

import { FirstPaymentStatusIcon, SecondPaymentStatusIcon } from '@qvo/assets/icons';
import { PaymentScheduleCard } from '@qvo/design-system/cards/PaymentScheduleCard';
import { Surface } from '@qvo/design-system/cards/Surface';
import { Box } from '@qvo/design-system/layout/Box';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';
import type { PaymentStatusFull } from '@qvo/providers/api/codegen/models';
import { LineItemLineItemType } from '@qvo/providers/api/codegen/schemas/lineItemLineItemType';
import { PageNotLoaded } from '@qvo/providers/api/NotLoaded';
import { useAccount } from '@qvo/providers/api/hooks/useAccount';
import { usePaymentStatus } from '@qvo/providers/api/hooks/usePaymentStatus';
import { useUnconfirmedChanges } from '@qvo/providers/api/hooks/useUnconfirmedChanges';
import { getUnread } from '@qvo/providers/api/reads';
import { formatDollarAmount } from '@qvo/utils/money';
import { useIsReadyOnce } from '@qvo/utils/useIsReadyOnce';

import { LandlordChangePage } from './LandlordChangePage';

const { stacks } = getTheme().spacing;

const format = (cents: number | undefined) => formatDollarAmount(cents, { showCents: false });
/**
 * Picks the amount of the BASE line item alone, so other line items of the payment aren't counted
 * in the figure. With a BASE item of 60000 and another of 500, format gets 60000. A missing
 * payment, list or BASE item passes undefined to format.
 */
const formatBase = (payment: PaymentStatusFull | undefined) =>
  format(
    payment?.lineItems?.find(({ lineItemType }) => lineItemType === LineItemLineItemType.BASE)
      ?.amountCents,
  );

export function P2PConfirmRentAmountPage() {
  const { t } = useTranslation('confirmRentAmount');
  const { billerAccountPublicId } = useAccount();
  const changes = useUnconfirmedChanges();
  // Stays undefined both while the changes load and when there is no pending rent change. The
  // hooks below must run on every render, so this can't be an early return.
  const change = changes.isReady ? changes.unconfirmedRentAmount : undefined;
  // Runs from the first render, at first without an override because the change isn't known yet.
  // Once rentAmountCents arrives, the options change and the schedule is based on that amount.
  const schedule = usePaymentStatus(
    { billerAccountPublicId },
    {
      overrideEstimatedBillAmountCent: change?.rentAmountCents,
      generalizedSchedule: true,
      isEnableOverlimitPreview: true,
    },
  );

  const { downPayment, repayment, isLoading } = schedule;
  // The changes come first: until they are ready their reads are the ones reported, since a
  // schedule fetched without the override wouldn't reflect the new rent. Only afterwards do the
  // schedule's own unread queries count, and an empty list means ready.
  const unread = changes.isReady ? getUnread(schedule) : changes.reads;
  // Once confirmed, the change is gone and the schedule is another, before the page has left.
  const isReady = useIsReadyOnce(unread.length === 0);
  if (!isReady) return <PageNotLoaded reads={unread} />;
  return (
    <LandlordChangePage
      t={t}
      changeId={change?.id}
      ctaLabel={t('confirmScheduleCTA')}
      confirmedEvent={AnalyticsV2.P2PEvents.P2pConfirmRentAmountCtaClickedAnalyticsEvent()}
      headingTestID="confirm-schedule-heading"
    >
      <Surface variant="base" radius="xl" clipped>
        <PaymentScheduleCard
          pillLabel={t('monthlyRentPill')}
          paymentStatusLabel={t('monthlyRentLabel')}
          paymentAmount={format(change?.rentAmountCents)}
          isLoading={isLoading}
          testID="monthly-rent"
        />
      </Surface>
      <Surface variant="base" radius="xl" clipped>
        <Box paddingX={stacks.spacing_100} paddingTop={stacks.spacing_100}>
          <Typography type="section.title">{t('paymentCardHeader')}</Typography>
        </Box>
        <PaymentScheduleCard
          icon={<FirstPaymentStatusIcon />}
          paymentStatusLabel={t('firstPaymentLabel')}
          paymentAmount={formatBase(downPayment)}
          isLoading={isLoading}
          testID="first-payment"
        />
        <PaymentScheduleCard
          icon={<SecondPaymentStatusIcon />}
          paymentStatusLabel={t('secondPaymentLabel')}
          paymentAmount={formatBase(repayment)}
          isLoading={isLoading}
          testID="second-payment"
        />
      </Surface>
    </LandlordChangePage>
  );
}
