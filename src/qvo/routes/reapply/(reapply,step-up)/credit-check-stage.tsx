export { ReapplyCreditCheckPageContainer as default } from '@qvo/features/credit/containers';
