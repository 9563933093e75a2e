/**
 * Picks an icon by meaning; a lookup keyed by this type must cover each member listed here.
 */
export const DisplayItemsIconStatus = Object.freeze({
  ALERT: 'ALERT',
  CALENDAR: 'CALENDAR',
  CHECK: 'CHECK',
  HEART: 'HEART',
  HOURGLASS: 'HOURGLASS',
  LOCK: 'LOCK',
  PROCESSING: 'PROCESSING',
  REFUND: 'REFUND',
});
export type DisplayItemsIconStatus = keyof typeof DisplayItemsIconStatus;
