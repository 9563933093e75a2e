export { FundsEducationPage as default } from '@qvo/features/funds/FundsEducationPage';
