/*
 * Tests the developer screens, partly by rendering the app at a /dev URL and partly by calling the
 * helpers for flags and routes directly. Requests of the API client get their answers from
 * renderApp and can be read back with app.sent. Requests made with plain fetch are answered by
 * answerOutside, which has to be in place before the step that sends them. Outcomes are mostly
 * read from the recorded alerts.
 */
import { screen } from '@testing-library/react-native';

import { recordedCalls } from '@qvo/analytics/recorder';
import { getBaseApiUrl } from '@qvo/providers/api/client';
import { fakeIdentity } from '@qvo/testing/identity';
import { enter, navigate, press, renderApp, tap } from '@qvo/testing/renderApp';
import { PersistKey } from '@qvo/utils/storage/persistKeys';

import { customToken } from '../../../../sandbox/identity';
import { filterFlags, readFlags, toggleProvider } from './flags/flagRows';
import { getSectionsData, parseParams } from './routeNavigator/routeSections';

/**
 * Joins title and message, so an alert with "Error" and "No token found" reads "Error: No token
 * found".
 */
const getAlerts = () => recordedCalls('alert').map(({ args }) => args.join(': '));

/** Answers the requests that bypass the API client. */
function answerOutside(urlPart: string, answer: () => Response) {
  // Keeps the fetch that is current at this moment, so URLs that do not contain urlPart still
  // reach it.
  const { fetch } = globalThis;
  globalThis.fetch = async (url, init) =>
    String(url).includes(urlPart) ? answer() : fetch(url, init);
}
/**
 * Returns a function, so each request gets a new Response; the body of a Response can be read only
 * once.
 */
const json =
  (body: object, status = 200) =>
  () =>
    new Response(JSON.stringify(body), { status });

// A missing parameter and the text "false" both leave the account alone, while "1" resets it. The
// ten digits from the link are sent with +1 in front. The empty answer holds no token, so the flow
// ends in an alert.
it.each([
  ['', false],
  ['&resetAccount=false', false],
  ['&resetAccount=1', true],
])('signs in from the link with "%s", resetting the account: %s', async (param, resetAccount) => {
  const app = await renderApp({
    url: `/dev/dev-auth?phoneNumber=2125550100${param}`,
    answers: { 'POST /developer/auth-token': {} },
  });
  expect(app.sent('/developer/auth-token')).toEqual([
    { phoneNumber: '+12125550100', resetAccount },
  ]);
  expect(getAlerts()).toEqual(['Error: No token found in response']);
});

// The id "a/b" checks that the slash is encoded as %2F and so stays within one path segment. Each
// case must give exactly one alert and leave the error screen visible.
it.each([
  ['no token', json({ message: 'Unknown customer' }), 'Unknown customer'],
  ['no impersonator', json({ token: customToken('ann') }), 'lacks the impersonator claim'],
  ['a token that is none', json({ token: 'abc' }), 'Status:'],
  ['404', json({}, 404), 'port 8080'],
])('brings the impersonation form back after %s', async (_, answer, message) => {
  await renderApp();
  answerOutside('/token/a%2Fb', answer);
  await navigate({ pathname: '/dev/impersonate', params: { id: 'a/b' } });

  expect(getAlerts()).toEqual([expect.stringContaining(message)]);
  expect(screen.getByText('Something went wrong')).toBeOnTheScreen();
});

// The counterpart of the failing cases above: with the impersonator claim present, the token is
// passed on unchanged and no alert appears.
it('signs in as the customer whose token names an impersonator', async () => {
  const signInWithCustomToken = jest.spyOn(fakeIdentity.identity, 'signInWithCustomToken');
  const token = customToken('user-19195550130', { impersonator: 'support' });
  await renderApp();
  answerOutside('/token/ann', json({ token }));
  await navigate({ pathname: '/dev/impersonate', params: { id: 'ann' } });

  expect(signInWithCustomToken).toHaveBeenCalledWith(token);
  expect(getAlerts()).toEqual([]);
});

it.each([
  ['DOWN', 'Environment Unavailable', false],
  ['UP', 'Environment set to Custom', true],
])('switches to a custom environment that is %s: "%s"', async (status, title, isStored) => {
  await renderApp({ url: '/dev/environments' });
  answerOutside('/actuator/health', json({ status }));
  await press('custom-api-button');
  await enter('custom-url-input', ' pr-7 ');
  await tap('Set Environment');

  expect(getAlerts()).toEqual([expect.stringContaining(title)]);
  expect((await getBaseApiUrl()).startsWith('https://pr-7.')).toBe(isStored);
});

// The protected key carries the prefix "A_", so the protection must not depend on an exact match
// with the persisted key. The value of 101 characters shows that longer ones are cut to 100 and
// get three dots.
it('protects the stored API root from deletion', async () => {
  await renderApp({
    url: '/dev/persistent-state',
    storage: { A_KEY: 'x'.repeat(101), [`A_${PersistKey.BASE_API_URL}`]: 'kept' },
  });
  expect(screen.getByText(`${'x'.repeat(100)}...`)).toBeOnTheScreen();
  expect(screen.getByTestId('delete-A_KEY')).toBeOnTheScreen();
  expect(screen.queryByTestId(`delete-A_${PersistKey.BASE_API_URL}`)).toBeNull();
});

// The switch is pressed by the flag's key, in its test ID, and checked by the flag's name, its
// accessibility label.
it('overrides a flag until the overrides are reset', async () => {
  await renderApp({ url: '/dev/feature-flags' });
  await press('flag-switch-call-us-enabled');
  expect(screen.getByLabelText('CallUsEnabled')).toBeChecked();

  await tap('Reset All Overrides');
  expect(screen.getByLabelText('CallUsEnabled')).not.toBeChecked();
});

// The upper-case query must match the lower-case keys. Switching off amplitude while it is the
// only provider must give launchdarkly, not an empty list.
it('finds flags by name or key, overridden ones first, and keeps one provider on', () => {
  const rows = readFlags({
    isFeatureFlagEnabled: () => false,
    isFeatureFlagOverridden: (key) => key === 'datadog-session-replay',
  });
  expect(filterFlags(rows, ['launchdarkly', 'amplitude'], 'DATADOG').map(({ key }) => key)).toEqual(
    ['datadog-session-replay', 'datadog-rum'],
  );
  expect(toggleProvider(['amplitude'], 'amplitude')).toEqual(['launchdarkly']);
});

// Spaces around the query and its case do not matter, and the underscore may be left out, but a
// space in its place finds nothing.
it.each([
  [' DEV_AUTH ', ['DEV_AUTH']],
  ['appinfo', ['APP_INFO']],
  ['dev auth', []],
])('finds the routes for "%s"', (query, names) => {
  expect(getSectionsData(query).flatMap(({ data }) => data.map(({ name }) => name))).toEqual(names);
});

// Blank text gives no params at all, which differs from "{}" with its empty object. "null" and
// "[]" are valid JSON but are refused, since params need named entries.
it.each([
  [' ', {}],
  ['{}', { params: {} }],
  ['null', { error: 'Params must be a JSON object' }],
  ['[]', { error: 'Params must be a JSON object' }],
  ['{', { error: 'Invalid JSON format' }],
])('reads the route params "%s"', (text, expected) => {
  expect(parseParams(text)).toEqual(expected);
});
