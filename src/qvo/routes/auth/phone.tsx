export { AuthScreen as default } from '@qvo/features/auth/AuthScreen';
