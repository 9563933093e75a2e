/*
 * Keeps the embedding client, its token and the flow type in one persisted record. Components
 * subscribe through the hook, while the getters read the same record through getPersistedValue
 * without subscribing.
 */
import { create } from 'zustand';

import {
  createPersistedStore,
  getPersistedValue,
  type PersistedState,
} from '@qvo/stores/createPersistedStore';
import { PersistKey } from '@qvo/utils/storage/persistKeys';

/**
 * The object and the type share a name, so one import serves both as value and as type.
 */
export const EmbedFlowType = { RENT: 'RENT', BILLS: 'BILLS' } as const;
export type EmbedFlowType = (typeof EmbedFlowType)[keyof typeof EmbedFlowType];

interface EmbedStore extends PersistedState {
  embedClient: string;
  embedToken: string;
  embedFlowType?: EmbedFlowType;
  setEmbedClient: (embedClient: string) => void;
  setEmbedToken: (embedToken: string) => void;
  setEmbedFlowType: (embedFlowType: EmbedFlowType) => void;
  clear: () => void;
}

/**
 * Names embedFlowType although it is undefined: set merges, so clear would keep the old flow type
 * if the key were left out.
 */
const nothing = { embedClient: '', embedToken: '', embedFlowType: undefined };

export const useEmbedStore = create<EmbedStore>()(
  createPersistedStore(PersistKey.EMBED_CLIENT, (set) => ({
    ...nothing,
    setEmbedClient: (embedClient) => set({ embedClient }),
    setEmbedToken: (embedToken) => set({ embedToken }),
    setEmbedFlowType: (embedFlowType) => set({ embedFlowType }),
    clear: () => set(nothing),
  })),
);

function read<T>(select: (state: EmbedStore) => T) {
  return getPersistedValue(useEmbedStore, PersistKey.EMBED_CLIENT, select);
}

export const getEmbedClient = () => read((state) => state.embedClient);
export const getEmbedToken = () => read((state) => state.embedToken);
export const getEmbedFlowType = () => read((state) => state.embedFlowType);
