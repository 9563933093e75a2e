export { MoveInWaitlistPage as default } from '@qvo/features/moveIn/landing/MoveInWaitlistPage';
