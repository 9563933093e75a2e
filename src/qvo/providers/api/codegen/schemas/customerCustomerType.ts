export const CustomerCustomerType = Object.freeze({
  NORMAL: 'NORMAL',
  VETERAN: 'VETERAN',
  PMC_EMPLOYEE: 'PMC_EMPLOYEE',
  ORVA_EMPLOYEE: 'ORVA_EMPLOYEE',
  ACTIVE_DUTY_MILITARY: 'ACTIVE_DUTY_MILITARY',
});
export type CustomerCustomerType = keyof typeof CustomerCustomerType;

/** The categories of the rent payments alone; the full set has its own module. */
export const PaymentStatusFullCategory = Object.freeze({
  DEPOSIT: 'DEPOSIT',
  DOWN_PAYMENT: 'DOWN_PAYMENT',
  REPAYMENT: 'REPAYMENT',
  MMF: 'MMF',
  RENT_PAYMENT: 'RENT_PAYMENT',
  ADDITIONAL_DOWN_PAYMENT: 'ADDITIONAL_DOWN_PAYMENT',
  REFUND: 'REFUND',
  SECURITY_DEPOSIT: 'SECURITY_DEPOSIT',
});
export type PaymentStatusFullCategory = keyof typeof PaymentStatusFullCategory;
