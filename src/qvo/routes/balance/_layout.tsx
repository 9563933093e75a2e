export { BalanceLayout as default } from '@qvo/features/resolveIssue/layouts/BalanceLayout';
