/*
 * Drives the rendered app through sign-ups, deep links, switches of home and restarts, and checks
 * which home or sign-up the customer ends up in. Tests start with renderApp, which can take a
 * phone number, feature flags, stored values and a prepare callback that alters the person's data.
 * They then move with navigate, tap, press or openLink, wait for the app to settle, and read the
 * path, the stack or a visible text. Where a restart at '/' follows, it checks which home the app
 * picks on a new start, after the earlier moves have had their effect.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, screen } from '@testing-library/react-native';

import {
  leaveForFourMinutes,
  navigate,
  press,
  renderApp,
  signIn,
  tap,
  wait,
  type Options,
} from '@qvo/testing/renderApp';

import { cancelConnection } from '../../../sandbox/charges';
import { renter } from '../../../sandbox/people/builders';
import { activeBill, pulledBill } from '../../../sandbox/people/householdBills';
import { completeStep } from '../../../sandbox/state';

const RENTER = '9195550130';
const LOAN_CUSTOMER = '9195550120';
const CANCELED_RENTER = '2125550114';
const BILLS_RENTER = '6175550106';
const DECLINED_RENTER = '2135550106';
const APPROVED_RENTER = '2125550105';

const APPROVED_RENT = '/flows/split-rent/resume-onboarding';

/**
 * Each pair holds the path to open and then the text of the button to tap there. The const
 * assertion keeps them tuples, so link[0] and link[1] have exact types.
 */
const moveIn = ['/move-in', 'Get started'] as const;
const bills = ['/bills-signup', 'Split my bill'] as const;

// Jest spreads each pair into separate arguments. The callback takes just the first, the path, and
// the button text is dropped because nothing is tapped here.
it.each([moveIn, bills])('keeps the product of a customer who only looks at %s', async (link) => {
  const app = await renderApp({ url: link });
  // The void operator drops what signIn returns, so act treats the callback as synchronous. The
  // wait after it gives the sign-in time to finish.
  act(() => void signIn(RENTER));
  await wait(3_000);
  // The link was opened before the sign-in, yet the customer must land on their own home and not
  // in the product of the link.
  expect(app.getPath()).toBe('/');

  await navigate(link);
  await press('header-close-button');
  expect(app.getPath()).toBe('/');
});

it('leads back to an approved rent after a bill was connected, and stays there', async () => {
  const app = await renderApp({
    phone: APPROVED_RENTER,
    prepare: (person) => {
      pulledBill(person, { billerId: 507, cents: 9_000 });
      completeStep(person, 'UTILITIES', 'SELECT_PROPERTY');
    },
  });
  // The bill sign-up has a completed step, so the app starts there although the rent is approved.
  // Closing it has to lead to the rent.
  expect(app.getPath()).toBe('/bills-onboarding/resume-onboarding');
  await press('header-close-button');
  await wait(2_000);
  expect(app.getPath()).toBe(APPROVED_RENT);

  // A restart must not bring the bill sign-up back, and the rent's screen must then offer no close
  // button.
  await app.restart('/');
  expect(app.getPath()).toBe(APPROVED_RENT);
  expect(screen.queryByTestId('header-close-button')).toBeNull();
});

// In each row, signUp is where tapping the link's button leads and own is where closing must
// return to. With isOff, the same move-in link ends at /not-available instead of
// /onboarding/create-account.
it.each([
  { phone: RENTER, link: moveIn, signUp: '/onboarding/create-account', own: '/' },
  { phone: RENTER, link: moveIn, isOff: true, signUp: '/not-available', own: '/' },
  { phone: LOAN_CUSTOMER, link: bills, signUp: '/onboarding/waitlist', own: '/' },
  {
    phone: APPROVED_RENTER,
    link: bills,
    signUp: '/bills-onboarding/create-account',
    own: APPROVED_RENT,
  },
])('leads back from $signUp to $own', async ({ phone, link, isOff, signUp, own }) => {
  const app = await renderApp({ phone, flags: isOff ? { 'move-in': false } : {} });
  await navigate(link[0]);
  await tap(link[1]);
  await wait(2_000);
  expect(app.getPath()).toBe(signUp);

  await press('header-close-button');
  await wait(2_000);
  expect(app.getPath()).toBe(own);
  // AsyncStorage gives null for a key that is not there, and toBeFalsy accepts that as well as an
  // empty text. A category left behind here would fail the test.
  expect(await AsyncStorage.getItem('CATEGORY_TYPE_OVERRIDE')).toBeFalsy();
});

