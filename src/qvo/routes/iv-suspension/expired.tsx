export { IVSuspensionExpiredPage as default } from '@qvo/features/verification/suspension/endPages';
