import { createContext, useContext, useEffect, type ReactNode } from 'react';

import { usePartnerReferralStore } from './usePartnerReferralStore';

export const NoopPartnerContext = { partnerReferral: '', partnerReferralCode: '' };

const PartnerContext = createContext(NoopPartnerContext);

export const usePartner = () => useContext(PartnerContext);

/** The phone app takes no partner referral, so what an earlier run stored is emptied. */
export function PartnerProvider({ children }: { children: ReactNode }) {
  useEffect(() => {
    const store = usePartnerReferralStore.getState();
    if (store.partnerReferral !== '') store.setPartnerReferral('');
    if (store.partnerReferralCode !== '') store.setPartnerReferralCode('');
  }, []);
  return <PartnerContext.Provider value={NoopPartnerContext}>{children}</PartnerContext.Provider>;
}
