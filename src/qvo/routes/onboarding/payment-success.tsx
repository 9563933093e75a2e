export { MoveInSuccess as default } from '@qvo/features/moveIn/success/MoveInSuccess';
