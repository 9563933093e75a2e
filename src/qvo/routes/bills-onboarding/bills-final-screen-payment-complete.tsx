export { BillsFinalScreenPaymentCompleteContainer as default } from '@qvo/features/billsOnboarding/endScreens/BillsFinalScreenContainer';
