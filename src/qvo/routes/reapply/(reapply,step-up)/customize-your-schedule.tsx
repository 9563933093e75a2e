export { OnboardingCustomizeYourScheduleScreen as default } from '@qvo/features/offer/schedule/OnboardingCustomizeYourScheduleContainer';
