export { OnboardingChangeCardContainer as default } from '@qvo/features/offer/card/OnboardingChangeCardContainer';
