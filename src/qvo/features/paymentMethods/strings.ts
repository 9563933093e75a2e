/** The texts of a payment-method row. The four card types are keyed by their API values. */
export const strings = {
  paymentMethod: 'Payment Method',
  change: 'Change',
  inOrvaFunds: 'in Orva Funds',
  fromOrvaFunds: 'from Orva Funds',
  orvaFunds: 'Orva Funds',
  debit: 'Debit',
  credit: 'Credit',
  prepaid: 'Prepaid',
  unknown: 'Unknown',
  cardOnFile: 'Card on file',
  from: 'from',
} as const;
