/*
 * Runs the whole app from a bills link and checks where different customers end up. The first
 * group covers the landing page: its texts, the links that fail and the splash. The second covers
 * customers who are signed in already, and what must survive or be undone for them. Most cases
 * compare the path on screen with the two stored sign-up keys or the category, since a wrong
 * leftover would only show on a later visit.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { screen } from '@testing-library/react-native';

import { useCategoryTypeStore } from '@qvo/stores/useCategoryTypeStore';
import {
  navigate,
  press,
  pressHardwareBack,
  renderApp,
  signIn,
  tap,
  wait,
} from '@qvo/testing/renderApp';

import { completeStep } from '../../../../sandbox/state';

const NEW_USER = '7025550100';
const RENTER = '7025550101';
const TELECOM_CUSTOMER = '7025550102';

/**
 * multiGet gives pairs of key and value, which become one object so that both keys can be compared
 * at once.
 */
const stored = async () =>
  Object.fromEntries(
    await AsyncStorage.multiGet(['BILLS_ONBOARDING_VARIANT', 'BILLS_ONBOARDING_BILLER_ID']),
  );
/**
 * AsyncStorage reports an absent key as null, not as undefined, so the nulls have to be spelled
 * out.
 */
const NOTHING_STORED = { BILLS_ONBOARDING_VARIANT: null, BILLS_ONBOARDING_BILLER_ID: null };
const category = () => useCategoryTypeStore.getState().categoryType;

describe('the landing page', () => {
  // Each row holds the query, the title, the stored biller ID and whether the page promises no
  // fees. The plain link names no biller, so its ID stays null although the variant is stored.
  it.each([
    ['', 'Your everyday bill.\nTwo small payments.', null, true],
    ['?r=novo', 'Split your Novo bill', '507', true],
    ['?r=lark-internet', 'Your Lark Internet bill.\nTwo smaller payments.', '503', false],
  ])(
    'greets the link "%s" and remembers its biller once the sign-up is started',
    async (query, title, billerId, hasNoFee) => {
      await renderApp({ url: `/bills-signup${query}` });

      expect(screen.getByText(title)).toBeOnTheScreen();
      // queryByText gives null where getByText would throw, so one line checks both presence and
      // absence. Exactly one of the two fee texts may show.
      expect(Boolean(screen.queryByText('NO FEES'))).toBe(hasNoFee);
      expect(Boolean(screen.queryByText(/1% bill payment fee/))).toBe(!hasNoFee);
      // Opening the link alone must not store anything; only the button starts the sign-up.
      expect(await stored()).toEqual(NOTHING_STORED);

      await tap('Split my bill');
      expect(await stored()).toEqual({
        BILLS_ONBOARDING_VARIANT: 'oa',
        BILLS_ONBOARDING_BILLER_ID: billerId,
      });
    },
  );

  it('leads through the sign-in into the sign-up for the link’s category', async () => {
    const app = await renderApp({ url: '/bills-signup?r=lark-internet' });
    await tap('Split my bill');
    expect(app.getPath()).toBe('/auth/phone');

    signIn(NEW_USER);
    await wait(3_000);
    expect(app.getPath()).toBe('/bills-onboarding/create-account');
    expect(category()).toBe('TELECOM');
  });

  // Both links fail for different reasons, the second because of a flag, but must end on the same
  // page with the OA text.
  it.each([
    ['an unknown biller', '?r=unknown', {}],
    ['a direct link that is switched off', '', { 'cc-single-bill-oa-dda': false }],
  ])('ends %s on a page that can be closed', async (_name, query, flags) => {
    const app = await renderApp({ url: `/bills-signup${query}`, flags });
    expect(app.getPath()).toBe('/bills-onboarding/unable-to-continue');
    expect(screen.getByText('Please try again later.')).toBeOnTheScreen();
    await press('header-help');
    expect(screen.getByTestId('help-center')).toBeOnTheScreen();
    // Nobody is signed in here, so the help center has no logout to offer. The next test signs a
    // customer in and uses it.
    expect(screen.queryByTestId('logout')).toBeNull();

    await press('header-close-button');
    await wait();
    expect(app.getPath()).toBe('/welcome');
    expect(await stored()).toEqual(NOTHING_STORED);
  });

  it('leads a customer who logs out after a broken link to the welcome page, for good', async () => {
    const app = await renderApp({ phone: NEW_USER, url: '/bills-signup?r=unknown' });
    await press('header-help');
    await press('logout');
    await wait(1_000);
    expect(app.getPath()).toBe('/welcome');

    // Going back must not reopen the dead end that the customer has just left by logging out.
    await pressHardwareBack();
    expect(app.getPath()).toBe('/welcome');
  });

  // The profile is the same in both rows, so the biller in the link alone makes the difference: no
  // splash view for darvel, one for novo.
  it.each([
    ['darvel', '/auth/phone', 0],
    ['novo', '/bills-signup', 1],
  ])('skips the splash for Darvel only: %s', async (hash, path, views) => {
    const app = await renderApp({
      url: `/bills-signup?r=${hash}`,
      profile: 'Darvel without splash',
    });

    expect(app.getPath()).toBe(path);
    expect(app.events('cc_oa_screen_launch_splash_viewed')).toHaveLength(views);
  });
});

