export { OnboardingCfuCongratsContainer as default } from '@qvo/features/credit/bankData/OnboardingCfuCongratsContainer';
