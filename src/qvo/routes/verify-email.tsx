export { VerifyEmail as default } from '@qvo/features/auth/links/VerifyEmail';
