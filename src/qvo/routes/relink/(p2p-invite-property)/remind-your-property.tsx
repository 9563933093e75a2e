export { RemindYourPropertyPage as default } from '@qvo/features/landlord/RemindYourPropertyPage';
