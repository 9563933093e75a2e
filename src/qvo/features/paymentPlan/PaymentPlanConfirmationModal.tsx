/*
 * Shows the sheet that confirms a plan change and logs its opening and each press of the main
 * button. The caller opens it through `ref` and owns what follows: done, undo and dismissal are
 * all handed back as callbacks. `isUndoing` locks both buttons while an undo runs.
 */
import { AnalyticsV2 } from '@varno/analytics';
import type { Ref } from 'react';
import { useTranslation } from 'react-i18next';

import { useAnalytics } from '@qvo/analytics/useAnalytics';
import { CheckCircleGreenIcon } from '@qvo/assets/icons';
import { BottomSheet } from '@qvo/design-system/sheets/BottomSheet';
import type { ModalHandle } from '@qvo/design-system/sheets/useModalRef';
import type { SetPaymentPlanRequestPaymentPlanType } from '@qvo/providers/api/codegen/schemas/setPaymentPlanRequestPaymentPlanType';
import { formatDollarAmount } from '@qvo/utils/money';

const { PifConfirmationModalClickedAnalyticsEvent, PifConfirmationModalViewedAnalyticsEvent } =
  AnalyticsV2.PaymentPlanEvents;

/**
 * Undefined and 0 both give an empty string, so no "$0.00" ends up in a text. 202000 gives
 * "$2,020.00".
 */
const toAmount = (cents?: number) => (cents ? formatDollarAmount(cents) : '');

interface PaymentPlanConfirmationModalProps {
  ref?: Ref<ModalHandle>;
  onDone: () => void;
  /**
   * Runs when the sheet is dismissed, which may follow `onDone`, so the caller must cope with
   * both.
   */
  onClose?: () => void;
  /** The body when there is no `switchedToPlan`. */
  message?: string;
  switchedToPlan?: SetPaymentPlanRequestPaymentPlanType;
  /** In cents. */
  paymentAmount?: number;
  secondPaymentAmount?: number;
  month?: string;
  /**
   * Needs `switchedToPlan` as well, since the label of the undo button comes from there.
   */
  onUndo?: () => void;
  isUndoing?: boolean;
}

export function PaymentPlanConfirmationModal({
  ref,
  onDone,
  onClose,
  message,
  switchedToPlan,
  paymentAmount,
  secondPaymentAmount,
  month,
  onUndo,
  isUndoing = false,
}: PaymentPlanConfirmationModalProps) {
  const { t } = useTranslation('paymentPlan');
  const { logEvent } = useAnalytics();

  const amount = toAmount(paymentAmount);
  // Keyed by the plan switched to, while `undo` names the way back: PAY_IN_FULL holds the label
  // for returning to two payments.
  const texts = {
    PAY_IN_FULL: {
      body: t('pifConfirmation.messagePayInFull', { month, amount }),
      undo: t('pifConfirmation.undoPayInFull'),
    },
    SPLIT_RENT: {
      body: t('pifConfirmation.messageSplitRent', {
        month,
        amount1: amount,
        amount2: toAmount(secondPaymentAmount),
      }),
      undo: t('pifConfirmation.undoSplitRent'),
    },
  };
  // Stays undefined without a plan. The body then falls back to `message` or the general text, and
  // the second button gets no label.
  const switched = switchedToPlan && texts[switchedToPlan];

  return (
    <BottomSheet
      ref={ref}
      variant="status"
      testID="payment-plan-confirmation-modal"
      icon={<CheckCircleGreenIcon />}
      title={t('pifConfirmation.title')}
      body={switched?.body ?? message ?? t('pifConfirmation.message')}
      primaryButtonText={t('pifConfirmation.ctaDone')}
      primaryButtonDisabled={isUndoing}
      onPrimaryPress={() => {
        void logEvent(PifConfirmationModalClickedAnalyticsEvent({ cta_name: 'primary_cta' }));
        onDone();
      }}
      secondaryButtonText={onUndo && switched?.undo}
      secondaryButtonAsLink
      onSecondaryPress={() => {
        // Only the main button is disabled during an undo, so a repeated press on this one is
        // dropped here.
        if (!isUndoing) onUndo?.();
      }}
      onOpen={() => void logEvent(PifConfirmationModalViewedAnalyticsEvent())}
      onDismiss={onClose}
    />
  );
}
