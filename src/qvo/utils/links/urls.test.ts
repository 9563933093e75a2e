/*
 * Checks which typed texts pass as web addresses, how a portal address is completed to https, and
 * how parameters are merged into a query.
 */
import { buildUrlWithParams, isLikelyWebUrl, toHttpsPortalUrl } from './urls';

it.each([
  ['https://play.example/store', true],
  [' rent.example.com ', true],
  ['rent.example.com/login?a=1', true],
  ['www.rent.example', true],
  ['www.rent', false],
  ['readme.md', false],
  ['bill.pdf?page=2', false],
  ['mailto:me@example.com', false],
  ['example.com:8080', false],
  ['me@example.com', false],
  ['sunset apartments.com', false],
  ['-rent.example.com', false],
  ['sunset', false],
  ['  ', false],
])('%p is a web address: %p', (text, expected) => {
  // 'example.com:8080' is refused because it parses as a URL whose scheme is 'example.com:'.
  expect(isLikelyWebUrl(text)).toBe(expected);
});

it.each([
  [' rent.example.com ', 'https://rent.example.com'],
  [' HTTP://rent.example.com ', 'https://rent.example.com'],
  ['https://rent.example.com/a', 'https://rent.example.com/a'],
])('completes %p to %s', (text, url) => {
  expect(toHttpsPortalUrl(text)).toBe(url);
});

it('sets parameters in the query of an absolute address', () => {
  const params = { page: 2, name: 'a b&c', none: null, missing: undefined };
  // page is replaced in place, name is appended and encoded, and the two empty values are left
  // out; the fragment stays last.
  expect(buildUrlWithParams('https://help.example/en?page=1&x=y#top', params)).toBe(
    'https://help.example/en?page=2&x=y&name=a+b%26c#top',
  );
  expect(() => buildUrlWithParams('help.example', {})).toThrow();
});
