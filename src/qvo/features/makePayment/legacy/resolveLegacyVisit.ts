/*
 * Works out the price, line items, display switches and description text for the legacy variant of
 * the payment page. One call kind is picked from the move-in data and flags, and the amount due,
 * the line items and the form switch all derive from it, so they describe the same charge. The
 * description is resolved separately, yet it tests installments and then the outstanding balance
 * in the same order. Everything is computed from the context that is passed in, and no state is
 * kept here.
 */
import type { TFunction } from 'i18next';

import { MakePaymentRefactorType } from '@qvo/analytics/eventValues';
import { PAY_TYPE_TO_TRANSLATION_KEY_MAP } from '@qvo/features/bills/PAY_TYPE_TO_TRANSLATION_KEY_MAP';
import { Screens } from '@qvo/navigation/types';
import { BillStatusBillStatus } from '@qvo/providers/api/codegen/schemas/billStatusBillStatus';
import { BillStatusOrvaVozezarePayType } from '@qvo/providers/api/codegen/schemas/billStatusOrvaVozezarePayType';
import { BillStatusServiceIssueCode } from '@qvo/providers/api/codegen/schemas/billStatusServiceIssueCode';
import { PaymentStatusFullCategory } from '@qvo/providers/api/codegen/schemas/paymentStatusFullCategory';
import { formatDollarAmount } from '@qvo/utils/money';

import { amountDue, type PaymentCall } from '../amounts/amountDue';
import { getLineItems } from '../amounts/lineItems';
import type { MakePaymentOptions } from '../amounts/MakePaymentOptions';
import { hasPaidPortal } from '../data/hasPaidPortal';
import type { MakePaymentTemplateContext } from '../data/useMakePaymentContext';
import { canKeepMembership, mmfTranslationOptions } from '../templates/membershipFees';

type Context = MakePaymentTemplateContext;

/**
 * Reached only when neither installments nor an outstanding balance applies. Either condition in
 * the return is enough on its own.
 */
function isPayNowCase({ flags, data, searchParams }: Context): boolean {
  // Pay now always charges the first payment, whichever one the user chose.
  if (flags.isRepayment || flags.isMMF) return false;
  const isExtendedWindow =
    data.shouldUsePayNowExtendedBpWindow &&
    data.billStatusData?.billStatus === BillStatusBillStatus.SERVICE_ISSUE;
  const isEarlyPayIssue =
    searchParams.isServiceIssue && data.payType === BillStatusOrvaVozezarePayType.EARLY_PAY_DDA;
  // Tests for undefined, so an empty `rentAmount` still counts as given. Example: '210000' on an
  // EARLY_PAY_DDA service issue, with `isEpisodic` and `isOrvaVozezare` false, gives false, and
  // the call stays a `charge` unless the extended window applies.
  const hasRentAmount =
    searchParams.rentAmount !== undefined &&
    !flags.isStandardDDAEarlyPayRequiredIssue &&
    (data.isEpisodic || data.isOrvaVozezare || !isEarlyPayIssue);
  return isExtendedWindow || hasRentAmount;
}

/**
 * The order sets the priority: installments win over an outstanding balance, and both win over the
 * pay-now test.
 */
function getCall(context: Context): PaymentCall {
  const { flags, moveIn } = context;
  if (moveIn?.hasInstallments) return { kind: 'installments', installments: moveIn.installments };
  if (flags.isPayingOutstandingBalance) return { kind: 'outstandingBalance' };
  return { kind: isPayNowCase(context) ? 'payNow' : 'charge', fees: [] };
}

const isRentDifferenceShown = ({ data }: Context) =>
  data.billStatusData?.serviceIssueCode === BillStatusServiceIssueCode.BALANCE_TOO_HIGH &&
  data.payType === BillStatusOrvaVozezarePayType.STANDARD_DDA;

export function getLegacyOptions(
  context: Context,
  t: TFunction<'makePayment'>,
): MakePaymentOptions {
  const { flags, data, searchParams } = context;
  // Resolved once and passed on, so that amount and line items cannot disagree. A repayment that
  // reaches the last case of `getCall` is a `charge`, which is why the form test below pairs the
  // two.
  const call = getCall(context);
  return {
    version: MakePaymentRefactorType.LEGACY,
    call,
    amountDue: amountDue(call, data, searchParams),
    lineItems: getLineItems(call, context, t),
    shouldShowForm:
      call.kind === 'outstandingBalance' || (call.kind === 'charge' && flags.isRepayment),
    shouldShowRentDifferenceBreakdown: isRentDifferenceShown(context),
    paymentUserFeedbackScreen: data.isEmbed
      ? Screens.EMBED_PAYMENT_USER_FEEDBACK
      : Screens.PAYMENT_USER_FEEDBACK,
    redirectOnSuccessRoute: searchParams.redirectOnSuccessRoute,
  };
}

function getFirstPaymentDescriptionKey(context: Context): string {
  const { isOrvaVozezare, payType } = context.data;
  // Past this branch there is a service issue or the portal is already paid, so the texts below
  // serve both situations.
  if (!context.searchParams.isServiceIssue && !hasPaidPortal(context)) {
    return isOrvaVozezare && payType
      ? `orvaVozezare.${PAY_TYPE_TO_TRANSLATION_KEY_MAP[payType]}.description`
      : 'downPayment.description';
  }
  if (!isOrvaVozezare) return 'serviceIssue.description';
  return isRentDifferenceShown(context)
    ? 'orvaVozezare.earlyPayDDA.serviceIssue.BTH.description'
    : 'orvaVozezare.earlyPayDDA.description';
}

export function getLegacyDescription(
  context: Context,
  t: TFunction<'makePayment'>,
): string | undefined {
  const { moveIn, data, flags } = context;
  if (moveIn?.hasInstallments) {
    return t('installments.description', {
      paymentAmount: formatDollarAmount(moveIn.installmentAmount),
    });
  }
  if (flags.isPayingOutstandingBalance) return undefined;
  // Missing payment data matches no case and gives undefined, as does an MMF payment whose
  // membership cannot be kept.
  switch (data.paymentData?.category) {
    case PaymentStatusFullCategory.DOWN_PAYMENT:
      return t(getFirstPaymentDescriptionKey(context));
    case PaymentStatusFullCategory.MMF:
      return canKeepMembership(context)
        ? t('mmf.description', mmfTranslationOptions(context))
        : undefined;
    default:
      return undefined;
  }
}
