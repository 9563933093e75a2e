/*
 * Shows what a member may want to settle first: a scheduled second payment, an outstanding
 * balance, money still available or a bill payment in progress. The first three share one layout,
 * with a main button that settles the matter and a destructive link that goes on regardless.
 * SettleFirstSheets connects them to one Cancellation object, which owns the refs, the amounts and
 * the dates. Going on regardless runs through continueToCancelAccount, together with the closer of
 * the sheet in question.
 */
import { AnalyticsV2 } from '@varno/analytics';
import type { ReactNode, Ref } from 'react';
import { useTranslation } from 'react-i18next';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { Button } from '@qvo/design-system/buttons/Button';
import { LinkButton } from '@qvo/design-system/buttons/LinkButton';
import { Stack } from '@qvo/design-system/layout/Stack';
import { BottomSheet } from '@qvo/design-system/sheets/BottomSheet';
import type { ModalHandle } from '@qvo/design-system/sheets/useModalRef';
import { Typography } from '@qvo/design-system/theme/Typography';
import { BillPaymentInProgressModal } from '@qvo/features/payments/BillPaymentInProgressModal';
import { formatDollarAmount } from '@qvo/utils/money';

import { BulletList } from '../BulletList';
import type { Cancellation } from './useCancelMembership';

const {
  CancelMbrshpWithdrawFundsCtaClkdAnalyticsEvent,
  CancelMbrshpWithdrawFundsCnclClkdAnalyticsEvent,
} = AnalyticsV2.CancelMembershipEvents;

/**
 * ref is an ordinary prop here, so the sheets can hand it on with the rest and need no forwardRef.
 */
interface SheetProps {
  ref?: Ref<ModalHandle>;
  onPressContinueAnyway: () => void;
}

interface SettleFirstSheetProps extends SheetProps {
  /** The start of the test ids. */
  name: string;
  title: string;
  children: ReactNode;
  /**
   * name is the middle part of the button's test id and is not shown; label is the visible text.
   */
  action: { name: string; label: string; onPress: () => void };
  continueLabel: string;
}

/**
 * The shared layout. Neither button closes the sheet by itself, so the handlers passed in have to.
 * Test ids are built from the names: 'cancel-membership-available-balance' with the action
 * 'withdraw' gives 'cancel-membership-available-balance-withdraw-cta', so renaming either one
 * changes the ids.
 */
function SettleFirstSheet({
  ref,
  name,
  title,
  children,
  action,
  continueLabel,
  onPressContinueAnyway,
}: SettleFirstSheetProps) {
  return (
    <BottomSheet ref={ref} variant="custom" testID={`${name}-modal`}>
      <Stack space={4} paddingX={6} paddingTop={4}>
        <Typography type="page.title" align="center">
          {title}
        </Typography>
        {children}
      </Stack>
      <Stack space={3} paddingX={4} paddingY={6}>
        <Button
          label={action.label}
          testID={`${name}-${action.name}-cta`}
          onPress={action.onPress}
        />
        <LinkButton
          color="destructive"
          label={continueLabel}
          testID={`${name}-cancel-anyway-cta`}
          onPress={onPressContinueAnyway}
        />
      </Stack>
    </BottomSheet>
  );
}

/**
 * What remains in props is ref and onPressContinueAnyway, which go to the layout untouched. They
 * are spread first, so the fixed name, title and action below them cannot be overridden.
 */
function CancelMembershipSecondPaymentScheduledModal({
  scheduledPaymentString,
  nextBPDateString,
  onPressPayBalance,
  ...props
}: SheetProps & {
  /**
   * An empty string leaves out the first paragraph, which would otherwise announce a payment
   * without its date. The second paragraph, with the deadline, is shown either way.
   */
  scheduledPaymentString: string;
  nextBPDateString: string;
  onPressPayBalance: () => void;
}) {
  const { t } = useTranslation('membership');
  return (
    <SettleFirstSheet
      {...props}
      name="cancel-membership-second-payment-scheduled"
      title={t('cancelMembershipSecondPaymentDueHeader')}
      action={{
        name: 'pay-balance',
        label: t('cancelMembershipSecondPaymentCta'),
        onPress: onPressPayBalance,
      }}
      continueLabel={t('cancelMembershipSecondPaymentCancelAnyway')}
    >
      {scheduledPaymentString !== '' && (
        <Typography type="body.md" align="center">
          {t('cancelMembershipSecondPaymentBody1', { scheduledDate: scheduledPaymentString })}
        </Typography>
      )}
      <Typography type="body.md" align="center">
        {t('cancelMembershipSecondPaymentBody2', { nextBPDate: nextBPDateString })}
      </Typography>
    </SettleFirstSheet>
  );
}

