/*
 * Describes the bills feature's payments and account changes as data and hands them to
 * describeFlows to be run as tests. A flow starts from a sandbox person picked by phone, walks its
 * steps, and names the request that the step wrapped in `confirming` leads to. `total` reads a
 * number from the sandbox person and `change` is how far that number has to move, in cents for
 * money and as a count otherwise. `success` is a text on the screen or a predicate on the app.
 * Variants spread a base flow and override what differs.
 */
import { screen } from '@testing-library/react-native';

import { Screens } from '@qvo/navigation/types';
import { describeFlows } from '@qvo/testing/faults/describeFlows';
import {
  approvingChallenge,
  checking,
  confirming,
  opening,
  pressing,
  tapping,
  typing,
} from '@qvo/testing/faults/steps';
import type { Flow } from '@qvo/testing/faults/walk';
import type { App } from '@qvo/testing/renderApp';

import { payRows, reopen } from '../../../../sandbox/people/builders';
import { connectionOfBiller, type Person } from '../../../../sandbox/state';

const TWO_BILLS = '5125550110';
const PAYS_BY_VIRTUAL_CARD = '5125550111';
const PAYS_FROM_BANK_ACCOUNT = '6175550101';
const HAS_NO_FIRST_PAYMENT = '6175550107';
const SIGNS_UP = '7025550105';

/**
 * Payment ids join kind, biller account and date. They are also part of the cards' test ids, so a
 * different date in the sandbox breaks both the lookup and the press.
 */
const FIRST_PAYMENT = 'down_payment_ba_phone_2026-03-31';
const SECOND_PAYMENT = 'repayment_ba_phone_2026-03-31';

/** Whatever goes to another bill counts against the total, so it cannot go unnoticed. */
const paidOnlyTo =
  (bill: string) =>
  ({ person }: App) =>
    person.payments
      .flatMap(({ billerAccountPublicId, transactions }) =>
        transactions.map(({ amountCents = 0 }) =>
          billerAccountPublicId === bill ? amountCents : -amountCents,
        ),
      )
      .reduce((sum, cents) => sum + cents, 0);

/**
 * Fits flows that move no money: one connection entering the wanted status raises the count by 1,
 * whatever the others are.
 */
const countWithStatus =
  (wanted: string) =>
  ({ person }: App) =>
    person.connections.filter(({ status }) => status === wanted).length;

/**
 * Leaves the second payment of ba_phone as the next one to pay. The person must have a ba_phone
 * account, since the assertion skips the check.
 */
const withFirstPaymentMade = (person: Person, now: Date) =>
  payRows(person, person.billerAccounts.ba_phone!, 1, now);

/**
 * The checkbox is ticked before the confirming press, and the total counts connections because
 * accepting an offer pays nothing yet.
 */
const acceptance: Flow = {
  name: 'accepting a bill offer',
  start: { phone: SIGNS_UP },
  steps: [
    tapping('Keep going'),
    pressing('continue-cta'),
    checking('authorization-checkbox'),
    confirming(pressing('review-and-confirm-button')),
  ],
  request: 'POST /offer/*/accept',
  total: countWithStatus('ACTIVE'),
  change: 1,
  shows: '$30.30',
  success: 'Ready to go!',
};

/**
 * Two steps accept alternative buttons, because a walk that resumes after a restart arrives by
 * another route. The first pattern has no start anchor, so it also matches a card id such as
 * payment-card-down_payment_…-pay-now.
 */
const signUpPayment: Flow = {
  name: 'the first payment in the bills sign-up',
  start: { phone: SIGNS_UP, storage: { MULTIBILL_AUTOPAY_BA_PREFIX_ba_first: 'OFF' } },
  steps: [
    tapping('Keep going'),
    pressing('continue-cta'),
    pressing('review-and-confirm-button'),
    // After a restart, an accepted bill is paid from the bills tab.
    pressing(/(later-wrapper-pay-now-button|down_payment_.*-pay-now)$/),
    pressing(/^(review-payments-cta|confirm-payment-schedule-button)$/),
    confirming(tapping(/^Pay \$/)),
  ],
  request: 'POST /payment/*/pay-now',
  total: paidOnlyTo('ba_first'),
  change: 30_30,
  success: 'Payment success',
};

/**
 * With two bills open, the total tells them apart: $60.60 to ba_phone gives +6060, while the same
 * sum sent to the other bill would give -6060.
 */
const hubPayment: Flow = {
  name: 'paying one of two bills from the hub',
  start: { phone: TWO_BILLS },
  steps: [
    pressing(`payment-card-${FIRST_PAYMENT}-pay-now`),
    pressing('confirm-payment-schedule-button'),
    confirming(tapping(/^Pay \$/)),
  ],
  request: 'POST /payment/*/pay-now',
  total: paidOnlyTo('ba_phone'),
  change: 60_60,
  success: 'Payment success',
};

