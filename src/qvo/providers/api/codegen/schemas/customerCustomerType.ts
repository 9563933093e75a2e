/**
 * Members exclude each other as one value, so a veteran employee carries a single type.
 */
export const CustomerCustomerType = Object.freeze({
  NORMAL: 'NORMAL',
  VETERAN: 'VETERAN',
  PMC_EMPLOYEE: 'PMC_EMPLOYEE',
  ORVA_EMPLOYEE: 'ORVA_EMPLOYEE',
  ACTIVE_DUTY_MILITARY: 'ACTIVE_DUTY_MILITARY',
});
export type CustomerCustomerType = keyof typeof CustomerCustomerType;
