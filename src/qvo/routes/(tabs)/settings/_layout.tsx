export { SettingsLayout as default } from '@qvo/features/settings/SettingsLayout';
