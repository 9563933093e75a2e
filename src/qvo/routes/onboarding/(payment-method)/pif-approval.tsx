export { PifApprovalContainer as default } from '@qvo/features/offer/payInFull/PifApprovalContainer';
