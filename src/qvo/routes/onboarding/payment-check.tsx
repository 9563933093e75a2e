export { OnboardingPaymentCheckPage as default } from '@qvo/features/moveIn/costs/OnboardingPaymentCheckPage';
