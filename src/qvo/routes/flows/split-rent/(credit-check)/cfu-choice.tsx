export { OnboardingCFUChoicePage as default } from '@qvo/features/verification/bankData/OnboardingCFUChoicePage';
