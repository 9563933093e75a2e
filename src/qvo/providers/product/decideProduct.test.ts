/*
 * Checks how an account's connections decide a customer's home product, where a start button
 * leads, and what a sign-up can go back to. The main table puts each account through
 * `decideCategoryType`, `isAccountsOwn` and `decideStarted`, so the three must agree on one home.
 * The mocked lookups are shared, and the mocked plan type decides whether a move-in counts as a
 * loan. Each test that calls `decideCategoryType` therefore sets the payment answer first.
 */
import type { ProductConnection } from '@qvo/providers/api/codegen/models';
import type { ProductConnectionCategoryType } from '@qvo/providers/api/codegen/schemas/productConnectionCategoryType';
import type { ProductConnectionStatus } from '@qvo/providers/api/codegen/schemas/productConnectionStatus';
import { OrvaError } from '@qvo/providers/api/errors';

import { decideCategoryType, decideStarted, findOwnProduct, isAccountsOwn } from './decideProduct';

type Category = ProductConnectionCategoryType;

/**
 * Only a split rent and a move-in get the `RENT` type; any other category becomes a bill, since
 * `isBill` goes by the product type. All connections share one biller account, so a debt on `ba-1`
 * applies to each of them.
 */
const connection = (
  categoryType: Category,
  status: ProductConnectionStatus,
): ProductConnection => ({
  categoryType,
  productType: ['SPLIT_RENT', 'MOVE_IN'].includes(categoryType) ? 'RENT' : 'MULTI_BILL',
  status,
  offerId: 'offer-1',
  billerConnection: { billerAccountPublicId: 'ba-1' },
});
const moveIn = connection('MOVE_IN', 'ACTIVE');

const accountOf = (...connections: ProductConnection[]) => ({
  connections,
  owedAccounts: [],
});

const lookups = {
  getOffer: jest.fn(async () => ({ selectedInstallmentOption: 'plan' })),
  getPaymentStatus: jest.fn(),
};
/**
 * The key equals the option that the mocked offer has selected, which ties this payment to that
 * offer.
 */
const planIs = (installmentPlanType: string) =>
  lookups.getPaymentStatus.mockResolvedValue([{ installmentPlanKey: 'plan', installmentPlanType }]);

