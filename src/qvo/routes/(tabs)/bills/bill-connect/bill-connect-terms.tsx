export { BillConnectTermsScreen as default } from '@qvo/features/billConnect/terms/BillConnectTermsScreen';
