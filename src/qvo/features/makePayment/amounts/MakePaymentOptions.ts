import { MakePaymentRefactorType } from '@qvo/analytics/eventValues';
import type { LineItem } from '@qvo/providers/api/codegen/models';

import type { PaymentCall } from './amountDue';

/** What a visit pays and where it navigates next. The template and the legacy screen each resolve to this. */
export interface MakePaymentOptions extends FeedbackOptions {
  version: (typeof MakePaymentRefactorType)[keyof typeof MakePaymentRefactorType];
  call: PaymentCall;
  amountDue: number;
  lineItems: LineItem[];
  /** Offers the choice between the total and a custom amount. */
  shouldShowForm: boolean;
  shouldShowRentDifferenceBreakdown?: boolean;
  inlineNudgeKey?: string;
  paymentUserFeedbackScreen: string;
}

/** Handed on to the result page. */
export interface FeedbackOptions {
  redirectOnSuccessRoute?: string;
  redirectOnErrorDefaultRoute?: string;
  i18nFeedbackSubkey?: string;
  feedbackRedirectOnUnsupportedSubkey?: string;
  shouldShowOAPaymentSuccessModal?: boolean;
}
