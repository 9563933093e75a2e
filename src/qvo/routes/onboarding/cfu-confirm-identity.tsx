export { OnboardingCfuConfirmIdentityContainer as default } from '@qvo/features/credit/containers';
