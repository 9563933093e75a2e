/*
 * Exercises the storage hooks and the sign-out wipe against AsyncStorage, and spies on
 * persistentStorage where a test needs a fixed, delayed or failing answer. Storage is emptied
 * before each test and spies are restored after it, so the tests can share one key. Results are
 * read by tuple position: value, set, reset, loading.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, renderHook, waitFor } from '@testing-library/react-native';

import { PersistKey, PersistStorageType } from './persistKeys';
import { persistentStorage } from './persistentStorage';
import {
  useDoEmptyPersistentState,
  usePersistentObjectState,
  usePersistentState,
} from './usePersistentState';

const key = PersistKey.REPAYMENT_DATE;

beforeEach(() => AsyncStorage.clear());
afterEach(() => jest.restoreAllMocks());

/**
 * Waits for the loading flag, the fourth entry, to turn false.
 */
const loaded = (hook: { result: { current: readonly unknown[] } }) =>
  waitFor(() => expect(hook.result.current[3]).toBe(false));

describe('usePersistentState', () => {
  // The written column is what the device holds afterwards. The stored value comes from the spy
  // alone, so null there proves that the hook wrote nothing back.
  it.each([
    { name: 'default on a fresh install', stored: null, shown: 'false', written: 'false' },
    { name: 'stored value', stored: 'true', shown: 'true', written: null },
    { name: 'stored empty text', stored: '', shown: '', written: null },
  ])('loads the $name', async ({ stored, shown, written }) => {
    jest.spyOn(persistentStorage, 'getItem').mockResolvedValueOnce(stored);
    const hook = renderHook(() => usePersistentState({ key, defaultValue: 'false' }));
    // The default does not show before the read has answered.
    expect(hook.result.current[0]).toBeUndefined();
    await loaded(hook);

    expect(hook.result.current[0]).toBe(shown);
    await waitFor(async () => expect(await AsyncStorage.getItem(key)).toBe(written));
  });

  it('overwrites what is stored with an initial value, but reads on for an empty one', async () => {
    await AsyncStorage.setItem(key, 'old');
    const empty = renderHook(() => usePersistentState({ key, initialValue: '' }));
    // An empty initial value is not undefined, so loading starts out false although a read is
    // under way. The test therefore waits for the value, not the flag.
    expect(empty.result.current[3]).toBe(false);
    await waitFor(() => expect(empty.result.current[0]).toBe('old'));

    renderHook(() => usePersistentState({ key, initialValue: 'new' }));
    await waitFor(async () => expect(await AsyncStorage.getItem(key)).toBe('new'));
  });

  it('keeps a value that is set while the stored one still loads', async () => {
    // Lets the test answer the read when it chooses. The promise executor runs at once, so the
    // real resolver is in place before the hook renders.
    let answer = (_: string | null) => {};
    jest
      .spyOn(persistentStorage, 'getItem')
      .mockReturnValueOnce(new Promise((resolve) => (answer = resolve)));
    const hook = renderHook(() => usePersistentState({ key, defaultValue: 'default' }));
    await act(() => hook.result.current[1]('chosen'));
    // A late null would normally bring in the default. The set in between has made this load
    // outdated, so its answer is dropped and nothing is written over "chosen".
    await act(async () => answer(null));

    expect(hook.result.current[0]).toBe('chosen');
    expect(await AsyncStorage.getItem(key)).toBe('chosen');
  });

  it('writes the default back after a reset', async () => {
    const hook = renderHook(() => usePersistentState({ key, defaultValue: 'OFF' }));
    await loaded(hook);
    await act(() => hook.result.current[1]('ON'));
    expect(await AsyncStorage.getItem(key)).toBe('ON');
    // Reset removes the key and loads again; that load finds nothing and stores the default.
    await act(() => hook.result.current[2]());

    expect(hook.result.current[0]).toBe('OFF');
    expect(await AsyncStorage.getItem(key)).toBe('OFF');
  });

  it('does not carry the value of one key over to the next', async () => {
    await AsyncStorage.setItem('WAITLIST_a', 'true');
    const hook = renderHook(
      ({ id }: { id: string }) => usePersistentState({ key: `WAITLIST_${id}` }),
      {
        initialProps: { id: 'a' },
      },
    );
    await waitFor(() => expect(hook.result.current[0]).toBe('true'));
    // Nothing is stored for "b", so its load must replace the "true" of "a" by undefined.
    hook.rerender({ id: 'b' });
    await waitFor(() => expect(hook.result.current[0]).toBeUndefined());
  });

  it('goes on with the default and the set value when the device storage fails', async () => {
    // Both directions fail for the whole test. The failed read counts as nothing stored and yields
    // the default; the failed write is logged and leaves the new value in state.
    jest.spyOn(persistentStorage, 'getItem').mockRejectedValue(new Error('no disk'));
    jest.spyOn(persistentStorage, 'setItem').mockRejectedValue(new Error('no disk'));
    const hook = renderHook(() => usePersistentState({ key, defaultValue: 'false' }));
    await loaded(hook);
    expect(hook.result.current[0]).toBe('false');
    await act(() => hook.result.current[1]('true'));
    expect(hook.result.current[0]).toBe('true');
  });
});

