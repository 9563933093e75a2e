export { OnboardingPaymentManualEntryEditContainer as default } from '@qvo/features/moveIn/costs/containers';
