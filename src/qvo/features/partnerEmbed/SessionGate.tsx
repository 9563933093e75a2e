import type { ReactNode } from 'react';

import { useSessionManagement } from '@qvo/providers/authentication/useSessionManagement';

import { GenericErrorPage } from './GenericErrorPage';
import { LoadingView } from './kit/LoadingView';
import { usePartnerEmbedMessaging } from './usePartnerEmbedMessaging';

/** Holds its children back until the host has signed the user in and the session is ready. */
export function SessionGate({ children }: { children: ReactNode }) {
  const { isSessionReady, isSessionError } = useSessionManagement();
  const { isInitialized, isError } = usePartnerEmbedMessaging();

  if (isError || isSessionError) return <GenericErrorPage />;
  if (isInitialized && isSessionReady) return children;
  return <LoadingView contentNamespace="partnerLoading" />;
}
