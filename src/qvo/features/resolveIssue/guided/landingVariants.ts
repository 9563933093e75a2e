/*
 * Maps a bill's service issue code to the texts, next step and look of the landing page. A table
 * holds the fixed cases, and getLandingVariant adds the rule that depends on canOverwrite and the
 * fallback.
 */
import { BillStatusServiceIssueCode } from '@qvo/providers/api/codegen/schemas/billStatusServiceIssueCode';

export type LandingAction = 'reviewRent' | 'updateRent' | 'goHome' | 'makePayment';

export interface LandingVariant {
  /** The text group in the "guidedServiceIssue" namespace. */
  contentKey: string;
  /**
   * Without it, onNext in the landing config returns before logging or navigating.
   */
  next?: LandingAction;
  isWarning?: boolean;
  /** With "changeCard", an offered extension moves into the description as a link. */
  secondary?: 'needMoreTime' | 'changeCard';
}

const WRONG_AMOUNT: LandingVariant = { contentKey: 'landingPageBthBtl', next: 'reviewRent' };
const failedPayment = (
  contentKey: string,
  secondary: LandingVariant['secondary'],
): LandingVariant => ({
  contentKey,
  secondary,
  next: 'makePayment',
  isWarning: true,
});

/**
 * Partial, because a code may have no entry; the lookup below must handle undefined.
 */
const variants: Partial<Record<BillStatusServiceIssueCode, LandingVariant>> = {
  BALANCE_TOO_HIGH: WRONG_AMOUNT,
  BALANCE_TOO_LOW: WRONG_AMOUNT,
  ZERO_BALANCE: { contentKey: 'landingPageZeroBalance', next: 'updateRent' },
  ISSUE_MESSAGING: { contentKey: 'landingPageIssueMessaging', next: 'goHome', isWarning: true },
  GENERIC_PAYMENT_FAILURE: failedPayment('landingPageGenericPaymentFailure', 'needMoreTime'),
  INSUFFICIENT_FUNDS: failedPayment('landingPageInsufficientFunds', 'needMoreTime'),
  UPDATE_DEBIT_CARD: failedPayment('landingPageUpdateDebitCard', 'changeCard'),
  DEFAULT_PAYMENT_FAILURE: failedPayment('landingPageDefaultPaymentFailure', 'changeCard'),
};

export function getLandingVariant(
  code: BillStatusServiceIssueCode | undefined,
  canOverwrite: boolean,
): LandingVariant {
  // Has to run before the table lookup, whose ZERO_BALANCE entry leads to entering a rent.
  if (code === BillStatusServiceIssueCode.ZERO_BALANCE && !canOverwrite) {
    return { contentKey: 'landingPageZeroBalanceNoOverwrite', next: 'goHome' };
  }
  // A missing or unlisted code gets the wrong-amount texts, but without their next step.
  return (code && variants[code]) ?? { contentKey: WRONG_AMOUNT.contentKey };
}
