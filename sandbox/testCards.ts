import { findTestCard, type TestCard } from '@qvo/services/cardProcessor/testCards';
import type { WalletCard } from './types';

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
export const chargeOutcome = (mask: string): 'success' | NonNullable<TestCard['charge']> =>
  findTestCard(mask)?.charge ?? 'success';
