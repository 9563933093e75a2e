export { ReapplyChangeCardPage as default } from '@qvo/features/offer/card/OnboardingChangeCardContainer';
