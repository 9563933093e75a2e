export { MmfDueWarning as default } from '@qvo/features/paymentResult/MmfDueWarningPage';
