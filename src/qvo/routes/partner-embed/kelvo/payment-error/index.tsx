export { PaymentErrorPage as default } from '@qvo/features/partnerEmbed/kelvo/PaymentErrorPage';
