export { IVSuspensionLayout as default } from '@qvo/features/verification/suspension/IVSuspensionLayout';
