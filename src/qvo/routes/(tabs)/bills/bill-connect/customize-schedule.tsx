export { CustomizeScheduleScreen as default } from '@qvo/features/billConnect/schedule/CustomizeScheduleScreen';
