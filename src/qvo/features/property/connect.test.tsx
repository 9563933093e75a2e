import { act, fireEvent, screen } from '@testing-library/react-native';
import { router } from 'expo-router';

import { OrvaError } from '@qvo/providers/api/errors';
import { UserOnboardingFlow } from '@qvo/providers/api/hooks/useUserOnboardingFlow';
import { PersistKey } from '@qvo/utils/storage/persistKeys';
import { persistentStorage } from '@qvo/utils/storage/persistentStorage';

import {
  answers,
  completeStep,
  getEvents,
  getRequests,
  homeAddress,
  maple,
  mockTrackers,
  openApp,
  press,
  units,
  wait,
} from './testing/propertyApp';

const CONFIRM = 'biller-connect-confirm-address-button';
const FAILED_SHEET = 'onboarding-bill-connect-failed-modal';
const URL = '/onboarding/confirm-address?property=101&unit=1B&label=Unit 1B';

const getRememberedLine = async () =>
  JSON.parse((await persistentStorage.getItem(PersistKey.PERSISTED_ADDRESS_LINE)) ?? '{}');

it('connects the confirmed home once for two presses, then completes the step', async () => {
  await openApp(URL);
  expect(screen.getByText('120 Maple Street, Unit 1B')).toBeOnTheScreen();
  const button = screen.getByTestId(CONFIRM);
  act(() => {
    fireEvent.press(button);
    fireEvent.press(button);
  });
  await wait();
  expect(getRequests('/biller/connect')).toEqual([
    {
      billerId: 9101,
      billerPublicId: 'maple',
      unit: '1B',
      ...homeAddress,
      addressLine2: 'Unit 1B',
      categoryType: 'SPLIT_RENT',
      upsellFromCategoryType: undefined,
    },
  ]);
  expect(completeStep).toHaveBeenCalledTimes(1);
  expect(completeStep).toHaveBeenCalledWith('SELECT_PROPERTY');
  expect(await getRememberedLine()).toEqual({ addressLine1: '120 Maple Street', unit: '1B' });
  expect(getEvents().map(({ event }) => event)).toEqual([
    'biller_connection_start',
    'biller_connection_success',
  ]);
});

it('reads a home anew that could not be read when it was first chosen', async () => {
  answers['/properties/101'] = new Error();
  await openApp(URL);
  expect(screen.getByTestId(CONFIRM)).toBeDisabled();
  answers['/properties/101'] = maple;
  act(() => router.push(URL));
  await wait();
  expect(screen.getByTestId(CONFIRM)).toBeEnabled();
});

it('sends the address of the property for a unit whose own is incomplete', async () => {
  answers['/properties/101/units/1B'] = { ...units[1], address: { addressLine1: 'Somewhere' } };
  await openApp(URL);
  await press(CONFIRM);
  expect(getRequests('/biller/connect')).toMatchObject([{ unit: '1B', ...homeAddress }]);
  expect(await getRememberedLine()).toEqual({ addressLine1: '120 Maple Street', unit: '' });
});

it('waits for the unit that is still being read', async () => {
  let arrive = (_unit: unknown) => {};
  answers['/properties/101/units/1B'] = () => new Promise((resolve) => (arrive = resolve));
  await openApp(URL);
  await press(CONFIRM);
  expect(getRequests('/biller/connect')).toHaveLength(0);
  arrive(units[1]);
  await wait();
  expect(getRequests('/biller/connect')).toMatchObject([{ addressLine2: 'Unit 1B' }]);
});

it('is not stopped by analytics that fails', async () => {
  mockTrackers.trackDirectIntegrationBillConnected.mockRejectedValueOnce(new Error('offline'));
  await openApp(URL);
  await press(CONFIRM);
  expect(completeStep).toHaveBeenCalled();
  expect(screen.queryByTestId('generic-error-modal')).toBeNull();
});

// The account is read anew on the way, which hides a prefilled page for a moment.
it.each(['', '&withPrefillData=true'])(
  'leads renters whom the property does not know to their account (%p)',
  async (more) => {
    answers['/biller/connect'] = { matchStatus: 'FAILED' };
    const { getUrl } = await openApp(URL + more);
    await press(CONFIRM);
    expect(completeStep).not.toHaveBeenCalled();
    await press(`${FAILED_SHEET}-primary-button`);
    expect(getUrl()).toBe(URL.replace('confirm-address', 'confirm-account') + more);
  },
);

const { ONBOARDING, RELINK, STEP_UP } = UserOnboardingFlow;
it.each([
  [ONBOARDING, 'onboarding', 'create', 'generic-error-modal'],
  [STEP_UP, 'reapply/(step-up)', 'create', 'generic-error-modal'],
  [RELINK, 'relink', 'update', 'property-updated-modal'],
])('tells of a property that is connected already: %s', async (flow, root, operation, sheet) => {
  answers['/biller/connect'] = new OrvaError({ code: 'Y60004', message: '' });
  await openApp(URL.replace('onboarding', root), { flow });
  await press(CONFIRM);
  expect(screen.getByTestId(sheet)).toBeOnTheScreen();
  const failure = getEvents().find(({ event }) => event === 'biller_connection_fail');
  expect(failure?.properties).toMatchObject({ flow, operation });
  expect(completeStep).not.toHaveBeenCalled();
});

it.each([
  ['an unreadable property', URL, '/properties/101'],
  ['no property', '/onboarding/confirm-address', undefined],
])('offers another search without an address to confirm: %s', async (_, url, failing) => {
  if (failing) answers[failing] = new Error();
  const { getPath } = await openApp(url);
  expect(screen.getByTestId(CONFIRM)).toBeDisabled();
  await press('incorrect-address-link');
  expect(getPath()).toBe('/onboarding/property-search');
});
