export { BillUnavailableScreen as default } from '@qvo/features/billConnect/billPull/BillUnavailableScreen';
