export { OnboardingFrozenCreditContainer as default } from '@qvo/features/credit/containers';
