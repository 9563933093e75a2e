/*
 * Chooses the icon type, title, body and button labels for a payment result. An error code selects
 * an entry of the copy map, and the entry's prefix and body style become a translation key,
 * refined by the flow's subkey when there is one. Successes use the same body lookup under the
 * `success` prefix, while two codes from the payment form borrow that form's texts. A body may be
 * left out, which tells the page to redirect.
 */
import type { TFunction } from 'i18next';

import { EARLIER_PAID, UNCONFIRMED } from '@qvo/features/makePayment/getErrorState';
import { MmfPartialSuccessCode } from '@qvo/features/makePayment/MmfPartialSuccessCode';

import type { PaymentFeedback } from './readPaymentFeedback';

/**
 * Decides which last key part `getBodyLeaf` picks. `scheduled` and `dateOnly` currently resolve
 * alike.
 */
type BodyStyle = 'scheduled' | 'static' | 'dateOnly' | 'paymentBreakdown';

/**
 * One entry of the copy map. The optional keys have defaults, applied in `resolveErrorFeedback`.
 */
interface FeedbackCopy {
  type: 'error' | 'warning';
  /**
   * Start of the body key only; the title and buttons have full keys of their own.
   */
  copyPrefix: string;
  /**
   * Treated as `scheduled` when absent, so the translation then needs both a `scheduled` and an
   * `unscheduled` text.
   */
  bodyStyle?: BodyStyle;
  titleKey?: string;
  ctaKey?: string;
  /**
   * Without it there is no primary button at all, unlike the title and the usual button, which
   * fall back to shared texts.
   */
  primaryCtaKey?: string;
  /** The text also holds for a bills flow that has none of its own. */
  suitsBills?: boolean;
}

/**
 * Exported because `handleRouting` treats this code differently from other failures.
 */
export const THREE_D_SECURE_DECLINED = 'P50025';

/**
 * Serves codes that are not in the map as well as the one entry that points to it.
 */
const fallback: FeedbackCopy = {
  type: 'warning',
  copyPrefix: 'generic',
  titleKey: 'generic.title',
};
const insufficientFunds = {
  type: 'error',
  copyPrefix: 'insufficientFunds',
  suitsBills: true,
} as const;
const updateCard = { type: 'error', copyPrefix: 'updateCard', suitsBills: true } as const;
/**
 * Holds what both partial successes share. It has no prefix, so each entry that spreads it must
 * add its own.
 */
const partialSuccess = {
  type: 'warning',
  bodyStyle: 'paymentBreakdown',
  titleKey: 'partialSuccess.title',
  ctaKey: 'partialSuccess.ctaKey',
} as const;

/**
 * A Map and not a plain object, since the code comes from a route param: a lookup of 'constructor'
 * finds nothing and gets the fallback, where an object would return an inherited member.
 */
const paymentFeedbackCopyMap = new Map<string, FeedbackCopy>(
  Object.entries<FeedbackCopy>({
    P50017: { type: 'warning', copyPrefix: 'genericDecline', suitsBills: true },
    P50018: insufficientFunds,
    P50019: { type: 'warning', copyPrefix: 'defaultFailure', suitsBills: true },
    P50020: updateCard,
    P50022: insufficientFunds,
    P50023: updateCard,
    P50024: { type: 'error', copyPrefix: 'genericDecline', suitsBills: true },
    [THREE_D_SECURE_DECLINED]: {
      type: 'error',
      copyPrefix: 'threeDSDeclined',
      bodyStyle: 'static',
      ctaKey: 'threeDSDeclined.cta',
      suitsBills: true,
    },
    P50026: { type: 'error', copyPrefix: 'threeDSFailed', bodyStyle: 'static', suitsBills: true },
    P50027: {
      type: 'error',
      copyPrefix: 'paymentsDisabled',
      bodyStyle: 'static',
      titleKey: 'paymentsDisabled.title',
    },
    G20002: {
      type: 'warning',
      copyPrefix: 'rateLimit',
      bodyStyle: 'dateOnly',
      titleKey: 'rateLimit.title',
    },
    G20000: { type: 'error', copyPrefix: 'genericDecline' },
    P50015: fallback,
    [MmfPartialSuccessCode.MMF_ONLY]: {
      ...partialSuccess,
      copyPrefix: 'partialSuccess.mmfOnly',
      primaryCtaKey: 'partialSuccess.primaryCtaKey',
    },
    [MmfPartialSuccessCode.MMF_WITH_BILL]: {
      ...partialSuccess,
      copyPrefix: 'partialSuccess.mmfWithBill',
    },
  }),
);

