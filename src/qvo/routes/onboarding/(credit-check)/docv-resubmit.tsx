export { OnboardingDocvResubmitContainer as default } from '@qvo/features/verification/containers';
