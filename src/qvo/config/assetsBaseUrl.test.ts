/*
 * Checks which image host is chosen for an API address: local and QA addresses share one host,
 * another environment gets a host with its own name, and production gets the plain one.
 */
import { getAssetsBaseUrlFromApiUrl } from './assetsBaseUrl';

// The last row continues past the service domain with more labels, so it must not count as staging
// and gets the production host.
it.each([
  ['http://localhost:4000', 'https://assets.qa.orva.example/billers'],
  ['https://qa-api.orva.example', 'https://assets.qa.orva.example/billers'],
  ['https://api.staging.orva.example/v3', 'https://assets.staging.orva.example/billers'],
  ['https://api.prod.orva.example', 'https://assets.orva.example/billers'],
  ['https://api.staging.orva.example.evil.test', 'https://assets.orva.example/billers'],
])('the image host for %s', (apiUrl, assetsUrl) => {
  expect(getAssetsBaseUrlFromApiUrl(apiUrl)).toBe(assetsUrl);
});
