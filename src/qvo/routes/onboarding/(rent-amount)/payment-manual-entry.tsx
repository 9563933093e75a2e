export { OnboardingPaymentManualEntryContainer as default } from '@qvo/features/moveIn/costs/containers';
