export { WaitingForPropertyToConfirmPage as default } from '@qvo/features/landlord/WaitingForPropertyToConfirmPage';
