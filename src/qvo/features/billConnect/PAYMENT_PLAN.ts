/**
 * Names the two payment plans, as values and as a type.
 */
export const PAYMENT_PLAN = { SPLIT_PAY: 'split-pay', PAY_IN_FULL: 'pay-in-full' } as const;
export type PAYMENT_PLAN = (typeof PAYMENT_PLAN)[keyof typeof PAYMENT_PLAN];
