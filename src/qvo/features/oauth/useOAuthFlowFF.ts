/*
 * Pairs the OAuth flag's value with whether it is known, so callers can tell "off" from "not
 * loaded yet"; without a lookup function it counts as known.
 */
import { useMemo } from 'react';

import { LaunchDarklyFeatureFlag, useExperimentation, useFeatureFlag } from '@qvo/experimentation';

/** False until the flags have loaded. */
export function useOAuthFlowFF() {
  const { isFeatureFlagKnown } = useExperimentation();
  return {
    isOAuthFlowEnabled: useFeatureFlag(LaunchDarklyFeatureFlag.OAuthFlowEnabled),
    isFlagKnown: useMemo(
      () => isFeatureFlagKnown?.(LaunchDarklyFeatureFlag.OAuthFlowEnabled) ?? true,
      [isFeatureFlagKnown],
    ),
  };
}
