export { OnboardingCustomizeYourScheduleContainer as default } from '@qvo/features/offer/schedule/OnboardingCustomizeYourScheduleContainer';
