import { useGlobalSearchParams, usePathname } from 'expo-router';
import {
  createContext,
  useCallback,
  useContext,
  useEffect,
  useMemo,
  useState,
  type ReactNode,
} from 'react';
import { AppState } from 'react-native';
import { useShallow } from 'zustand/shallow';

import { Screens } from '@qvo/navigation/types';
import { readOAuthConsentRedirectInitiatedPersist } from '@qvo/utils/oauth/oauth-consent-redirect-flag';

import {
  OAUTH_FLOW_PARAMS_TTL_MS,
  useOAuthFlowParamsStore,
  type OAuthParams,
} from './useOAuthFlowParamsStore';

interface OAuthParamsValue {
  /** Another app's pending request for access to the account. */
  params: OAuthParams | null;
  consentRedirectFlagLoaded: boolean;
  /** Whether the user has approved or denied the request and been sent back to the other app. */
  consentRedirectInitiated: boolean;
  setParams: (params: OAuthParams) => void;
  clearParams: () => void;
  /** Whether the link that is open makes such a request. */
  intentFromUrl: boolean;
}

const OAuthParamsContext = createContext<OAuthParamsValue | null>(null);

export function useOAuthParams(): OAuthParamsValue {
  const value = useContext(OAuthParamsContext);
  if (!value) throw new Error('useOAuthParams must be used within an OAuthParamsProvider');
  return value;
}

/** Keeps another app's access request while the user signs in, even across a restart. */
export function OAuthParamsProvider({ children }: { children: ReactNode }) {
  const intentFromUrl = useIsAuthorizeLink();
  const {
    params: stored,
    setAt,
    hasHydrated,
    setFlowParams,
    clearFlowParams,
  } = useOAuthFlowParamsStore(useShallow((state) => state));
  const { consentRedirectFlagLoaded, consentRedirectInitiated, forgetRedirect } =
    useConsentRedirect();

  const setParams = useCallback(
    (params: OAuthParams) => {
      setFlowParams(params);
      forgetRedirect();
    },
    [setFlowParams, forgetRedirect],
  );
  const clearParams = useCallback(() => {
    clearFlowParams();
    forgetRedirect();
  }, [clearFlowParams, forgetRedirect]);

  useEffect(() => {
    if (!stored) forgetRedirect();
  }, [stored, forgetRedirect]);

  useEffect(() => {
    if (!hasHydrated || !stored || setAt === null) return;
    const timer = setTimeout(clearParams, OAUTH_FLOW_PARAMS_TTL_MS - getAge(setAt) + 1);
    return () => clearTimeout(timer);
  }, [hasHydrated, stored, setAt, clearParams]);

  const isUsable =
    hasHydrated &&
    isComplete(stored) &&
    setAt !== null &&
    getAge(setAt) <= OAUTH_FLOW_PARAMS_TTL_MS &&
    consentRedirectFlagLoaded &&
    !consentRedirectInitiated;
  const params = isUsable ? stored : null;

  const value = useMemo(
    () => ({
      params,
      consentRedirectFlagLoaded,
      consentRedirectInitiated,
      setParams,
      clearParams,
      intentFromUrl,
    }),
    [
      params,
      consentRedirectFlagLoaded,
      consentRedirectInitiated,
      setParams,
      clearParams,
      intentFromUrl,
    ],
  );
  return <OAuthParamsContext value={value}>{children}</OAuthParamsContext>;
}

/** Tracks whether the user has left for the other app, which takes effect once they are back. */
function useConsentRedirect() {
  const [consentRedirectFlagLoaded, setIsLoaded] = useState(false);
  const [consentRedirectInitiated, setIsInitiated] = useState(false);

  useEffect(() => {
    const load = async () => {
      setIsInitiated(await readOAuthConsentRedirectInitiatedPersist().catch(() => false));
      setIsLoaded(true);
    };
    void load();
    const subscription = AppState.addEventListener('change', (state) => {
      if (state === 'active') void load();
    });
    return () => subscription.remove();
  }, []);

  const forgetRedirect = useCallback(() => setIsInitiated(false), []);
  return { consentRedirectFlagLoaded, consentRedirectInitiated, forgetRedirect };
}

function useIsAuthorizeLink(): boolean {
  const isAuthorizePath = usePathname() === Screens.OAUTH_AUTHORIZE;
  return hasOAuthAuthorizeParams(useGlobalSearchParams()) && isAuthorizePath;
}

/** A repeated param arrives as a list and is treated as missing. */
const hasOAuthAuthorizeParams = (params: Record<string, unknown>) =>
  [params.client_id, params.redirect_uri, params.scope, params.state].every(isText);

/** The device may hold a record of any shape. */
const isComplete = (params: OAuthParams | null) =>
  params !== null &&
  [params.clientId, params.redirectUri, params.scope, params.state].every(isText);

const isText = (value: unknown) => typeof value === 'string' && value !== '';

const getAge = (setAt: number) => Date.now() - setAt;
