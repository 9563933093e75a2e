export { OAuthAuthorizeScreen as default } from '@qvo/features/oauth/OAuthAuthorizeScreen';
