export { EpisodicPaymentLayout as default } from '@qvo/features/makePayment/EpisodicPaymentLayout';
