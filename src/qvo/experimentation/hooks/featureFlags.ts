/*
 * Wraps single feature flags in hooks that each return one named field, so a screen needs no flag
 * key. Five ask the experimentation context with an Amplitude key; the last goes through
 * useFeatureFlag with a LaunchDarkly key.
 */
import { IS_PRODUCTION } from '@qvo/config/environment';

import { useFeatureFlag } from '../consumerHooks';
import { useExperimentation } from '../ExperimentationContext';
import { AmplitudeFeatureFlag, LaunchDarklyFeatureFlag } from '../featureFlags';

export function useWebInAppExperience() {
  const { isFeatureFlagEnabled } = useExperimentation();
  // In production the && stops at false and the flag is not looked up; elsewhere the flag decides.
  return {
    isEnabled: !IS_PRODUCTION && isFeatureFlagEnabled(AmplitudeFeatureFlag.WebInAppExperience),
  };
}

export function usePricingConsumerGA() {
  const { isFeatureFlagEnabled } = useExperimentation();
  return {
    isPricingConsumerGAEnabled: isFeatureFlagEnabled(AmplitudeFeatureFlag.PricingConsumerGARent),
  };
}

export function useMakePaymentMMFExperiment() {
  const { isFeatureFlagEnabled } = useExperimentation();
  return {
    isMakePaymentMMFEnabled: isFeatureFlagEnabled(AmplitudeFeatureFlag.AugustMakePaymentMMF),
  };
}

export function useTransactionLimitIncreaseFF() {
  const { isFeatureFlagEnabled } = useExperimentation();
  return {
    isTransactionLimitIncreaseEnabled: isFeatureFlagEnabled(
      AmplitudeFeatureFlag.TransactionLimitIncreaseMidSept,
    ),
  };
}

export function useHowDidYouHearAboutUs() {
  const { isFeatureFlagEnabled } = useExperimentation();
  return {
    isHDYHAUEmbedEnabled: isFeatureFlagEnabled(AmplitudeFeatureFlag.HowDidYouHearAboutUsEmbed),
  };
}

/**
 * useFeatureFlag is itself a hook, so it must run on every render; a condition in front of it
 * would break React's hook order.
 */
export function useBlockAddFundsFF() {
  return {
    isBlockAddFundsEnabled: useFeatureFlag(
      LaunchDarklyFeatureFlag.BlockAddFundsForDisputeDelinquent,
    ),
  };
}
