export { LicensesPage as default } from '@qvo/features/settings/about/LicensesPage';