it.each([
  { phone: RENTER, link: bills, turnedAway: '/bills-onboarding/feature-not-available' },
  { phone: RENTER, link: moveIn, isOff: true, turnedAway: '/not-available' },
  { phone: LOAN_CUSTOMER, link: bills, turnedAway: '/onboarding/waitlist' },
  {
    phone: '7025550100',
    begun: 'UTILITIES' as const,
    link: moveIn,
    isOff: true,
    turnedAway: '/not-available',
    home: '/bills-onboarding/resume-onboarding',
  },
])('starts at home again after $turnedAway', async ({ link, isOff, turnedAway, ...who }) => {
  // Rows without a home expect '/'. The customer who has begun with bills expects the bill sign-up
  // again, since that is the one they had before the link.
  const { phone, begun, home = '/' } = who;
  const app = await renderApp({
    phone,
    flags: isOff ? { 'move-in': false } : {},
    // Without a begun category this yields undefined and changes nothing. With one, the same value
    // also goes into storage, so the person's data and the device agree.
    prepare: (person) => begun && completeStep(person, begun, 'CREATE_ACCOUNT'),
    storage: begun && { CATEGORY_TYPE_OVERRIDE: begun },
  });
  await navigate(link[0]);
  await tap(link[1]);
  await wait(2_000);
  expect(app.getPath()).toBe(turnedAway);

  // Four minutes away must leave the customer on the same screen. The restart below is what takes
  // them home.
  await leaveForFourMinutes();
  expect(app.getPath()).toBe(turnedAway);
  await app.restart('/');
  expect(app.getPath()).toBe(home);
});

// Seeds both the plain override texts and the JSON values that wrap their state with a version,
// all naming bills. Closing must lead to '/', and the restart shows that none of these values
// pulls the renter back.
it('leads a renter home whom an earlier version of the app has left in bills', async () => {
  const app = await renderApp({
    phone: RENTER,
    storage: {
      CATEGORY_TYPE_OVERRIDE: 'UTILITIES',
      PRODUCT_TYPE_OVERRIDE: 'MULTI_BILL',
      CATEGORY_TYPE: JSON.stringify({ state: { categoryType: 'UTILITIES' }, version: 0 }),
      PRODUCT_TYPE: JSON.stringify({ state: { productType: 'MULTI_BILL' }, version: 0 }),
      ONBOARDING_PRODUCT: JSON.stringify({ state: { onboardingProduct: 'UTILITIES' }, version: 0 }),
    },
  });
  await press('header-close-button');
  await wait(2_000);
  expect(app.getPath()).toBe('/');

  await app.restart('/');
  expect(app.getPath()).toBe('/');
});

/**
 * Needs the settings tab within reach. The category becomes part of a test id, so 'SPLIT_RENT'
 * presses settings-home-SPLIT_RENT.
 */
const switchHome = async (category: string) => {
  await press('tab-settings');
  await press(`settings-home-${category}`);
  await wait(2_000);
};

