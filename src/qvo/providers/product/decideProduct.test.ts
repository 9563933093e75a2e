import type { ProductConnection } from '@qvo/providers/api/codegen/models';
import { OrvaError } from '@qvo/providers/api/errors';

import { correctCategoryOverride, decideCategoryType, decideProductType } from './decideProduct';

const moveIn: ProductConnection = {
  categoryType: 'MOVE_IN',
  productType: 'MULTI_BILL',
  status: 'ACTIVE',
  offerId: 'offer-1',
  billerConnection: { billerAccountPublicId: 'ba-1' },
};
const splitRent: ProductConnection = { categoryType: 'SPLIT_RENT', productType: 'RENT' };

const lookups = {
  getOffer: jest.fn(async () => ({ selectedInstallmentOption: 'plan' })),
  getPaymentStatus: jest.fn(),
};
const planIs = (installmentPlanType: string) =>
  lookups.getPaymentStatus.mockResolvedValue([{ installmentPlanKey: 'plan', installmentPlanType }]);

it.each<[string, ProductConnection[], string, string, string]>([
  ['only a pending connection', [{ ...moveIn, status: 'PENDING' }], 'HALF', 'SPLIT_RENT', 'RENT'],
  ['a move-in loan', [splitRent, moveIn], 'HALF', 'MOVE_IN', 'MULTI_BILL'],
  ['a move-in paid in full', [moveIn, splitRent], 'FULL', 'SPLIT_RENT', 'MULTI_BILL'],
  [
    'a loan of a kind that is newer than the app',
    [{ ...moveIn, categoryType: 'FURNITURE' as never, productType: 'FURNITURE' as never }],
    'HALF',
    'SPLIT_RENT',
    'RENT',
  ],
  ['no account yet', [], 'HALF', 'SPLIT_RENT', 'RENT'],
])('decides over %s', async (_, connections, plan, categoryType, productType) => {
  planIs(plan);
  const account = { connections, hasMultiBillConnection: false };
  expect(await decideCategoryType(account, lookups)).toBe(categoryType);
  expect(decideProductType(account)).toBe(productType);
});

it('takes the household bill without looking anything up', async () => {
  lookups.getOffer.mockClear();
  const account = { connections: [moveIn], hasMultiBillConnection: true };
  expect(await decideCategoryType(account, lookups)).toBe('UTILITIES');
  expect(await decideCategoryType({ ...account, multiBillCategoryType: 'TELECOM' }, lookups)).toBe(
    'TELECOM',
  );
  expect(decideProductType(account)).toBe('MULTI_BILL');
  expect(lookups.getOffer).not.toHaveBeenCalled();
});

it('takes a refused lookup for no loan, but decides nothing without an answer', async () => {
  const account = { connections: [moveIn, moveIn], hasMultiBillConnection: false };
  lookups.getPaymentStatus.mockRejectedValue(new TypeError('Network request failed'));
  await expect(decideCategoryType(account, lookups)).rejects.toThrow();

  lookups.getPaymentStatus.mockRejectedValue(new OrvaError({ code: 'P50001', message: '' }));
  expect(await decideCategoryType(account, lookups)).toBe('SPLIT_RENT');
  expect(lookups.getPaymentStatus).toHaveBeenLastCalledWith(
    { billerAccountPublicId: 'ba-1' },
    { product: 'MOVE_IN', generalizedSchedule: true },
  );
});

it.each([
  [true, 'TELECOM', 'TELECOM'],
  [true, 'MOVE_IN', 'UTILITIES'],
  [false, undefined, 'UTILITIES'],
] as const)(
  'corrects an override: %p %p',
  (hasMultiBillConnection, multiBillCategoryType, type) => {
    const account = { connections: [], hasMultiBillConnection, multiBillCategoryType };
    expect(correctCategoryOverride('UTILITIES', account)).toBe(type);
  },
);
