export { RentAndPayment as default } from '@qvo/features/settings/rentAndPayment/RentAndPayment';
