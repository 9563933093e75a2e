export { ScheduleRepaymentApprovedScreen as default } from '@qvo/features/offer/approved/containers';
