export { HandlePayNowDeeplinkScreen as default } from '@qvo/features/paymentResult/HandlePayNowDeeplinkScreen';
