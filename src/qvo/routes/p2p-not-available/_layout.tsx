export { P2PNotAvailableLayout as default } from '@qvo/features/onboarding/endScreens/layouts';
