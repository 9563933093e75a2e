export { OnboardingIvHangTightContainer as default } from '@qvo/features/verification/containers';
