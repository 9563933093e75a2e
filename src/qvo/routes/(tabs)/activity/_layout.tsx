export { ActivityLayout as default } from '@qvo/features/activity/ActivityLayout';