// The order of homes matters: the first must be on screen right after the start, and the second is
// reached through the settings. The patterns are anchored, so a longer text that merely contains
// the words does not count.
it.each<{ who: string; phone: string; prepare?: Options['prepare']; homes: [string, RegExp][] }>([
  {
    who: 'the rent and a loan',
    phone: LOAN_CUSTOMER,
    // The reversal has to come after renter has run, so that it covers the connections as renter
    // leaves them. The rent is then expected as the first home.
    prepare: (person, now) => {
      renter(person, now);
      person.connections.reverse();
    },
    homes: [
      ['SPLIT_RENT', /^March rent$/],
      ['MOVE_IN', /^Move-in$/],
    ],
  },
  {
    who: 'household bills and the rent',
    phone: BILLS_RENTER,
    homes: [
      ['UTILITIES', /^Connected bills$/],
      ['SPLIT_RENT', /^March rent$/],
    ],
  },
  {
    who: 'household bills and a canceled rent with a debt',
    phone: BILLS_RENTER,
    // The bills stay the first home. The canceled rent keeps a home of its own because there is
    // still a balance to pay.
    prepare: (person, now) => cancelConnection(person, person.connections[0]!, now),
    homes: [
      ['UTILITIES', /^Connected bills$/],
      ['SPLIT_RENT', /^Pay balance$/],
    ],
  },
  {
    who: 'a loan and a suspended rent',
    phone: LOAN_CUSTOMER,
    // Here the order of the connections is kept, and the last one after renter has run is
    // suspended. The loan is the first home in this row.
    prepare: (person, now) => {
      renter(person, now);
      person.connections.at(-1)!.status = 'SUSPENDED';
    },
    homes: [
      ['MOVE_IN', /^Move-in$/],
      ['SPLIT_RENT', /^Request reactivation$/],
    ],
  },
])('has a home for each of $who, and a way between them', async ({ phone, prepare, homes }) => {
  const app = await renderApp({ phone, prepare });
  // The table types homes as a list of any length. The cast states that there are two, so that
  // both pairs can be unpacked.
  const [[first, firstSight], [second, secondSight]] = homes as [
    [string, RegExp],
    [string, RegExp],
  ];
  expect(screen.getByText(firstSight)).toBeOnTheScreen();

  // The chosen home must survive a restart before the test switches back, which shows that the
  // choice is kept and can still be changed.
  await switchHome(second);
  expect(screen.getByText(secondSight)).toBeOnTheScreen();
  await app.restart('/');
  expect(screen.getByText(secondSight)).toBeOnTheScreen();

  await switchHome(first);
  expect(screen.getByText(firstSight)).toBeOnTheScreen();
});

it.each(['GET /account', 'GET /account/onboarding/status', 'GET /account/product-eligibility'])(
  'reaches the bills from the rent’s home although one %s is lost',
  async (read) => {
    const app = await renderApp({ phone: BILLS_RENTER });
    await switchHome('SPLIT_RENT');
    let isLost = false;
    // Fails just the first request for TELECOM. The flag is set before the error is returned, so a
    // second attempt gets the real answer, and requests for other categories pass through.
    app.answers[read] = ({ query }, real) => {
      if (isLost || query.categoryType !== 'TELECOM') return real();
      isLost = true;
      return new Error('The connection was lost');
    };
    await switchHome('UTILITIES');
    await wait(3_000);
    // Guards against an empty success: if the failing request were never made, reaching the bills
    // would prove nothing.
    expect(isLost).toBe(true);
    expect(app.getPath()).toBe('/bills');
  },
);

it('starts with the bills again after a visit to the home of a rent that has ended', async () => {
  const app = await renderApp({
    phone: CANCELED_RENTER,
    prepare: (person, now) => void activeBill(person, now, { billerId: 503, cents: 8_000 }),
  });
  // The home of the ended rent stays open when the app is left for four minutes, but a restart
  // does not keep it, unlike the homes in the test of switching above.
  await switchHome('SPLIT_RENT');
  await leaveForFourMinutes();
  expect(screen.getByText('Reapply')).toBeOnTheScreen();

  await app.restart('/');
  expect(screen.getByText('Connected bills')).toBeOnTheScreen();
});

// Starts from a customer with household bills and a rent. Each link must show a screen of the
// rent, and the restart then tells whether the rent's home was kept.
it.each([
  { link: 'orva://payments/handle-pay-now-deeplink', sight: 'Pay $1,010.00' },
  { link: 'orva://settings/property', sight: 'Change property' },
  { link: 'orva://settings/membership', sight: 'Cancel account' },
  { link: 'orva://relink/property-search', sight: 'Update your property' },
  { link: 'orva://reapply/property-search', sight: 'Search for your property', isCanceled: true },
])('enters the home of the rent for $link', async ({ link, sight, isCanceled = false }) => {
  const app = await renderApp({
    phone: BILLS_RENTER,
    // In the canceled row, just the completed payments remain after the cancellation, so no open
    // payment is left in the person's data. The other rows keep the data as it is.
    prepare: (person, now) => {
      if (!isCanceled) return;
      cancelConnection(person, person.connections[0]!, now);
      person.payments = person.payments.filter(({ status }) => status === 'COMPLETE');
    },
  });
  await app.openLink(link);
  await wait(3_000);
  expect(screen.getByText(sight)).toBeOnTheScreen();
  await app.restart('/');
  // A rent that still runs remains the home after the restart. A canceled one gives way to the
  // bills.
  expect(screen.getByText(isCanceled ? 'Connected bills' : 'March rent')).toBeOnTheScreen();

  // The way back by link must leave '/bills' as the single entry of the stack, with no screen of
  // the rent beneath it.
  await app.openLink('orva://bills');
  await wait(3_000);
  expect(screen.getByText('Connected bills')).toBeOnTheScreen();
  expect(app.getStack()).toEqual(['/bills']);
});

