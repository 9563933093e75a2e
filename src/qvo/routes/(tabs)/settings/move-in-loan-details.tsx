export { MoveInLoanDetailsSettingsPage as default } from '@qvo/features/moveIn/loan/MoveInLoanDetailsSettingsPage';
