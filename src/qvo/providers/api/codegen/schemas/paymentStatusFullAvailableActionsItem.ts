/**
 * A separate list from AvailableActionAvailableActionsItem, with no member in common.
 */
export const PaymentStatusFullAvailableActionsItem = Object.freeze({
  PAY_NOW: 'PAY_NOW',
  RESCHEDULE: 'RESCHEDULE',
  CAN_REFUND: 'CAN_REFUND',
});
export type PaymentStatusFullAvailableActionsItem =
  keyof typeof PaymentStatusFullAvailableActionsItem;
