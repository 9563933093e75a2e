/*
 * Checks the rules behind the fees as plain functions, without rendering anything: rates and
 * totals, which fees are explained, whether paying early saves interest, how membership fees are
 * collected and what an outstanding balance sums up to. Most cases are tables of input and
 * expected result that share the three line items below.
 */
import type { ChangedLineItem, LineItem } from '@qvo/providers/api/codegen/models';
import { canSaveOnInterest } from '@qvo/providers/api/hooks/useFrontendPricingQ32025';
import { getOwedCents } from '@qvo/utils/payments/getOwedCents';

import { getDescribedFees, summarizeFees } from './breakdown/feeRules';
import { getFeePercentageFromPricingOffer } from './getFeePercentageFromPricingOffer';
import { getMmfHandling } from './useMmfEnforcement';
import { sumOwed } from './useOutstandingBalance';

/**
 * The fees among these lines come to 4000 cents, 1500 of interest and 2500 for the card; the base
 * does not count towards them.
 */
const base: LineItem = { lineItemType: 'BASE', amountCents: 100_000 };
const interest: LineItem = { lineItemType: 'PERIODIC_FEE', amountCents: 1500 };
const cardFee: LineItem = { amountCents: 2500, modelCategory: 'CREDIT_CARD_MODAL' };

// 1.005 has no exact binary form and lies just below the half, so plain rounding to two places
// would give 1 instead of 1.01.
it.each([
  [null, 0],
  [0.02999, 3],
  [0.01005, 1.01],
])('shows a rate of %p as %p percent', (rate, percent) => {
  expect(getFeePercentageFromPricingOffer(rate)).toBe(percent);
});

// Removing the interest gives 4000 - 1500 = 2500 and adding a fee gives 4000 + 300 = 4300. A
// modified fee is neither added nor removed, so the total stays.
it.each<[string, ChangedLineItem[], number]>([
  ['no change', [], 4000],
  ['a removed fee', [{ changeType: 'REMOVED', current: interest }], 2500],
  ['an added fee', [{ changeType: 'ADDED', projected: { amountCents: 300 } }], 4300],
  ['a modified fee', [{ changeType: 'MODIFIED', current: interest, projected: cardFee }], 4000],
])('totals the fees with %s', (_, changes, total) => {
  expect(summarizeFees([base, interest, cardFee], changes).totalFeesCents).toBe(total);
});

it('explains the bill payment fee along with a credit card fee, unless it is 0', () => {
  expect(getDescribedFees([base, cardFee], 1)).toEqual(['CREDIT_CARD_MODAL', 'DEBIT_CARD_MODAL']);
  expect(getDescribedFees([base, cardFee], 0)).toEqual(['CREDIT_CARD_MODAL']);
});

// The cutoff day itself is too late: a minute before it still saves, its first minute does not.
// Without interest, or with a cutoff that is no date, there is nothing to save.
it.each([
  ['2026-03-09T23:59:00Z', '2026-03-10', [interest], true],
  ['2026-03-10T00:00:00Z', '2026-03-10', [interest], false],
  ['2026-03-01T00:00:00Z', '2026-03-10', [base], false],
  ['2026-03-01T00:00:00Z', 'soon', [interest], false],
])(
  'at %s with the cutoff %s and %j, paying saves interest: %p',
  (now, cutoff, lineItems, saves) => {
    // The function takes no time as an argument, so the clock itself is set.
    jest.useFakeTimers({ now: new Date(now) });
    expect(canSaveOnInterest({ lineItems }, cutoff)).toBe(saves);
  },
);

it.each([
  [{ unpaidMmfCount: 1 }, ['MmfEncouragement']],
  [{ unpaidMmfCount: 2 }, []],
  [{ isEnforced: true }, ['MmfEnforcement', 'AutopayMmf']],
  [{ isEnforced: true, isEpisodic: true }, ['MmfEnforcement', 'EpisodicPreBillPullMmf']],
  [
    { isEnforced: true, isEpisodic: true, hasActualBalance: true },
    ['MmfEnforcement', 'EpisodicPostBillPullMmf'],
  ],
  [{ forReactivation: true, isEnforced: true }, ['Reactivation']],
  [{ forReactivation: true, unpaidMmfCount: 0 }, []],
])('collects membership fees for %j by %j', (situation, expected) => {
  const usual = {
    forReactivation: false,
    unpaidMmfCount: 1,
    isEpisodic: false,
    hasActualBalance: false,
  };
  // Object.entries keeps the order in which getMmfHandling lists its flags, so the expected names
  // must follow that order too.
  const handling = Object.entries(getMmfHandling({ ...usual, ...situation }));
  expect(handling.filter(([, applies]) => applies).map(([name]) => name)).toEqual(
    expected.map((name) => `shouldHandle${name}`),
  );
});

it('counts the rent of every home and every known bill of an outstanding balance', () => {
  const entry = (billerAccountPublicId: string | undefined, ...amounts: number[]) => ({
    billerAccountPublicId,
    amountBreakdownList: amounts.map((amountCents) => ({ amountCents })),
  });
  const outstandingBreakdownList = [
    entry('phone', 7),
    entry(undefined, 100, 50),
    entry('rent', 900),
    entry('former home', 50),
    entry('unknown', 3000),
    entry('power', 20),
  ];
  const owed = getOwedCents({ outstandingBreakdownList }, [
    { categoryType: 'TELECOM', billerConnection: { billerAccountPublicId: 'phone' } },
    { categoryType: 'SPLIT_RENT', billerConnection: { billerAccountPublicId: 'rent' } },
  ]);
  // 900 for the rent, counted once though listed twice, 50 for the former home and 150 from the
  // entry without an account make 1100.
  expect(sumOwed(owed, ['rent', 'rent', 'former home'])).toBe(1100);
  // Without a rent account the 150 stays out, which leaves 7 + 20.
  expect(sumOwed(owed, ['phone', 'power'])).toBe(27);
});
