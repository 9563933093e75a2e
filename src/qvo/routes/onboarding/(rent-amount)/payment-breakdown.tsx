export { OnboardingPaymentBreakdownContainer as default } from '@qvo/features/moveIn/costs/OnboardingPaymentBreakdownContainer';
