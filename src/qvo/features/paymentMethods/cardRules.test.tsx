/*
 * Pins down the rules behind the card forms as tables of inputs and expected results: the default
 * card, room for another card, brand names, failure reasons, form validation and fee texts. The
 * two wallet queries are mocked and given an answer per case, so the hooks run without a server.
 * The locale setup is imported for its effect, because the form rules are compared by their
 * English messages.
 */
import { renderHook } from '@testing-library/react-native';

import '@qvo/locales/i18n';
import { useGetCards, useGetWalletPaymentsInfo } from '@qvo/providers/api/codegen/wallet/wallet';
import { OrvaError } from '@qvo/providers/api/errors';

import { getStripeFailureMessage } from './addCardFailure';
import { getSetupFailure } from './addCardOutcomes';
import { getAddCardFeeText, getAddOrUpdateCardFeeText, toMembershipFee } from './cardFeeTexts';
import { formatBrand, getCardBrandDisplayText } from './formatBrand';
import { useAddCardSchema } from './useAddCardSchema';
import { useCanAddCard } from './useCanAddCard';
import { useCards } from './useCards';

// Jest hoists this call above the imports, so the hooks under test pick up the mocked queries.
jest.mock('@qvo/providers/api/codegen/wallet/wallet', () => ({
  useGetCards: jest.fn(),
  useGetWalletPaymentsInfo: jest.fn(),
}));

/**
 * Sets just `data`; loading and error flags stay undefined. The answer remains until the next call
 * replaces it.
 */
const answer = (hook: unknown, data: unknown) => (hook as jest.Mock).mockReturnValue({ data });

// Plain numbers serve as cards, since the hook only has to hand one through. An explicit default
// wins over the first card, and an empty or missing list gives none.
it.each([
  [{ cards: [1, 2], default: 2 }, 2],
  [{ cards: [1, 2] }, 1],
  [{ cards: [] }, undefined],
  [undefined, undefined],
])('finds the default card of %j', (data, expected) => {
  answer(useGetCards, data);
  expect(renderHook(() => useCards()).result.current.defaultCard).toBe(expected);
  // With parameters, even empty ones, the cache would hold a second list.
  expect(useGetCards).toHaveBeenLastCalledWith(undefined, expect.anything());
});

// Without a limit, 3 cards leave room and 4 do not. A limit of 0 must be respected and not be
// mistaken for a missing one.
it.each([
  [3, {}, true],
  [4, { maxNumberOfCards: null }, false],
  [4, { maxNumberOfCards: 5 }, true],
  [0, { maxNumberOfCards: 0 }, false],
  [3, undefined, true],
])('with %d cards and the limit %j room is %s', (count, info, expected) => {
  answer(useGetCards, { cards: Array(count).fill({}) });
  answer(useGetWalletPaymentsInfo, info);
  expect(renderHook(useCanAddCard).result.current.canAddCard).toBe(expected);
});

// `toString` guards the table lookup: a name inherited from `Object.prototype` must come back as
// it is, not as a function. Brands outside the table, such as `ELO`, are also returned unchanged.
it('names the brand as the server does, else by its own table', () => {
  expect(['EFTPOS_AUSTRALIA', 'UNKNOWN', 'ELO', 'toString', ''].map(formatBrand)).toEqual([
    'eftpos',
    'Card',
    'ELO',
    'toString',
    undefined,
  ]);
  // An empty text from the server counts as an answer; the table is used when the text is
  // undefined.
  expect(getCardBrandDisplayText('', 'VISA')).toBe('');
  expect(getCardBrandDisplayText(undefined, 'VISA')).toBe('Visa');
});

// Here too `toString` must fall to the generic reason, like a code that is missing.
it.each([
  ['incorrect_zip', 'STRIPE_DENIAL'],
  ['incorrect_cvc', 'STRIPE_CARD_ISSUE'],
  ['try_again_later', 'STRIPE_PROCESSING_ERROR'],
  ['toString', 'GENERIC'],
  [undefined, 'GENERIC'],
])('takes the decline code %s for %s', (code, reason) => {
  expect(getStripeFailureMessage(code)).toBe(reason);
});

