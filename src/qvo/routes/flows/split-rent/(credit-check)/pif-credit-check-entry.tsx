export { PifCreditCheckEntryPage as default } from '@qvo/features/credit/planChoice/PifCreditCheckEntryPage';
