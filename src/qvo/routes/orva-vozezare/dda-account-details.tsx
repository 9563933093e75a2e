export { AccountDetailsPage as default } from '@qvo/features/billDetails/help/AccountDetailsPage';
