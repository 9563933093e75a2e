import { createContext, useContext, useEffect, type ReactNode } from 'react';

import { useEmbedStore, type EmbedFlowType } from './useEmbedStore';

export interface EmbedContextValue {
  isEmbed: boolean;
  clientId: string;
  token: string;
  origin: string;
  flowType?: EmbedFlowType;
  bpMonth: string;
  setBPMonth: (month: string) => void;
}

export const NoopEmbedContext: EmbedContextValue = {
  isEmbed: false,
  clientId: '',
  token: '',
  origin: '',
  flowType: undefined,
  bpMonth: '',
  setBPMonth: () => undefined,
};

const EmbedContext = createContext(NoopEmbedContext);

export const useEmbed = () => useContext(EmbedContext);

/** The phone app never runs inside a partner's page, so what an earlier run stored is dropped. */
export function EmbedProvider({ children }: { children: ReactNode }) {
  const clear = useEmbedStore((state) => state.clear);
  // Runs again after hydration, which would otherwise bring the stored record back.
  const hasHydrated = useEmbedStore((state) => state.hasHydrated);
  useEffect(() => clear(), [clear, hasHydrated]);
  return <EmbedContext.Provider value={NoopEmbedContext}>{children}</EmbedContext.Provider>;
}
