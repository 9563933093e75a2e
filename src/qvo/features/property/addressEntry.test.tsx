/*
 * Drives the address entry screen inside the app, from its URL to the next route. The persisted
 * draft and the answer of the suggestion request are the inputs, and beforeEach sets both so that
 * the form is complete and no confirmation is asked for. A test changes them before it calls
 * openApp, because the screen starts from them. Results are read from the URL, the recorded
 * requests, the storage and the analytics events.
 */
import { fireEvent, screen } from '@testing-library/react-native';

import { PersistKey } from '@qvo/utils/storage/persistKeys';
import { persistentStorage } from '@qvo/utils/storage/persistentStorage';

import { answers, getEvents, getRequests, openApp, press, type, wait } from './testing/propertyApp';

const URL = '/onboarding/orva-anywhere-address-entry';
const NEXT = '/onboarding/orva-anywhere-portal-question';
const CONTINUE = 'orva-anywhere-address-entry-continue-button';
const SHEET = 'confirm-suggested-address-modal';
const SUGGEST = '/biller/suggest-address';

const stored = {
  addressLine1: '9 Elm St',
  addressLine2: '',
  city: 'Reno',
  state: 'NV',
  zipCode: '89501',
  propertyName: '',
};
/**
 * Accepts any value, not just an address, so that a test can also store a malformed draft.
 */
const store = (value: unknown) =>
  persistentStorage.setItem(PersistKey.ORVA_VOZEZARE_ADDRESS_ENTRY, JSON.stringify(value));

beforeEach(async () => {
  answers[SUGGEST] = { skipConfirmation: true };
  await store(stored);
});

it('takes an address field by field, in the order of the keyboard', async () => {
  // Wrong types and missing fields must neither break the screen nor end up in the form.
  await store({ addressLine1: 9, city: null });
  const { getUrl } = await openApp(URL);
  await type('address-line1-input', '100% Main, #4');
  await type('city-input', 'Reno');
  // Submitting the city opens the state sheet, so the state field itself is never tapped here.
  fireEvent(screen.getByTestId('city-input'), 'submitEditing');
  await press('state-selection-modal-states-list-item-NV');
  await press('state-selection-modal-primary-button');
  // Four digits are too few: the error shows after the blur, Continue is disabled and no
  // suggestion is requested for the unfinished address.
  await type('zip-code-input', '8950');
  fireEvent(screen.getByTestId('zip-code-input'), 'blur');
  await wait();
  expect(screen.getByText('Please enter a valid zip code')).toBeOnTheScreen();
  expect(screen.getByTestId(CONTINUE)).toBeDisabled();
  expect(getRequests(SUGGEST)).toHaveLength(0);
  await type('zip-code-input', '89501');
  await press(CONTINUE);
  // The percent sign, comma and hash must survive the trip through the query string. The state
  // travels as addressState.
  expect(getUrl()).toBe(
    `${NEXT}?addressLine1=100% Main, #4&addressLine2=&city=Reno&zipCode=89501&propertyName=&addressState=NV`,
  );
  expect(
    JSON.parse((await persistentStorage.getItem(PersistKey.ORVA_VOZEZARE_ADDRESS_ENTRY)) ?? ''),
  ).toMatchObject({ addressLine1: '100% Main, #4', state: 'NV' });
});

it('lets the renter on without a suggestion, but not before it is known', async () => {
  // Gets its real body only when the request is made, so it must be called after openApp.
  let fail = () => {};
  answers[SUGGEST] = () => new Promise((_, reject) => (fail = () => reject(new Error())));
  const { getPath } = await openApp(URL);
  expect(screen.getByTestId(CONTINUE)).toBeDisabled();
  fail();
  await wait();
  await press(CONTINUE);
  expect(getPath()).toBe(NEXT);
});

it.each([
  ['suggested', '9 Elm Street'],
  ['original', '9 Elm St'],
])('goes on with the %s address', async (choice, line) => {
  answers[SUGGEST] = {
    skipConfirmation: false,
    address: { addressLine1: '9 Elm Street', city: 'Reno', state: 'NV', zip: '89501' },
  };
  const { getUrl } = await openApp(URL);
  await press(CONTINUE);
  expect(screen.getByText('9 Elm Street')).toBeOnTheScreen();
  await press(`${SHEET}-use-${choice}-address-button`);
  expect(getUrl()).toContain(`addressLine1=${line}&`);
  const names = getEvents().map(({ event, properties }) => [event, properties]);
  // Only the last three events count, and their order matters: the sheet opens, the choice is
  // made, the sheet closes.
  expect(names.slice(-3)).toEqual([
    ['rent_portal_address_modal_clicked', { opened: true, flow: 'onboarding' }],
    [`rent_portal_address_${choice}_clicked`, { flow: 'onboarding' }],
    ['rent_portal_address_modal_clicked', { opened: false, flow: 'onboarding' }],
  ]);
});
