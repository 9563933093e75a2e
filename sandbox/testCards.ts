/** Cards by their last four digits, with what a charge on each of them does. */
export interface TestCard {
  mask: string;
  brand: string;
  cardType: 'debit' | 'credit';
  shows: string;
  charge: 'success' | 'challenge' | 'P50017' | 'P50018' | 'P50025';
}

export const testCards: TestCard[] = [
  {
    mask: '4242',
    brand: 'VISA',
    cardType: 'debit',
    shows: 'every charge succeeds',
    charge: 'success',
  },
  {
    mask: '3220',
    brand: 'VISA',
    cardType: 'credit',
    shows: 'each charge asks for a challenge',
    charge: 'challenge',
  },
  { mask: '0002', brand: 'VISA', cardType: 'debit', shows: 'declined', charge: 'P50017' },
  { mask: '9995', brand: 'VISA', cardType: 'debit', shows: 'insufficient funds', charge: 'P50018' },
  {
    mask: '1629',
    brand: 'VISA',
    cardType: 'credit',
    shows: '3-D Secure declined',
    charge: 'P50025',
  },
];

export const chargeOutcome = (mask: string): TestCard['charge'] =>
  testCards.find((card) => card.mask === mask)?.charge ?? 'success';
