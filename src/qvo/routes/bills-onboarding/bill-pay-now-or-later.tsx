export { BillPayNowOrLaterContainer as default } from '@qvo/features/billsOnboarding/firstPayment/BillPayNowOrLaterContainer';
