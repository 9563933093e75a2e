export { BillHistoryScreen as default } from '@qvo/features/biller/history/BillHistoryScreen';
