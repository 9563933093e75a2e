/*
 * Turns a visit into the texts and options of the payment page. The bill type and category pick a
 * table of templates, `matchTemplate` picks the row, and the row's endpoint together with the
 * visit's flags and data decides the payment call. That one call then feeds the amount due, the
 * line items and the choice to show a form, so a change in `getCall` moves all three together.
 * Nothing is sent from here: the functions only read the context they are given. Without a
 * matching row the result is undefined, and callers must handle that.
 */
import type { TFunction } from 'i18next';

import { MakePaymentRefactorType } from '@qvo/analytics/eventValues';
import { Screens } from '@qvo/navigation/types';
import type { OnboardingScreens } from '@qvo/navigation/useOnboardingScreens';
import { BillStatusOrvaVozezarePayType } from '@qvo/providers/api/codegen/schemas/billStatusOrvaVozezarePayType';
import { DdaStatus } from '@qvo/providers/api/codegen/schemas/ddaStatus';
import { ProductConnectionCategoryType } from '@qvo/providers/api/codegen/schemas/productConnectionCategoryType';
import { matchTemplate } from '@qvo/utils/templates/matchTemplate';

import { amountDue, type PaymentCall } from '../amounts/amountDue';
import { getLineItems } from '../amounts/lineItems';
import type { MakePaymentOptions } from '../amounts/MakePaymentOptions';
import type { MakePaymentTemplateContext } from '../data/useMakePaymentContext';
import {
  PaymentEndpoint,
  type FromContext,
  type MakePaymentTable,
  type MakePaymentTemplate,
  type MakePaymentTextKeys,
} from './MakePaymentTemplate';
import { isPayingFeesAlone } from './membershipFees';
import { getMultiBillTemplates } from './multiBillTemplates';
import {
  commonTemplates,
  moveInTemplates,
  splitRentCommonTemplates,
  splitRentDirectIntegrationTemplates,
  splitRentOrvaVozezareTemplates,
} from './rentTemplates';

type Context = MakePaymentTemplateContext;

/**
 * The multi-bill flag is tested first, so such a visit never reaches the category switch. A
 * missing product connection or another category ends in an empty table.
 */
function getTemplateSet({ flags, data }: Context, screens: OnboardingScreens): MakePaymentTable {
  if (flags.isMultiBill) return getMultiBillTemplates(screens);
  switch (data.productConnection?.categoryType) {
    case ProductConnectionCategoryType.SPLIT_RENT:
      // Later spreads win, so a key that also stands in the common templates takes its row from
      // there.
      return {
        ...(data.isOrvaVozezare
          ? splitRentOrvaVozezareTemplates
          : splitRentDirectIntegrationTemplates),
        ...splitRentCommonTemplates,
        ...commonTemplates,
      };
    case ProductConnectionCategoryType.MOVE_IN:
      return { ...moveInTemplates, ...commonTemplates };
    default:
      return {};
  }
}

/**
 * Only an embedded household bill takes its route from `screens`; the other three cases use fixed
 * routes.
 */
function getFeedbackScreen({ flags, data }: Context, screens: OnboardingScreens): string {
  if (data.isEmbed) {
    return flags.isMultiBill
      ? screens.ONBOARDING_BILLS_PAYMENT_USER_FEEDBACK
      : Screens.EMBED_PAYMENT_USER_FEEDBACK;
  }
  return flags.isMultiBill ? Screens.BILLS_PAYMENT_USER_FEEDBACK : Screens.PAYMENT_USER_FEEDBACK;
}

function getMembershipFeeCall(context: Context): PaymentCall {
  const { data, searchParams } = context;
  if (searchParams.isMmfManualPay) {
    // Takes fees from the front of the list: a count of 2 with three unpaid fees takes the first
    // two, and an undefined count takes them all.
    return { kind: 'fees', fees: data.allUnpaidMmfs.slice(0, searchParams.mmfManualPayCount) };
  }
  if (isPayingFeesAlone(context)) return { kind: 'fees', fees: data.unpaidMmfs };

  // Any one of the three reasons is enough, but without bill status none of them counts and the
  // call stays a charge.
  const needsPayNow =
    // The month on home may no longer be that of the payment, which a charge names.
    data.billStatusData !== undefined &&
    (data.shouldHandleEpisodicPostBillPullMmf ||
      data.payType === BillStatusOrvaVozezarePayType.VIRTUAL_CARD ||
      data.ddaStatus === DdaStatus.NOT_READY);
  return { kind: needsPayNow ? 'payNow' : 'charge', fees: data.unpaidMmfs };
}

