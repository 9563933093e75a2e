/*
 * Builds the route params of the result page for a payment that succeeded, succeeded in part or
 * failed. Success and partial success share getPaidParams, while errors are put together
 * separately because their amount and code come from readPaymentError. The visit supplies the
 * loaded data, the flags and the options of the call, and legacy visits get fewer params. Amounts
 * come in as cents and leave as formatted text, except the rent amount, which is only turned into
 * a string.
 */
import { MakePaymentRefactorType } from '@qvo/analytics/eventValues';
import { getCardBrandDisplayText } from '@qvo/features/paymentMethods/formatBrand';
import { PaymentStatusFullStatus } from '@qvo/providers/api/codegen/schemas/paymentStatusFullStatus';
import { OrvaError } from '@qvo/providers/api/errors';
import { formatLocalDateFullMonth } from '@qvo/utils/dates';
import { formatDollarAmount } from '@qvo/utils/money';
import { getNextChargeDate } from '@qvo/utils/payments/getNextChargeDate';
import { isStillToPay } from '@qvo/utils/payments/isStillToPay';

import type { MakePaymentOptions } from '../amounts/MakePaymentOptions';
import { hasPaidPortal } from '../data/hasPaidPortal';
import type { MakePaymentTemplateContext } from '../data/useMakePaymentContext';
import { readPaymentError, withoutApproval } from '../getErrorState';
import { MmfPartialSuccessCode } from '../MmfPartialSuccessCode';

/** The result page's route params. Absent values are left out of the route. */
export type PaymentFeedbackParams = Record<string, string | undefined>;

/**
 * The payment context joined with the options of the call being made, so that one argument carries
 * both.
 */
export interface PaymentVisit extends MakePaymentTemplateContext {
  options: MakePaymentOptions;
}

const isLegacy = ({ options }: PaymentVisit) => options.version === MakePaymentRefactorType.LEGACY;

function getCardParams({ data: { activeCard, getCardsData } }: PaymentVisit) {
  // The card active on the screen goes before the default one. With neither, the type and mask are
  // undefined.
  const card = activeCard ?? getCardsData?.default;
  return {
    cardBrand: getCardBrandDisplayText(card?.brandDisplayText, card?.brand),
    cardType: card?.cardType,
    cardMask: card?.cardMask,
  };
}

/** Stored funds pay first, and the card pays the rest. */
export function getCardAndOrvaFundsBreakdown(amount: number, availableFunds = 0) {
  // Without funds only the flag is returned, so the page gets no split to show.
  if (availableFunds <= 0) return { usedOrvaFunds: 'false' };
  // For 20.00 with 25.00 available, the funds give 20.00 and the card amount stays undefined. For
  // 100.00 with 25.00, the card pays 75.00.
  const fromFunds = Math.min(amount, availableFunds);
  return {
    usedOrvaFunds: 'true',
    orvaFundsAmount: formatDollarAmount(fromFunds),
    cardPaymentAmount: amount > fromFunds ? formatDollarAmount(amount - fromFunds) : undefined,
  };
}

const getTextParams = ({ options }: PaymentVisit) => ({
  i18nFeedbackSubkey: options.i18nFeedbackSubkey,
  redirectOnUnsupportedSubkey: options.feedbackRedirectOnUnsupportedSubkey,
});

function getPaidParams(visit: PaymentVisit, amount: number) {
  const { data, searchParams, options } = visit;
  // Some kinds of call have no `fees` field, so its presence is tested before its length.
  const includesFees = 'fees' in options.call && options.call.fees.length > 0;
  return {
    paymentAmount: formatDollarAmount(amount),
    ...getCardParams(visit),
    ...getCardAndOrvaFundsBreakdown(amount, data.orvaFundsData?.available),
    ...getTextParams(visit),
    overrideBpMonth: searchParams.overrideBpMonth,
    redirectOnSuccessRoute: options.redirectOnSuccessRoute,
    ...(!isLegacy(visit) && {
      fromMmfEnforcement: String(includesFees),
      isReactivationFlow: String(data.shouldHandleReactivation),
    }),
  };
}

