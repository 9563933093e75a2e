export { LinkExpiredScreen as default } from '@qvo/features/auth/links/LinkExpiredScreen';
