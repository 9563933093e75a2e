export { NotEligiblePage as default } from '@qvo/features/onboarding/endScreens/NotEligiblePage';