/**
 * Derived from the map, so a code added there joins this list unless it is also excluded here.
 * Both partial-success codes are included.
 */
export const cardErrorCodes = [...paymentFeedbackCopyMap.keys()].filter(
  (code) => !['G20002', 'G20000', 'P50015'].includes(code),
);

export interface FeedbackContent {
  type: 'success' | FeedbackCopy['type'];
  title: string;
  /** Missing when the flow's variant has no text for this failure and has a screen of its own. */
  body?: string;
  ctaLabel: string;
  primaryCtaLabel?: string;
}

/**
 * Scheduling matters only for the two date styles, and the funds only for `paymentBreakdown`. With
 * Orva funds used and a card amount of '$20.00' the result is `paidWithFunds`; without a card
 * amount it is `paidWithFundsOnly`.
 */
function getBodyLeaf(style: BodyStyle, params: PaymentFeedback): string {
  if (style === 'static') return 'body';
  if (style !== 'paymentBreakdown') return params.isScheduled ? 'scheduled' : 'unscheduled';
  if (!params.usedOrvaFunds) return 'paidWithout';
  return params.cardPaymentAmount ? 'paidWithFunds' : 'paidWithFundsOnly';
}

/** What the result page says. `t` is bound to "paymentResponses". */
export function getFeedbackContent(
  t: TFunction,
  params: PaymentFeedback,
  payer: { cardBrand: string; cardType: string; cardMask: string; emailAddress: string },
): FeedbackContent {
  const { errorCode, i18nFeedbackSubkey, redirectOnUnsupportedSubkey } = params;
  const values = {
    ...payer,
    paymentAmount: params.paymentAmount ?? '',
    paymentDate: params.paymentDate ?? '',
    cardPaymentAmount: params.cardPaymentAmount ?? '',
    orvaFundsAmount: params.orvaFundsAmount ?? '',
    outstandingAmount: params.outstandingAmount ?? '',
  };

  // Tries the flow's own text first, then the general one. For `insufficientFunds` on an
  // unscheduled payment with the subkey 'bills', it looks up `insufficientFunds.bills.unscheduled`
  // and then `insufficientFunds.unscheduled`.
  const resolveFeedbackText = (prefix: string, style: BodyStyle, suitsBills = false) => {
    const leaf = getBodyLeaf(style, params);
    if (i18nFeedbackSubkey) {
      // i18next returns the key itself for a missing text, which would pass for a real one. The
      // empty default makes a missing variant falsy.
      const variant = t(`${prefix}.${i18nFeedbackSubkey}.${leaf}`, { ...values, defaultValue: '' });
      if (variant) return variant;
      // Gives up on a body only if there is a route to send the payer to, the payment failed and
      // the general text does not fit bills. In the other cases the general text is used.
      if (redirectOnUnsupportedSubkey && errorCode && !suitsBills) return undefined;
    }
    return t(`${prefix}.${leaf}`, values);
  };

  const resolveErrorFeedback = (code: string): FeedbackContent => {
    // These two codes are handled before the map, as their texts belong to the `makePayment`
    // namespace; the prefix before the colon switches to it for this lookup.
    if (code === UNCONFIRMED || code === EARLIER_PAID) {
      const [title, body] =
        code === UNCONFIRMED
          ? ['generic.title', 'unconfirmed']
          : ['earlierPaid.title', 'earlierPaid.message'];
      const translate = (key: string) => t(`makePayment:error.paymentFailure.${key}`, values);
      return {
        type: 'warning',
        title: translate(title),
        body: translate(body),
        ctaLabel: t('errorCta'),
      };
    }
    const copy = paymentFeedbackCopyMap.get(code) ?? fallback;
    return {
      type: copy.type,
      title: t(copy.titleKey ?? 'errorTitle'),
      body: resolveFeedbackText(copy.copyPrefix, copy.bodyStyle ?? 'scheduled', copy.suitsBills),
      ctaLabel: t(copy.ctaKey ?? 'errorCta'),
      primaryCtaLabel: copy.primaryCtaKey && t(copy.primaryCtaKey),
    };
  };

  // Without an error code `resolveFeedbackText` cannot return undefined, so a success does not ask
  // for a redirect over a missing variant.
  if (!errorCode) {
    const body = resolveFeedbackText('success', 'paymentBreakdown');
    return { type: 'success', title: t('success.title'), body, ctaLabel: t('errorCta') };
  }
  return resolveErrorFeedback(errorCode);
}
