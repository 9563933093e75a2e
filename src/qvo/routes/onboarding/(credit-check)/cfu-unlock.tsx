export { OnboardingCfuUnlockContainer as default } from '@qvo/features/verification/containers';
