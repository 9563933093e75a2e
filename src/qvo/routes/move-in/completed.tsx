export { MoveInCompleted as default } from '@qvo/features/moveIn/landing/MoveInCompleted';
