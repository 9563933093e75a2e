export { CantAccessEmailScreen as default } from '@qvo/features/auth/links/CantAccessEmailScreen';
