import { useMemo } from 'react';

import { LaunchDarklyFeatureFlag, useExperimentation, useFeatureFlag } from '@qvo/experimentation';

/** Whether other apps may ask for access. Reads off until the flag service has answered. */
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
