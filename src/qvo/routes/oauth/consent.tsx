export { OAuthConsentScreen as default } from '@qvo/features/oauth/OAuthConsentScreen';