describe('usePersistentObjectState', () => {
  // The first text is no JSON at all; the second parses, but to a number rather than an object.
  // Both end in a reset that stores the default.
  it.each(['{broken', '7'])('replaces the unreadable text %s by the default', async (stored) => {
    await AsyncStorage.setItem(key, stored);
    const hook = renderHook(() => usePersistentObjectState({ key, defaultValue: { unit: '4B' } }));
    await waitFor(() => expect(hook.result.current[0]).toEqual({ unit: '4B' }));
    expect(await AsyncStorage.getItem(key)).toBe('{"unit":"4B"}');
  });

  it('stores an object as JSON', async () => {
    const hook = renderHook(() => usePersistentObjectState<{ a: number }>({ key }));
    await loaded(hook);
    await act(() => hook.result.current[1]({ a: 1 }));
    expect(hook.result.current[0]).toEqual({ a: 1 });
    expect(await AsyncStorage.getItem(key)).toBe('{"a":1}');
  });
});

describe('sign-out', () => {
  // Composed from a prefix and an id, so it equals no single listed key. The wipe removes exact
  // keys and passes it by.
  const accountKey = `${PersistKey.MULTIBILL_AUTOPAY_BA_PREFIX}ba-1`;
  const gone = [PersistKey.REPAYMENT_DATE, PersistKey.CATEGORY_TYPE_OVERRIDE];
  const kept = [PersistKey.APP_INSTALLATION_ID, PersistKey.BASE_API_URL, accountKey];

  beforeEach(async () => {
    for (const name of [...gone, ...kept]) {
      // Written as session values, yet the wipe, which names no storage type, still finds them:
      // both types lead to the same storage.
      await persistentStorage.setItem(name, 'x', PersistStorageType.SESSION);
    }
  });

  it('removes all but the kept keys', async () => {
    const { result } = renderHook(() => useDoEmptyPersistentState());
    await result.current.onUserChanged({ user: null });
    // Sorted on both sides, so the order in which storage lists its keys does not matter.
    expect([...(await AsyncStorage.getAllKeys())].sort()).toEqual([...kept].sort());
  });

  it('removes nothing when somebody signs in, and never fails', async () => {
    const { result } = renderHook(() => useDoEmptyPersistentState());
    await result.current.onUserChanged({ user: { id: 'u' } });
    // The two removable keys plus the three kept ones.
    expect(await AsyncStorage.getAllKeys()).toHaveLength(5);

    // A failed removal is logged inside the handler, so the caller still gets a resolved promise.
    jest.spyOn(persistentStorage, 'removeItem').mockRejectedValue(new Error('no disk'));
    await expect(result.current.onUserChanged({ user: null })).resolves.toBeUndefined();
  });
});
