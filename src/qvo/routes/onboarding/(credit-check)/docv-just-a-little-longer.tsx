export { DocumentVerificationJustALittleLongerPage as default } from '@qvo/features/verification/waiting/JustALittleLongerPage';
