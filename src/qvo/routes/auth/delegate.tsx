export { DelegateAuthScreen as default } from '@qvo/features/auth/links/DelegateAuthScreen';