export function getSuccessParams(visit: PaymentVisit, amount: number): PaymentFeedbackParams {
  const { data, flags, searchParams, options } = visit;
  // Keeps isDownPayment 'false' for calls that settle only fees, instalments or a balance, even
  // when the context has the down-payment flag.
  const paysBill = options.call.kind === 'payNow' || options.call.kind === 'charge';
  return {
    ...getPaidParams(visit, amount),
    isScheduled: String(data.paymentData?.status === PaymentStatusFullStatus.SCHEDULED),
    isDownPayment: String(paysBill && flags.isDownPayment),
    // The result page tells card and bank-account users to pay this much to their property.
    rentAmount: hasPaidPortal(visit)
      ? undefined
      : (searchParams.rentAmount ?? data.balanceAmount)?.toString(),
    ...(flags.isMultiBill &&
      options.shouldShowOAPaymentSuccessModal && {
        ccoaPayType: data.multiBill?.orvaVozezarePayType,
        ccoaBillerAccountPublicId: data.billerAccountPublicId,
      }),
  };
}

interface PartialSuccess {
  code: MmfPartialSuccessCode;
  paidAmount: number;
  /** How many fees are left of those that the user picked by hand. */
  remainingCount?: number;
}

/**
 * The amount paid here is the part that went through, not the amount due. With 60.00 due and 20.00
 * paid, the page is told that $40.00 is outstanding.
 */
export function getPartialSuccessParams(
  visit: PaymentVisit,
  { code, paidAmount, remainingCount }: PartialSuccess,
): PaymentFeedbackParams {
  // The count is compared with undefined, so a remaining count of 0 is still sent. Leaving it out
  // also leaves out isMmfManualPay.
  return {
    ...getPaidParams(visit, paidAmount),
    errorCode: code,
    outstandingAmount: formatDollarAmount(visit.options.amountDue - paidAmount),
    ...(remainingCount !== undefined && {
      isMmfManualPay: 'true',
      mmfManualPayCount: String(remainingCount),
    }),
  };
}

export function getErrorParams(
  visit: PaymentVisit,
  error: unknown,
  amount: number,
): PaymentFeedbackParams {
  const { data, options } = visit;
  const { call } = options;
  const { nextChargeDate, dueDate } = data.paymentData ?? {};
  const isServerError = error instanceof OrvaError;
  // The error may carry its own amount and code. `amount` is handed in for readPaymentError to
  // work with, and the params use what it returns.
  const told = readPaymentError(error, amount);
  const failure = {
    paymentAmount: formatDollarAmount(told.amount),
    errorCode: call.kind === 'outstandingBalance' ? withoutApproval(told.code) : told.code,
  };
  // Governs both schedule params: unless a next charge date is found, no date is shown and
  // isScheduled is 'false'.
  const isUpcoming = getNextChargeDate(data.paymentData) !== undefined;
  // The date shown may be the due date, but isScheduled still asks for a real nextChargeDate and a
  // payment that is still to pay.
  const schedule = (date: string | undefined) => ({
    paymentDate: (isUpcoming && formatLocalDateFullMonth(date)) || undefined,
    isScheduled: String(isStillToPay(data.paymentData) && Boolean(nextChargeDate) && isUpcoming),
  });
  // Legacy visits stop here, without card, text or redirect params, and the due date never stands
  // in for the charge date.
  if (isLegacy(visit)) return { ...failure, ...schedule(nextChargeDate) };

  // These calls have no later charge to fall back on in the params: they send isScheduled 'false',
  // no payment date and no success redirect. A payNow call that includes fees takes the other
  // branch.
  const isUnscheduled =
    call.kind === 'outstandingBalance' || (call.kind === 'payNow' && call.fees.length === 0);
  // The due date replaces a missing charge date only when the error is an OrvaError. After any
  // other error the date is left out.
  return {
    ...failure,
    ...getCardParams(visit),
    ...getTextParams(visit),
    redirectOnErrorDefaultRoute: options.redirectOnErrorDefaultRoute,
    ...(isUnscheduled
      ? { isScheduled: 'false' }
      : {
          ...schedule(nextChargeDate ?? (isServerError ? dueDate : undefined)),
          redirectOnSuccessRoute: options.redirectOnSuccessRoute,
        }),
  };
}
