export { MigrationAgreementPage as default } from '@qvo/features/agreements/migration/MigrationAgreementPage';
