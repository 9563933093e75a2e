/**
 * READY also appears in DdaStatus, but the objects are independent.
 */
export const VirtualCardDetailsStatus = Object.freeze({
  READY: 'READY',
  USED: 'USED',
});
export type VirtualCardDetailsStatus = keyof typeof VirtualCardDetailsStatus;
