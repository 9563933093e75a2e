import { findTestCard, maskOf, type TestCard } from '@qvo/services/cardProcessor/testCards';

import type { WalletCard } from './types';

type ChargeOutcome = 'success' | 'challenges' | 'P50022' | NonNullable<TestCard['charge']>;

/** The costs of a move are paid by debit card only, so these stand beside the cards for everything. */
export const debitCards: readonly { number: string; shows: string; charge: ChargeOutcome }[] = [
  {
    number: '4000002500003155',
    shows: 'debit: one challenge for each charge',
    charge: 'challenge',
  },
  { number: '4000000000003063', shows: 'debit: challenge upon challenge', charge: 'challenges' },
  { number: '4000000000000341', shows: 'debit: charges lack the funds', charge: 'P50022' },
  { number: '4000008260003178', shows: 'debit: charges fail in 3-D Secure', charge: 'P50025' },
];

/** What the wallet tells about the card with these last four digits. */
export function describeCard(mask: string): Pick<WalletCard, 'brand' | 'cardType' | 'cardMask'> {
  const known = findTestCard(mask);
  return {
    brand: known?.brand ?? 'VISA',
    cardType: known ? (known.funding ?? 'unknown') : 'debit',
    cardMask: mask,
  };
}

/** What a charge on the card with these last four digits does. */
export const chargeOutcome = (mask: string): ChargeOutcome =>
  (findTestCard(mask) ?? debitCards.find((card) => maskOf(card) === mask))?.charge ?? 'success';
