export { BillsAddressPage as default } from '@qvo/features/billsOnboarding/address/BillsAddressPage';
