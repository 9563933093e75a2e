/*
 * Starting points and steps from which fault tests put together a payment. Steps look things up in
 * the app they are run on, so they can be defined before any app exists.
 */
import { Screens } from '@qvo/navigation/types';
import { confirming, opening, pressing, typing, type Step } from '@qvo/testing/faults/steps';
import type { Flow } from '@qvo/testing/faults/walk';
import type { Options } from '@qvo/testing/renderApp';

import { collected, thisMonthsRow } from './payments';

export const as = (phone: string, profile = 'template payments'): Options => ({
  phone,
  profile,
  url: '/service-issues',
});

/** Home has read more than the payment needs, and some of that may have failed. */
export const fromHome = (phone: string): Options => ({ ...as(phone), url: Screens.HOME });

/**
 * The id is looked up when the step runs, since it belongs to the person in that app.
 */
export const openingPayment = (category: string) =>
  opening((app) => ({
    pathname: Screens.MAKE_PAYMENT,
    params: { paymentId: thisMonthsRow(app, category).id },
  }));

export const paying = confirming(pressing('continue-cta'));

export const payingPart = (openingIt: Step) => [
  openingIt,
  pressing('amount-to-pay-radio-custom'),
  typing('custom-amount-input', '20000'),
  paying,
];

/**
 * The total is counted in cents, so `1054_97` stands for $1,054.97.
 */
export const firstPayment: Flow = {
  name: 'a first payment with enforced fees',
  start: fromHome('3125550111'),
  steps: [openingPayment('DOWN_PAYMENT'), paying],
  request: 'POST /payment/charge',
  total: collected,
  change: 1054_97,
  success: 'Payment success',
};
