/**
 * Also backs the repayment autopay, autopay request and rent reporting statuses.
 */
export const AutopayStatusStatus = Object.freeze({
  ENABLED: 'ENABLED',
  DISABLED: 'DISABLED',
});
export type AutopayStatusStatus = keyof typeof AutopayStatusStatus;
