export { OAConfirmRentPage as default } from '@qvo/features/resolveIssue/balance/OAConfirmRentPage';
