/**
 * Says whether a line item was added, modified or removed.
 */
export const ChangedLineItemChangeType = Object.freeze({
  ADDED: 'ADDED',
  MODIFIED: 'MODIFIED',
  REMOVED: 'REMOVED',
});
export type ChangedLineItemChangeType = keyof typeof ChangedLineItemChangeType;
