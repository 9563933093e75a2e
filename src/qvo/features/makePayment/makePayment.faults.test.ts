/*
 * Lists payment flows for `describeFlows`, each with a starting person, the steps to take and the
 * expected change in cents. The entries after the first spread `firstPayment` and replace its
 * name, start, steps and change, so whatever else it holds applies to them too.
 */
import { Screens } from '@qvo/navigation/types';
import { describeFlows } from '@qvo/testing/faults/describeFlows';
import { opening, tapping, typing, type Step } from '@qvo/testing/faults/steps';

import { cancelConnection } from '../../../../sandbox/charges';
import { findRentStillToPay } from '../../../../sandbox/passingTime';
import type { Person } from '../../../../sandbox/state';
import {
  as,
  firstPayment,
  fromHome,
  openingPayment,
  paying,
  payingPart,
} from './testing/paymentSteps';

/**
 * Looks the row up in the running person, because its id is not fixed here. The `!` relies on the
 * sandbox having a REPAYMENT row for that month.
 */
const openingLastMonth = opening(({ person }) => {
  const { id, billerAccountPublicId } = person.payments.find(
    ({ category, billPayMonth }) => category === 'REPAYMENT' && billPayMonth === '2026-02-28',
  )!;
  return { pathname: Screens.TRANSACTION_DETAILS, params: { id, billerAccountPublicId } };
});
/**
 * Chooses its button from the current cards, so running it again after the card was added goes on
 * to pay instead of adding it twice. The mask 5556 ends the first sixteen digits typed in the last
 * flow.
 */
const changingCardOnce: Step = {
  name: 'change the card, or pay if that is done',
  find: (app) => {
    const isChanged = app.person.cards.some(({ cardMask }) => cardMask === '5556');
    return tapping(isChanged ? 'Make payment' : 'Change card').find(app);
  },
};

/**
 * The rent still to pay is an argument, so it is worked out before the connection is canceled.
 */
function cancelWithRentToPay(person: Person, now: Date) {
  for (const connection of person.connections) {
    cancelConnection(person, connection, now, findRentStillToPay(person, connection, now));
  }
}

// The spread is shallow: an entry's `start` replaces the whole object, so `prepare` has to be
// added next to `as(...)`. Amounts read as dollars and cents, 610_00 being $610.00.
describeFlows([
  firstPayment,
  {
    ...firstPayment,
    name: 'the rest of a second payment',
    start: fromHome('3125550115'),
    steps: [openingPayment('REPAYMENT'), paying],
    change: 610_00,
  },
  {
    ...firstPayment,
    name: 'the second payment of last month',
    start: as('3125550119'),
    steps: [openingLastMonth, tapping('Make payment'), paying],
    change: 1010_00,
  },
  {
    ...firstPayment,
    name: 'the last rent of a canceled renter',
    start: { ...as('4155550100'), prepare: cancelWithRentToPay },
    steps: [openingPayment('DOWN_PAYMENT'), paying],
    change: 1010_00,
  },
  {
    ...firstPayment,
    name: 'a part of a second payment',
    start: as('2125550101', 'payment plans'),
    steps: payingPart(openingPayment('REPAYMENT')),
    change: 200_00,
    isRepeatable: true,
  },
  {
    ...firstPayment,
    name: 'a refused card replaced and paid',
    start: as('3125550102'),
    steps: [
      opening(() => Screens.GUIDED_SERVICE_ISSUES_INTRO),
      changingCardOnce,
      typing('card-input', '40000566556655561240123'),
      tapping('Add card'),
      tapping('Done'),
      paying,
    ],
    change: 1010_00,
  },
]);
