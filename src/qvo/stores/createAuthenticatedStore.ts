import { create, type StateCreator, type StoreApi, type UseBoundStore } from 'zustand';

import { isPersistedState } from './createPersistedStore';

export const authenticatedStores = new Set<StoreApi<unknown>>();

/**
 * Makes a store that returns to its initial state when the user signs out. Used like the store
 * library's own operation: `createAuthenticatedStore<State>()((set) => ({ … }))`.
 */
export function createAuthenticatedStore<T>() {
  return (initializer: StateCreator<T>): UseBoundStore<StoreApi<T>> => {
    const store = create<T>()(initializer);
    authenticatedStores.add(store);
    return store;
  };
}

export function resetAuthenticatedStores(): void {
  for (const store of authenticatedStores) {
    const initial = store.getInitialState();
    // Nothing is left to load, so nothing should wait for it.
    store.setState(isPersistedState(initial) ? { ...initial, hasHydrated: true } : initial, true);
  }
}

export function onUserChanged({ user }: { user?: unknown }): void {
  if (!user) resetAuthenticatedStores();
}
