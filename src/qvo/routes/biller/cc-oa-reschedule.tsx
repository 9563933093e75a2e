export { CCOARescheduleScreen as default } from '@qvo/features/biller/ccoa/CCOARescheduleScreen';
