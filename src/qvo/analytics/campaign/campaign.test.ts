/*
 * Tests the stored campaign, the referring biller and the lookup of the visitor's place. The first
 * two go through the app's storage and stores, while the lookup runs against a replaced fetch.
 */
import { onUserChanged } from '@qvo/stores/createAuthenticatedStore';
import { PersistKey } from '@qvo/utils/storage/persistKeys';
import { persistentStorage } from '@qvo/utils/storage/persistentStorage';

import { getUtmVendor, inferUtmVendor, useGetCityRegion } from './marketingCampaignData';
import { getBillerName, getUtmSource, useReferringSourceStore } from './useReferringSourceStore';

// After a good value come a vendor of the wrong type, JSON whose root is null and text that is no
// JSON. None of these may throw.
it.each([
  ['{"utm_vendor":"v"}', 'v'],
  ['{"utm_vendor":7}', undefined],
  ['null', undefined],
  ['{', undefined],
])('reads the vendor of the stored campaign %s', async (stored, vendor) => {
  await persistentStorage.setItem(PersistKey.MARKETING_CAMPAIGN_DATA, stored);

  expect(await getUtmVendor()).toBe(vendor);
});

it('infers a vendor from the source only when none is given', () => {
  expect(inferUtmVendor('my-ApartmentList-ad')).toBe('apartmentlist');
  expect(inferUtmVendor('apartmentlist', 'given')).toBe('given');
  expect(inferUtmVendor('elsewhere')).toBeUndefined();
});

it('forgets the referring biller when the user signs out', async () => {
  useReferringSourceStore.getState().setBillerName('Power & Light');
  useReferringSourceStore.getState().setUtmSource('mail');
  expect([await getBillerName(), await getUtmSource()]).toEqual(['Power & Light', 'mail']);

  // Signing out has to empty both the store and what the getters read from storage.
  onUserChanged({ user: null });

  expect([await getBillerName(), await getUtmSource()]).toEqual([undefined, undefined]);
});

describe('the place of the visitor', () => {
  const respond = jest.spyOn(globalThis, 'fetch');
  // Can be called outside a component, because it uses no React state and just returns a constant.
  const { fetch: fetchCityRegion } = useGetCityRegion();
  const geo = (body: object) => ({ ok: true, json: async () => body }) as Response;
  // A Map stands in for the headers. It gives undefined for the absent region, which the code
  // turns into an empty string.
  const page = { headers: new Map([['cloudfront-viewer-city', 'Austin']]) } as never;

  it.each([
    ['the service that knows it', [geo({ city: '', region: 'TX' })], { city: '', region: 'TX' }],
    ['the page when the service does not', [geo({}), page], { city: 'Austin', region: '' }],
    ['nobody when both fail', [], undefined],
  ])('comes from %s', async (_from, responses, expected) => {
    // Rejection is the default and the listed responses are used up first, so an empty list makes
    // both requests fail.
    respond.mockReset().mockRejectedValue(new Error('offline'));
    responses.forEach((response) => respond.mockResolvedValueOnce(response));

    expect(await fetchCityRegion()).toEqual(expected);
  });
});
