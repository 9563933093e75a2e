/*
 * Initializes Iterable once a user is signed in, the first screen is shown and the flag is on,
 * then mirrors the customer's email into it. Signing out clears the address but does not undo the
 * initialization, so the next user just gets a new `setEmail`.
 */
import { useEffect, useRef, useState } from 'react';

import { buildConfig } from '@qvo/config/buildConfig';
import { AmplitudeFeatureFlag, useExperimentation } from '@qvo/experimentation';
import type { IterableOptions } from '@qvo/services/iterable/contract';
import { iterable } from '@qvo/services/iterable/iterable';
import { useFirstScreenStore } from '@qvo/stores/useFirstScreenStore';
import { redactLink } from '@qvo/utils/links/redactLink';
import { getLogger } from '@qvo/utils/logger';

import { useSignedInCustomer } from './useSignedInCustomer';

const logger = getLogger('useIterable');

const INFO_LOG_LEVEL = 2;

const options: IterableOptions = {
  autoPushRegistration: true,
  checkForDeferredDeeplink: false,
  logLevel: INFO_LOG_LEVEL,
  // The URL is redacted as part of the whole line, since the context may repeat it. Returning true
  // tells the SDK that the app has handled the link, so the SDK does not open it.
  urlHandler: (url, context) => {
    const line = `IterableConfig.urlHandler fired; url=${url} and context=${JSON.stringify(context)}`;
    logger.info(redactLink(line));
    return true;
  },
};

/** Starts Iterable for a signed-in user and keeps its email address current. */
export function useIterable() {
  const experimentation = useExperimentation();
  const { isSignedIn, customer, onUserChanged } = useSignedInCustomer();
  const { isShown: isFirstScreenShown } = useFirstScreenStore();
  const [isInitialized, setIsInitialized] = useState(false);
  const hasStarted = useRef(false);

  useEffect(() => {
    if (!isFirstScreenShown || !isSignedIn || hasStarted.current) return;
    if (!experimentation.isFeatureFlagEnabled(AmplitudeFeatureFlag.EnableIterable)) return;
    // Set before the promise settles, so a rerun of the effect meanwhile cannot start a second
    // initialization. A failure resets it, and the next change of a dependency tries again.
    hasStarted.current = true;
    iterable.initialize(buildConfig.ITERABLE?.nativeApiKey ?? '', options).then(
      () => setIsInitialized(true),
      (error) => {
        hasStarted.current = false;
        logger.error('error initializing Iterable SDK', undefined, error);
      },
    );
  }, [isFirstScreenShown, isSignedIn, experimentation]);

  const email = customer?.email;
  useEffect(() => {
    if (!isInitialized) return;
    // Signed in without an email, as while the customer loads, matches neither branch and leaves
    // the address unchanged.
    if (!isSignedIn) iterable.setEmail(null);
    else if (email) iterable.setEmail(email);
  }, [isInitialized, isSignedIn, email]);

  return { onUserChanged };
}
