/*
 * Shows a renter's current one-payment plan beside a card that offers paying in two, and connects
 * the sheets that follow from that offer. Pressing the upgrade button opens the waitlist sheet.
 * The link in that sheet closes it and goes through the payment-in-progress check, which is handed
 * the opener of the heads-up sheet. The waitlist state is read once here and passed to both the
 * card's button and the sheet, so the two change together.
 */
import { AnalyticsV2 } from '@varno/analytics';
import { useTranslation } from 'react-i18next';

import { useAnalytics } from '@qvo/analytics/useAnalytics';
import { BillSplitIcon } from '@qvo/assets/icons';
import { Column, Columns } from '@qvo/design-system/layout/Columns';
import { Stack } from '@qvo/design-system/layout/Stack';
import { useModalRef } from '@qvo/design-system/sheets/useModalRef';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';
import { BillPaymentInProgressModal } from '@qvo/features/payments/BillPaymentInProgressModal';
import { usePaymentInProgress } from '@qvo/features/payments/usePaymentInProgress';
import type { PaymentPlanOption } from '@qvo/providers/api/codegen/models';

import { PlanCard } from '../selection/PlanCard';
import { usePlanStartMonth } from '../useGetNextBillPayStart';
import { SplitRentWaitlistModal } from './SplitRentWaitlistModal';
import { UpgradeHeadsUpModal } from './UpgradeHeadsUpModal';
import { useSplitRentWaitlist } from './useSplitRentWaitlist';
import { WaitlistButton } from './WaitlistButton';

const { stacks } = getTheme().spacing;

const { AllAtOnceUpgradeClickedAnalyticsEvent } = AnalyticsV2.PaymentPlanEvents;

interface AllAtOnceViewProps {
  /**
   * May be missing. The current plan card then gets undefined payments, and otherwise at most the
   * first one.
   */
  option?: PaymentPlanOption;
  /**
   * Passed straight to the heads-up sheet, which calls it when the cancellation fails.
   */
  onError: () => void;
}

/** The plan of a user without a credit line, and the ways to get one. */
export function AllAtOnceView({ option, onError }: AllAtOnceViewProps) {
  const { t } = useTranslation('paymentPlan');
  const { logEvent } = useAnalytics();
  // Stays on the month of the bill status until its rent counts as submitted, then switches to the
  // next bill pay start.
  const month = usePlanStartMonth();
  // Called here and not again in the sheet: the hook keeps its answer in local state, so a second
  // instance would not notice a join made through this one.
  const { isOnWaitlist, joinWaitlist } = useSplitRentWaitlist();
  const {
    modalRef: waitlistRef,
    openModal: openWaitlist,
    closeModal: closeWaitlist,
  } = useModalRef();
  const { modalRef: headsUpRef, openModal: openHeadsUp } = useModalRef();
  const { modalRef: inProgressRef, unlessInProgress } = usePaymentInProgress();

  // Pressing the button does not join yet. It only opens the sheet, where joining is a separate
  // press, and it does not wait for the event to be logged.
  const handleUpgradePress = () => {
    void logEvent(AllAtOnceUpgradeClickedAnalyticsEvent());
    openWaitlist();
  };

  return (
    <>
      <Stack space={stacks.spacing_100}>
        <Typography type="page.title">{t('allAtOnce.title')}</Typography>
        <Typography>{t('allAtOnce.subtitle', { month })}</Typography>
        <PlanCard
          title={t('allAtOnce.allAtOnceLabel')}
          badge={t('allAtOnce.currentPlanBadge')}
          payments={option?.payments?.slice(0, 1)}
          testID="all-at-once-current-plan-card"
        />
        <PlanCard title={t('allAtOnce.payInTwoLabel')} testID="all-at-once-upgrade-card">
          <Columns space={stacks.spacing_75} alignY="center">
            <BillSplitIcon />
            <Column>
              <Typography type="body.bold">{t('allAtOnce.payInTwoDescription')}</Typography>
              <Typography type="body.md">{t('allAtOnce.payInTwoSubDescription')}</Typography>
            </Column>
          </Columns>
          <Typography type="body.md" color="tokens.text.subdued">
            {t('allAtOnce.payInTwoHint')}
          </Typography>
          <WaitlistButton
            isOnWaitlist={isOnWaitlist}
            label={t('allAtOnce.upgradeCta')}
            onPress={handleUpgradePress}
            testID="all-at-once-upgrade-button"
          />
        </PlanCard>
      </Stack>
      <SplitRentWaitlistModal
        ref={waitlistRef}
        isOnWaitlist={isOnWaitlist}
        onJoinWaitlist={() => void joinWaitlist()}
        onUpgradeLinkPress={() => {
          // The waitlist sheet is told to close before the check starts, so that the sheet that
          // comes next does not have to open on top of it.
          closeWaitlist();
          void unlessInProgress(openHeadsUp);
        }}
      />
      <BillPaymentInProgressModal ref={inProgressRef} />
      <UpgradeHeadsUpModal ref={headsUpRef} onError={onError} />
    </>
  );
}
