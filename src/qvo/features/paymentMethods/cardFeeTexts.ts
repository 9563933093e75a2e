/*
 * Chooses the translation key for what a card form says about fees, and prepares the values that
 * fill the membership fee text. The two choosers return undefined when nothing is to be said, and
 * they treat a missing percentage like zero. Their checks run in different orders, so the same
 * fees can give different texts: the add form looks at several bills first, the other form first
 * requires a credit card fee.
 */
import { getMembershipFeeDay } from '@qvo/features/fees/membershipFeeDate';
import type { PaymentStatusFull } from '@qvo/providers/api/codegen/models';
import { PaymentStatusFullCategory } from '@qvo/providers/api/codegen/schemas/paymentStatusFullCategory';
import { ProductConnectionCategoryType } from '@qvo/providers/api/codegen/schemas/productConnectionCategoryType';
import { ordinalSuffixFor } from '@qvo/utils/dates';
import { formatDollarAmount } from '@qvo/utils/money';

interface FeeText {
  key: string;
  /** Whether the text goes by the names that the fees have under the offer's pricing. */
  isNamedByPricing?: boolean;
}

interface Fees {
  billPaymentFeePercent?: number;
  creditCardFeePercent?: number;
}

const DEFAULT = 'cardFeeDisclaimer.default';
const MULTI_BILL = 'cardFeeDisclaimer.multiBill';
const CREDIT_CARD_ONLY = 'cardFeeDisclaimer.creditCardProcessingFeeOnly';

/** What the add-card form says about fees. */
export function getAddCardFeeText({
  billPaymentFeePercent,
  creditCardFeePercent,
  isMultiBill,
  categoryType,
  hasNewPricing,
}: Fees & {
  isMultiBill: boolean;
  categoryType?: ProductConnectionCategoryType;
  hasNewPricing: boolean;
}): FeeText | undefined {
  // Decided before the category, so a move-in with several bills still gets a text. Either fee is
  // enough: 0 and 3 give the multi-bill key.
  if (isMultiBill) {
    return billPaymentFeePercent || creditCardFeePercent
      ? { key: MULTI_BILL, isNamedByPricing: true }
      : undefined;
  }
  if (categoryType === ProductConnectionCategoryType.MOVE_IN || !creditCardFeePercent) {
    return undefined;
  }
  // No bill payment fee is needed here. Fees of 0 and 3 give this key, but without new pricing
  // they reach the last line and give undefined.
  if (categoryType === ProductConnectionCategoryType.SPLIT_RENT && hasNewPricing) {
    return { key: CREDIT_CARD_ONLY };
  }
  return billPaymentFeePercent ? { key: DEFAULT, isNamedByPricing: true } : undefined;
}

/** What the form of a wallet with several cards says about fees. */
export function getAddOrUpdateCardFeeText({
  billPaymentFeePercent,
  creditCardFeePercent,
  isMultiBill,
  hasNewPricing,
}: Fees & { isMultiBill: boolean; hasNewPricing: boolean }): FeeText | undefined {
  if (!creditCardFeePercent) return undefined;
  // Several bills without a bill payment fee fall through to the single-bill keys.
  if (isMultiBill && billPaymentFeePercent) return { key: MULTI_BILL };
  return { key: hasNewPricing ? CREDIT_CARD_ONLY : DEFAULT };
}

/** What the text about the membership fee is filled with; nothing without a fee. */
export function toMembershipFee(payments: readonly PaymentStatusFull[] = []) {
  const fee = payments.find(({ category }) => category === PaymentStatusFullCategory.MMF);
  const day = getMembershipFeeDay(payments);
  // An amount of zero cents counts as no fee, and without a day the text could not be completed.
  if (!fee?.totalAmountCents || !day) return undefined;
  return {
    membershipFee: formatDollarAmount(fee.totalAmountCents, {
      showCents: false,
      showCurrencySymbol: false,
    }),
    membershipFeeOrdinalDate: ordinalSuffixFor(day),
  };
}
