import { useState } from 'react';

import type { LinkHandler } from '@qvo/services/singular/contract';
import { singular } from '@qvo/services/singular/singular';
import { getLogger } from '@qvo/utils/logger';

import { markSingularReady } from '../singularReady';

const logger = getLogger('useSingularClient');

/** The service starts once, although the component that handles its links can remount. */
let handleLink: LinkHandler | undefined;

function registerLinkHandler(handler: LinkHandler): void {
  const isStarted = handleLink !== undefined;
  handleLink = handler;
  if (isStarted) return;
  singular.start((link) => handleLink?.(link));
  markSingularReady();
}

function createSingularClient() {
  let hasHandler = false;
  return {
    setDeeplinkHandler: (handler: LinkHandler) => {
      if (hasHandler) {
        logger.warn(
          'calling setDeeplinkHandler on the useSingularClient hook after the Singular SDK has been initialized has no effect as the deeplink handler has already been registered with the SDK',
        );
        return;
      }
      hasHandler = true;
      registerLinkHandler(handler);
    },
    onUserLogIn: singular.setCustomUserId,
    onUserLogOut: singular.unsetCustomUserId,
    logEvent: singular.event,
    logEventWithArgs: singular.eventWithArgs,
  };
}

/** One client per calling component; only the one with a link handler starts the service. */
export function useSingularClient() {
  const [client] = useState(createSingularClient);
  return client;
}