// In the variants the overrides follow the spread, so they win. The bank challenge also spreads
// the base `start`, as replacing it whole would drop the phone and the autopay setting.
describeFlows([
  acceptance,
  signUpPayment,
  {
    ...signUpPayment,
    name: 'a bank challenge in the bills sign-up',
    start: { ...signUpPayment.start, prepare: ({ cards }) => (cards[0]!.cardMask = '3155') },
    steps: [...signUpPayment.steps, approvingChallenge],
  },
  hubPayment,
  {
    ...hubPayment,
    name: 'the second payment of a bill',
    start: { phone: TWO_BILLS, prepare: withFirstPaymentMade },
    steps: [pressing(`payment-card-${SECOND_PAYMENT}-pay-now`), confirming(tapping(/^Pay \$/))],
    request: 'POST /payment/charge',
  },
  {
    ...hubPayment,
    name: 'paying what is owed for another bill, next to a portal bill',
    start: {
      phone: PAYS_BY_VIRTUAL_CARD,
      // Makes the electric repayment payable again, so this person owes $71.71 there beside the
      // ba_vureved bill.
      prepare: ({ payments }) =>
        reopen(payments.find(({ id }) => id === 'repayment_ba_electric_2026-03-31')),
    },
    steps: [pressing('pay-now-REPAYMENT'), confirming(tapping(/^Pay \$/))],
    request: 'POST /payment/charge',
    total: paidOnlyTo('ba_electric'),
    change: 71_71,
  },
  {
    name: 'unlocking a virtual card',
    start: { phone: PAYS_BY_VIRTUAL_CARD },
    steps: [
      pressing('pay-now-DOWN_PAYMENT'),
      pressing('review-payments-cta'),
      confirming(tapping(/^Pay \$/)),
    ],
    request: 'POST /payment/*/pay-now',
    total: paidOnlyTo('ba_vureved'),
    change: 80_80,
    success: 'Payment success',
  },
  {
    name: 'confirming a bill without a first payment',
    start: { phone: HAS_NO_FIRST_PAYMENT, flags: { 'fe-full-orva-oct-bp': true } },
    steps: [pressing('confirm-plan'), confirming(pressing('review-payments-cta'))],
    sideWays: [[tapping('Edit'), pressing('header-back-button')]],
    request: 'POST /payment/*/pay-now',
    // Confirming takes one bill out of SCHEDULED, hence a change of -1.
    total: ({ person }) =>
      Object.values(person.bills).filter(({ billStatus }) => billStatus === 'SCHEDULED').length,
    change: -1,
    shows: '$120',
    success: 'Your Orva card is ready to use!',
  },
  {
    name: 'changing the amount of a second payment',
    start: { phone: TWO_BILLS },
    steps: [
      opening(() => Screens.CC_OA_CHANGE_SECOND_PAYMENT),
      typing('change-second-payment-input', '50.00'),
      confirming(pressing('change-second-payment-submit-button')),
    ],
    request: 'POST /offer/*',
    // The offer is reached through the electric bill's connection. Its amount goes from 7100 to
    // 5000 cents, a change of -2100.
    total: ({ person }) =>
      person.offers[connectionOfBiller(person, 'ba_electric')!.offerId!]!.creditUtilizationAmount!,
    change: 50_00 - 71_00,
    shows: '$92.50',
    isRepeatable: true,
    // Success is read from the logged events here instead of from a text.
    success: (app) => app.events('change_payment_amount_success').length > 0,
  },
  {
    name: 'moving a second payment',
    start: { phone: PAYS_FROM_BANK_ACCOUNT },
    steps: [
      opening(
        () =>
          `${Screens.CC_OA_RESCHEDULE}?billerAccountPublicId=ba_bank&paymentPublicId=repayment_ba_bank_2026-03-31`,
      ),
      pressing('date-picker-option-10'),
      confirming(pressing('cc-oa-reschedule-confirm')),
    ],
    request: 'POST /payment/reschedule',
    // Picking day 10 gives one more payment the due date of April 10, so the count rises by 1.
    total: ({ person }) => person.payments.filter(({ dueDate }) => dueDate === '2026-04-10').length,
    change: 1,
    shows: null,
    // The new date has to be visible on the bills tab itself. The queryAll form accepts several
    // matches and returns an empty list, not an error, when there are none.
    success: (app) =>
      app.getPath() === Screens.BILLS && screen.queryAllByText(/Apr(il)? 10/).length > 0,
  },
  {
    name: 'removing one of two bills',
    statesTerms: false,
    start: { phone: TWO_BILLS, prepare: withFirstPaymentMade },
    steps: [
      tapping('Phone'),
      pressing('biller-settings-button'),
      pressing('remove-bill-button'),
      tapping('Remove bill now and pay later'),
      confirming(tapping('Yes, remove bill')),
    ],
    request: 'POST /account/cancel',
    total: countWithStatus('CANCELED'),
    change: 1,
    shows: null,
    success: 'Your account was removed.',
  },
]);
