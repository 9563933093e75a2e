export { EmbedSettingsPage as default } from '@qvo/features/embed/EmbedSettingsPage';
