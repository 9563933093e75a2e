/*
 * Shows the settings of one bill and starts its removal. The screen combines the bill's status
 * with its offer, picks a failure page, a missing-bill page or the cards, and keeps a spinner over
 * the cards while reads are unfinished. A suspended bill gets a single card in place of the plan,
 * schedule, autopay and payment method cards. The schedule and autopay cards run their own
 * requests, and autopay changes show up through refreshed queries, not local state.
 */
import { AnalyticsV2 } from '@varno/analytics';
import { useTranslation } from 'react-i18next';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import {
  AutopayToggleValue,
  BillAutopayModalObject,
  BillerSettingsObject,
  PaymentPlanType,
} from '@qvo/analytics/eventValues';
import {
  ArrowPathRoundedSquareIcon,
  CalendarUpdatedIcon,
  CreditCardIcon,
  FullBillIcon,
} from '@qvo/assets/icons';
import { LinkButton } from '@qvo/design-system/buttons/LinkButton';
import { ListItem } from '@qvo/design-system/cards/ListItem';
import { Box } from '@qvo/design-system/layout/Box';
import { Columns } from '@qvo/design-system/layout/Columns';
import { BehindSpinner } from '@qvo/design-system/page/BehindSpinner';
import { Page } from '@qvo/design-system/page/Page';
import { useCommonModal } from '@qvo/design-system/sheets/ModalProvider';
import { useModalRef } from '@qvo/design-system/sheets/useModalRef';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';
import { AutopayOffModal } from '@qvo/features/billConnect/AutopayOffModal';
import { BillLogo } from '@qvo/features/billConnect/BillLogo';
import { DefaultCardLine } from '@qvo/features/billConnect/DefaultCardLine';
import { PAYMENT_PLAN } from '@qvo/features/billConnect/PAYMENT_PLAN';
import { SettingCard, SettingValue } from '@qvo/features/billConnect/SettingCard';
import { usePaymentMethods } from '@qvo/features/paymentMethods/usePaymentMethods';
import { BillNotLoaded } from '@qvo/navigation/BillNotLoaded';
import { router } from '@qvo/navigation/router';
import { Screens } from '@qvo/navigation/types';
import { useTextParams } from '@qvo/navigation/useTextParams';
import type { MultiBillStatus } from '@qvo/providers/api/codegen/models';
import { AutopayStatusStatus } from '@qvo/providers/api/codegen/schemas/autopayStatusStatus';
import { ProductConnectionProductType } from '@qvo/providers/api/codegen/schemas/productConnectionProductType';
import { useInvalidateMultiBillQueries } from '@qvo/providers/api/hooks/useInvalidateMultiBillQueries';
import { useMultiBillStatus } from '@qvo/providers/api/hooks/useMultiBillStatus';
import { usePaymentStatus } from '@qvo/providers/api/hooks/usePaymentStatus';
import { useSaveAutopay } from '@qvo/providers/api/hooks/useSaveAutopay';
import { NotLoaded, PageNotLoaded } from '@qvo/providers/api/NotLoaded';
import { getUnread, hasFailed } from '@qvo/providers/api/reads';
import { formatLocalDay } from '@qvo/utils/dates';
import { useIsReadyOnce } from '@qvo/utils/useIsReadyOnce';

import { useBillOffer } from '../shared/useBillOffer';
import { useBillRemoval } from './useBillRemoval';

const {
  CcBillerSettingsClickedAnalyticsEvent,
  CcScreenModalBillAutopayViewedAnalyticsEvent,
  CcModalBillAutopayClickedAnalyticsEvent,
} = AnalyticsV2.ControlCenterBillsInAppEvents;
const { stacks } = getTheme().spacing;

