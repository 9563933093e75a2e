import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, screen } from '@testing-library/react-native';

import { navigate, press, renderApp, signIn, tap, wait } from '@qvo/testing/renderApp';

import { renter } from '../../../sandbox/people/builders';
import { pulledBill } from '../../../sandbox/people/householdBills';
import { completeStep } from '../../../sandbox/state';

const RENTER = '9195550130';
const LOAN_CUSTOMER = '9195550120';
const APPROVED_RENTER = '2125550105';

const APPROVED_RENT = '/flows/split-rent/resume-onboarding';

const moveIn = ['/move-in', 'Get started'] as const;
const bills = ['/bills-signup', 'Split my bill'] as const;

it.each([moveIn, bills])('keeps the product of a customer who only looks at %s', async (link) => {
  const app = await renderApp({ url: link });
  act(() => void signIn(RENTER));
  await wait(3_000);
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
  expect(app.getPath()).toBe('/bills-onboarding/resume-onboarding');
  await press('header-close-button');
  await wait(2_000);
  expect(app.getPath()).toBe(APPROVED_RENT);

  await app.restart('/');
  expect(app.getPath()).toBe(APPROVED_RENT);
  expect(screen.queryByTestId('header-close-button')).toBeNull();
});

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
  expect(await AsyncStorage.getItem('CATEGORY_TYPE_OVERRIDE')).toBeFalsy();
});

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

it('has a home for the rent and one for the loan, and a way between them', async () => {
  const app = await renderApp({
    phone: LOAN_CUSTOMER,
    prepare: (person, now) => {
      renter(person, now);
      person.connections.reverse();
    },
  });
  const switchTo = async (category: string) => {
    await press('tab-settings');
    await press(`settings-home-${category}`);
    await wait(2_000);
  };
  expect(screen.getByText('March rent')).toBeOnTheScreen();

  await switchTo('MOVE_IN');
  expect(screen.getByText('Move-in')).toBeOnTheScreen();
  await app.restart('/');
  expect(screen.getByText('Move-in')).toBeOnTheScreen();

  await switchTo('SPLIT_RENT');
  expect(screen.getByText('March rent')).toBeOnTheScreen();
});
