/*
 * Resolves which template fits the viewed month and prepares what the card needs with it: the
 * values for its texts and the flags for its extra buttons. The bill, its two payments and the
 * autopay status go into the resolver, and the template that comes out then steers which date is
 * quoted and whether the extension buttons may appear. With enabled false there is no template,
 * the autopay query does not run and both button flags are false, yet the translation values are
 * still built, so a caller has to check the template first.
 */
import { usePaymentMethods } from '@qvo/features/paymentMethods/usePaymentMethods';
import { useExtendBPWindowGAFF } from '@qvo/features/serviceIssues/useExtendBPWindowGAFF';
import { useGetAutopayStatus } from '@qvo/providers/api/codegen/account/account';
import type { PaymentStatusFull } from '@qvo/providers/api/codegen/models';
import { useAccount } from '@qvo/providers/api/hooks/useAccount';
import { useEarlierPayments } from '@qvo/providers/api/hooks/useEarlierPayments';
import { formatLocalDateFullMonth, getMonthNameFromDate, getNextMonthDate } from '@qvo/utils/dates';
import { formatDollarAmount } from '@qvo/utils/money';
import { getCurrentAmount } from '@qvo/utils/payments/getCurrentAmount';
import { getNextChargeDate } from '@qvo/utils/payments/getNextChargeDate';

import { canPayNow } from '../payments/paymentActions';
import { useViewedMonth } from '../state/useViewedMonth';
import { rentStatusCardTemplates, resolveRentStatusCardState } from './rentStatusCardTemplates';

const WHOLE = { showCents: false };

/** The stage that the viewed month has reached. Only users who can see the card get one. */
export function useRentStatusCardTemplate({ enabled }: { enabled: boolean }) {
  const { billerName } = useAccount();
  const { billerAccountPublicId, bill, payments } = useViewedMonth();
  const { downPayment, repayment } = payments;
  const { earlierPayments } = useEarlierPayments(enabled);
  const { defaultCard } = usePaymentMethods();
  const { eligibleForBPExtension, hasExtendedBpWindow } = useExtendBPWindowGAFF();
  // The query also waits for the account id. Until it answers, the resolver gets an undefined
  // autopay status and decides without it.
  const { data: autopay } = useGetAutopayStatus(
    { billerAccountPublicId },
    { query: { enabled: enabled && Boolean(billerAccountPublicId) } },
  );

  const template = enabled
    ? resolveRentStatusCardState({
        billStatus: bill.data,
        downPayment,
        repayment,
        hasActualBalance: bill.hasActualBalance,
        currentAutopayStatus: autopay?.status,
      })
    : undefined;
  // This compares by reference, so the resolver has to hand back the shared template object and
  // not a copy. Both extension buttons depend on it.
  const awaitsManualPayment = template === rentStatusCardTemplates.OPEN_BP_AWAITING_DP;
  // A card without a button names the next payment, which can be for an earlier month.
  const nextCharge = template?.pays
    ? undefined
    : [...earlierPayments, repayment]
        .flatMap((payment) => getNextChargeDate(payment) ?? [])
        .sort()[0];
  const lastFour = (payment?: PaymentStatusFull) =>
    payment?.paymentMethod?.paymentMethodId ?? defaultCard?.cardMask;

  // The repayment date is the next charge if one was found, else the repayment's own due date.
  // Payments without a charge date drop out, and the plain sort compares as text, which puts the
  // earliest first for dates written year first: "2026-03-02" comes before "2026-03-15".
  return {
    template,
    translationOptions: {
      month: bill.month,
      nextMonth: getMonthNameFromDate(getNextMonthDate(bill.currentBpDate ?? '')),
      downPaymentAmount: formatDollarAmount(getCurrentAmount(downPayment), WHOLE),
      downPaymentDate: formatLocalDateFullMonth(downPayment?.dueDate),
      repaymentAmount: formatDollarAmount(getCurrentAmount(repayment), WHOLE),
      repaymentDate: formatLocalDateFullMonth(nextCharge ?? repayment?.dueDate),
      balance: formatDollarAmount(bill.actualBalance, WHOLE),
      downPaymentCardLastFour: lastFour(downPayment),
      repaymentCardLastFour: lastFour(repayment),
      propertyName: billerName,
    },
    showNeedMoreTimeCTA:
      awaitsManualPayment &&
      eligibleForBPExtension &&
      !bill.data?.hasExtendedBpWindow &&
      canPayNow(downPayment) &&
      bill.isEpisodic,
    showLearnMoreCTA: awaitsManualPayment && hasExtendedBpWindow,
    showRentDetails: template?.showRentDetails ?? false,
  };
}
