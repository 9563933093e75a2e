export { CreditCheckPageContainer as default } from '@qvo/features/credit/stage/CreditCheckPageContainer';
