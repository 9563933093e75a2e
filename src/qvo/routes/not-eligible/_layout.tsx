export { NotEligibleLayout as default } from '@qvo/features/onboarding/endScreens/layouts';
