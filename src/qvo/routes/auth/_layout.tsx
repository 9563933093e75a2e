export { AuthLayout as default } from '@qvo/features/auth/AuthLayout';
