export { RelinkChangeCardPage as default } from '@qvo/features/offer/card/OnboardingChangeCardContainer';
