export { ReLinkConfirmScheduleScreen as default } from '@qvo/features/relink/ReLinkConfirmScheduleScreen';
