export { OnboardingApprovedReminderContainer as default } from '@qvo/features/offer/approved/containers';
