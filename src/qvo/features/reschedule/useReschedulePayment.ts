import { useReschedulePayment } from '@qvo/providers/api/codegen/payments/payments';

export { useReschedulePayment } from '@qvo/providers/api/codegen/payments/payments';
