/*
 * Keeps React state in step with text in persistent storage, and wipes that storage on sign-out.
 * The text hook loads on mount and whenever its inputs change, and writes through on each set; the
 * object hook layers JSON on top of it. Loads and sets share one counter, so a slow read cannot
 * replace a newer value. The wipe works on storage alone and leaves the state of mounted hooks as
 * it is.
 */
import { useCallback, useEffect, useMemo, useRef, useState } from 'react';

import { getLogger } from '@qvo/utils/logger';

import {
  PersistKey,
  PersistKeysExcludedFromRemoval,
  USER_NEEDS_TO_VERIFY_EMAIL_TIMESTAMP,
  USER_NEEDS_TO_VERIFY_PHONE_TIMESTAMP,
  PersistStorageType,
} from './persistKeys';
import { persistentStorage } from './persistentStorage';

export { PersistKey };

const stateLogger = getLogger('usePersistentState');
const objectStateLogger = getLogger('usePersistentObjectState');
const wipeLogger = getLogger('useDoEmptyPersistentState');

interface PersistentStateOptions {
  key: string;
  /** A value known at mount, which overwrites the stored one. */
  initialValue?: string;
  /** Taken and stored when nothing is stored yet. */
  defaultValue?: string;
  storageType?: PersistStorageType;
}

/**
 * Setting does not reject when storage fails, but resetting does if the removal fails, so callers
 * of the reset must handle that.
 */
type PersistentState = [
  value: string | undefined,
  setValue: (value: string) => Promise<void>,
  resetValue: () => Promise<void>,
  isLoading: boolean,
];

export function usePersistentState({
  key,
  initialValue,
  defaultValue,
  storageType = PersistStorageType.LOCAL,
}: PersistentStateOptions): PersistentState {
  const [value, setValue] = useState(initialValue);
  // An empty initial value counts as loaded here, although the load below still reads storage for
  // it.
  const [isLoading, setIsLoading] = useState(initialValue === undefined);
  // Counts loads and sets, so an outdated load is ignored.
  const turn = useRef(0);

  // Logs a failure instead of throwing, so the state carries on without storage.
  const write = useCallback(
    async (text: string) => {
      try {
        await persistentStorage.setItem(key, text, storageType);
      } catch (error) {
        stateLogger.warn(`Error persisting value for key ${key}: ${error}`);
      }
    },
    [key, storageType],
  );

  const load = useCallback(async () => {
    const thisTurn = ++turn.current;
    // Tests for truth, not undefined: an empty text falls through to the read.
    if (initialValue) {
      await write(initialValue);
      return;
    }
    // Stays null when the read fails, which is then treated like nothing stored.
    let stored: string | null = null;
    try {
      stored = await persistentStorage.getItem(key, storageType);
    } catch (error) {
      stateLogger.warn(`Error loading persisted value for key ${key}: ${error}`);
    }
    // A set or a newer load ran during the read. For example, this load took turn 1 and a set
    // raised it to 2, so the answer is dropped.
    if (thisTurn !== turn.current) return;
    // The ?? keeps a stored empty text, while || passes over an empty default.
    setValue(stored ?? (defaultValue || initialValue));
    setIsLoading(false);
    if (stored === null && defaultValue) await write(defaultValue);
  }, [key, initialValue, defaultValue, storageType, write]);

  // The load function changes with the key, the storage type and the two values, and each change
  // loads again.
  useEffect(() => {
    void load();
  }, [load]);

  const set = useCallback(
    async (text: string) => {
      // Must come before the write is awaited, so that a read still under way finds itself
      // outdated.
      turn.current++;
      setValue(text);
      setIsLoading(false);
      await write(text);
    },
    [write],
  );

  const reset = useCallback(async () => {
    const turnBefore = turn.current;
    await persistentStorage.removeItem(key, storageType);
    // A value set, or a load begun, during the removal takes precedence over the reset.
    if (turnBefore !== turn.current) return;
    // Needed because a load with an initial value writes it to storage but does not put it in
    // state.
    setValue(initialValue);
    await load();
  }, [key, initialValue, storageType, load]);

  return [value, set, reset, isLoading];
}

interface PersistentObjectStateOptions<T extends object> {
  key: string;
  initialValue?: T;
  defaultValue?: T;
}

type PersistentObjectState<T extends object> = [
  value: T | undefined,
  setValue: (value: T) => Promise<void>,
  resetValue: () => Promise<void>,
  isLoading: boolean,
];

export function usePersistentObjectState<T extends object>({
  key,
  initialValue,
  defaultValue,
}: PersistentObjectStateOptions<T>): PersistentObjectState<T> {
  // Serializing the objects makes equal contents equal text, so a caller may pass a new literal on
  // each render without starting a new load.
  const [text, setText, reset, isLoading] = usePersistentState({
    key,
    initialValue: initialValue && JSON.stringify(initialValue),
    defaultValue: defaultValue && JSON.stringify(defaultValue),
  });
  // Tied to the text, so the object keeps its identity between renders.
  const value = useMemo(() => (text ? parseObject<T>(text) : undefined), [text]);

  // Empty text gives no value either, but does not count as unreadable.
  const isUnreadable = Boolean(text) && value === undefined;
  useEffect(() => {
    if (!isUnreadable) return;
    objectStateLogger.warn(
      `error parsing value persisted JSON object for key ${key}; clearing value`,
    );
    // Nothing awaits this reset, so a failed removal has to be caught here.
    reset().catch((error) =>
      objectStateLogger.warn(`Error clearing value for key ${key}: ${error}`),
    );
  }, [isUnreadable, key, reset]);

  const set = useCallback((next: T) => setText(JSON.stringify(next)), [setText]);

  return [value, set, reset, isLoading];
}

function parseObject<T extends object>(text: string): T | undefined {
  try {
    const parsed = JSON.parse(text);
    // Rejects JSON such as 7 or null; arrays pass, being objects too.
    return typeof parsed === 'object' && parsed !== null ? parsed : undefined;
  } catch {
    return undefined;
  }
}

/** Clears the device storage on sign-out, except for the keys that are kept. */
async function onUserChanged({ user }: { user: unknown }): Promise<void> {
  // Only null means signed out; an undefined user leaves storage alone.
  if (user !== null) return;
  // These are exact names: a key made of a prefix and an id is not matched.
  const keys = [
    ...Object.values(PersistKey).filter((key) => !PersistKeysExcludedFromRemoval.has(key)),
    USER_NEEDS_TO_VERIFY_EMAIL_TIMESTAMP,
    USER_NEEDS_TO_VERIFY_PHONE_TIMESTAMP,
  ];
  try {
    // The first failure ends the wait, but the other removals have already been started.
    await Promise.all(keys.map((key) => persistentStorage.removeItem(key)));
    wipeLogger.info('detected a logged out user; cleared out all persistent state');
  } catch (error) {
    wipeLogger.warn(`error clearing out all persistent state: ${error}`);
  }
}

/**
 * One shared object, so its identity is stable across renders and components.
 */
const emptyPersistentState = { onUserChanged };

export function useDoEmptyPersistentState() {
  return emptyPersistentState;
}
