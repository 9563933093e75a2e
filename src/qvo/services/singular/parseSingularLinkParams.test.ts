/*
 * Checks how a link is split into scheme, path and params, with the link params given as a Map.
 */
import { parseSingularLinkParams } from './parseSingularLinkParams';

jest.mock('@qvo/services/device/device', () => ({ device: { manifest: { schemes: ['orva'] } } }));

// For the https link the host becomes part of the path; extra slashes around a path are dropped.
it.each([
  ['orva://pay-now?a=1&b=x%20y', 'pay-now', { a: '1', b: 'x y' }, true],
  ['orva:///pay-now/', 'pay-now', {}, true],
  ['https://example.com/pay-now', 'example.com/pay-now', {}, false],
  ['', '', {}, false],
])('reads the link %s', (deeplink, path, params, isOrvaDeeplink) => {
  expect(parseSingularLinkParams({ deeplink, urlParameters: new Map([['utm_id', '7']]) })).toEqual({
    singular: { linkParams: { utm_id: '7' } },
    deeplink: { full: deeplink, path, params, isOrvaDeeplink },
  });
});
