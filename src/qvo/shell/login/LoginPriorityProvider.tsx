import { useEffect, useRef } from 'react';

import { useAuthentication } from '@qvo/providers/authentication/AuthenticationContext';
import { NotificationPermissionModal } from '@qvo/shell/upcoming/messaging';
import { getLogger } from '@qvo/utils/logger';

import { runLoginPriorityHandlers } from './runLoginPriorityHandlers';
import { useLoginPriorityHandlers } from './useLoginPriorityHandlers';

const logger = getLogger('LoginPriorityProvider');

/** Does once what comes before anything else when a customer enters the app. */
export default function LoginPriorityProvider() {
  const { user } = useAuthentication();
  return user ? <CustomerEntrance /> : null;
}

/** Asks and prepares a lot that the first page of a stranger need not wait for. */
function CustomerEntrance() {
  const {
    handlers,
    isReadyToEvaluateHandlers,
    notificationModalRef,
    handleNotificationModalClose,
  } = useLoginPriorityHandlers();
  const hasRun = useRef(false);

  useEffect(() => {
    if (!isReadyToEvaluateHandlers || hasRun.current) return;
    hasRun.current = true;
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
