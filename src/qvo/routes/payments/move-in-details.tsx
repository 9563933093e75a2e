export { MoveInDetails as default } from '@qvo/features/moveIn/loan/MoveInDetails';
