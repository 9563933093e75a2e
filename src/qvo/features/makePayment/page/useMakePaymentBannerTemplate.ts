/*
 * Decides which banner a make-payment screen shows and with what text. The hook reduces the bill
 * status, the payment, the default card and the pricing nudge to a context of booleans, which
 * matchTemplate tests against the table of templates. The chosen template supplies the intent and
 * the message key, and the hook fills in the fee amount and the cutoff day. When no template comes
 * back, the message is empty and the intent is BRAND.
 */
import { useTranslation } from 'react-i18next';

import { NudgeBannerIntent } from '@qvo/design-system/pickers/NudgeBanner';
import { useCards } from '@qvo/features/paymentMethods/useCards';
import type { PaymentStatusFull } from '@qvo/providers/api/codegen/models';
import { BillStatusServiceIssueCode } from '@qvo/providers/api/codegen/schemas/billStatusServiceIssueCode';
import { LineItemLineItemType } from '@qvo/providers/api/codegen/schemas/lineItemLineItemType';
import { useBillStatus } from '@qvo/providers/api/hooks/useBillStatus';
import { useFrontendPricingQ32025 } from '@qvo/providers/api/hooks/useFrontendPricingQ32025';
import { getDateTimeFromISO, ordinalSuffixFor } from '@qvo/utils/dates';
import { formatDollarAmount } from '@qvo/utils/money';
import { getFailedCardMask } from '@qvo/utils/payments/getFailedCardMask';
import { matchTemplate, type TemplateTable } from '@qvo/utils/templates/matchTemplate';

interface BannerContext {
  isPastDueRentApprovalRequired: boolean;
  /**
   * Already false when the default card is a different one from the card that failed.
   */
  isInsufficientFunds: boolean;
  isServiceIssue: boolean;
  hasPastDueLineItem: boolean;
  shouldShowPricingQ32025Nudge: boolean;
}

interface BannerTemplate {
  matches: (context: BannerContext) => boolean;
  intent: NudgeBannerIntent;
  messageKey: string;
}

const bannerTemplates: TemplateTable<BannerTemplate> = {
  PAST_DUE_RENT_APPROVAL_REQUIRED: {
    // The issue code alone is not enough: the payment must also list a PAST_DUE_AMOUNT line.
    matches: (c) => c.isPastDueRentApprovalRequired && c.hasPastDueLineItem,
    intent: NudgeBannerIntent.INFO,
    messageKey: 'pastDueRentApprovalRequired',
  },
  INSUFFICIENT_FUNDS: {
    matches: (c) => c.isInsufficientFunds && c.isServiceIssue,
    intent: NudgeBannerIntent.TIP,
    messageKey: 'insufficientFunds',
  },
  PRICING_PROMO: {
    matches: ({ shouldShowPricingQ32025Nudge }) => shouldShowPricingQ32025Nudge,
    intent: NudgeBannerIntent.PROMO_PRICING,
    messageKey: 'promoPricing',
  },
};

/** The one banner of the make-payment screens. Its message is empty when none applies. */
export function useMakePaymentBannerTemplate(
  payment: PaymentStatusFull | undefined,
  isServiceIssue: boolean,
) {
  const { t } = useTranslation('makePaymentBanner');
  const { serviceIssueCode, statementCutoffDate } = useBillStatus();
  const { shouldShowPricingQ32025Nudge } = useFrontendPricingQ32025(payment, statementCutoffDate);
  const { defaultCard } = useCards();
  const failedCard = getFailedCardMask(payment);
  // Needs both masks. If the failed card ends in 1111 and the default in 2222, this is true and
  // rules the insufficient-funds banner out. With either mask missing it is false, and that banner
  // can still show.
  const hasOtherCard = Boolean(failedCard && defaultCard && failedCard !== defaultCard.cardMask);
  const findLine = (type: LineItemLineItemType) =>
    payment?.lineItems?.find(({ lineItemType }) => lineItemType === type);

  const { template } = matchTemplate<BannerContext, BannerTemplate, string>(
    {
      isPastDueRentApprovalRequired:
        serviceIssueCode === BillStatusServiceIssueCode.PAST_DUE_RENT_APPROVAL_REQUIRED,
      isInsufficientFunds:
        serviceIssueCode === BillStatusServiceIssueCode.INSUFFICIENT_FUNDS && !hasOtherCard,
      isServiceIssue,
      shouldShowPricingQ32025Nudge,
      hasPastDueLineItem: findLine(LineItemLineItemType.PAST_DUE_AMOUNT) !== undefined,
    },
    bannerTemplates,
    [],
  );
  if (!template) return { message: '', intent: NudgeBannerIntent.BRAND };

  // Both values are passed whichever key is chosen, so a message may use either or none. A day
  // that comes out as NaN or 0 becomes 1, which keeps the ordinal a real day of a month.
  return {
    intent: template.intent,
    message: t(template.messageKey, {
      pricingQ32025amount: formatDollarAmount(
        findLine(LineItemLineItemType.PERIODIC_FEE)?.amountCents,
      ),
      cutoffDate: ordinalSuffixFor(getDateTimeFromISO(statementCutoffDate ?? '').day || 1),
    }),
  };
}
