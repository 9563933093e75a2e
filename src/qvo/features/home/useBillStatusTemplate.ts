/*
 * Turns the viewed month into the texts, color, balance and button action of a rent status
 * display. The month's bill, payments, card and account are flattened into one context, which both
 * selects the template table and is matched against it. The matched row supplies the text keys and
 * may adjust the values filled into them. Errors and unread queries are handed back beside the
 * result, so the caller decides how to show them.
 */
import { useFullOrvaZeroDownpayment } from '@qvo/experimentation/eligibility/useFullOrvaZeroDownpayment';
import { useMmfEnforcement } from '@qvo/features/fees/useMmfEnforcement';
import { Screens } from '@qvo/navigation/types';
import { PaymentStatusFullStatus } from '@qvo/providers/api/codegen/schemas/paymentStatusFullStatus';
import { BillStatusIntegrationType } from '@qvo/providers/api/hooks/useBillStatus';
import { formatLocalDate, getRelativeDateWithTime } from '@qvo/utils/dates';
import { formatDollarAmount } from '@qvo/utils/money';
import { getCurrentAmount } from '@qvo/utils/payments/getCurrentAmount';
import { getNextChargeDate } from '@qvo/utils/payments/getNextChargeDate';
import { matchTemplate } from '@qvo/utils/templates/matchTemplate';

import type { BillStatusTemplateContext } from './rentStatus/BillStatusTemplate';
import { commonTemplates, getBillStatusTemplates } from './rentStatus/templates';
import { useViewedMonth } from './state/useViewedMonth';

/** The rent status of the viewed month, worded for the screen at `screenContext`. */
export function useBillStatusTemplate(screenContext: string) {
  const { bill, payments, virtualCard, dda, unread, errors } = useViewedMonth();
  const { shouldHandleMmfEnforcement } = useMmfEnforcement();
  const { canShowPayRentWithOrvaButton } = useFullOrvaZeroDownpayment();
  const { isOrvaVozezare, integrationType } = bill;
  const { downPayment, repayment } = payments;

  // `isFullOrvaUser` is true only for the current month, even if the renter is otherwise eligible.
  const context: BillStatusTemplateContext = {
    billStatus: bill.data,
    currentBpDate: bill.currentBpDate,
    hasActualBalance: bill.hasActualBalance,
    screenContext,
    isOrvaVozezare,
    downPayment,
    isEpisodic: bill.isEpisodic,
    repayment,
    nonMembershipPayments: payments.nonMembershipPayments,
    virtualCardStatus: virtualCard.status,
    ddaStatus: dda.status,
    isFullOrvaUser: canShowPayRentWithOrvaButton && !bill.isOtherMonth,
    shouldHandleMmfEnforcement,
  };
  const templates = getBillStatusTemplates(context, integrationType);
  const { template, options } = matchTemplate(context, templates, errors);
  // The first three options steer the display and are taken out here; the rest are values for the
  // texts.
  const { hideBalance, hideStatus, statusTranslationKey, ...textOptions } = options ?? {};

  const balance = formatDollarAmount(bill.balanceAmount, { showCents: false });
  // Virtual card and P2P bills get no status line, whatever the row asks for.
  const hasStatusLine =
    !hideStatus && !isOrvaVozezare && integrationType !== BillStatusIntegrationType.P2P;
  // On the details screen, a completed first payment replaces the row's own status line.
  const isPaidOnDetails =
    screenContext === Screens.BILL_DETAILS &&
    downPayment?.status === PaymentStatusFullStatus.COMPLETE;
  const statusLine = isPaidOnDetails ? 'statusUpdated' : statusTranslationKey;
  // Without a matching row, the default texts are used, but the color and the action stay
  // undefined.
  const { keys, namespace } = template ?? commonTemplates.DEFAULT;
  const ctaAction = template?.ctaAction;

  // The row's own text values are spread last and replace a shared value of the same name.
  // `hideBalance` removes only the separate balance field, so a sentence can still mention the
  // amount. The action is bound to this render's context, and callers invoke it without arguments.
  return {
    translationKeys: keys,
    translationNamespace: namespace,
    translationOptions: {
      downPaymentAmount: formatDollarAmount(getCurrentAmount(downPayment)),
      downPaymentDate: formatLocalDate(downPayment?.dueDate),
      repaymentAmount: formatDollarAmount(getCurrentAmount(repayment)),
      repaymentDate: formatLocalDate(getNextChargeDate(repayment)),
      balance,
      latestBillPullTime: getRelativeDateWithTime(bill.data?.latestBillPullTime),
      bpMonth: bill.month,
      ...textOptions,
    },
    statusColor: template?.statusColor,
    balance: hideBalance ? undefined : balance,
    statusTranslationKey: hasStatusLine ? statusLine : undefined,
    ctaAction: ctaAction && (() => ctaAction(context)),
    unread,
    errors,
    context,
    isOrvaVozezare,
    virtualCard: {
      url: virtualCard.url,
      status: virtualCard.status,
      isLoading: virtualCard.isLoading,
      timeToExpiryMs: virtualCard.timeToExpiryMs,
      dataUpdatedAt: virtualCard.dataUpdatedAt,
    },
    dda: {
      status: dda.status,
      accountNumber: dda.ddaDetails?.accountNumber,
      routingNumber: dda.ddaDetails?.routingNumber,
    },
  };
}
