export { AppInfoSettingsPage as default } from '@qvo/features/settings/about/AppInfoSettingsPage';
