import { findTestCard, maskOf, type TestCard } from '@qvo/services/cardProcessor/testCards';

import type { WalletCard } from './types';

type ChargeOutcome =
  | 'success'
  | 'challenges'
  | 'P50019'
  | 'P50022'
  | 'P50023'
  | 'P50024'
  | NonNullable<TestCard['charge']>;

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
  { number: '4000000000005019', shows: 'debit: charges fail', charge: 'P50019' },
  { number: '4000000000045023', shows: 'debit: the card must be replaced', charge: 'P50023' },
  { number: '4000000000035024', shows: 'debit: charges are declined', charge: 'P50024' },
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
