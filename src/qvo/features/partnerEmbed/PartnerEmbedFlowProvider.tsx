/*
 * Shares the current partner journey, and the means to change it, through a context. The provider
 * holds the value in its own state, so the choice lasts as long as the provider stays mounted and
 * begins again at Onboarding.
 */
import { createContext, useContext, useMemo, useState, type ReactNode } from 'react';

export const PartnerEmbedFlowType = {
  Onboarding: 'Onboarding',
  Relink: 'Relink',
  Payment: 'Payment',
} as const;
/**
 * Shares its name with the constant above, so one import serves as both the value and the union of
 * its strings.
 */
export type PartnerEmbedFlowType = (typeof PartnerEmbedFlowType)[keyof typeof PartnerEmbedFlowType];

interface PartnerEmbedFlow {
  type: PartnerEmbedFlowType;
  setType: (type: PartnerEmbedFlowType) => void;
}

const PartnerEmbedFlowContext = createContext<PartnerEmbedFlow | undefined>(undefined);

/** Which partner journey the user is on. Undefined outside a provider. */
export const usePartnerEmbedFlow = () => useContext(PartnerEmbedFlowContext);

export function PartnerEmbedFlowProvider({ children }: { children: ReactNode }) {
  const [type, setType] = useState<PartnerEmbedFlowType>(PartnerEmbedFlowType.Onboarding);
  // Keeps the context object the same until the type changes, so a render of the parent alone does
  // not update consumers.
  const value = useMemo(() => ({ type, setType }), [type]);
  return (
    <PartnerEmbedFlowContext.Provider value={value}>{children}</PartnerEmbedFlowContext.Provider>
  );
}
