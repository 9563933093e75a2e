export { BillsApprovedContainer as default } from '@qvo/features/billsOnboarding/decision/BillsApprovedContainer';
