/*
 * Checks the loan schedule rows and the review amounts against the shared `moveInSchedule`
 * fixture. The breakdown amounts 1 and 2 occur nowhere in the expected schedule results, so each
 * expected triple shows which source was used.
 */
import { moveInSchedule } from '../testing/schedule';
import { getLoanSchedule } from './loanSchedule';
import { getReviewAmounts } from './reviewAmounts';

it('fills the ring of each payment up to the whole plan', () => {
  const ofPlan = (type: string) =>
    moveInSchedule.filter(({ installmentPlanType }) => installmentPlanType === type);
  const rows = getLoanSchedule(ofPlan('3M'));
  expect(rows.map(({ label, progress }) => [label, progress])).toEqual([
    ['', 25],
    ['April 3rd', 50],
    ['May 3rd', 75],
    ['June 3rd', 100],
  ]);
  // A plan that totals 0 has to give a ring of 0, where a plain share of the total would be 0 / 0,
  // which is NaN.
  const free = [{ category: 'REPAYMENT', totalAmountCents: 0 } as const];
  expect(getLoanSchedule(free)).toMatchObject([{ progress: 0 }]);
});

it.each([
  ['a loan by its schedule', {}, [true, 40_000, 10_100]],
  ['the costs before there is a schedule', { isScheduleKnown: false }, [true, 1, 2]],
  ['the costs in the earlier version', { isMoveInV2: false }, [false, 1, 2]],
  ['everything at once by default', { selectedPlanType: undefined }, [false, 40_000, 40_100]],
])('computes %s', (_, facts, expected) => {
  // The row's facts are spread last, so an explicit `selectedPlanType: undefined` replaces '3M'
  // and triggers the default plan.
  const { isLoan, baseCents, dueTodayCents } = getReviewAmounts({
    isMoveInV2: true,
    isScheduleKnown: true,
    payments: moveInSchedule,
    selectedPlanType: '3M',
    breakdown: { amountCents: 1, totalAmountCents: 2 },
    ...facts,
  });
  expect([isLoan, baseCents, dueTodayCents]).toEqual(expected);
});
