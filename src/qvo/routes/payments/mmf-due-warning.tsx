export { MmfDueWarningPage as default } from '@qvo/features/paymentResult/MmfDueWarningPage';
