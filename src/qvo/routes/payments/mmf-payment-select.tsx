export { SingleSelectPage as default } from '@qvo/features/paymentResult/SingleSelectPage';
