export { PropertySettingsPage as default } from '@qvo/features/settings/property/PropertySettingsPage';
