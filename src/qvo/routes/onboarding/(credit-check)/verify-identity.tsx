export { OnboardingVerifyIdentityContainer as default } from '@qvo/features/verification/containers';
