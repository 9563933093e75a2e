/*
 * Renders nothing and watches the forced navigation flow. Once that is a flow other than AUTH or
 * OAUTH, the effect calls the provider's clearParams, which empties the store and resets the
 * redirect state.
 */
import { useEffect } from 'react';

import { useForcedNavigationFlow } from '@qvo/navigation/ForcedNavigationFlowProvider';
import { NavigationFlow } from '@qvo/navigation/types';
import { getLogger } from '@qvo/utils/logger';

import { useOAuthParams } from './OAuthParamsProvider';
import { useOAuthFlowParamsStore } from './useOAuthFlowParamsStore';

const logger = getLogger('OAuthFlowParamsNavigationCleanup');

/** Drops another app's access request once the user has left the OAuth flow. */
export function OAuthFlowParamsNavigationCleanup() {
  const navigationFlow = useForcedNavigationFlow();
  const hasStoredOAuthParams = useOAuthFlowParamsStore((state) => Boolean(state.params));
  const { consentRedirectFlagLoaded, consentRedirectInitiated, clearParams } = useOAuthParams();

  useEffect(() => {
    // Until the flag has loaded, its false only means unknown, so nothing is decided yet. After a
    // clearing both values are false, which ends the effect here on its next run.
    if (!consentRedirectFlagLoaded || (!hasStoredOAuthParams && !consentRedirectInitiated)) return;
    // A missing flow counts as undecided, so the request is kept.
    if (
      !navigationFlow ||
      navigationFlow === NavigationFlow.AUTH ||
      navigationFlow === NavigationFlow.OAUTH
    ) {
      return;
    }
    logger.info('Clearing persisted OAuth flow params (navigation-based cleanup)', {
      navigationFlow,
      consentRedirectInitiated,
      hasStoredOAuthParams,
    });
    clearParams();
  }, [
    navigationFlow,
    hasStoredOAuthParams,
    consentRedirectInitiated,
    consentRedirectFlagLoaded,
    clearParams,
  ]);

  return null;
}
