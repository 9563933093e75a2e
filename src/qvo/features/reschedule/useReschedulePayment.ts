export { useReschedulePayment } from '@qvo/providers/api/codegen/payments/payments';
