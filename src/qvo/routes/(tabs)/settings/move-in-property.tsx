export { MoveInPropertySettingsPage as default } from '@qvo/features/moveIn/loan/MoveInPropertySettingsPage';
