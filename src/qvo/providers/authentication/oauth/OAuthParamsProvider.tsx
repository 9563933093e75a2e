import { createContext, useContext, type ReactNode } from 'react';

export interface OAuthParams {
  clientId: string;
  redirectUri: string;
  scope: string;
  state: string;
}

interface OAuthParamsValue {
  /** The request of another app for access to the account that the user is answering. */
  params: OAuthParams | null;
  /** Whether the link that is open makes such a request. */
  intentFromUrl: boolean;
}

const noRequest: OAuthParamsValue = { params: null, intentFromUrl: false };

const OAuthParamsContext = createContext(noRequest);

export const useOAuthParams = () => useContext(OAuthParamsContext);

export function OAuthParamsProvider({ children }: { children: ReactNode }) {
  return <OAuthParamsContext value={noRequest}>{children}</OAuthParamsContext>;
}
