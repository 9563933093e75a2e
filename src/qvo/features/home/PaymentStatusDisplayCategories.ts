/**
 * Gives payment categories fixed English labels, which `as const` keeps as literal types.
 */
export const PaymentStatusDisplayCategories = {
  DEPOSIT: 'Deposit',
  DOWN_PAYMENT: 'Down payment',
  REPAYMENT: 'Repayment',
  MMF: 'MMF',
  RENT_PAYMENT: 'Rent Payment',
  ADDITIONAL_DOWN_PAYMENT: 'Additional Down Payment',
  REFUND: 'Refund',
  SECURITY_DEPOSIT: 'Security Deposit',
  MOVE_IN_DEPOSIT: 'Initial payment',
} as const;
