import { LaunchDarklyFeatureFlag, useFeatureFlag } from '@qvo/experimentation';

/** Whether other apps may ask for access. Reads off until the flag service has answered. */
export const useOAuthFlowFF = () => ({
  isOAuthFlowEnabled: useFeatureFlag(LaunchDarklyFeatureFlag.OAuthFlowEnabled),
});
