/*
 * Builds the line items and total for costs typed in by hand. The amount comes from the account's
 * offer and the fee rate from its pricing, which is read only if fees are wanted. Until the offer
 * has loaded the amount is 0, so callers need `isLoading` to tell that from a real 0.
 */
import { useMemo } from 'react';
import { useTranslation } from 'react-i18next';

import type { LineItem } from '@qvo/providers/api/codegen/models';
import { useGetOffer, useGetPricingOffer } from '@qvo/providers/api/codegen/offers/offers';
import { LineItemLineItemType } from '@qvo/providers/api/codegen/schemas/lineItemLineItemType';
import { useAccount } from '@qvo/providers/api/hooks/useAccount';
import { useProduct } from '@qvo/providers/product/ProductProvider';

export interface BreakdownOptions {
  excludeFees?: boolean;
}

/** The costs that the customer has entered, with the fee for paying them. */
export function usePaymentManualEntryBreakdownData({ excludeFees = false }: BreakdownOptions = {}) {
  const { t } = useTranslation('onboardingPaymentManualEntryBreakdown');
  const { categoryType } = useProduct();
  const { offerId } = useAccount();
  const offer = useGetOffer({ offerId }, { query: { enabled: Boolean(offerId) } });
  const pricing = useGetPricingOffer(
    { offerId },
    { categoryType },
    { query: { enabled: !excludeFees && Boolean(offerId) && Boolean(categoryType) } },
  );

  const amountCents = offer.data?.estimatedBillAmountCent ?? 0;
  // A disabled query can still hand back cached data, so switching the pricing read off is not
  // enough to leave the fee out.
  const feePercent = excludeFees ? undefined : pricing.data?.debitCardFeePercent;
  const view = useMemo(() => {
    const base = {
      displayTitle: t('lineItems.base'),
      amountCents,
      lineItemType: LineItemLineItemType.BASE,
    };
    // A rate of 0 is a number and still gets a fee line of 0 cents; a missing or null rate leaves
    // just the base line.
    if (typeof feePercent !== 'number') {
      return { lineItems: [base] as LineItem[], totalAmountCents: amountCents };
    }
    // 0.29 * 100 is a little less than 29, which is not to cost a cent.
    const feeCents = Math.floor(Number((amountCents * feePercent).toPrecision(15)));
    const fee = {
      displayTitle: t('lineItems.processingFee'),
      amountCents: feeCents,
      processingFeePercent: feePercent,
      lineItemType: LineItemLineItemType.BASE,
    };
    // Part cents are dropped: 12345 cents at 0.025 make 308.625, so the fee is 308 and the total
    // 12653.
    return { lineItems: [base, fee] as LineItem[], totalAmountCents: amountCents + feeCents };
  }, [amountCents, feePercent, t]);

  return {
    ...view,
    amountCents,
    isLoading: offer.isLoading || pricing.isLoading,
    reads: [offer, pricing],
  };
}