/** A bill's plan, schedule, autopay and card, and its removal. */
export function BillerSettingsScreen() {
  const { t } = useTranslation('billerSettings');
  const { billerAccountPublicId } = useTextParams();
  const status = useMultiBillStatus(billerAccountPublicId);
  const { bill } = status;
  // Its removal ends on this page.
  const wasFound = useIsReadyOnce(Boolean(bill));
  // The rest object holds the offer's own `isLoading`, which would otherwise clash with the one
  // taken from the payment methods below.
  const { paymentPlan, isSuspended, ...offer } = useBillOffer(billerAccountPublicId);
  const { isLoading } = usePaymentMethods();
  const logClick = useSettingsClickLog();

  // Joins both reads the page depends on. The schedule's read is left out, because its card
  // reports that problem by itself.
  const unread = [...getUnread(status), ...offer.unread];
  // An undefined plan counts as not split, so the card would read as pay in full. The spinner is
  // shown until the offer has been read.
  const isSplitPay = paymentPlan === PAYMENT_PLAN.SPLIT_PAY;
  const removal = useBillRemoval({ billerAccountPublicId, isSplitPay });

  // Logs the plan the bill has now, not the one the user may choose on the next screen.
  const handlePaymentPlanPress = () => {
    logClick(BillerSettingsObject.PAYMENT_PLAN, {
      payment_plan: isSplitPay ? PaymentPlanType.SPLIT_PAY : PaymentPlanType.PAY_IN_FULL,
    });
    router.navigate({ pathname: Screens.BILLER_PAYMENT_PLAN, params: { billerAccountPublicId } });
  };
  // Given to the line inside the payment method card and not to the card, which has no press
  // handler of its own.
  const openPaymentMethods = () => {
    logClick(BillerSettingsObject.PAYMENT_METHOD);
    router.navigate(Screens.PAYMENT_METHODS);
  };
  // Only starts the flow. Its dialogs come back as `removal.modals`, which the page renders beside
  // the content so they work for suspended bills too.
  const handleRemoveBillPress = () => {
    logClick(BillerSettingsObject.REMOVE_BILL);
    removal.start();
  };

  // Suspension replaces all four cards, so the plan, autopay and card cannot be changed from here,
  // while the remove button stays. The biller name needs a fallback because `bill` can be missing
  // at this point.
  const cards = isSuspended ? (
    <SuspendedCard billerName={bill?.billerName ?? ''} />
  ) : (
    <>
      <SettingCard
        Icon={FullBillIcon}
        label={t('paymentPlan.title')}
        value={
          <SettingValue isLink>
            {t(isSplitPay ? 'paymentPlan.splitPay' : 'paymentPlan.payInFull')}
          </SettingValue>
        }
        onPress={handlePaymentPlanPress}
        testID="payment-plan-card"
        rowTestID="payment-plan-button"
      />
      <ScheduleCard billerAccountPublicId={billerAccountPublicId} isSplitPay={isSplitPay} />
      <AutopayCard billerAccountPublicId={billerAccountPublicId} bill={bill} />
      <SettingCard
        Icon={CreditCardIcon}
        label={t('paymentMethod.title')}
        value={<DefaultCardLine onPress={openPaymentMethods} />}
        note={t('paymentMethod.description')}
        testID="payment-method-card"
      />
    </>
  );

  // Comes before the missing-bill check, so a failed request is reported as a failure and not as a
  // bill that does not exist. Reads that are merely unfinished pass through to the spinner.
  if (hasFailed(unread)) return <PageNotLoaded reads={unread} />;
  // Tests `wasFound` and not `bill`: once the removal has gone through, the bill disappears from
  // the status, and the page with its dialogs must stay up until the flow ends.
  if (!wasFound && !status.isLoading) return <BillNotLoaded reads={[status]} />;
  // Also waits for the payment methods, which are not part of `unread`, because the card line
  // depends on them.
  return (
    <Page backgroundColor="lighter" testID="biller-settings-screen">
      <BehindSpinner isLoading={isLoading || unread.length > 0}>
        <Page.Content gap={stacks.spacing_100}>
          {bill ? (
            <Box alignX="center">
              <BillLogo bill={bill} size={72} />
            </Box>
          ) : null}
          {cards}
          <LinkButton
            color="destructive"
            label={t('removeBill')}
            disabled={removal.isLoading}
            onPress={handleRemoveBillPress}
            testID="remove-bill-button"
          />
        </Page.Content>
      </BehindSpinner>
      {removal.modals}
    </Page>
  );
}

/**
 * Returns a function so that the screen and the autopay card log the same event with different
 * objects. The result is discarded with `void`, so logging never delays the action that follows
 * it.
 */
function useSettingsClickLog() {
  const { logEvent } = useAnalytics();
  return (object_name: string, properties?: Record<string, string>) =>
    void logEvent(CcBillerSettingsClickedAnalyticsEvent({ object_name, ...properties }));
}

/**
 * The row is display only: it gets no press handler, unlike the plan card it replaces. The text
 * below it names the biller.
 */
function SuspendedCard({ billerName }: { billerName: string }) {
  const { t } = useTranslation('billerSettings');
  return (
    <>
      <Box
        padding={stacks.spacing_100}
        radius="md"
        background="tokens.background.dark"
        testID="payment-plan-card-suspended"
      >
        <ListItem
          leading={<FullBillIcon width={24} height={24} />}
          leadingSize="sm"
          label={t('paymentPlan.title')}
          trailing={<SettingValue>{t('paymentPlan.suspended')}</SettingValue>}
        />
      </Box>
      <Typography>{t('suspended.description', { billerName })}</Typography>
    </>
  );
}

