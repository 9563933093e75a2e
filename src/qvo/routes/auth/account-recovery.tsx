export { AccountRecovery as default } from '@qvo/features/auth/links/AccountRecovery';
