export { P2PPropertyConfirmationLayout as default } from '@qvo/features/onboarding/layouts/splitRent/P2PPropertyConfirmationLayout';
