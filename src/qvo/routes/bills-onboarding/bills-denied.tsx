export { BillsDeniedContainer as default } from '@qvo/features/billsOnboarding/decision/BillsDeniedContainer';
