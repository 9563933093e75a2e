export { ConfirmOtpScreen as default } from '@qvo/features/auth/ConfirmOtpScreen';
