/*
 * Runs the payments that start from the review screen, along with a first payment on the legacy
 * screen, through describeFlows. Most flows spread firstPayment and override the person, steps,
 * request or expected change. The plan without a first payment is written out in full because it
 * is measured in bills, not in money.
 */
import { Screens } from '@qvo/navigation/types';
import { describeFlows } from '@qvo/testing/faults/describeFlows';
import {
  approvingChallenge,
  confirming,
  opening,
  pressing,
  tapping,
} from '@qvo/testing/faults/steps';
import type { Flow } from '@qvo/testing/faults/walk';

import { as, firstPayment, paying } from './testing/paymentSteps';

const LEGACY = 'legacy payments';
const PAY_NOW = 'POST /payment/*/pay-now';

/**
 * Two steps, spread into a flow ahead of the step that pays or confirms.
 */
const reviewing = [opening(() => Screens.REVIEW_PAYMENTS), pressing('review-payments-cta')];
/**
 * Also the base of the legacy variant below, which inherits the request and the change of 1010.00,
 * given in cents.
 */
const reviewedPayment: Flow = {
  ...firstPayment,
  name: 'a reviewed first payment with a bank challenge',
  start: as('3125550117'),
  steps: [...reviewing, paying, approvingChallenge],
  request: PAY_NOW,
  change: 1010_00,
};

describeFlows([
  reviewedPayment,
  {
    ...reviewedPayment,
    name: 'a reviewed first payment on the legacy screen',
    start: as('4155550103', LEGACY),
    steps: [...reviewing, paying],
  },
  {
    ...firstPayment,
    name: 'a first payment with a bank challenge on the legacy screen',
    start: as('2125550111', LEGACY),
    steps: [...firstPayment.steps, approvingChallenge],
    change: 1025_00,
  },
  {
    ...firstPayment,
    name: 'the rent in one payment',
    start: as('4155550105', 'payment plans'),
    steps: [...reviewing, paying],
    request: PAY_NOW,
    change: 2020_00,
  },
  {
    name: 'the plan without a first payment',
    start: as('4155550104', 'payment plans'),
    steps: [opening(() => Screens.REVIEW_PAYMENTS), confirming(tapping('Confirm'))],
    sideWays: [[tapping('Edit'), pressing('header-back-button')]],
    request: PAY_NOW,
    // Counts the bills for 2026-03-01 that are no longer SCHEDULED. The expected change of 1 is
    // therefore one bill, not one cent.
    total: ({ person }) =>
      Object.values(person.bills).filter(
        ({ billTransactionId, billStatus }) =>
          billTransactionId.endsWith('2026-03-01') && billStatus !== 'SCHEDULED',
      ).length,
    change: 1,
    shows: '$2000.00',
    success: 'All set for March rent!',
  },
]);
