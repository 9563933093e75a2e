export { P2PConfirmAddressPage as default } from '@qvo/features/resolveIssue/landlordChanges/P2PConfirmAddressPage';
