export { IVSuspensionHangTightPage as default } from '@qvo/features/verification/suspension/IVSuspensionHangTightPage';
