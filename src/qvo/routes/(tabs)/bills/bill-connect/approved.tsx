export { BillConnectApprovedScreen as default } from '@qvo/features/billConnect/approval/BillConnectApprovedScreen';
