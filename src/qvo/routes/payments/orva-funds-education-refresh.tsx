export { FundsEducationRefreshPage as default } from '@qvo/features/funds/FundsEducationRefreshPage';
