export { OnboardingDocvHangTightContainer as default } from '@qvo/features/verification/containers';
