export { MigrationActionRequiredPage as default } from '@qvo/features/agreements/migration/MigrationActionRequiredPage';
