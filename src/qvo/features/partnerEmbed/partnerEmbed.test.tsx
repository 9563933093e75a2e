/*
 * Checks the partner embed from two sides: the whole app is rendered for embed routes opened
 * outside a host frame, and the small rules behind the embed are called directly. Those rules
 * decide which origins pass, which payloads reach the handler, when the bill-pay window is closed
 * and which view an account state leads to. The tables hold near misses and competing signals, so
 * a row often fixes an order of precedence and not just a result.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';

import { hostWindow } from '@qvo/services/hostWindow/hostWindow';
import { navigate, renderApp, wait } from '@qvo/testing/renderApp';
import { persistentStorage } from '@qvo/utils/storage/persistentStorage';

import { getNextBpMonthLabel, isOutsideKelvoBpOnboardingWindow } from './bpWindow';
import { isOriginWhitelisted } from './isOriginWhitelisted';
import { listenForSdkMessages } from './messaging';
import { decideEmbedView, type EmbedState } from './onboarding/decideEmbedView';

describe('outside a host frame', () => {
  it('an embed link leads a new user into the usual sign-up, also for later starts', async () => {
    const app = await renderApp({ phone: '6465550199', url: '/flows/embed' });
    // Gives the redirect and the storage write time to finish before both are read.
    await wait(2_000);

    expect(app.getPath()).toMatch(/^\/flows\/split-rent/);
    expect(await AsyncStorage.getItem('PRODUCT_FLOW')).toContain('split-rent');
  });

  it.each(['/partner-embed/kelvo', '/embed/settings'])(
    '%s leads home and storage keeps working',
    async (url) => {
      // The home screen is replaced by an empty one, so the test rests on routing and storage
      // alone.
      const app = await renderApp({ phone: '7025550101', routes: { '(tabs)/index': () => null } });
      await navigate(url);
      await wait();
      await persistentStorage.setItem('key', 'value');

      expect(app.getPath()).toBe('/');
      // Read through AsyncStorage itself, which shows that persistentStorage still writes to the
      // device after an embed route was opened.
      expect(await AsyncStorage.getItem('key')).toBe('value');
    },
  );
});

describe('messages from the host', () => {
  it.each([
    ['https://partner.com', true],
    ['capacitor://app.partner.com', true],
    ['https://pr-12-preview.dev', true],
    ['https://www.orva.example', true],
    ['https://evilpartner.com', false],
    ['https://partnerxcom', false],
    ['https://partner.com/path', false],
    ['https://partner.com.evil.io', false],
    ['https://evilorva.example', false],
    ['capacitor://orva.example', false],
    ['http://localhost:3000', false],
  ])('from %s are trusted in production: %s', (origin, expected) => {
    // The rows fix how an entry matches: partner.com covers the host and its subdomains but not
    // evilpartner.com, while -preview.dev matches as an ending, as in pr-12-preview.dev. The
    // orva.example host passes without an entry over https, but not over capacitor.
    const entries = ['partner.com', '-preview.dev'];
    expect(isOriginWhitelisted(origin, { entries, isProduction: true })).toBe(expected);
  });

  const init = { type: 'SDK_INIT', payload: { clientId: 'c', token: 't' } };
  it.each([
    [init, 'https://orva.example', false, 1],
    [JSON.stringify(init), 'https://orva.example', false, 1],
    [init, 'https://evil.io', false, 0],
    [init, 'https://evil.io', true, 1],
    [{ type: 'OTHER' }, 'https://orva.example', false, 0],
    ['{broken', 'https://orva.example', false, 0],
  ])('%j from %s (native bridge: %s) is handled %i times', (data, origin, hasBridge, times) => {
    const bridge = jest.spyOn(hostWindow, 'hasNativeBridge').mockReturnValue(hasBridge);
    // Delivers one message synchronously while the bridge mock is in force, which is why the mock
    // can be restored before the assert.
    jest.spyOn(hostWindow, 'onMessage').mockImplementationOnce((listener) => {
      listener({ data, origin });
      return () => {};
    });
    const handler = jest.fn();
    listenForSdkMessages(handler);
    bridge.mockRestore();

    expect(handler).toHaveBeenCalledTimes(times);
  });
});

// In New York time the closed span runs from the 4th at 17:00 to the end of the 27th, and the 28th
// at 00:00 is open again.
it.each([
  ['2026-04-04T16:59:59-04:00', false],
  ['2026-04-04T17:00:00-04:00', true],
  ['2026-04-27T23:59:59-04:00', true],
  ['2026-04-28T00:00:00-04:00', false],
  ['2026-02-26T00:00:00-05:00', false],
])('%s is outside the bill-pay window: %s', (instant, expected) => {
  expect(isOutsideKelvoBpOnboardingWindow(new Date(instant))).toBe(expected);
});

it('names the next month by New York time', () => {
  // 03:00 UTC on 1 February is still 22:00 on 31 January in New York, so the next month is
  // February; counted in UTC it would be March.
  expect(getNextBpMonthLabel(new Date('2026-02-01T03:00:00Z'))).toBe('February');
});

// Rows with two signals show which one wins: a denial over loading, a suspension over the window
// code, a running bill over a failure, and a failure over autopay.
it.each<[EmbedState, string, string?]>([
  [{ isOfferDenied: true, isLoading: true }, 'denied', undefined],
  [{ productStatus: 'SUSPENDED', failureCode: 'BP_WINDOW' }, 'blocked', 'partnerEligibilityError'],
  [{ failureCode: 'BP_WINDOW', billStatus: 'COMPLETE' }, 'blocked', 'partnerEarlyError'],
  [{ billStatus: 'PROCESSING', hasFailed: true }, 'blocked', 'partnerInProgressSuccess'],
  [{ hasFailed: true, isAutopayOn: true }, 'blocked', undefined],
  [{ billStatus: 'SCHEDULED', isAutopayOn: true }, 'autopay', undefined],
  [{ productStatus: 'ACTIVE', failureCode: 'RELINK_PROPERTY' }, 'onboarding', undefined],
])('a partner’s user with %j sees %s %s', (state, kind, namespace) => {
  expect(decideEmbedView(state)).toEqual({ kind, namespace });
});
