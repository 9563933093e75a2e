export { PaymentSelectionScreen as default } from '@qvo/features/billConnect/planSelection/PaymentSelectionScreen';
