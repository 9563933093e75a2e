export { OnboardingIvBankLinkContainer as default } from '@qvo/features/verification/containers';
