/*
 * Runs the app under Jest with just the local emulator and sandbox configured, and no SDK keys.
 * One test signs in through the screens, one loads the route files, and the rest start the app
 * once for each seeded person. Those last ones skip the sign-in screens by setting the native user
 * directly.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { readdirSync } from 'node:fs';
import path from 'node:path';

import { renderApp, tap, wait } from '@qvo/testing/renderApp';

import { seeds } from '../../sandbox/people';
import { nativeAuth, signInNatively } from './nativeAuth';
import { watchForFaults } from './soundness';

jest.mock('expo-constants', () => ({
  __esModule: true,
  default: {
    expoConfig: {
      scheme: 'orva',
      extra: { local: { identityEmulator: '127.0.0.1:9099', sandbox: 'http://127.0.0.1:4010' } },
    },
  },
}));

/**
 * Matched against paths relative to the routes folder: a file in biller/hooks needs no default
 * export.
 */
const NO_SCREENS = /^\+native-intent|^biller\/(types|components|hooks)/;

const expectSoundScreen = watchForFaults();
// The native user is module state and would otherwise carry over into the next test.
afterEach(() => nativeAuth.signOut());

async function typeIntoField(text: string) {
  fireEvent.changeText(screen.UNSAFE_getAllByType('TextInput' as never).at(-1)!, text);
  await wait();
}

it('signs in against the emulator, and forces a resend', async () => {
  const app = await renderApp();
  await tap('Log in');
  await typeIntoField('2125550100');
  await tap('Send code');
  await wait(31_000);
  await tap(/Resend code/);
  await typeIntoField('123456');
  await wait(2_000);
  await tap('Continue');
  await wait(2_000);

  expect(nativeAuth.useEmulator).toHaveBeenCalledWith('local', '127.0.0.1', 9099);
  // The third argument is the resend flag: false for the first code, true for the second.
  expect(nativeAuth.signInWithPhoneNumber.mock.calls.map((call) => call[2])).toEqual([false, true]);
  expect(app.getPath()).toBe('/');
  expectSoundScreen();
});

it('loads every route', () => {
  const folder = path.join(__dirname, '../../src/qvo/routes');
  const withoutScreen = readdirSync(folder, { recursive: true, encoding: 'utf8' })
    .filter((file) => /\.tsx?$/.test(file) && !NO_SCREENS.test(file))
    .filter((file) => !jest.requireActual(path.join(folder, file)).default);

  expect(withoutScreen).toEqual([]);
});

it.each(seeds.map(({ phone, shows }) => [phone, shows]))('starts for %s: %s', async (phone) => {
  await renderApp();
  act(() => void signInNatively(phone));
  await wait(2_000);

  expect(screen.queryAllByText(/\w/).length).toBeGreaterThan(0);
  // Catches missing values and translation placeholders that were never filled in.
  expect(screen.queryAllByText(/undefined|NaN|\{\{/)).toEqual([]);
  expectSoundScreen();
});
