/*
 * Checks how an offer's prices, given as fractions, come out as fee percentages and which naming
 * context goes with them. Each row renders both hooks on the same mocked offer and flag, so
 * amounts and names cannot drift apart unnoticed.
 */
import { renderHook } from '@testing-library/react-native';

import { usePricingConsumerGA } from '@qvo/experimentation';
import { useGetPricingOffer } from '@qvo/providers/api/codegen/offers/offers';

import { useFeeNamingContext } from './useFeeNamingContext';
import { usePaymentFees } from './usePaymentFees';

jest.mock('@qvo/experimentation', () => ({ usePricingConsumerGA: jest.fn() }));
jest.mock('@qvo/providers/api/codegen/offers/offers', () => ({ useGetPricingOffer: jest.fn() }));
jest.mock('@qvo/providers/api/hooks/useAccount', () => ({
  useAccount: () => ({ offerId: 'offer-1' }),
}));
jest.mock('@qvo/providers/api/hooks/useMultiBillAccount', () => ({
  useMultiBillAccount: () => ({}),
}));
jest.mock('@qvo/providers/product/ProductProvider', () => ({
  useProduct: () => ({ categoryType: 'SPLIT_RENT' }),
}));

const older = { debitCardFeePercent: 0.025, creditCardFeePercent: 0.0299, drawFeePercent: null };
/**
 * A draw fee of 0 still marks the newer pricing, because only null stands for the older one; a
 * plain truthiness check would fail the third row.
 */
const newer = { ...older, drawFeePercent: 0, creditCardFeeSurcharge: 0.02999 };

// Worked through: 2.99 - 2.5 = 0.49, and 1 - 2.5 = -1.5 is held at 0. The surcharge of 2.999 is
// expected as 3.
test.each([
  ['the whole card fee less the bill fee', false, older, 2.5, 0.49, undefined],
  ['never less than nothing', false, { ...older, creditCardFeePercent: 0.01 }, 2.5, 0, undefined],
  ['the surcharge of the newer pricing', true, newer, 2.5, 3, 'pricingGA'],
  ['an offer of the older pricing keeps its names', true, older, 2.5, 0.49, undefined],
  ['the newer pricing switched off', false, newer, 2.5, 0.49, undefined],
  ['no pricing yet', true, undefined, undefined, undefined, undefined],
])('fees in per cent: %s', (_, isGA, data, billPayment, creditCard, naming) => {
  // The mocks are set before rendering because the hooks read them while they render.
  jest.mocked(usePricingConsumerGA).mockReturnValue({ isPricingConsumerGAEnabled: isGA });
  jest.mocked(useGetPricingOffer).mockReturnValue({ data, isLoading: false } as never);

  const { billPaymentFeePercent, creditCardFeePercent } = renderHook(usePaymentFees).result.current;
  expect([billPaymentFeePercent, creditCardFeePercent]).toEqual([billPayment, creditCard]);
  expect(renderHook(useFeeNamingContext).result.current.feeNamingContext).toBe(naming);
});
