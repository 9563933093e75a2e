export { PaymentPlanSelectionPreview as default } from '@qvo/features/credit/containers';
