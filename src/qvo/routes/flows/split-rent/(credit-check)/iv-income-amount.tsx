export { OnboardingIvIncomeAmountContainer as default } from '@qvo/features/verification/containers';
