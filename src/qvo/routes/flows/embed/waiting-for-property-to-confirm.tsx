export { OnboardingWaitingForPropertyToConfirmContainer as default } from '@qvo/features/landlord/containers';
