export { AuthIndexRedirect as default } from '@qvo/features/auth/AuthIndexRedirect';
