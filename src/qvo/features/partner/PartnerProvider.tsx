/*
 * Gives the tree a constant, empty partner referral and resets the persisted one on mount.
 * Consumers read the context, not the store, so a stored code never reaches them through
 * usePartner.
 */
import { createContext, useContext, useEffect, type ReactNode } from 'react';

import {
  usePartnerReferralCodePersistentStateSetter,
  usePartnerReferralPersistentStateSetter,
  usePartnerReferralStore,
} from './usePartnerReferralStore';

/**
 * Serves as both the default and the provided value, so usePartner returns the same object inside
 * and outside the provider.
 */
export const NoopPartnerContext = { partnerReferral: '', partnerReferralCode: '' };

const PartnerContext = createContext(NoopPartnerContext);

export const usePartner = () => useContext(PartnerContext);

/** The phone app takes no partner referral, so what an earlier run stored is emptied. */
export function PartnerProvider({ children }: { children: ReactNode }) {
  const setReferral = usePartnerReferralPersistentStateSetter();
  const setCode = usePartnerReferralCodePersistentStateSetter();

  useEffect(() => {
    const { partnerReferral, partnerReferralCode } = usePartnerReferralStore.getState();
    // The store is read once through getState, without subscribing. A value that was never set is
    // undefined, which also differs from the empty string, so it is written as well; one that is
    // already empty causes no write.
    if (partnerReferral !== '') setReferral('');
    if (partnerReferralCode !== '') setCode('');
  }, [setReferral, setCode]);
  return <PartnerContext.Provider value={NoopPartnerContext}>{children}</PartnerContext.Provider>;
}
