/** The ways to pay a property that the service cannot pay by itself. */
export const PAY_OPTIONS = {
  /** In the property's portal, from a bank account of the service. */
  DDA: 'DDA',
  /** To the landlord, who joins first. */
  P2P: 'P2P',
} as const;
export type PayOption = (typeof PAY_OPTIONS)[keyof typeof PAY_OPTIONS];
