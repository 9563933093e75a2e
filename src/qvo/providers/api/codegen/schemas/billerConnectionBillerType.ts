/**
 * Bill statuses, multi-bill statuses and supported categories all alias this list, so a change
 * reaches them.
 */
export const BillerConnectionBillerType = Object.freeze({
  DIRECT_INTEGRATION: 'DIRECT_INTEGRATION',
  ORVA_VOZEZARE: 'ORVA_VOZEZARE',
  OUT_OF_NETWORK: 'OUT_OF_NETWORK',
  INVALID_BILLER_TYPE: 'INVALID_BILLER_TYPE',
  P2P: 'P2P',
});
export type BillerConnectionBillerType = keyof typeof BillerConnectionBillerType;
