export { BalanceIssueRentConfirmed as default } from '@qvo/features/resolveIssue/balance/BalanceIssueRentConfirmed';
