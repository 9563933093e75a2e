export { P2PConfirmRentAmountPage as default } from '@qvo/features/resolveIssue/landlordChanges/P2PConfirmRentAmountPage';
