export { PrivacyScreen as default } from '@qvo/features/settings/privacy/PrivacyScreen';