/**
 * The order of the checks decides. Fee enforcement comes before the outstanding balance, which in
 * turn comes before installments and rent.
 */
function getCall(endpoint: PaymentEndpoint, context: Context): PaymentCall {
  const { flags, data, searchParams, moveIn } = context;
  if (endpoint === PaymentEndpoint.MMF_ENFORCEMENT) return getMembershipFeeCall(context);

  const isInstallments = endpoint === PaymentEndpoint.CHARGE_INSTALLMENTS;
  // Installments escape the outstanding balance only once payment data is there. With the flag set
  // and no payment data, even the installments endpoint gives `outstandingBalance`.
  if (flags.isPayingOutstandingBalance && !(isInstallments && data.paymentData)) {
    return { kind: 'outstandingBalance' };
  }
  if (isInstallments) return { kind: 'installments', installments: moveIn?.installments ?? [] };

  // The endpoint alone is not enough: it also takes a rent amount in the link or the extended
  // window, and neither a repayment nor a fee visit. Otherwise the same endpoint becomes a plain
  // charge.
  const isPayNow =
    endpoint === PaymentEndpoint.PAY_NOW &&
    // Pay now always charges the first payment, whichever one the user chose.
    !(flags.isRepayment || flags.isMMF) &&
    (searchParams.rentAmount !== undefined || data.shouldUsePayNowExtendedBpWindow);
  // Fees stay empty here because only the fee enforcement endpoint adds them.
  return { kind: isPayNow ? 'payNow' : 'charge', fees: [] };
}

/** The first row that matches the visit, worked out into texts and options. */
export function resolveTemplate(
  context: Context,
  screens: OnboardingScreens,
  t: TFunction<'makePayment'>,
) {
  const { flags, data, searchParams } = context;
  const { key, template } = matchTemplate<Context, MakePaymentTemplate, string>(
    context,
    getTemplateSet(context, screens),
    [],
  );
  if (!template) return undefined;

  // A template field is either a plain value or a function of the context, and this settles both
  // into a value.
  const read = <T extends object | string | undefined>(field: FromContext<T>): T =>
    typeof field === 'function' ? field(context) : field;
  const call = getCall(template.paymentEndpoint, context);
  // An explicit false in the template also wins, since `??` falls through only on null or
  // undefined.
  const allowsCustomAmount = template.shouldShowForm ?? (flags.isRepayment && !flags.isMultiBill);

  // The form shows for an outstanding balance whatever the template says, for a charge if custom
  // amounts are allowed, and for no other kind. After success the template's route goes before the
  // one in the link, and home comes last.
  const options: MakePaymentOptions = {
    version: MakePaymentRefactorType.TEMPLATE,
    call,
    amountDue: amountDue(call, data, searchParams),
    lineItems: getLineItems(call, context, t),
    shouldShowForm:
      call.kind === 'outstandingBalance' || (call.kind === 'charge' && allowsCustomAmount),
    shouldShowRentDifferenceBreakdown: template.shouldShowRentDifferenceBreakdown,
    shouldShowOAPaymentSuccessModal: template.shouldShowOAPaymentSuccessModal,
    inlineNudgeKey: read(template.inlineNudgeKey),
    paymentUserFeedbackScreen: getFeedbackScreen(context, screens),
    redirectOnSuccessRoute:
      template.redirectOnSuccessRoute ?? searchParams.redirectOnSuccessRoute ?? Screens.HOME,
    redirectOnErrorDefaultRoute: template.redirectOnErrorDefaultRoute,
    i18nFeedbackSubkey: template.i18nFeedbackSubkey,
    feedbackRedirectOnUnsupportedSubkey: template.feedbackRedirectOnUnsupportedSubkey,
  };
  return {
    matchedTemplateKey: key,
    translationKeys: read<MakePaymentTextKeys>(template.keys ?? {}),
    translationOptions: read<Record<string, unknown>>(template.translationOptions ?? {}),
    options,
  };
}

export type ResolvedTemplate = NonNullable<ReturnType<typeof resolveTemplate>>;
