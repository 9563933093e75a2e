/*
 * Defines the LaunchDarkly experiment 'web-prompt-cookie-consent-mgmt' with one treatment. The ID
 * abbreviates 'mgmt' and omits 'banner', so it cannot be derived from the constant's name.
 */
import type { ExperimentDefinition } from '../../ExperimentationService';

export const WebPromptCookieConsentBannerExperimentVariantValue = Object.freeze({
  Control: 'Control',
  Treatment: 'Treatment',
});

export const WebPromptCookieConsentBannerExperiment: ExperimentDefinition<
  typeof WebPromptCookieConsentBannerExperimentVariantValue
> = {
  provider: 'launchdarkly',
  variantID: 'web-prompt-cookie-consent-mgmt',
  controlValue: WebPromptCookieConsentBannerExperimentVariantValue.Control,
  variantValues: WebPromptCookieConsentBannerExperimentVariantValue,
};
