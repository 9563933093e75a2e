export { MigrationLayout as default } from '@qvo/features/agreements/migration/MigrationLayout';
