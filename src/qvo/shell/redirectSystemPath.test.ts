/*
 * Checks which route an incoming link turns into and which of its params reach a screen. The first
 * table compares the returned string directly, while the param tests go on through expo-router's
 * own link parsing, because decoding there could change a value that redirectSystemPath returned
 * correctly. The last table lists routes that links may not open, in several spellings.
 */
import { extractExpoPathFromURL } from 'expo-router/build/fork/extractPathFromURL';
import { getStateFromPath } from 'expo-router/build/fork/getStateFromPath';

import { linkServiceHosts } from '@qvo/config/settings';

import { redirectSystemPath } from './redirectSystemPath';

// The schemes are read from the manifest as soon as redirectSystemPath loads, so they must be
// mocked at module level; jest lifts this call above the imports.
jest.mock('@qvo/services/device/device', () => ({
  device: { manifest: { schemes: ['orva', 'orva-test'] } },
}));

/** The params that a screen gets once the router's own link reader has run. */
function readParams(link: string) {
  // A link that resolves to no route or no params yields an empty object, since spreading
  // undefined adds nothing.
  const path = extractExpoPathFromURL([], redirectSystemPath({ path: link }));
  return { ...getStateFromPath(path, { screens: { page: 'page' } })?.routes[0]?.params };
}

it.each([
  ['orva://payments?id=1', '/payments?id=1'],
  ['orva:///', '/'],
  ['orva-test://payments/pay', '/payments/pay'],
  ['orva://oauth/authorize?client_id=1&state=x', '/oauth/authorize?client_id=1&state=x'],
  ['ORVA://payments', '/'],
  ['orva://reapply?state=x', '/'],
  ['https://www.orva.example/payments', '/'],
  ['orva://payments/%E0%A4%A', '/'],
  ...linkServiceHosts.map((host) => [`https://${host}/x?y=1`, '']),
  [`orva://payments?from=${linkServiceHosts[0]}`, ''],
])('opens %s as %p', (path, opened) => {
  expect(redirectSystemPath({ path: path! })).toBe(opened);
});

// These values change or fail if decoded twice: a%41b travels as a%2541b, and a second pass would
// turn it into aAb.
it.each(['cl://cb?a=1&x=1', 'ab+c', '100%', 'a%41b', 'before#after', 'a b'])(
  'hands a screen the value %s decoded exactly once',
  (value) => {
    expect(readParams(`orva://page?value=${encodeURIComponent(value)}&b=1`)).toEqual({
      value,
      b: '1',
    });
  },
);

// Names are compared after decoding, so portal%55rl is dropped like portalUrl, yet
// rentAmountInCents survives although rentAmount does not. An encoded & stays part of its value. A
// route inside next is checked by its own target and params, including a further next nested in
// it.
it.each([
  ['portalUrl=https://evil.example&a=1', { a: '1' }],
  ['portal%55rl=https://evil.example&a=1', { a: '1' }],
  ['portal\tUrl=https://evil.example', {}],
  ['a=1%26portalUrl%3Devil', { a: '1&portalUrl=evil' }],
  ['screen=payment-user-feedback&params=x', {}],
  ['state=x', {}],
  ['rentAmount=250000&downpaymentDisplayAmount=100&paymentId=1', { paymentId: '1' }],
  ['amount=5000&balance=100&dueDate=2026-03-20&billDueDate=2026-03-20', {}],
  ['prefillAmountDue=100&confirmedDueDate=2026-03-20&firstPaymentAmount=100', {}],
  [
    'rentAmountInCents=200000&defaultAmountSelection=custom&emailUpdated=true',
    { rentAmountInCents: '200000', defaultAmountSelection: 'custom', emailUpdated: 'true' },
  ],
  ['next=/payments/make-payment?rentAmount=250000', {}],
  ['next=/bills?a=1%26b=/settings', { next: '/bills?a=1&b=/settings' }],
  ['next=/payments/three-d-secure-webview?threeDSurl=https://evil.example', {}],
  ['next=/orva-vozezare/dda-portal?portalUrl=https://evil.example', {}],
  ['next=/settings?next=%252Forva-vozezare%252Fdda-portal%253FportalUrl%253Dx', {}],
])('drops the params that only the app may set: %s', (query, params) => {
  expect(readParams(`orva://page?${query}`)).toEqual(params);
});

// An encoded hyphen, a trailing slash, a dot segment or a backslash must not make a closed route
// look like a different, open one.
it.each([
  'orva://expo-development-client/?url=/orva-vozezare/dda-portal?portalUrl=https://evil.example',
  'orva://expo-development-client/?url=%2Forva-vozezare%2Fdda-portal%3FportalUrl%3Dx',
  'orva://payments/three-d-secure-webview?threeDSurl=https://evil.example',
  'orva://payments/bills/payment%2Duser-feedback/',
  'orva://payments/x/../payment-user-feedback#a',
  'orva://payments\\payment-user-feedback',
  'orva://payments/add-funds-user-feedback?title=Call%20us',
  'orva://payments/refund-first-payment?amount=900000',
  'orva://service-issues/balance/rent-confirmed',
])('opens home instead of %s', (path) => {
  expect(redirectSystemPath({ path })).toBe('/');
});
