/**
 * Tells reapplying from relinking; the step is a separate type.
 */
export const P2PConnectionStatusFlow = Object.freeze({
  REAPPLY: 'REAPPLY',
  RELINK: 'RELINK',
});
export type P2PConnectionStatusFlow = keyof typeof P2PConnectionStatusFlow;
