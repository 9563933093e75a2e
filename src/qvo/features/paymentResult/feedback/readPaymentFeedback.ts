/*
 * Turns the result page's text-only route params into one typed object that the page, its texts
 * and its routing share. Text, flags, routes and fixed choices are each read by their own rule,
 * and unusable values become undefined, false or a default.
 */
import { readInAppRoute } from '@qvo/navigation/readInAppRoute';
import { Screens } from '@qvo/navigation/types';
import { BillStatusOrvaVozezarePayType } from '@qvo/providers/api/codegen/schemas/billStatusOrvaVozezarePayType';

export type PaymentFeedbackParams = Readonly<Record<string, string | undefined>>;

const BACKGROUNDS = ['lighter', 'dark', 'brand'] as const;

/** The result page's route params. Amounts are formatted dollars, except `rentAmount` in cents. */
export function readPaymentFeedback(params: PaymentFeedbackParams) {
  // An empty param counts as absent, so later `??` fallbacks work. The text '0' is not empty and
  // is kept.
  const text = (name: string) => params[name] || undefined;
  // Only the exact text 'true' counts; '1', 'True' and a missing param all give false.
  const flag = (name: string) => params[name] === 'true';
  // Routes go through `readInAppRoute`, and just the success route has a default, so leaving the
  // page has a destination. The pay type and background are searched among the known values, so an
  // unknown one gives undefined and 'lighter' respectively.
  return {
    errorCode: text('errorCode'),
    paymentAmount: text('paymentAmount'),
    paymentDate: text('paymentDate'),
    isScheduled: flag('isScheduled'),
    usedOrvaFunds: flag('usedOrvaFunds'),
    orvaFundsAmount: text('orvaFundsAmount'),
    cardPaymentAmount: text('cardPaymentAmount'),
    cardBrand: text('cardBrand'),
    cardType: text('cardType'),
    cardMask: text('cardMask'),
    outstandingAmount: text('outstandingAmount'),
    overrideBpMonth: text('overrideBpMonth'),
    redirectOnSuccessRoute: readInAppRoute(params.redirectOnSuccessRoute) ?? Screens.HOME,
    redirectOnErrorDefaultRoute: readInAppRoute(params.redirectOnErrorDefaultRoute),
    redirectOnUnsupportedSubkey: readInAppRoute(params.redirectOnUnsupportedSubkey),
    i18nFeedbackSubkey: text('i18nFeedbackSubkey'),
    isDownPayment: flag('isDownPayment'),
    showEmbedAppNudge: flag('showEmbedAppNudge'),
    isBillsOnboardingEmbed: flag('isBillsOnboardingEmbed'),
    rentAmount: text('rentAmount'),
    isMultiBill: flag('isMultiBill'),
    ccoaPayType: Object.values(BillStatusOrvaVozezarePayType).find(
      (payType) => payType === params.ccoaPayType,
    ),
    ccoaBillerAccountPublicId: text('ccoaBillerAccountPublicId'),
    isReactivationFlow: flag('isReactivationFlow'),
    fromMmfEnforcement: flag('fromMmfEnforcement'),
    isMmfManualPay: flag('isMmfManualPay'),
    mmfManualPayCount: text('mmfManualPayCount'),
    isEarlyPayOutOfRange: flag('isEarlyPayOutOfRange'),
    backgroundColor: BACKGROUNDS.find((name) => name === params.backgroundColor) ?? 'lighter',
  };
}

/**
 * Derived from the reader, so a field added there reaches the users of this type without a second
 * declaration.
 */
export type PaymentFeedback = ReturnType<typeof readPaymentFeedback>;
