export { MigrationAgreementScreen as default } from '@qvo/features/agreements/migration/MigrationAgreementPage';
