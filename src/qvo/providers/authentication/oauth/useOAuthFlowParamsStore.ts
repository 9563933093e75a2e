import { createAuthenticatedStore } from '@qvo/stores/createAuthenticatedStore';
import { createPersistedStore, type PersistedState } from '@qvo/stores/createPersistedStore';
import { clearOAuthConsentRedirectFlagPersist } from '@qvo/utils/oauth/oauth-consent-redirect-flag';
import { PersistKey } from '@qvo/utils/storage/persistKeys';

/** Another app's request for access to the account, after the server has accepted it. */
export interface OAuthParams {
  clientId: string;
  redirectUri: string;
  /** The scopes, separated by single spaces. */
  scope: string;
  /** Returned to the other app unchanged. */
  state: string;
}

interface OAuthFlowParamsState extends PersistedState {
  params: OAuthParams | null;
  setAt: number | null;
  setFlowParams: (params: OAuthParams) => void;
  clearFlowParams: () => void;
}

export const OAUTH_FLOW_PARAMS_TTL_MS = 10 * 60_000;

const forgetRedirect = () => void clearOAuthConsentRedirectFlagPersist().catch(() => {});

export const useOAuthFlowParamsStore = createAuthenticatedStore<OAuthFlowParamsState>()(
  createPersistedStore(PersistKey.OAUTH_FLOW_PARAMS, (set) => ({
    params: null,
    setAt: null,
    setFlowParams: (params) => {
      forgetRedirect();
      set({ params, setAt: Date.now() });
    },
    clearFlowParams: () => {
      forgetRedirect();
      set({ params: null, setAt: null });
    },
  })),
);