// One code has several meanings: `W30018` depends on whether the wallet takes several instruments
// and, if not, on which card is being added. Adding a backup then means the card is already the
// primary one, and the other way round. A code with no reason of its own gives undefined.
it.each([
  ['W30018', { isBackupCard: true, hasMultipleFundingInstruments: true }, 'CARD_ALREADY_IN_WALLET'],
  [
    'W30018',
    { isBackupCard: true, hasMultipleFundingInstruments: false },
    'CARD_ALREADY_ADDED_AS_PRIMARY',
  ],
  [
    'W30018',
    { isBackupCard: false, hasMultipleFundingInstruments: false },
    'CARD_ALREADY_ADDED_AS_BACKUP',
  ],
  ['W30001', { isBackupCard: false, hasMultipleFundingInstruments: false }, 'SUSPISCIOUS'],
  ['A40002', { isBackupCard: false, hasMultipleFundingInstruments: false }, undefined],
])('takes %s with %j for %s', (code, setup, reason) => {
  expect(getSetupFailure(new OrvaError({ code, message: '' }), setup)).toBe(reason);
});

describe('the rules of a card form', () => {
  const REQUIRED = 'This field is required';
  const typed = {
    name: 'A',
    addressLineOne: '1 Elm St',
    city: 'Albany',
    state: 'NY',
    zip: '12207',
  };

  // With the property address in use, a name is enough. A nine-digit zip passes, while a state
  // spelled out is rejected with the same message as an empty one.
  it.each<[object, object]>([
    [typed, {}],
    [{ name: 'A', usePropertyAddress: true }, {}],
    [{ ...typed, zip: '12207-1234' }, {}],
    [
      { ...typed, state: 'New York', zip: '1220' },
      { state: REQUIRED, zip: 'Please enter valid zip' },
    ],
    [
      { name: '' },
      {
        name: REQUIRED,
        addressLineOne: REQUIRED,
        city: REQUIRED,
        state: REQUIRED,
        zip: 'Please enter valid zip',
      },
    ],
  ])('%j gives %j', (values, expected) => {
    const { addCardSchema } = renderHook(useAddCardSchema).result.current;
    // A successful parse has no error, so valid input becomes an empty list and then the expected
    // `{}`.
    const issues = addCardSchema.safeParse(values).error?.issues ?? [];
    // Keyed by field name, so the order of the issues does not matter.
    expect(Object.fromEntries(issues.map(({ path, message }) => [path[0], message]))).toEqual(
      expected,
    );
  });
});

describe('what the forms say about fees', () => {
  const fees = (billPaymentFeePercent: number, creditCardFeePercent: number) => ({
    billPaymentFeePercent,
    creditCardFeePercent,
  });
  // A base that each case spreads first and then overrides, so a row shows just what differs from
  // a single split rent bill under old pricing.
  const rent = { isMultiBill: false, categoryType: 'SPLIT_RENT', hasNewPricing: false } as const;

  it.each([
    [{ ...rent, ...fees(2.5, 3) }, 'cardFeeDisclaimer.default'],
    [{ ...rent, ...fees(0, 3) }, undefined],
    [
      { ...rent, ...fees(0, 3), hasNewPricing: true },
      'cardFeeDisclaimer.creditCardProcessingFeeOnly',
    ],
    [{ ...rent, ...fees(0, 3), isMultiBill: true }, 'cardFeeDisclaimer.multiBill'],
    [{ ...rent, ...fees(0, 0), isMultiBill: true }, undefined],
    [{ ...rent, ...fees(2.5, 3), categoryType: 'MOVE_IN' as const }, undefined],
  ])('when a card is added with %j', (input, key) => {
    expect(getAddCardFeeText(input)?.key).toBe(key);
  });

  // Compare the first row with the second one above: fees of 0 and 3 give no text when a card is
  // added, but the default text here.
  it.each([
    [{ ...rent, ...fees(0, 3) }, 'cardFeeDisclaimer.default'],
    [{ ...rent, ...fees(2.5, 3), isMultiBill: true }, 'cardFeeDisclaimer.multiBill'],
    [{ ...rent, ...fees(0, 3), isMultiBill: true }, 'cardFeeDisclaimer.default'],
    [{ ...rent, ...fees(2.5, 0), isMultiBill: true }, undefined],
  ])('in a wallet with several cards with %j', (input, key) => {
    expect(getAddOrUpdateCardFeeText(input)?.key).toBe(key);
  });

  // Cents are dropped for whole dollars alone: 1500 gives "15", while 1450 keeps "14.50".
  it.each([
    [1450, '14.50'],
    [1499, '14.99'],
    [1500, '15'],
  ])('about a membership fee of %d cents', (totalAmountCents, membershipFee) => {
    const fee = { category: 'MMF', totalAmountCents, dueDate: '2026-03-22' } as const;
    expect(toMembershipFee([fee])).toEqual({
      membershipFee,
      membershipFeeOrdinalDate: '22nd',
    });
  });
});
