export { CongratsLayout as default } from '@qvo/features/onboarding/endScreens/layouts';
