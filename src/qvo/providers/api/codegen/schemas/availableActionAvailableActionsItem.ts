/**
 * Its single member makes the derived type one string literal.
 */
export const AvailableActionAvailableActionsItem = Object.freeze({
  START_FULFILLMENT_NO_DP: 'START_FULFILLMENT_NO_DP',
});
export type AvailableActionAvailableActionsItem = keyof typeof AvailableActionAvailableActionsItem;
