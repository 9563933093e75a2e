/*
 * Checks the steps that createSteps builds from a bill and its payments, using the real English
 * texts, so a change of wording can fail these tests as well. stepsOf supplies a complete classic
 * bill, and each test replaces just the inputs it is about.
 */
import { i18n } from '@qvo/locales/i18n';

import { createSteps, type TrackerInputs } from './createSteps';

/**
 * The payments are out of order on purpose, and the MMF entry must not become a step. Amounts are
 * in cents, with the separator set before the last two digits: 900_50 is $900.50.
 */
const stepsOf = (inputs: Partial<TrackerInputs>) =>
  createSteps(i18n.getFixedT(null, 'rentTracker'), {
    integrationType: 'classic',
    bill: { bpStartDate: '2026-01-01', bpEndDate: '2026-01-07', billStatus: 'COMPLETE' },
    rentAmount: 2000_00,
    payments: [
      { category: 'REPAYMENT', totalAmountCents: 900_50, dueDate: '2026-01-20', titleSuffix: '*' },
      { category: 'MMF', totalAmountCents: 14_99 },
      { category: 'ADDITIONAL_DOWN_PAYMENT', totalAmountCents: 100_00 },
      {
        category: 'DOWN_PAYMENT',
        totalAmountCents: 1000_00,
        dueDate: '2026-01-05',
        status: 'COMPLETE',
      },
    ],
    ...inputs,
  });

// The property's step takes no number, so the payment after it is the 2nd. That one has no due
// date and shows the bill's start, Jan 1st. The repayment was estimated at $800 but is $900.50,
// hence the note with the old amount.
it('numbers the payments across their kinds, around the property’s step', () => {
  const steps = stepsOf({
    estimatedPayments: [{ category: 'REPAYMENT', totalAmountCents: 800_00 }],
  });
  expect(
    steps.map(({ id, title, subtitle, estimatedAmount }) => [id, title, subtitle, estimatedAmount]),
  ).toEqual([
    ['classic-down-payment-0', '1st payment of $1,000', 'Make this payment by Jan 5th', ''],
    ['classic-bill', '$2,000 sent to your property', 'Sent the day you make your 1st payment', ''],
    ['other-payment-1', '2nd payment of $100', 'Scheduled for Jan 1st', ''],
    ['other-payment-2', '3rd payment of $900.50*', 'Scheduled for Jan 20th', ' (was $800)'],
  ]);
});

it.each([
  ['episodic', [/by Jan 7th at 3pm ET/, /^Sent the day/]],
  ['virtualCard', [/by Jan 7th at 3pm ET/, /until Jan 7th at 9pm ET/]],
  ['standardDda', [/by Jan 7th at 3pm ET/, /^Orva bank account available/]],
  ['earlyPayDda', [/^This transaction was approved/, /^Charged after submitting rent/]],
  ['earlyPayOutOfRange', [/^Collected after you confirm/, /^Scheduled for/]],
] as const)('opens a %s bill with its own two steps', (integrationType, subtitles) => {
  // The first two steps are the ones that differ by type, as the configs share one repayment. The
  // completed copy matters for earlyPayDda, the one config here with completedTexts.
  const steps = stepsOf({ integrationType, useCompletedCopy: true }).slice(0, 2);
  expect(steps.map(({ subtitle }) => subtitle)).toEqual(
    subtitles.map((text) => expect.stringMatching(text)),
  );
});
