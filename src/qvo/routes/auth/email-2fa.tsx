export { Email2FAScreen as default } from '@qvo/features/auth/links/Email2FAScreen';
