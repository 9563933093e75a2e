import AsyncStorage from '@react-native-async-storage/async-storage';
import { focusManager } from '@tanstack/react-query';
import { act, cleanupAsync, fireEvent, screen } from '@testing-library/react-native';
import { renderRouter } from 'expo-router/testing-library';
import { readdirSync } from 'node:fs';
import path from 'node:path';
import type { PropsWithChildren, ReactElement } from 'react';
import { AppState, DeviceEventEmitter, type AppStateStatus } from 'react-native';

import { clearRecordedCalls, recordedCalls } from '@qvo/analytics/recorder';
import { router } from '@qvo/navigation/router';
import { setUserId } from '@qvo/providers/api/client';
import { getCacheOptions, queryClient } from '@qvo/providers/api/queryClient';
import {
  authenticatedStores,
  resetAuthenticatedStores,
} from '@qvo/stores/createAuthenticatedStore';
import { isPersistedState } from '@qvo/stores/createPersistedStore';

import type { FlagTable } from '../../../sandbox/flags';
import { idToken } from '../../../sandbox/identity';
import { seedPerson } from '../../../sandbox/people';
import type { Person } from '../../../sandbox/state';
import { fakeIdentity } from './identity';
import { createServer, type Answers, type Server } from './server';

let mockFlags: FlagTable;
jest.mock('@qvo/services/amplitudeExperiment/localFlags', () => ({
  loadLocalFlags: async () => structuredClone(mockFlags),
}));
jest.mock('@qvo/shell/loading/useOrvaFonts', () => ({ useOrvaFonts: () => ({ isLoaded: true }) }));
// Queries look with a screen reader's eyes, and these tests also check the page behind a sheet.
jest.mock('@qvo/design-system/sheets/Behind', () => ({
  Behind: ({ children }: PropsWithChildren) => children,
}));

const STEP_MS = 50;
const SETTLE_MS = 500;
/** The loading gate uncovers the screens within this time. */
const START_MS = 1_500;
const FOUR_MINUTES_MS = 4 * 60_000;

const ROUTES_FOLDER = path.join(__dirname, '../routes');

type Routes = Record<string, () => ReactElement | null>;

export interface Options {
  /** Ten digits, signed in from the start: a seeded person or a new customer. */
  phone?: string;
  /** The server knows the person, but the app starts signed out. */
  isSignedOut?: boolean;
  /** The link that starts the app. Some ids in it are new for each person. */
  url?: string | ((person: Person) => string);
  now?: string;
  /** One of the sandbox's flag profiles. */
  profile?: string;
  flags?: FlagTable['flags'];
  experiments?: FlagTable['experiments'];
  answers?: Answers;
  /** Changes what the server holds before the app starts. */
  prepare?: (person: Person, now: Date) => void;
  /** Gets the server before the app sends its first request. */
  beforeLaunch?: (server: Server) => void;
  /** Device storage at the start. */
  storage?: Record<string, string>;
  /** Route files to add or replace, by their path without the extension. */
  routes?: Routes;
}

let server: Server | undefined;
let openRoute: (route: string) => void;
const appStateListeners = new Set<(state: AppStateStatus) => void>();

/** Runs after each test. Call it yourself to render the app more than once in a test. */
export async function closeApp() {
  if (!server) return;
  const { unknownRequests } = server;
  server = undefined;
  await cleanupAsync();
  // Lets a sign-in or sign-out that is under way finish, since the next one would queue behind it.
  await jest.advanceTimersByTimeAsync(6_000);
  expect({ unknownRequests }).toEqual({ unknownRequests: [] });
}

afterEach(closeApp);

const toUserId = (phone: string) => `user-1${phone}`;

/** Signs a user in as the identity service would report it. */
export const signIn = (phone: string) => fakeIdentity.signIn(toUserId(phone), `+1${phone}`);

/** Receives the links that reach the running app. The link filter is left to `openLink`. */
const linkListener = {
  legacy_subscribe: (listener: typeof openRoute) => {
    openRoute = listener;
  },
};

/** A route file loads when the router first asks for it, as in the app. */
function withAppRoutes(overrides: Routes) {
  const routes = { '+native-intent': linkListener, ...overrides };
  for (const file of readdirSync(ROUTES_FOLDER, { recursive: true, encoding: 'utf8' })) {
    const name = file.replace(/\.tsx?$/, '');
    if (name === file || name in routes) continue;
    const get = () => jest.requireActual(path.join(ROUTES_FOLDER, file));
    Object.defineProperty(routes, name, { enumerable: true, get });
  }
  return routes;
}

interface NavigatorState {
  type?: string;
  index?: number;
  routes: { name: string; state?: NavigatorState }[];
}

function listScreens(state: NavigatorState | undefined, parent = ''): string[] {
  if (!state) return [parent.replace(/\/(__root|index|\(.*?\))/g, '') || '/'];
  const routes = state.type === 'tab' ? [state.routes[state.index ?? 0]!] : state.routes;
  return routes.flatMap((route) => listScreens(route.state, `${parent}/${route.name}`));
}

function clearMemory() {
  setUserId(null);
  queryClient.clear();
  appStateListeners.clear();
}

async function resetDevice(storage: Record<string, string>) {
  clearMemory();
  queryClient.setDefaultOptions(getCacheOptions({ isRelease: true }));
  focusManager.setFocused(true);
  resetAuthenticatedStores();
  clearRecordedCalls();
  await AsyncStorage.clear();
  await AsyncStorage.multiSet(Object.entries(storage));

  fakeIdentity.reset();
  fakeIdentity.identity.getIdToken = async () => {
    const user = fakeIdentity.identity.getCurrentUser();
    return user ? idToken({ userId: user.uid, phone: user.phoneNumber ?? undefined }) : undefined;
  };

  AppState.currentState = 'active';
  jest.spyOn(AppState, 'addEventListener').mockImplementation((type, listener) => {
    if (type === 'change') appStateListeners.add(listener);
    return { remove: () => appStateListeners.delete(listener) };
  });
}

