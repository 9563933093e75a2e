/*
 * Checks how referral links are read and how they are merged into the stored record. The first
 * test feeds query strings to the parser alone, and the second runs the provider against
 * persistent storage.
 */
import { act, renderHook } from '@testing-library/react-native';

import { PersistKey } from '@qvo/utils/storage/persistKeys';
import { persistentStorage } from '@qvo/utils/storage/persistentStorage';

import { PersistedQueryParamsProvider } from './PersistedQueryParamsProvider';
import { readReferralParams } from './referralParams';
import { useReferralParams } from './useReferralParams';

// The text 'undefined' passes the first check as a non-empty value, but both fields are then
// dropped and nothing is left. Numbers go through parseInt, so 25.5 becomes 25 and 40abc becomes
// 40. Of two im_ref values the first counts, and an empty irpid is left out.
it.each([
  ['referral_amount=2500', undefined],
  ['referring_user_id=undefined&referring_user_name=referral/undefined', undefined],
  ['referring_user_name=Ann', undefined],
  ['referring_user_name=referral/', { referralId: '' }],
  [
    'referring_user_id=ann&referring_user_name=referral/7&referral_amount=25.5',
    { referringUserId: 'ann', referralId: '7', referralAmount: 25 },
  ],
  ['im_ref=a&im_ref=b&iradid=40abc&irpid=', { im_ref: 'a', iradid: 40 }],
])('reads "%s" as %j', (link, expected) => {
  expect(readReferralParams(new URLSearchParams(link))).toEqual(expected);
});

it('lays what a link says over what earlier ones said, even while that still loads', async () => {
  await persistentStorage.setItem(
    PersistKey.REFERRAL_INFORMATION,
    '{"referringUserId":"ann","im_ref":"old"}',
  );
  const { result } = renderHook(() => useReferralParams(), {
    wrapper: PersistedQueryParamsProvider,
  });
  // Called before the stored record has been awaited, so the provider must hold these values until
  // it can merge them.
  act(() => result.current.setReferralParams(new URLSearchParams('im_ref=new&iradid=x')));
  await act(async () => {});

  // 'x' parses to NaN, which JSON writes as null. The stored referringUserId stays because the new
  // link does not mention it.
  const expected = { referringUserId: 'ann', im_ref: 'new', iradid: null };
  expect(result.current.referralInformation).toEqual(expected);
  const stored = await persistentStorage.getItem(PersistKey.REFERRAL_INFORMATION);
  expect(JSON.parse(stored ?? '')).toEqual(expected);
});
