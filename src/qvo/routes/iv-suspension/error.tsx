export { IVSuspensionErrorPage as default } from '@qvo/features/verification/suspension/endPages';
