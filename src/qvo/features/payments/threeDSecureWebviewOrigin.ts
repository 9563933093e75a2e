/** Where a challenge was started, for analytics. */
export const ThreeDSecureWebviewOrigin = Object.freeze({
  ADD_FUNDS: 'add-funds',
  MAKE_PAYMENT: 'make-payment',
  MOVE_IN: 'move-in',
  ADD_CARD_ONBOARDING: 'add-card-onboarding',
  ADD_OR_UPDATE_CARD: 'add-or-update-card',
});
/**
 * Shares its name with the object, so one import gives both the values and the union of them.
 */
export type ThreeDSecureWebviewOrigin =
  (typeof ThreeDSecureWebviewOrigin)[keyof typeof ThreeDSecureWebviewOrigin];
