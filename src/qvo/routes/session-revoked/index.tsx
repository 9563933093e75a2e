export { SessionRevokedPage as default } from '@qvo/features/auth/links/SessionRevokedPage';
