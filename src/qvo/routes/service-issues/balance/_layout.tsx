export { ConfirmRentLayout as default } from '@qvo/features/resolveIssue/layouts/ConfirmRentLayout';
