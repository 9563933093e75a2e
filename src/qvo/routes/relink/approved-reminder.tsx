export { RelinkApprovedReminderScreen as default } from '@qvo/features/offer/approved/relinkContainers';
