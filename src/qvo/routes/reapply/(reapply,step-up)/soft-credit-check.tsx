export { ReapplySoftCreditCheckScreen as default } from '@qvo/features/credit/containers';
