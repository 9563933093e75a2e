export { Settings as default } from '@qvo/features/settings/list/Settings';
