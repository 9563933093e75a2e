import { IS_PRODUCTION } from '@qvo/config/environment';
import { supportPhoneNumbers } from '@qvo/config/settings';
import { LaunchDarklyFeatureFlag, useFeatureFlag } from '@qvo/experimentation';

/** The support line, or null while calling is turned off. */
export function useHelpPhoneNumber() {
  const isEnabled = useFeatureFlag(LaunchDarklyFeatureFlag.CallUsEnabled);
  const phoneNumber = supportPhoneNumbers[IS_PRODUCTION ? 'production' : 'other'];
  return { phoneNumber: isEnabled ? phoneNumber : null };
}
