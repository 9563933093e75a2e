import { useEffect } from 'react';

import { useAuthentication } from '@qvo/providers/authentication/AuthenticationContext';
import { NotificationPermissionModal } from '@qvo/features/messaging/NotificationPermissionModal';
import { useIsPartnerFrame } from '@qvo/shell/loading/useIsPartnerFrame';
import { createAuthenticatedStore } from '@qvo/stores/createAuthenticatedStore';
import { getLogger } from '@qvo/utils/logger';

import { runLoginPriorityHandlers } from './runLoginPriorityHandlers';
import { useLoginPriorityHandlers } from './useLoginPriorityHandlers';

const logger = getLogger('LoginPriorityProvider');

/** Entering another product's home mounts all screens anew, and its prompts would cover their page. */
const useHasRunStore = createAuthenticatedStore<{ hasRun: boolean }>()(() => ({ hasRun: false }));

/** Runs the prompts that come first after a sign-in, once. */
export default function LoginPriorityProvider() {
  const { user } = useAuthentication();
  // The prompts would interrupt a payment in the partner's page.
  const isPartnerFrame = useIsPartnerFrame();
  return user && !isPartnerFrame ? <LoginPriorityHandlers /> : null;
}

/** A separate component, so a signed-out start does not load these hooks. */
function LoginPriorityHandlers() {
  const {
    handlers,
    isReadyToEvaluateHandlers,
    notificationModalRef,
    handleNotificationModalClose,
  } = useLoginPriorityHandlers();

  useEffect(() => {
    if (!isReadyToEvaluateHandlers || useHasRunStore.getState().hasRun) return;
    useHasRunStore.setState({ hasRun: true });
    runLoginPriorityHandlers(handlers).catch((error) =>
      logger.error('Error executing login priority handlers', undefined, error),
    );
  }, [handlers, isReadyToEvaluateHandlers]);

  return (
    <NotificationPermissionModal
      modalRef={notificationModalRef}
      onRequestPermission={() => handleNotificationModalClose(true)}
      onDismiss={() => handleNotificationModalClose(false)}
    />
  );
}
