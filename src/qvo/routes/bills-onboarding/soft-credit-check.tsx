export { BillsSoftCreditCheckContainer as default } from '@qvo/features/credit/containers';
