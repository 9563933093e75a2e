import type { ProductConnection } from '@qvo/providers/api/codegen/models';
import type { ProductConnectionCategoryType } from '@qvo/providers/api/codegen/schemas/productConnectionCategoryType';
import { OrvaError } from '@qvo/providers/api/errors';

import { correctStarted, decideCategoryType } from './decideProduct';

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

it.each<[string, ProductConnection[], string, string]>([
  ['only a pending connection', [{ ...moveIn, status: 'PENDING' }], 'HALF', 'SPLIT_RENT'],
  ['a move-in loan', [splitRent, moveIn], 'HALF', 'MOVE_IN'],
  ['a move-in paid in full', [moveIn, splitRent], 'FULL', 'SPLIT_RENT'],
  [
    'a loan of a kind that is newer than the app',
    [{ ...moveIn, categoryType: 'FURNITURE' as never, productType: 'FURNITURE' as never }],
    'HALF',
    'SPLIT_RENT',
  ],
  ['no account yet', [], 'HALF', 'SPLIT_RENT'],
])('decides over %s', async (_, connections, plan, categoryType) => {
  planIs(plan);
  const account = { connections, hasMultiBillConnection: false };
  expect(await decideCategoryType(account, lookups)).toBe(categoryType);
});

it('takes the household bill without looking anything up', async () => {
  lookups.getOffer.mockClear();
  const account = { connections: [moveIn], hasMultiBillConnection: true };
  expect(await decideCategoryType(account, lookups)).toBe('UTILITIES');
  expect(await decideCategoryType({ ...account, multiBillCategoryType: 'TELECOM' }, lookups)).toBe(
    'TELECOM',
  );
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

it.each<[started: ProductConnectionCategoryType, bill: ProductConnection | undefined, string]>([
  ['UTILITIES', undefined, 'UTILITIES'],
  ['UTILITIES', { categoryType: 'TELECOM', status: 'PENDING' }, 'TELECOM'],
  ['UTILITIES', { categoryType: 'MOVE_IN', status: 'ACTIVE' }, 'UTILITIES'],
  ['MOVE_IN', { categoryType: 'TELECOM', status: 'PENDING' }, 'MOVE_IN'],
  ['MOVE_IN', { categoryType: 'TELECOM', status: 'CANCELED' }, 'MOVE_IN'],
  ['MOVE_IN', { categoryType: 'TELECOM', status: 'ACTIVE' }, 'TELECOM'],
])('leads a customer who starts %s with the bill %j to %s', (started, bill, expected) => {
  const account = {
    connections: bill ? [{ ...bill, productType: 'MULTI_BILL' as const }] : [],
    hasMultiBillConnection: Boolean(bill),
    multiBillCategoryType: bill?.categoryType,
  };
  expect(correctStarted(started, account)).toBe(expected);
});
