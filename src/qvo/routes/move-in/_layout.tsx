export { MoveInLayout as default } from '@qvo/features/moveIn/landing/MoveInLayout';