/**
 * Pay in full shows one row. Split pay labels that row as the first payment and adds a second one
 * from the repayment, if there is one.
 */
function ScheduleCard({
  billerAccountPublicId,
  isSplitPay,
}: {
  billerAccountPublicId?: string;
  isSplitPay: boolean;
}) {
  const { t } = useTranslation('billerSettings', { keyPrefix: 'paymentSchedule' });
  // Requested for both plans, since a hook cannot be called conditionally, but its result is used
  // for split pay alone.
  const schedule = usePaymentStatus(
    { billerAccountPublicId },
    { generalizedSchedule: true, product: ProductConnectionProductType.MULTI_BILL },
  );
  const { repayment } = schedule;
  // Shown inside the card, so a schedule that cannot be read does not take down the rest of the
  // settings.
  const unread = getUnread(schedule);
  return (
    <SettingCard Icon={CalendarUpdatedIcon} label={t('title')} testID="payment-schedule-card">
      <ScheduleRow label={t(isSplitPay ? 'payment1' : 'payment')} date={t('billDueDate')} />
      {isSplitPay && unread.length > 0 ? <NotLoaded reads={unread} /> : null}
      {isSplitPay && repayment ? (
        <ScheduleRow
          label={t('payment2')}
          date={t('monthlyOnDay', { day: formatLocalDay(repayment.dueDate) })}
        />
      ) : null}
    </SettingCard>
  );
}

const ScheduleRow = ({ label, date }: { label: string; date: string }) => (
  <Columns alignX="between">
    <Typography>{label}</Typography>
    <Typography color="tokens.text.subdued">{date}</Typography>
  </Columns>
);

/**
 * Turning autopay on saves at once, while turning it off first asks for confirmation.
 */
function AutopayCard({
  billerAccountPublicId = '',
  bill,
}: {
  billerAccountPublicId?: string;
  bill?: MultiBillStatus;
}) {
  const { t } = useTranslation('billerSettings');
  const { logEvent } = useAnalytics();
  const logClick = useSettingsClickLog();
  const { openErrorModal } = useCommonModal();
  const invalidateMultiBillQueries = useInvalidateMultiBillQueries();
  const { saveAutopay } = useSaveAutopay();
  const { modalRef, openModal } = useModalRef();

  // Derived from the bill on each render, so the label changes when the refreshed status arrives
  // and not on the press itself. A missing bill or status counts as off.
  const isOn = bill?.autopayStatus?.status === AutopayStatusStatus.ENABLED;
  // Passing both handlers to one `then` ties the error modal to the save alone. An error from the
  // refresh that follows a successful save does not open it.
  const setAutopay = (status: AutopayStatusStatus) =>
    void saveAutopay(billerAccountPublicId, status).then(
      invalidateMultiBillQueries,
      openErrorModal,
    );
  const logAnswer = (object_name: string) =>
    void logEvent(CcModalBillAutopayClickedAnalyticsEvent({ object_name }));

  // Logs the state being asked for: pressing while autopay is on reports OFF, even if the user
  // then backs out in the modal.
  const handleAutopayToggle = () => {
    logClick(BillerSettingsObject.BILL_AUTOPAY, {
      bill_autopay: isOn ? AutopayToggleValue.OFF : AutopayToggleValue.ON,
    });
    // Leaves early, so the modal and its viewed event belong to the turn-off path only.
    if (!isOn) return setAutopay(AutopayStatusStatus.ENABLED);
    void logEvent(CcScreenModalBillAutopayViewedAnalyticsEvent());
    openModal();
  };
  // Runs from the modal's confirm button. The other answer, never mind, is only logged and leaves
  // autopay as it was.
  const handleConfirmAutopayOff = () => {
    logAnswer(BillAutopayModalObject.TURN_OFF);
    setAutopay(AutopayStatusStatus.DISABLED);
  };

  return (
    <Box>
      <SettingCard
        Icon={ArrowPathRoundedSquareIcon}
        label={t('autopay.title')}
        value={
          <LinkButton
            size="md"
            color="jewelPurple"
            label={t(isOn ? 'autopay.on' : 'autopay.off')}
            onPress={handleAutopayToggle}
            testID="autopay-toggle-button"
          />
        }
        note={
          isOn
            ? t('autopay.description', { billerName: bill?.billerName ?? '' })
            : t('autopayOffModal.description')
        }
        testID="autopay-card"
      />
      <AutopayOffModal
        ref={modalRef}
        texts={['billerSettings', 'autopayOffModal']}
        onTurnOff={handleConfirmAutopayOff}
        onNeverMind={() => logAnswer(BillAutopayModalObject.NEVER_MIND)}
      />
    </Box>
  );
}
