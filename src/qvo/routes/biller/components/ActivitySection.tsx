export { ActivitySection } from '@qvo/features/biller/details/ActivitySection';
