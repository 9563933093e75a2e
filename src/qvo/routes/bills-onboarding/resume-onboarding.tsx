export { ResumeOnboardingPage as default } from '@qvo/features/onboarding/resume/ResumeOnboardingPage';
