/*
 * Describes, as data for describeFlows, the flows that pay, refund or cancel a month's rent: the
 * person and page to start from, the steps, the request that does the work, and a total with its
 * expected change. Variants spread earlyPayment or postedRent and replace what differs, so an edit
 * to one of these two also reaches its variants. The totals are read from the test person's
 * records and not from the screen, which keeps what was stored apart from what was shown.
 */
import { Screens } from '@qvo/navigation/types';
import { describeFlows } from '@qvo/testing/faults/describeFlows';
import {
  approvingChallenge,
  confirming,
  opening,
  pressing,
  tapping,
  typing,
} from '@qvo/testing/faults/steps';
import type { Flow } from '@qvo/testing/faults/walk';
import type { App, Options } from '@qvo/testing/renderApp';

const RENT_TOO_HIGH = '3125550103';
const EARLY_PAY = '3125550106';

const as = (phone: string): Options => ({
  phone,
  profile: 'template payments',
  url: Screens.SERVICE_ISSUES,
});

/**
 * Finds the bill by the month at the end of its id, which ties these flows to March 2026. A person
 * without that bill gives undefined despite the !, and the helpers below would throw.
 */
const thisMonthsBill = ({ person }: App) =>
  Object.values(person.bills).find(({ billTransactionId }) =>
    billTransactionId.endsWith('2026-03-01'),
  )!;
const thisMonthsRows = (app: App) =>
  app.person.payments.filter(
    (row) => row.billTransactionId === thisMonthsBill(app).billTransactionId,
  );
/**
 * Nets the month in cents: a successful charge of 101000 followed by a successful refund of 101000
 * gives 0. Transactions in another status are left out, so a declined charge does not move the
 * total.
 */
const paid = (app: App) =>
  thisMonthsRows(app)
    .flatMap(({ transactions }) => transactions)
    .filter(({ transactionStatus }) => transactionStatus === 'SUCCESS')
    .reduce(
      (sum, { transactionType, amountCents = 0 }) =>
        transactionType === 'REFUND' ? sum - amountCents : sum + amountCents,
      0,
    );

const earlyPayment: Flow = {
  name: 'an early payment',
  start: as(EARLY_PAY),
  steps: [
    opening(() => Screens.SERVICE_ISSUES_CONFIRM_RENT),
    confirming(pressing('confirm-rent-early-pay-button')),
  ],
  sideWays: [[tapping('Don’t use Orva this month'), pressing('header-back-button')]],
  request: 'POST /payment/charge',
  total: paid,
  change: 1464_50,
  success: 'Payment success',
};

/**
 * The request is the overwrite, yet paid is expected to grow by 131300 cents: confirming the rent
 * also collects the first payment.
 */
const postedRent: Flow = {
  name: 'the guided confirmation of the posted rent',
  start: as(RENT_TOO_HIGH),
  steps: [
    opening(() => Screens.GUIDED_SERVICE_ISSUES_INTRO),
    pressing('guided-index-next-cta'),
    pressing('review-rent-confirm-button'),
    confirming(pressing('guided-confirm-rent-cta')),
  ],
  request: 'POST /bill/*/overwrite',
  total: paid,
  change: 1313_00,
  success: 'All set!',
};

// Order matters in the variants, since a later key replaces the spread one. The missing rent keeps
// the first two guided steps and then types 2000, hence its own change of 101000 cents. The rent
// corrected to 2300 sets no change and so inherits 1313_00 from postedRent.
describeFlows([
  {
    ...earlyPayment,
    name: 'an early payment with a bank challenge',
    start: {
      ...earlyPayment.start,
      // Alters the first card only, so that the payment runs into the challenge which the added
      // last step approves.
      prepare: ({ cards }) => Object.assign(cards[0]!, { cardMask: '3155' }),
    },
    steps: [...earlyPayment.steps, approvingChallenge],
  },
  earlyPayment,
  postedRent,
  {
    ...postedRent,
    name: 'the guided confirmation of a missing rent',
    start: as('3125550105'),
    steps: [
      ...postedRent.steps.slice(0, 2),
      typing('amount-input', '2000'),
      pressing('submit-button'),
      tapping('Keep $2,000.00 as rent'),
      confirming(pressing('guided-confirm-rent-cta')),
    ],
    change: 1010_00,
  },
  {
    ...postedRent,
    name: 'a rent corrected without a service issue',
    start: as('2125550100'),
    steps: [
      opening(() => Screens.REVIEW_PAYMENTS),
      pressing('edit-rent-amount-button'),
      typing('amount-input', '2300'),
      pressing('submit-button'),
      confirming(pressing('confirm-rent-confirm-button')),
    ],
    sideWays: [
      [
        tapping('Edit rent amount'),
        typing('amount-input', '2300'),
        pressing('submit-button'),
        tapping('Keep $2,300.00 as rent'),
      ],
    ],
    shows: '$2,300.00',
    success: 'Your March rent has been updated to $2,300.',
  },
  {
    name: 'the refund of a first payment',
    statesTerms: false,
    start: as('3125550108'),
    steps: [
      opening((app) => {
        // The ids are known only once the app runs, so the route is built from its records. The
        // amount is text in cents: '101000' matches both the change of -1010_00 and the $1,010.00
        // in the success text.
        const { billTransactionId, intentId } = thisMonthsRows(app)[0]!;
        const params = { amount: '101000', billTransactionId, intentId };
        return { pathname: '/payments/refund-first-payment', params };
      }),
      pressing('refund-first-payment-terms-checkbox'),
      confirming(pressing('refund-first-payment-confirm-button')),
    ],
    request: 'POST /payment/cancel',
    total: paid,
    change: -1010_00,
    success: '$1,010.00 payment refunded',
  },
  {
    name: 'canceling the month',
    statesTerms: false,
    start: as(EARLY_PAY),
    steps: [
      opening(() => Screens.SERVICE_ISSUES_DONT_USE_ORVA),
      pressing('dont-use-orva-terms-checkbox'),
      confirming(pressing('dont-use-orva-confirm-button')),
    ],
    request: 'POST /bill/*/cancel',
    // Measures the bill's state instead of money: 0 while the month is covered, 1 once it is
    // NOT_COVERED, so canceling is a change of 1.
    total: (app) => Number(thisMonthsBill(app).billStatus === 'NOT_COVERED'),
    change: 1,
    shows: null,
    // It leads home, except for whoever has gone back meanwhile.
    success: (app) =>
      app.getPath() !== Screens.SERVICE_ISSUES_DONT_USE_ORVA &&
      app.sent('/bill/*/cancel').length > 0,
  },
]);
