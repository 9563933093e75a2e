/*
 * Follows the campaign flag from a stored value through loading to a change, and checks that the
 * change reaches the device.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, renderHook, waitFor } from '@testing-library/react-native';

import { PersistKey } from '@qvo/utils/storage/persistKeys';

import { BillsListingUserProvider, useBillsListingUser } from './BillsListingUserProvider';

it('remembers who came from the campaign until it is told otherwise', async () => {
  await AsyncStorage.setItem(PersistKey.BILLS_LISTING_USER, 'true');
  const { result } = renderHook(useBillsListingUser, { wrapper: BillsListingUserProvider });
  // Storage answers asynchronously, so the first render still shows the default.
  expect(result.current.isBillsListingUser).toBe(false);
  await waitFor(() => expect(result.current.isBillsListingUser).toBe(true));

  await act(async () => result.current.setBillsListingUser(false));
  expect(result.current.isBillsListingUser).toBe(false);
  // Turning the flag off writes the text 'false' and does not remove the key.
  expect(await AsyncStorage.getItem(PersistKey.BILLS_LISTING_USER)).toBe('false');
});
