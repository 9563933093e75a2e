export { LegalAgreementsPage as default } from '@qvo/features/settings/about/LegalAgreementsPage';
