export { IVSuspensionApprovedPage as default } from '@qvo/features/verification/suspension/IVSuspensionApprovedPage';
