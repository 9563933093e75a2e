export { FlowsApprovedReminderContainer as default } from '@qvo/features/offer/approved/containers';
