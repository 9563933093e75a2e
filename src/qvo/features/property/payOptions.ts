/** The ways to pay a property without a direct integration. */
export const PAY_OPTIONS = {
  /** In the property's rent portal, from a bank account that we fund. */
  DDA: 'DDA',
  /** Directly to the landlord, who has to sign up first. */
  P2P: 'P2P',
} as const;
export type PayOption = (typeof PAY_OPTIONS)[keyof typeof PAY_OPTIONS];
