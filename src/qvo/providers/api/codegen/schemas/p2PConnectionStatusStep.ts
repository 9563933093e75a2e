/**
 * Both members are waiting states, so neither says that the connection finished.
 */
export const P2PConnectionStatusStep = Object.freeze({
  WAITING_FOR_PROPERTY: 'WAITING_FOR_PROPERTY',
  WAITING_FOR_ACCEPT_OFFER: 'WAITING_FOR_ACCEPT_OFFER',
});
export type P2PConnectionStatusStep = keyof typeof P2PConnectionStatusStep;
