export { OnboardingConfirmScheduleContainer as default } from '@qvo/features/offer/confirm/OnboardingConfirmScheduleContainer';
