export { P2PNotAvailablePage as default } from '@qvo/features/onboarding/endScreens/P2PNotAvailablePage';
