export { BillConnectLayout as default } from '@qvo/features/billConnect/BillConnectLayout';
