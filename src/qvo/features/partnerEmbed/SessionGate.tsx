import { Fragment, type ComponentType, type ReactNode } from 'react';

import { useSessionManagement } from '@qvo/providers/authentication/useSessionManagement';

import { GenericErrorPage } from './GenericErrorPage';
import { LoadingView } from './kit/LoadingView';
import { usePartnerEmbedMessaging } from './usePartnerEmbedMessaging';

interface Props {
  children: ReactNode;
  /** Wraps the loading and error views, but not the children. */
  Frame?: ComponentType<{ children: ReactNode }>;
}

/** Holds its children back until the host has signed the user in and the session is ready. */
export function SessionGate({ children, Frame = Fragment }: Props) {
  const { isSessionReady, isSessionError } = useSessionManagement();
  const { isInitialized, isError } = usePartnerEmbedMessaging();

  if (isError || isSessionError)
    return (
      <Frame>
        <GenericErrorPage />
      </Frame>
    );
  if (isInitialized && isSessionReady) return children;
  return (
    <Frame>
      <LoadingView contentNamespace="partnerLoading" />
    </Frame>
  );
}
