export { ValidateMagicLinkScreen as default } from '@qvo/features/auth/links/ValidateMagicLinkScreen';
