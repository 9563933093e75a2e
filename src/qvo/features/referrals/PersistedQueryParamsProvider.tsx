import {
  createContext,
  useCallback,
  useContext,
  useEffect,
  useEffectEvent,
  useMemo,
  useState,
  type ReactNode,
} from 'react';

import { PersistKey } from '@qvo/utils/storage/persistKeys';
import { usePersistentObjectState } from '@qvo/utils/storage/usePersistentState';

import { readReferralParams, type ReferralInformation } from './referralParams';

interface PersistedQueryParams {
  /** Nothing while it loads. */
  referralInformation: ReferralInformation | undefined;
  /** Keeps what the parameters of a link say about a referral, over what earlier links said. */
  setReferralParams: (params?: URLSearchParams) => void;
}

const PersistedQueryParamsContext = createContext<PersistedQueryParams | undefined>(undefined);

export function usePersistedQueryParamsContext(): PersistedQueryParams {
  const value = useContext(PersistedQueryParamsContext);
  if (!value) {
    throw new Error(
      'Persisted query params hook must be used within a PersistedQueryParamsProvider',
    );
  }
  return value;
}

/** Remembers who recommended the app, from the first link until the sign-up is done. */
export function PersistedQueryParamsProvider({ children }: { children: ReactNode }) {
  const [referralInformation, store, , isLoading] = usePersistentObjectState<ReferralInformation>({
    key: PersistKey.REFERRAL_INFORMATION,
    defaultValue: {},
  });
  // The link that starts the app comes before the stored record, which must not be lost for it.
  const [received, setReceived] = useState<ReferralInformation>();

  const storeReceived = useEffectEvent(() => store({ ...referralInformation, ...received }));
  useEffect(() => {
    if (received && !isLoading) void storeReceived();
  }, [received, isLoading]);

  const setReferralParams = useCallback((params?: URLSearchParams) => {
    const information = params && readReferralParams(params);
    if (information) setReceived((before) => ({ ...before, ...information }));
  }, []);

  const value = useMemo(
    () => ({ referralInformation, setReferralParams }),
    [referralInformation, setReferralParams],
  );
  return (
    <PersistedQueryParamsContext.Provider value={value}>
      {children}
    </PersistedQueryParamsContext.Provider>
  );
}
