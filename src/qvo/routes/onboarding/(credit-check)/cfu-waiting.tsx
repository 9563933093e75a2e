export { OnboardingCfuWaitingContainer as default } from '@qvo/features/verification/containers';
