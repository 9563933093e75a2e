export { MigrationActionRequiredScreen as default } from '@qvo/features/agreements/migration/MigrationActionRequiredPage';
