export { PaymentOptionsPage as default } from '@qvo/features/credit/planChoice/PaymentOptionsPage';
