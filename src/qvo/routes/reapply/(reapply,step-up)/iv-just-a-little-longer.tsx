export { JustALittleLongerPage as default } from '@qvo/features/verification/waiting/JustALittleLongerPage';
