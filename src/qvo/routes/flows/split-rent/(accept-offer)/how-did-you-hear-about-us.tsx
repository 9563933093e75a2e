export { OnboardingHowDidYouHearAboutUsContainer as default } from '@qvo/features/onboarding/survey/OnboardingHowDidYouHearAboutUsContainer';
