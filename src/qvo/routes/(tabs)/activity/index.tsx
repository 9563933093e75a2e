export { ActivityScreen as default } from '@qvo/features/activity/ActivityScreen';
