/*
 * Holds the partner referral and its code in a persisted zustand store. Components take just a
 * setter through the hooks, while code outside React reads the persisted values through the two
 * getters.
 */
import { create } from 'zustand';

import {
  createPersistedStore,
  getPersistedValue,
  type PersistedState,
} from '@qvo/stores/createPersistedStore';
import { PersistKey } from '@qvo/utils/storage/persistKeys';

/**
 * Both values start as undefined, which means never set; an empty string is a value that was set.
 */
interface PartnerReferralStore extends PersistedState {
  partnerReferral?: string;
  partnerReferralCode?: string;
  setPartnerReferral: (partnerReferral: string) => void;
  setPartnerReferralCode: (partnerReferralCode: string) => void;
  clear: () => void;
}

export const usePartnerReferralStore = create<PartnerReferralStore>()(
  createPersistedStore(PersistKey.PARTNER_REFERRAL, (set) => ({
    partnerReferral: undefined,
    partnerReferralCode: undefined,
    // Zustand merges the partial state, so setting one value leaves the other in place.
    setPartnerReferral: (partnerReferral) => set({ partnerReferral }),
    setPartnerReferralCode: (partnerReferralCode) => set({ partnerReferralCode }),
    clear: () => set({ partnerReferral: undefined, partnerReferralCode: undefined }),
  })),
);

/**
 * Selects the setter alone, so a component using this hook does not render again when a referral
 * value changes.
 */
export const usePartnerReferralPersistentStateSetter = () =>
  usePartnerReferralStore((state) => state.setPartnerReferral);
export const usePartnerReferralCodePersistentStateSetter = () =>
  usePartnerReferralStore((state) => state.setPartnerReferralCode);

/**
 * Goes through the persisted-store helper with the same key the store was created with; the two
 * must stay equal.
 */
function read<T>(select: (state: PartnerReferralStore) => T) {
  return getPersistedValue(usePartnerReferralStore, PersistKey.PARTNER_REFERRAL, select);
}

export const getPartnerReferral = () => read((state) => state.partnerReferral);
export const getPartnerReferralCode = () => read((state) => state.partnerReferralCode);
