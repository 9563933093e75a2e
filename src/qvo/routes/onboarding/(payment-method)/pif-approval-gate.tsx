export { PifApprovalGate as default } from '@qvo/features/offer/payInFull/PifApprovalGate';
