export { IVSuspensionAboutRoute as default } from '@qvo/features/verification/suspension/IVSuspensionAboutPage';
