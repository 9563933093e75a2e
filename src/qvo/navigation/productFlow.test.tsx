/*
 * Checks the lookups that tie a path to a product: the flow for a path and a stored value, the set
 * of onboarding screens for a path, and the route name of the screen that is open. The first two
 * are called directly, while the last needs a small rendered router because useScreen is a hook.
 */
import { renderRouter } from 'expo-router/testing-library';

import { resolveProductFlow } from './resolveProductFlow';
import { ProductFlow } from './types';
import { getOnboardingScreens } from './useOnboardingScreens';
import { useScreen } from './useScreen';

const { CONTROL_CENTER, EMBED, SPLIT_RENT } = ProductFlow;

// A path that names a flow beats the stored one, so '/bills-signup' wins over a stored SPLIT_RENT.
// An unknown name under '/flows/' leaves the stored flow, and an unknown stored text falls back to
// SPLIT_RENT.
it.each([
  ['/flows/embed/approved', CONTROL_CENTER, EMBED],
  ['/flows/elsewhere', CONTROL_CENTER, CONTROL_CENTER],
  ['/bills-signup', SPLIT_RENT, CONTROL_CENTER],
  ['/', CONTROL_CENTER, CONTROL_CENTER],
  ['/', 'of an older version', SPLIT_RENT],
])('takes %s with a stored flow "%s" for the flow "%s"', (pathname, stored, expected) => {
  const context = { searchParams: {}, inIframe: false, isFeatureFlagEnabled: () => false };
  expect(resolveProductFlow({ ...context, pathname, stored })).toBe(expected);
});

it.each([
  ['/', '/onboarding/approved', '/bills-onboarding/approved'],
  ['/flows/', '/onboarding/approved', '/bills-onboarding/approved'],
  ['/flows/embed', '/onboarding/approved', '/bills-onboarding/approved'],
  ['/flows/split-rent/x', '/flows/split-rent/approved', '/bills-onboarding/approved'],
  ['/flows/control-center', '/onboarding/approved', '/flows/control-center/approved'],
])('finds the onboarding screens from %s', (pathname, rent, bills) => {
  const screens = getOnboardingScreens(pathname);
  const { ONBOARDING_APPROVED, ONBOARDING_BILLS_ADD_CARD } = screens;
  // One column serves both bill screens: '/flows/control-center/approved' becomes
  // '/flows/control-center/add-card'.
  expect([ONBOARDING_APPROVED, ONBOARDING_BILLS_ADD_CARD]).toEqual([
    rent,
    bills.replace('approved', 'add-card'),
  ]);
  // Compares by identity: asking again for the same path must return the same object.
  expect(getOnboardingScreens(pathname)).toBe(screens);
});

it.each([
  ['/', '/'],
  ['/reapply/denied', '/reapply/(step-up)/denied'],
  ['/flows/split-rent/rent-amount', '/flows/split-rent/rent-amount'],
  ['/nowhere', undefined],
])('knows the screen at %s', (initialUrl, expected) => {
  // The rendered screen writes its result here. '/nowhere' does have a route in this router, yet
  // the hook must answer undefined for it.
  let found: string | undefined;
  const Screen = () => {
    found = useScreen();
    return null;
  };
  renderRouter(
    {
      index: Screen,
      'reapply/(step-up)/denied': Screen,
      'flows/split-rent/rent-amount': Screen,
      nowhere: Screen,
    },
    { initialUrl },
  );
  expect(found).toBe(expected);
});
