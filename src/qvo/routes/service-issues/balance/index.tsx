export { BalancePage as default } from '@qvo/features/resolveIssue/balance/BalancePage';
