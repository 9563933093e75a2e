export { WaitingForPropertyToConfirmContainer as default } from '@qvo/features/landlord/containers';
