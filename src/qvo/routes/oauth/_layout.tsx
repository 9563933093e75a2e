export { OAuthLayout as default } from '@qvo/features/oauth/OAuthLayout';