function CancelMembershipOutstandingBalanceModal({
  outstandingBalanceAmount,
  nextBPDate,
  onPressPayBalance,
  ...props
}: SheetProps & {
  /**
   * Undefined when the cancellation has no outstanding balance. It goes to formatDollarAmount
   * unchecked, because the sheet is rendered before it is needed.
   */
  outstandingBalanceAmount?: number;
  nextBPDate: string;
  onPressPayBalance: () => void;
}) {
  const { t } = useTranslation('membership');
  // Used for the sheet and for its bullet list, so the test ids of both start alike.
  const name = 'cancel-membership-outstanding-balance';
  return (
    <SettleFirstSheet
      {...props}
      name={name}
      title={t('cancelMembershipOutstandingBalanceHeader', {
        outstandingBalanceAmount: formatDollarAmount(outstandingBalanceAmount),
      })}
      action={{
        name: 'pay-balance',
        label: t('cancelMembershipSecondPaymentCta'),
        onPress: onPressPayBalance,
      }}
      continueLabel={t('cancelMembershipSecondPaymentCancelAnyway')}
    >
      <Typography type="body.md">
        {t('cancelMembershipOutstandingBalanceBody1', { nextBPDate })}
      </Typography>
      <BulletList
        items={t('cancelMembershipOutstandingBalanceSteps', { returnObjects: true }) as string[]}
        testID={name}
      />
      <Typography type="body.md">{t('cancelMembershipOutstandingBalanceBody2')}</Typography>
    </SettleFirstSheet>
  );
}

/**
 * Takes its props one by one, unlike the two sheets above, because it logs an event before either
 * handler. Spreading them would make it easy to pass on the onPressContinueAnyway that does not
 * log.
 */
function CancelMembershipAvailableBalanceModal({
  ref,
  onPressWithdrawFunds,
  onPressContinueAnyway,
}: SheetProps & { onPressWithdrawFunds: () => void }) {
  const { t } = useTranslation('membership');
  const { logEvent } = useAnalytics();
  // The event goes out before the handler, which may lead away from the sheet. The press does not
  // wait for the logging to finish.
  const withdraw = () => {
    void logEvent(CancelMbrshpWithdrawFundsCtaClkdAnalyticsEvent());
    onPressWithdrawFunds();
  };
  const cancelAnyway = () => {
    void logEvent(CancelMbrshpWithdrawFundsCnclClkdAnalyticsEvent());
    onPressContinueAnyway();
  };
  return (
    <SettleFirstSheet
      ref={ref}
      name="cancel-membership-available-balance"
      title={t('cancelMembershipAvailableBalanceHeader')}
      action={{
        name: 'withdraw',
        label: t('cancelMembershipAvailableBalanceCta'),
        onPress: withdraw,
      }}
      continueLabel={t('cancelMembershipAvailableBalanceCancelAnyway')}
      onPressContinueAnyway={cancelAnyway}
    >
      <Typography type="body.md" align="center">
        {t('cancelMembershipAvailableBalanceBody')}
      </Typography>
    </SettleFirstSheet>
  );
}

/** The sheets about what a member should settle before canceling or removing a bill. */
export function SettleFirstSheets({ cancellation }: { cancellation: Cancellation }) {
  // Each sheet gives continueToCancelAccount its own closer, which is how the hook knows what to
  // put away. A sheet added here needs the same pairing: the ref that opens it and the closer that
  // belongs to that ref.
  const {
    cancelMembershipSecondPaymentScheduledModalRef,
    cancelMembershipOutstandingBalanceModalRef,
    cancelMembershipAvailableBalanceModalRef,
    billPaymentInProgressModalRef,
    continueToCancelAccount,
    ...decision
  } = cancellation;
  // The sheets are rendered whatever the state, so that their refs are attached by the time the
  // hook opens one. That is also why outstandingBalance is read with `?.`: it can be absent while
  // its sheet is closed. BillPaymentInProgressModal gets nothing but its ref, so it offers no way
  // on to canceling from here.
  return (
    <>
      <CancelMembershipSecondPaymentScheduledModal
        ref={cancelMembershipSecondPaymentScheduledModalRef}
        scheduledPaymentString={decision.scheduledSecondPaymentDate}
        nextBPDateString={decision.secondPaymentDeadline}
        onPressPayBalance={decision.onPressPaySecondPayment}
        onPressContinueAnyway={() =>
          continueToCancelAccount(decision.closeCancelMembershipSecondPaymentScheduledModal)
        }
      />
      <CancelMembershipOutstandingBalanceModal
        ref={cancelMembershipOutstandingBalanceModalRef}
        outstandingBalanceAmount={decision.outstandingBalance?.totalAmount}
        nextBPDate={decision.nextBPDate}
        onPressPayBalance={decision.onPressPayOutstandingBalance}
        onPressContinueAnyway={() =>
          continueToCancelAccount(decision.closeCancelMembershipOutstandingBalanceModal)
        }
      />
      <CancelMembershipAvailableBalanceModal
        ref={cancelMembershipAvailableBalanceModalRef}
        onPressWithdrawFunds={decision.onPressWithdrawFunds}
        onPressContinueAnyway={() =>
          continueToCancelAccount(decision.closeCancelMembershipAvailableBalanceModal)
        }
      />
      <BillPaymentInProgressModal ref={billPaymentInProgressModalRef} />
    </>
  );
}
