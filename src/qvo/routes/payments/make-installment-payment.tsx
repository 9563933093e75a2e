export { MakeInstallmentPayment as default } from '@qvo/features/installments/MakeInstallmentPayment';
