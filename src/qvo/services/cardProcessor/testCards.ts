import type { CardBillingDetails } from './contract';

type Address = CardBillingDetails['address'];

/**
 * A test card, with how the processor and the sandbox treat it. Where the processor publishes a
 * number for the case, that number is used.
 */
export interface TestCard {
  number: string;
  brand: 'VISA' | 'MASTERCARD' | 'DISCOVER' | 'JCB';
  /** Absent when the processor does not know it. */
  funding?: 'debit' | 'credit' | 'prepaid';
  country: 'US' | 'CA';
  shows: string;
  /** How the processor refuses to confirm the card. */
  declineCode?: string;
  /** How long the processor takes to confirm the card. */
  confirmationMs?: number;
  /** The code with which the server refuses the card. */
  setupError?: string;
  /** How many challenges the bank asks for while the card is added; none by default. */
  challenges?: number;
  /** What a charge on the card does; it succeeds by default. */
  charge?: 'challenge' | 'P50017' | 'P50018' | 'P50020' | 'P50025' | 'P50027' | 'G20000' | 'G20002';
}

const debit = { brand: 'VISA', funding: 'debit', country: 'US' } as const;
const credit = { ...debit, funding: 'credit' } as const;

export const testCards: readonly TestCard[] = [
  { ...debit, number: '4000056655665556', shows: 'a debit card, every charge succeeds' },
  { ...debit, number: '5200828282828210', brand: 'MASTERCARD', shows: 'another debit card' },
  { ...credit, number: '4242424242424242', shows: 'a credit card, every charge succeeds' },
  {
    ...debit,
    number: '4000000000007775',
    funding: undefined,
    shows: 'nobody knows whether debit or credit',
  },
  { ...debit, number: '4000000000005555', shows: 'added slowly', confirmationMs: 8000 },

  {
    ...credit,
    number: '4000000000003220',
    shows: 'one challenge to add it, and one for each charge',
    challenges: 1,
    charge: 'challenge',
  },
  {
    ...credit,
    number: '4000002760003184',
    shows: 'two challenges to add it',
    challenges: 2,
    charge: 'challenge',
  },

  { ...debit, number: '4000000000000002', shows: 'charges are declined', charge: 'P50017' },
  { ...debit, number: '4000000000009995', shows: 'insufficient funds', charge: 'P50018' },
  { ...debit, number: '4000000000080020', shows: 'charges ask for a new card', charge: 'P50020' },
  {
    ...debit,
    number: '4000000000010027',
    shows: 'the property takes no payments',
    charge: 'P50027',
  },
  { ...debit, number: '4000000000072001', shows: 'charges fail on the server', charge: 'G20000' },
  { ...debit, number: '4000000000062002', shows: 'charges hit the rate limit', charge: 'G20002' },
  {
    ...credit,
    number: '4000008400001629',
    shows: 'charges fail in 3-D Secure',
    charge: 'P50025',
  },

  {
    ...debit,
    number: '5105105105105100',
    brand: 'MASTERCARD',
    funding: 'prepaid',
    shows: 'refused: prepaid',
  },
  {
    ...debit,
    number: '4000001240008888',
    funding: 'prepaid',
    country: 'CA',
    shows: 'refused: prepaid, and from abroad',
  },
  { ...credit, number: '4000001240000000', country: 'CA', shows: 'refused: from abroad' },

  {
    ...debit,
    number: '4000000000000127',
    shows: 'declined: wrong security code',
    declineCode: 'incorrect_cvc',
  },
  {
    ...debit,
    number: '4000000000000036',
    shows: 'declined: wrong ZIP code',
    declineCode: 'incorrect_zip',
  },
  {
    ...debit,
    number: '4000000000000119',
    shows: 'declined: processing error',
    declineCode: 'processing_error',
  },
  {
    ...debit,
    number: '4000000000006660',
    shows: 'declined: a reason the app does not know',
    declineCode: 'not_in_the_list',
  },

  {
    ...debit,
    number: '4000000000006975',
    shows: 'refused by the server: too many attempts',
    setupError: 'G20002',
  },
  {
    ...debit,
    number: '4100000000000019',
    shows: 'refused by the server: suspicious',
    setupError: 'W30001',
  },
  {
    ...credit,
    number: '3566002020360505',
    brand: 'JCB',
    shows: 'refused by the server: not accepted',
    setupError: 'W30002',
  },
  {
    ...credit,
    number: '6011111111111117',
    brand: 'DISCOVER',
    shows: 'refused by the server: Discover',
    setupError: 'W30003',
  },
  {
    ...credit,
    number: '4000008400001280',
    shows: 'refused by the server: 3-D Secure failed',
    setupError: 'W30019',
  },
];

const MASK_LENGTH = 4;

export const maskOf = ({ number }: { number: string }): string => number.slice(-MASK_LENGTH);

export const findTestCard = (mask: string): TestCard | undefined =>
  testCards.find((card) => maskOf(card) === mask);

/**
 * The ID of a payment method created without the processor. It carries the billing address and the
 * last four digits to the sandbox.
 */
export const toLocalId = (address: Address, mask: string): string =>
  `pm_${Date.now().toString(36)}_${encodeURIComponent(JSON.stringify(address))}_${mask}`;

export function readLocalId(id: string): { mask?: string; address?: Address } {
  const [, , address, mask] = /^pm_(?:([^_]+)_(.*)_)?(\d{4})$/.exec(id) ?? [];
  return { mask, address: address ? JSON.parse(decodeURIComponent(address)) : undefined };
}
