export { OnboardingApprovedReminderScreen as default } from '@qvo/features/offer/approved/relinkContainers';
