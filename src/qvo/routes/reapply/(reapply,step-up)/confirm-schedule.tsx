export { ReapplyConfirmScheduleScreen as default } from '@qvo/features/reapply/ReapplyConfirmScheduleScreen';
