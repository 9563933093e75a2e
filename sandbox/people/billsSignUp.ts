/*
 * Builds people at different points of signing up for bills, from a mere account to a bill waiting
 * for its offer to be accepted, and lists links into the sign-up and biller login. Bills come from
 * activeBill or pulledBill, and approvedBill takes a pulled one further. Several links carry a
 * bill id from a builder, so the two must change together.
 */
import { approveBill } from '../householdBills';
import { attachOffer, newOffer } from '../offers';
import type { Person } from '../state';
import { addCard, done, numbersIn, renter, type Subject } from './builders';
import { activeBill, pulledBill } from './householdBills';

const number = numbersIn(702);

const LOGIN = 'bills/bill-connect/white-label-login';

/** A bill that is approved and only waits for its offer to be accepted. */
function approvedBill(person: Person, seed: Parameters<typeof pulledBill>[1]) {
  // The offer is made from the same cents as the bill and approved before it is attached. Unlike
  // activate, this function does not itself set the offer or the connection to ACTIVE; it
  // completes the steps up to and including SETUP_PAYMENT_METHOD and stops there.
  const connection = pulledBill(person, seed);
  const offer = newOffer(seed.cents);
  approveBill(offer, true);
  attachOffer(person, connection, offer);
  done(person, connection.categoryType, 'SETUP_PAYMENT_METHOD');
}

export const billsSignUp: Subject = {
  title: 'Bills sign-up and biller login',
  people: [
    {
      phone: number(100),
      name: 'Nora Quill',
      shows: 'Has only an account: open a biller’s link first. Any unlisted number is a new user',
      // A seed must have a build, so an empty one leaves the person as created.
      build: () => {},
    },
    {
      phone: number(101),
      name: 'Remy Castle',
      shows: 'Splits rent: a bills link says that bills are not available, and its X leads home',
      build: renter,
    },
    {
      phone: number(102),
      name: 'Tess Wilder',
      shows: 'Has an internet bill: a utility’s link leaves it as it is',
      // The result of activeBill is returned but unused: a build typed as void may return a value.
      build: (person, now) =>
        activeBill(person, now, { id: 'ba_internet', billerId: 503, cents: 8_000 }),
    },
    {
      phone: number(103),
      name: 'Theo Marsh',
      shows: 'Has one bill, and a second one whose offer waits to be accepted',
      build: (person, now) => {
        activeBill(person, now, { id: 'ba_first', billerId: 501, cents: 14_000 });
        approvedBill(person, { id: 'ba_second', billerId: 510, cents: 6_000 });
      },
    },
    {
      phone: number(104),
      name: 'Lena Frost',
      shows:
        'Has a bill to log in to. Usernames: otp… (code; 111111 is wrong), tap…, two…, none…; password "wrong"',
      build: (person, now) => {
        // The Reconnect link points to ba_first and the Biller login link to ba_login. The latter
        // also repeats the biller id 505, which has to match the seed.
        activeBill(person, now, { id: 'ba_first', billerId: 501, cents: 14_000 });
        pulledBill(person, { id: 'ba_login', billerId: 505, cents: 12_000 });
      },
    },
    {
      phone: number(105),
      name: 'Omar Vance',
      shows: 'Stopped before accepting a first bill, which can be paid at once with autopay off',
      build: (person) => {
        // approvedBill marks the payment method step as completed without adding a card itself, so
        // the card is added here to go with it.
        addCard(person, '5556', 1);
        approvedBill(person, { id: 'ba_first', billerId: 510, cents: 6_000 });
      },
    },
  ],
  startLinks: [
    { label: 'Bills, direct (no fee)', link: 'bills-signup' },
    { label: 'Darvel (no fee, bank account)', link: 'bills-signup?r=darvel&utm_source=mail' },
    { label: 'Novo (no fee, card)', link: 'bills-signup?r=novo&utm_source=mail' },
    { label: 'Vureved', link: 'bills-signup?r=vureved&utm_source=mail' },
    { label: 'Lark Internet', link: 'bills-signup?r=lark-internet&utm_source=mail' },
    { label: 'Mesa Gas (never matches)', link: 'bills-signup?r=mesa-gas' },
    { label: 'Unknown biller (unable to continue)', link: 'bills-signup?r=unknown' },
    {
      label: 'Biller login (0104)',
      link: `${LOGIN}?billerAccountPublicId=ba_login&billerName=Finch%20Mobile&billerId=505`,
    },
    {
      label: 'Reconnect (0104)',
      link: `${LOGIN}?billerAccountPublicId=ba_first&billerName=Bluebonnet%20Electric&reauth=true`,
    },
    {
      label: 'Second bill (0103)',
      link: 'bills/bill-connect/review-and-confirm?billerAccountPublicId=ba_second',
    },
  ],
};