describe('a customer who opens a bills link', () => {
  // The last column makes one account request fail while the customer closes the page.
  it.each([
    ['a biller’s link', '?r=novo', false],
    ['a broken link', '?r=unknown', false],
    ['a link, while the account cannot be refetched', '?r=novo', true],
  ])('gets their rent back after %s', async (_name, query, isOffline) => {
    const app = await renderApp({ phone: RENTER, routes: { '(tabs)/index': () => null } });
    await navigate(`/bills-signup${query}`);
    // The broken link goes straight to the dead end, where there is no such button to tap.
    if (query !== '?r=unknown') await tap('Split my bill');
    await wait(1_500);
    // The working link ends on the first of these pages and the broken one on the second; both
    // have to give the rent back in the same way.
    expect(app.getPath()).toMatch(
      /^\/bills-onboarding\/(feature-not-available|unable-to-continue)$/,
    );

    // Set just before the close, so that the single failure cannot be used up by an earlier
    // account request.
    if (isOffline) await app.flip('failures', { path: 'account', times: 1 });
    await press('header-close-button');
    await wait(1_500);

    expect(app.getPath()).toBe('/');
    expect(category()).toBe('SPLIT_RENT');
    // The category in the store could be right while a stored override still brought the wrong one
    // back at the next launch.
    expect(await AsyncStorage.getItem('CATEGORY_TYPE_OVERRIDE')).toBeFalsy();
  });

  it('keeps the biller of the link on a slow line', async () => {
    const app = await renderApp({
      phone: NEW_USER,
      url: '/bills-signup?r=darvel&utm_source=mail',
      // The account step is done beforehand, so the sign-up resumes later on and ends at the
      // address.
      prepare: (person) => completeStep(person, 'UTILITIES', 'CREATE_ACCOUNT'),
      // Holds back each request by 300 ms, so that answers arrive well after the link was opened
      // and the biller has to outlast them.
      beforeLaunch: ({ setLine }) =>
        setLine(async (_, send) => {
          await new Promise((resolve) => setTimeout(resolve, 300));
          return send();
        }),
    });
    await wait(2_000);
    await tap('Split my bill');
    await wait(5_000);
    await tap('Keep going');
    await wait(1_000);

    expect(app.getPath()).toBe('/bills-onboarding/address');
    expect(await stored()).toEqual({
      BILLS_ONBOARDING_VARIANT: 'oa',
      BILLS_ONBOARDING_BILLER_ID: '506',
    });
  });

  it('keeps the bill they already have, and forgets this link and earlier ones', async () => {
    // A variant left from an earlier link, without a biller. It has to be gone at the end along
    // with what the new link stores.
    const storage = { BILLS_ONBOARDING_VARIANT: 'oa' };
    const app = await renderApp({ phone: TELECOM_CUSTOMER, storage });
    // Collects each category the store passes through, as the final state alone would not show a
    // brief switch to UTILITIES.
    const seen = new Set<string | undefined>();
    const stop = useCategoryTypeStore.subscribe(({ categoryType }) => seen.add(categoryType));
    await navigate('/bills-signup?r=novo');
    await tap('Split my bill');
    await wait(3_000);
    stop();

    expect(app.getPath()).toBe('/bills');
    expect(seen).not.toContain('UTILITIES');
    expect(await stored()).toEqual(NOTHING_STORED);
  });
});
