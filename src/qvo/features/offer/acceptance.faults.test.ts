/*
 * Builds a table of test flows for accepting an offer and paying move-in costs, and hands it to
 * describeFlows. Two base flows, rentOffer and moveIn, each hold a start state, the user's steps,
 * the request concerned, a total read from the sandbox person and the change expected in that
 * total. The other entries spread a base flow and replace single fields, so an edit to a base also
 * reaches its variants.
 */
import { Screens } from '@qvo/navigation/types';
import { describeFlows } from '@qvo/testing/faults/describeFlows';
import {
  approvingChallenge,
  checking,
  confirming,
  opening,
  pressing,
  tapping,
} from '@qvo/testing/faults/steps';
import type { Flow } from '@qvo/testing/faults/walk';
import { MOVE_IN } from '@qvo/testing/onboarding';

import { approve, attachOffer, newOffer } from '../../../../sandbox/offers';
import { addCard, done, maple } from '../../../../sandbox/people/builders';
import type { Person } from '../../../../sandbox/state';

const NEW_CUSTOMER = '7025550100';
const RENTER = '9195550130';
const FORMER_RENTER = '9195550100';
const MOVES_IN = '2125550141';

/**
 * The outer call only fixes isPifOffer. The inner function makes a new offer each time it runs, so
 * two runs do not share one object.
 */
const withApprovedOffer =
  (isPifOffer = false) =>
  (person: Person) => {
    const offer = { ...newOffer(1_800_00), isPifOffer };
    approve(offer);
    attachOffer(person, maple(person), offer);
    if (person.cards.length === 0) addCard(person, '5556', 1);
    done(person, 'SPLIT_RENT', 'SETUP_PAYMENT_METHOD');
  };

const agreeAndConfirm = [
  checking('confirm-schedule-accept-checkbox'),
  checking('accept-membership-fee-checkbox'),
  confirming(pressing('confirm-schedule-submit')),
];

const rentOffer: Flow = {
  name: 'accepting the rent offer',
  start: { phone: NEW_CUSTOMER, prepare: withApprovedOffer() },
  steps: [tapping('Keep going'), ...agreeAndConfirm],
  request: 'POST /offer/*/accept',
  // Counts the active offers instead of checking that one exists, so a change of 1 also rules out
  // a second activation.
  total: ({ person }) =>
    Object.values(person.offers).filter(({ offerState }) => offerState === 'ACTIVE').length,
  change: 1,
  shows: '$909',
  success: /^Ready to go/,
};

const moveIn: Flow = {
  name: 'paying the move-in costs',
  start: {
    phone: MOVES_IN,
    storage: MOVE_IN,
    prepare: (person) => withLoanChosen(person, '5556'),
  },
  steps: [
    tapping('Keep going'),
    checking('review-and-pay-agreement-checkbox'),
    confirming(pressing('review-and-pay-button')),
  ],
  request: 'POST /payment/*/pay-now',
  // Sums cents over the person's payment rows. The expected change of 919_10 is the $919.10 in the
  // success text.
  total: ({ person }) => person.payments.reduce((sum, row) => sum + row.totalAmountPaidCents, 0),
  change: 919_10,
  success: /You made a payment of \$919\.10/,
};

/**
 * Needs a person who already has an offer and a card: the non-null assertions check nothing at run
 * time, so an empty list would throw here.
 */
function withLoanChosen(person: Person, cardMask: string) {
  Object.values(person.offers)[0]!.selectedInstallmentOption = '3M';
  person.cards[0]!.cardMask = cardMask;
  done(person, 'MOVE_IN', 'SETUP_PAYMENT_METHOD');
}

// The spread is shallow. An entry with its own start replaces the whole object, so the moveIn
// variants spread moveIn.start again to keep its phone and storage.
describeFlows([
  rentOffer,
  {
    ...rentOffer,
    name: 'accepting a pay-in-full offer',
    start: { phone: NEW_CUSTOMER, prepare: withApprovedOffer(true) },
    steps: [
      tapping('Keep going'),
      checking('pif-confirm-schedule-accept-checkbox'),
      confirming(pressing('pif-confirm-schedule-submit')),
    ],
    shows: null,
  },
  {
    ...rentOffer,
    name: 'accepting a relink',
    start: { phone: RENTER, prepare: withApprovedOffer() },
    steps: [opening(() => Screens.RELINK_CONFIRM_SCHEDULE), ...agreeAndConfirm],
    success: /^Your property is now set to/,
  },
  {
    ...rentOffer,
    name: 'accepting a reapply',
    start: { phone: FORMER_RENTER, prepare: withApprovedOffer() },
    steps: [opening(() => Screens.REAPPLY_CONFIRM_SCHEDULE), ...agreeAndConfirm],
  },
  moveIn,
  {
    ...moveIn,
    name: 'a bank challenge for the move-in costs',
    start: { ...moveIn.start, prepare: (person) => withLoanChosen(person, '3155') },
    steps: [...moveIn.steps, approvingChallenge],
  },
  {
    ...moveIn,
    name: 'move-in costs that the acceptance pays',
    start: { ...moveIn.start, flags: { 'move-in-new-payment-flow': false } },
    request: 'POST /offer/*/accept',
  },
]);
