export { CongratsPage as default } from '@qvo/features/onboarding/endScreens/CongratsPage';
