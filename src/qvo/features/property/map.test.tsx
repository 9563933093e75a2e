/*
 * Drives the map confirmation screen through the whole app, with canned server answers, and checks
 * the requests sent, the events recorded and the URL reached. The tests cover a unit chosen from
 * the list, a unit typed by hand, a return to the screen, and the cases that leave for the
 * OrvaVozezare screens without a connect request.
 */
import { act, screen } from '@testing-library/react-native';

import { router } from '@qvo/navigation/router';

import {
  answers,
  completeStep,
  getEventNames,
  getRequests,
  maple,
  openApp,
  press,
  type,
  units,
  wait,
} from './testing/propertyApp';

const URL =
  '/onboarding/confirm-address-map?addressLine1=120 Maple Street&city=Austin&addressState=TX&postalCode=78701';
/**
 * Has five decimals on purpose: the first test expects the coordinates as text with four,
 * "30.2672, -97.7431".
 */
const PLACE = { latitude: 30.26721, longitude: -97.74312 };
const CONTINUE = 'confirm-address-map-continue-button';
const SHEET = 'confirm-address-map-unit-sheet';

beforeEach(() => {
  // Every test starts from a matched property; those that need another outcome overwrite the
  // answer before opening the app.
  answers['/properties/match'] = { matched: true, billerPropertyId: '101', ...PLACE };
});

/**
 * Item indexes start at 0, so this picks the second unit, 1B, and confirms it with the primary
 * button.
 */
const chooseUnit = async () => {
  await press('confirm-address-map-unit-selector');
  await press('confirm-address-map-unit-item-1');
  await press(`${SHEET}-primary-button`);
};

it('connects the matched property once a unit has been confirmed', async () => {
  // The extra entry has the same unit value as the first but another label, so it must be dropped
  // from the list.
  answers['/properties/101/units'] = [...units, { ...units[0], label: 'Unit 1A again' }];
  await openApp(URL);
  expect(screen.getByText('30.2672, -97.7431')).toBeOnTheScreen();
  await press('confirm-address-map-unit-selector');
  expect(screen.queryByText('Unit 1A again')).toBeNull();
  await press('confirm-address-map-unit-item-2');
  // Leaving by the secondary button discards the tapped item, so Continue stays disabled.
  await press(`${SHEET}-secondary-button`);
  expect(screen.getByTestId(CONTINUE)).toBeDisabled();

  await chooseUnit();
  await press(CONTINUE);
  expect(getRequests('/biller/connect')).toMatchObject([{ unit: '1B', billerId: 9101 }]);
  expect(getEventNames()).toContain('confirm_address_map_property_matched');
});

it('can be used again by whoever comes back, or was never led on', async () => {
  await openApp(URL);
  await chooseUnit();
  // For one call only, completing the step navigates away; the later press leads nowhere and has
  // to give the button back after a while.
  completeStep.mockImplementationOnce(async () => router.push('/onboarding/p2p-intro'));
  await press(CONTINUE);
  act(() => router.back());
  await wait();
  await press(CONTINUE);
  expect(screen.queryByTestId(CONTINUE)).toBeNull();
  await wait(2_500);
  expect(screen.getByTestId(CONTINUE)).toBeEnabled();
});

it('takes the typed unit along to the account when the connection does not match', async () => {
  answers['/properties/101/units'] = [];
  answers['/biller/connect'] = { matchStatus: 'FAILED' };
  const { getUrl } = await openApp(URL);
  await type('confirm-address-map-unit-input', '#12');
  await press(CONTINUE);
  expect(getRequests('/biller/connect')).toMatchObject([{ unit: '#12' }]);
  await press('confirm-address-map-cant-connect-modal-primary-button');
  expect(getUrl()).toBe('/onboarding/confirm-account?property=101&unit=#12');
});

/**
 * The expected query carries the typed unit 7 as addressLine2 and the postal code under the name
 * zipCode.
 */
const ADDRESS = 'addressLine1=120 Maple Street&addressLine2=7&city=Austin';
const REST = 'addressState=TX&zipCode=78701';
it.each([
  [
    'a property that is paid in its portal',
    { '/properties/101': { ...maple, integrationType: 'ORVA_VOZEZARE' } },
    {},
    '/onboarding/orva-anywhere-intro?isInNetwork=true&property=101',
  ],
  [
    'an unknown address',
    { '/properties/match': { matched: false, ...PLACE } },
    {},
    `/onboarding/orva-anywhere-portal-question?${ADDRESS}&${REST}`,
  ],
  [
    'an address that could not be looked up',
    { '/properties/match': new Error() },
    { 'orva-anywhere-question-page-v-2': 'Treatment' },
    `/onboarding/orva-anywhere-portal-question-v2?${ADDRESS}&${REST}`,
  ],
])('goes on with %s', async (_, changed, variants, url) => {
  // Has to run before openApp, so that the first requests already get the changed answers.
  Object.assign(answers, changed);
  const { getUrl } = await openApp(URL, { variants });
  await type('confirm-address-map-unit-input', '7');
  await press(CONTINUE);
  expect(getUrl()).toBe(url);
  expect(getRequests('/biller/connect')).toHaveLength(0);
});
