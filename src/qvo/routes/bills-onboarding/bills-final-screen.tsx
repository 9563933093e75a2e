export { BillsFinalScreenContainer as default } from '@qvo/features/billsOnboarding/endScreens/BillsFinalScreenContainer';
