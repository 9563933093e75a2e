export { WaitlistPage as default } from '@qvo/features/credit/planChoice/WaitlistPage';
