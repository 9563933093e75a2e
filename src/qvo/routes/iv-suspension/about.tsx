export { IVSuspensionAboutPage as default } from '@qvo/features/verification/suspension/IVSuspensionAboutPage';
