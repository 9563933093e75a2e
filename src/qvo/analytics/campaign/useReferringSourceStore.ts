/*
 * Keeps the biller and the source that brought the user here, in a persisted store that is emptied
 * when the user signs out. Components use the hook, and other code awaits the two getters, which
 * read the persisted value.
 */
import { createAuthenticatedStore } from '@qvo/stores/createAuthenticatedStore';
import {
  createPersistedStore,
  getPersistedValue,
  type PersistedState,
} from '@qvo/stores/createPersistedStore';
import { PersistKey } from '@qvo/utils/storage/persistKeys';

interface ReferringSourceState extends PersistedState {
  /** The biller that sent the user to the app. */
  billerName?: string;
  utmSource?: string;
  setBillerName: (billerName: string) => void;
  /**
   * Unlike the biller's name, the source can be unset alone by passing undefined.
   */
  setUtmSource: (utmSource: string | undefined) => void;
  clear: () => void;
}

export const useReferringSourceStore = createAuthenticatedStore<ReferringSourceState>()(
  createPersistedStore(PersistKey.BILLER_NAME, (set) => ({
    billerName: undefined,
    utmSource: undefined,
    setBillerName: (billerName) => set({ billerName }),
    setUtmSource: (utmSource) => set({ utmSource }),
    clear: () => set({ billerName: undefined, utmSource: undefined }),
  })),
);

/**
 * Both members are stored under the one key BILLER_NAME, so this key must stay the same as the
 * store's.
 */
const getStored = (member: 'billerName' | 'utmSource') =>
  getPersistedValue(useReferringSourceStore, PersistKey.BILLER_NAME, (state) => state[member]);

export const getBillerName = () => getStored('billerName');
export const getUtmSource = () => getStored('utmSource');
