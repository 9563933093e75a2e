/*
 * Lists sign-up and move-in pages for tests to open directly, each with the sandbox phone number
 * to sign in with and the state to prepare. The page helper turns a path into a URL under
 * /onboarding/ and merges the flags, so an entry's own flags win over the default that it sets.
 */
import { approve, attachOffer, newOffer } from '../../../../sandbox/offers';
import { accountOf, addCard, done } from '../../../../sandbox/people/builders';
import type { Person } from '../../../../sandbox/state';
import { getOffer, MOVE_IN } from '../onboarding';
import type { Options } from '../renderApp';

export interface Page extends Options {
  who: string;
  phone: string;
}

/** A page that a link opens directly, since the app keeps the steps itself. */
const page = (who: string, phone: string, path: string, options: Options = {}): Page => ({
  who,
  phone,
  url: `/onboarding/${path}`,
  ...options,
  flags: { 'onboarding-foundation': false, ...options.flags },
});

/**
 * Merged with the default flag in page, so an entry that passes these starts with three flags set.
 */
const PRICES_SHOWN = { 'pricing-onboarding-ux-ga': true, 'pricing-onboarding-ux-column-ga': true };

/**
 * Changes the offer that the person already has, and marks it before it is approved.
 */
function payInFull(person: Person) {
  approve(Object.assign(getOffer(person), { isPifOffer: true }));
  addCard(person, '5556', 1);
  done(person, 'SPLIT_RENT', 'SETUP_PAYMENT_METHOD');
}

const moveIn = (selectedInstallmentOption: 'FULL' | '3M'): Options => ({
  storage: MOVE_IN,
  prepare: (person) => {
    const connection = person.connections[0]!;
    const offer = newOffer(40_000);
    approve(offer);
    // The spread copies the offer as it is now, so approve has to run first for its changes to be
    // in the copy.
    attachOffer(person, connection, { ...offer, selectedInstallmentOption });
    accountOf(person, connection).billPulled = true;
    addCard(person, '5556', 1);
    done(person, 'MOVE_IN', 'SETUP_PAYMENT_METHOD');
  },
});

/** The pages on which an applicant agrees to something. */
export const signUpPages = [
  page('sign-up, last step', '2125550130', 'confirm-schedule'),
  page('sign-up in full, last step', '2125550105', 'confirm-schedule', { prepare: payInFull }),
  page('move-in loan, payment', '2125550140', 'review-and-pay', moveIn('3M')),
];

/**
 * Differs from the '3M' entry in signUpPages by its name and the selected option; the phone and
 * path are the same.
 */
export const moveInInFull = page(
  'move-in in full, payment',
  '2125550140',
  'review-and-pay',
  moveIn('FULL'),
);

/** Only in the long form. */
export const moreSignUpPages = [
  page('sign-up, plan', '2125550131', 'pif-credit-check-entry'),
  page('sign-up, income', '2125550116', 'iv-income-amount'),
  page('sign-up, approval', '2125550105', 'approved', { flags: PRICES_SHOWN }),
  page('sign-up, schedule', '2125550105', 'customize-your-schedule', { flags: PRICES_SHOWN }),
  page('sign-up, end', '2125550130', 'ready-to-go'),
  page('move-in, costs', '2125550140', 'payment-breakdown', { storage: MOVE_IN }),
  page('move-in, plans', '2125550141', 'customize-loan-duration', { storage: MOVE_IN }),
  moveInInFull,
];
