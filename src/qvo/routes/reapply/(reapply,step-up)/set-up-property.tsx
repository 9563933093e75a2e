export { SetUpPropertyPage as default } from '@qvo/features/landlord/SetUpPropertyPage';
