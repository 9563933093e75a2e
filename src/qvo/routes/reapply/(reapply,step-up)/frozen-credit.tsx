export { ReapplyFrozenCreditPage as default } from '@qvo/features/credit/containers';
