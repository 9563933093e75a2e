export { P2PPropertyConfirmationContainer as default } from '@qvo/features/landlord/containers';
