export { OnboardingCFUIntroPage as default } from '@qvo/features/verification/bankData/OnboardingCFUIntroPage';
