/**
 * Lists only BLOCKED, so the type has no active counterpart.
 */
export const CustomerStatus = Object.freeze({
  BLOCKED: 'BLOCKED',
});
export type CustomerStatus = keyof typeof CustomerStatus;
