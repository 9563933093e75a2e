export { PastBillDetailScreen as default } from '@qvo/features/biller/history/PastBillDetailScreen';
