import {
  createContext,
  useCallback,
  useContext,
  useEffect,
  useEffectEvent,
  useMemo,
  useRef,
  useState,
  type ReactNode,
} from 'react';

import { setDeeplinkCampaignParameters } from '@qvo/navigation/deeplinkCampaignParameters';
import { useAuthentication } from '@qvo/providers/authentication/AuthenticationContext';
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

/** Runs when a signed-in user is gone, and not merely because nobody has signed in yet. */
function useUserLeft(onLeft: () => void) {
  const userId = useAuthentication().user?.id;
  const previousUserId = useRef(userId);
  const handleLeft = useEffectEvent(onLeft);
  useEffect(() => {
    if (previousUserId.current && previousUserId.current !== userId) handleLeft();
    previousUserId.current = userId;
  }, [userId]);
}

/** Remembers who recommended the app, from the first link until the sign-up is done. */
export function PersistedQueryParamsProvider({ children }: { children: ReactNode }) {
  const [referralInformation, store, , isLoading] = usePersistentObjectState<ReferralInformation>({
    key: PersistKey.REFERRAL_INFORMATION,
    defaultValue: {},
  });
  // A launch link arrives before the stored record has loaded, so it waits here to be merged.
  const [received, setReceived] = useState<ReferralInformation>();

  const storeReceived = useEffectEvent(() => store({ ...referralInformation, ...received }));
  useEffect(() => {
    if (received && !isLoading) void storeReceived();
  }, [received, isLoading]);

  // The next person to sign up on this device was not referred by the last one's friend.
  useUserLeft(() => {
    setReceived(undefined);
    void store({});
    setDeeplinkCampaignParameters([]);
  });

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
