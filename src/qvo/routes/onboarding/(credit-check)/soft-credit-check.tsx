export { OnboardingSoftCreditCheckContainer as default } from '@qvo/features/credit/containers';
