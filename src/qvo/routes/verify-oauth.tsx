export { VerifyOAuthPage as default } from '@qvo/features/auth/links/VerifyOAuthPage';