it.each([
  ['relink-property', '/bills'],
  ['reapply-property', '/bills'],
  ['payments/review-payments', '/bills'],
  ['settings/property', '/settings'],
])('leads a customer without a rent from %s to %s', async (link, path) => {
  const app = await renderApp({ phone: '5125550110' });
  await app.openLink(`orva://${link}`);
  await wait(3_000);
  expect(app.getPath()).toBe(path);
});

// A row with a date in "on" is moved to that day after the first start. The path tells the homes
// apart: '/bills' for the bills, and '/' or a payment screen for the rent.
it.each([
  {
    who: 'a declined rent next to bills',
    phone: DECLINED_RENTER,
    link: 'service-issue',
    path: '/',
  },
  {
    who: 'the payment of a declined rent next to bills',
    phone: DECLINED_RENTER,
    link: 'pay-now',
    path: '/payments/make-payment',
  },
  {
    who: 'bills next to a rent without an issue',
    phone: RENTER,
    link: 'service-issue',
    path: '/bills',
  },
  {
    who: 'the payment of a rent next to bills',
    phone: RENTER,
    link: 'reschedule-payment',
    path: '/payments/transaction-details',
  },
  {
    who: 'the balance of a suspended rent next to bills',
    phone: '3125550114',
    link: 'pay-outstanding-balance-total',
    path: '/',
  },
  {
    who: 'a second rent payment that is declined on its day, next to bills',
    phone: '2125550101',
    on: '2026-03-15T15:00:00Z',
    link: 'service-issue',
    path: '/',
  },
  {
    who: 'bills without a rent to pay',
    phone: '5125550110',
    link: 'pay-now',
    path: '/bills',
  },
])('opens the home that a message about a payment means: $who', async ({ link, path, ...who }) => {
  const app = await renderApp({
    phone: who.phone,
    // Each customer gets an active bill of 8,000 cents, or $80.00, which lets even the renters
    // start in the bills.
    prepare: (person, now) => {
      activeBill(person, now, { billerId: 503, cents: 8_000 });
      if (who.on) person.cards[0]!.cardMask = '0341';
    },
  });
  // The clock moves after the first render, so the app has to start again to begin on the new day.
  if (who.on) {
    jest.setSystemTime(new Date(who.on));
    await app.restart('/');
  }
  // Fixes the starting point: a row that expects '/' must really have changed the home.
  expect(app.getStack()).toEqual(['/bills']);
  // Only the payments tell about a second payment that is declined today.
  if (who.on) app.answers['GET /payment/*/status'] = new Error('The connection was lost');
  await app.openLink(`orva://${link}`);
  // The failure lasts just while the link is opened. Deleting a key that was never set does
  // nothing, so rows without a date are unaffected.
  delete app.answers['GET /payment/*/status'];
  await wait(5_000);
  expect(app.getPath()).toBe(path);
});

it('opens the home of a loan for a message about its overdue installment', async () => {
  const app = await renderApp({
    phone: LOAN_CUSTOMER,
    // As in the table of homes above, the reversed connections let this customer start with the
    // rent.
    prepare: (person, now) => {
      renter(person, now);
      person.connections.reverse();
    },
  });
  jest.setSystemTime(new Date('2026-04-03T15:00:00Z'));
  await app.restart('/');
  // Shows that the loan's home is not already open, so its later sight must come from the link.
  // queryByText gives null for a missing text, where getByText would throw.
  expect(screen.queryByText('Move-in')).toBeNull();
  await app.openLink('orva://service-issue');
  await wait(3_000);
  expect(screen.getByText('Move-in')).toBeOnTheScreen();
});
