/**
 * Two explicit strings, both truthy, so compare rather than test truthiness.
 */
export const DdaStatus = Object.freeze({
  READY: 'READY',
  NOT_READY: 'NOT_READY',
});
export type DdaStatus = keyof typeof DdaStatus;
