export { ReapplyApprovedReminderScreen as default } from '@qvo/features/offer/approved/reapplyContainers';
