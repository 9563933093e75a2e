export { BankLink as default } from '@qvo/features/verification/suspension/submissionRoutes';
