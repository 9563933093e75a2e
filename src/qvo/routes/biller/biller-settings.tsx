export { BillerSettingsScreen as default } from '@qvo/features/biller/settings/BillerSettingsScreen';