describe('the account of a customer with', () => {
  const rent = (status: ProductConnectionStatus) => connection('SPLIT_RENT', status);
  const loan = (status: ProductConnectionStatus) => connection('MOVE_IN', status);
  const bill = (status: ProductConnectionStatus) => connection('TELECOM', status);

  // Rank decides the home, not the position in the list. A canceled bill listed before an active
  // rent is `bill ended`, below `rent or loan in use`, so the rent is home. With `owes`, the
  // canceled bill counts as in use and outranks the rent.
  it.each<{
    has: string;
    connections: ProductConnection[];
    owes?: boolean;
    home: Category;
    /** Where the other start buttons lead. Nothing means that they change nothing. */
    started: [Category, Category | undefined][];
  }>([
    {
      has: 'nothing',
      connections: [],
      home: 'SPLIT_RENT',
      started: [
        ['UTILITIES', 'UTILITIES'],
        ['MOVE_IN', 'MOVE_IN'],
      ],
    },
    {
      has: 'a bill next to the rent',
      connections: [rent('ACTIVE'), bill('ACTIVE')],
      home: 'TELECOM',
      started: [
        ['MOVE_IN', undefined],
        ['UTILITIES', 'TELECOM'],
        ['SPLIT_RENT', 'SPLIT_RENT'],
      ],
    },
    {
      has: 'a removed bill next to the rent',
      connections: [bill('CANCELED'), rent('ACTIVE')],
      home: 'SPLIT_RENT',
      started: [
        ['UTILITIES', undefined],
        ['MOVE_IN', 'MOVE_IN'],
      ],
    },
    {
      has: 'a removed bill that is still owed for',
      connections: [rent('ACTIVE'), bill('CANCELED')],
      owes: true,
      home: 'TELECOM',
      started: [['MOVE_IN', undefined]],
    },
    {
      has: 'a canceled rent next to a bill',
      connections: [rent('CANCELED'), bill('ACTIVE')],
      home: 'TELECOM',
      started: [['SPLIT_RENT', 'SPLIT_RENT']],
    },
    {
      has: 'a removed bill next to a canceled rent',
      connections: [bill('CANCELED'), rent('CANCELED')],
      home: 'SPLIT_RENT',
      started: [['UTILITIES', undefined]],
    },
    {
      has: 'only a removed bill',
      connections: [bill('CANCELED')],
      home: 'TELECOM',
      started: [['UTILITIES', 'TELECOM']],
    },
    {
      has: 'a begun bill next to the rent',
      connections: [bill('PENDING'), rent('SUSPENDED')],
      home: 'SPLIT_RENT',
      started: [
        ['UTILITIES', 'TELECOM'],
        ['MOVE_IN', 'MOVE_IN'],
      ],
    },
    {
      has: 'a loan that has ended next to the rent',
      connections: [loan('CANCELED'), rent('ACTIVE')],
      home: 'SPLIT_RENT',
      started: [['MOVE_IN', undefined]],
    },
    {
      has: 'a loan and a rent that have both ended',
      connections: [loan('CANCELED'), rent('CANCELED')],
      home: 'SPLIT_RENT',
      started: [['MOVE_IN', undefined]],
    },
    {
      has: 'a second loan that is begun',
      connections: [loan('PENDING'), rent('ACTIVE'), loan('CANCELED')],
      home: 'SPLIT_RENT',
      started: [['MOVE_IN', 'MOVE_IN']],
    },
    {
      has: 'a rent application next to a loan that has ended',
      connections: [rent('PENDING'), loan('CANCELED')],
      home: 'MOVE_IN',
      started: [],
    },
  ])('$has', async ({ connections, owes = false, home, started }) => {
    planIs('HALF');
    const account = { connections, owedAccounts: owes ? ['ba-1'] : [] };
    expect(await decideCategoryType(account, lookups)).toBe(home);
    // Without connections this holds because `isAccountsOwn` falls back to the split rent.
    expect(isAccountsOwn(home, account)).toBe(true);
    for (const [category, expected] of started) {
      // Comparing pairs keeps the pressed category in the failure message. `UTILITIES` can lead to
      // `TELECOM` because household bills are one product, and the first known bill on the account
      // names it.
      expect([category, decideStarted(category, account)]).toEqual([category, expected]);
    }
  });

  // Null means that the customer is at home in `current`, undefined that there is nothing to go
  // back to. A lone pending loan gives undefined because a begun product is no home, while a lone
  // canceled one ranks first and gives null.
  it.each<[string, Category, ProductConnection[], Category | null | undefined]>([
    [
      'a rent that is canceled before one that is begun',
      'UTILITIES',
      [loan('PENDING'), rent('CANCELED')],
      'SPLIT_RENT',
    ],
    ['an active bill', 'UTILITIES', [rent('ACTIVE'), bill('ACTIVE')], null],
    ['nothing else', 'MOVE_IN', [loan('PENDING')], undefined],
    ['nothing when a loan that has ended is home', 'MOVE_IN', [loan('CANCELED')], null],
  ])('leads back to %s', (_, current, connections, own) => {
    expect(findOwnProduct(current, accountOf(...connections))).toBe(own);
  });
});

// The unknown kind keeps the `RENT` type of `moveIn`, so it is not taken for a bill. `isLoan`
// turns it down before any lookup, even with a plan that would otherwise make it a loan.
it.each<[string, ProductConnection[], string]>([
  ['paid in full', [moveIn], 'FULL'],
  [
    'of a kind that is newer than the app',
    [{ ...moveIn, categoryType: 'FURNITURE' as never }],
    'HALF',
  ],
])('is at home in rent next to a move-in %s', async (_, connections, plan) => {
  planIs(plan);
  expect(await decideCategoryType(accountOf(...connections), lookups)).toBe('SPLIT_RENT');
});

it('takes a refused lookup for no loan, but decides nothing without an answer', async () => {
  // Two connections show that a refused lookup only rules out its own connection: the loop goes on
  // to the second and ends at the split rent. The network failure is thrown on instead and ends
  // the decision at the first.
  const account = accountOf(moveIn, moveIn);
  lookups.getPaymentStatus.mockRejectedValue(new TypeError('Network request failed'));
  await expect(decideCategoryType(account, lookups)).rejects.toThrow();

  lookups.getPaymentStatus.mockRejectedValue(new OrvaError({ code: 'P50001', message: '' }));
  expect(await decideCategoryType(account, lookups)).toBe('SPLIT_RENT');
  expect(lookups.getPaymentStatus).toHaveBeenLastCalledWith(
    { billerAccountPublicId: 'ba-1' },
    { product: 'MOVE_IN', generalizedSchedule: true },
  );
});
