/*
 * Opens the success screen through the test router with canned API answers, then checks the
 * payment sentence and the promotional texts. The cases vary the status of a split-rent connection
 * and the query.
 */
import { screen } from '@testing-library/react-native';

import { beginSignUp, openScreen, signUp } from '@qvo/testing/signUp';

import { MoveInSuccess } from './MoveInSuccess';

jest.mock('@qvo/providers/api/client', () => ({ orvaApiClient: jest.fn() }));

const subtitle = 'Want help paying your rent?';
const forLoan = 'Manage your move-in payments in the app';
const forOthers = 'Download Orva to make rent easier';

// An ACTIVE connection hides every promotional text, even with `isLoan=true`; a PENDING one
// doesn't count as split rent. The amount is in cents, so 40100 reads $401.00, and text that is no
// number reads $0.00.
it.each([
  ['a renter', 'ACTIVE', 'paymentAmount=40100&isLoan=true', '$401.00', []],
  ['a borrower', 'PENDING', 'paymentAmount=40100&isLoan=true', '$401.00', [forLoan]],
  ['anybody else', 'PENDING', 'paymentAmount=x', '$0.00', [subtitle, forOthers]],
])(
  'tells %s what was paid, and what the app is good for',
  async (_, status, query, paid, texts) => {
    await beginSignUp();
    signUp.answers['GET /account'] = {
      customer: {},
      productConnections: [{ categoryType: 'SPLIT_RENT', status }],
    };
    signUp.answers['GET /wallet/cards'] = {
      default: { brandDisplayText: 'Visa', cardType: 'debit', cardMask: '5556' },
    };
    await openScreen(MoveInSuccess, `/onboarding/payment-success?${query}`);
    expect(screen.getByTestId('move-in-success-body')).toHaveTextContent(
      `You made a payment of ${paid} from your Visa debit card ending in 5556.`,
    );
    // Collects the texts that are present in a fixed order, so the comparison also fails when an
    // unwanted one shows up.
    const shown = [subtitle, forLoan, forOthers].filter((text) => screen.queryByText(text));
    expect(shown).toEqual(texts);
  },
);