/**
 * Starts the whole app with its real routes and providers and a release's cache settings, against
 * the sandbox. A request that the sandbox does not answer fails the test.
 */
export async function renderApp({
  phone,
  url: link = '/',
  now = '2026-03-02T15:00:00Z',
  storage = {},
  routes = {},
  ...options
}: Options = {}) {
  jest.useFakeTimers({ now: new Date(now) });
  await resetDevice(storage);

  const current = createServer({ ...options.answers });
  server = current;
  globalThis.fetch = current.fetch;
  const { state } = current.sandbox;
  if (options.profile) await current.flip('flags', { profile: options.profile });
  Object.assign(state.flags.flags, options.flags);
  Object.assign(state.flags.experiments, options.experiments);
  mockFlags = state.flags;

  const userId = toUserId(phone ?? '');
  const person = seedPerson(userId, `+1${phone ?? ''}`, new Date());
  if (phone) {
    state.people[userId] = person;
    options.prepare?.(person, new Date());
    if (!options.isSignedOut) signIn(phone);
  }

  const launch = async (initialUrl: string) => {
    const rendered = renderRouter(withAppRoutes(routes), { initialUrl });
    await wait(START_MS);
    return rendered;
  };
  const url = typeof link === 'function' ? link(person) : link;
  options.beforeLaunch?.(current);
  let app = await launch(url);

  return {
    ...current,
    /** What the server holds for the signed-in user. */
    person,
    /** Kills the app and starts it again. The server, the session and device storage remain. */
    restart: async (at = url) => {
      await cleanupAsync();
      // Clearing the timers also resets the clock to the real date.
      const killedAt = Date.now();
      jest.clearAllTimers();
      jest.setSystemTime(killedAt);
      current.dropConnections();
      clearMemory();
      for (const store of authenticatedStores) {
        const initial = store.getInitialState();
        if (!isPersistedState(initial)) store.setState(initial, true);
      }
      app = await launch(at);
    },
    /** Android ends the activity, keeps the process, and later mounts the app in it again. */
    remount: async (at = url) => {
      setAppState('background');
      await cleanupAsync();
      appStateListeners.clear();
      AppState.currentState = 'active';
      app = await launch(at);
    },
    /** Follows a link from outside the app, such as a notification. */
    openLink: async (link: string) => {
      const { redirectSystemPath } = jest.requireActual(path.join(ROUTES_FOLDER, '+native-intent'));
      act(() => {
        const route = redirectSystemPath({ path: link });
        if (route) openRoute(route);
      });
      await wait();
    },
    getPath: app.getPathname,
    getParams: app.getSearchParams,
    /** The path with its params, decoded. */
    getUrl: () => decodeURIComponent(app.getPathnameWithParams().replaceAll('+', ' ')),
    /** The paths of the screens in all stacks, the one in front last. */
    getStack: () => listScreens(app.getRouterState()),
    getRouterState: app.getRouterState,
    /** The properties of each analytics event of this name. */
    events: (name: string) =>
      recordedCalls('amplitude')
        .filter(({ call, args }) => call === 'track' && args[0] === name)
        .map(({ args }) => args[1]),
  };
}

export type App = Awaited<ReturnType<typeof renderApp>>;

/** Advances the clock in steps, since each response causes the render that sends the next request. */
export async function wait(ms = SETTLE_MS) {
  const stepMs = Math.max(STEP_MS, ms / 100);
  const current = server;
  for (let passed = 0; passed < ms; passed += stepMs) {
    await act(() => jest.advanceTimersByTimeAsync(Math.min(stepMs, ms - passed)));
    // A test that ran out of time ends here, and presses nothing in the app of the next one.
    if (server !== current) await new Promise(() => {});
  }
}

export async function navigate(...args: Parameters<typeof router.push>) {
  act(() => router.push(...args));
  await wait();
}

// The last match is the one in front: a sheet renders after the page it covers.
export async function press(testID: string) {
  fireEvent.press(screen.getAllByTestId(testID).at(-1)!);
  await wait();
}

/** Both presses land before the next render, as with a fast double tap. */
export async function pressTwice(testID: string) {
  const button = screen.getAllByTestId(testID).at(-1)!;
  act(() => {
    fireEvent.press(button);
    fireEvent.press(button);
  });
  await wait();
}

export async function tap(text: string | RegExp) {
  fireEvent.press(screen.getAllByText(text).at(-1)!);
  await wait();
}

export async function enter(testID: string, text: string, waitMs?: number) {
  const input = screen.getByTestId(testID);
  fireEvent.changeText(input, text);
  fireEvent(input, 'change', { nativeEvent: { text } });
  await wait(waitMs);
}

export async function pressHardwareBack() {
  act(() => DeviceEventEmitter.emit('hardwareBackPress'));
  await wait();
}

export function setAppState(state: AppStateStatus) {
  AppState.currentState = state;
  act(() => [...appStateListeners].forEach((listener) => listener(state)));
}

/** Long enough for every cached response to go stale and refetch. Timers pause, as on a phone. */
export async function leaveForFourMinutes() {
  setAppState('background');
  jest.setSystemTime(Date.now() + FOUR_MINUTES_MS);
  setAppState('active');
  await wait();
}
