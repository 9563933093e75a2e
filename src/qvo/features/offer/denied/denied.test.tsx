/*
 * Renders the denied page through its container against canned API answers and checks the wording,
 * the email hint and the logged events. beforeEach starts a sign-up and fills in the renter's
 * answers, so a test must change signUp.answers after that and before open(), which is when the
 * page reads them.
 */
import { screen } from '@testing-library/react-native';

import { beginSignUp, openScreen, press, signUp } from '@qvo/testing/signUp';

import { answerForRenter } from '../testing/renter';
import { DeniedPageContainer } from './DeniedPage';

jest.mock('@qvo/providers/api/client', () => ({ orvaApiClient: jest.fn() }));

const open = () => openScreen(DeniedPageContainer, '/onboarding/denied');
const pifOnly = { isPifOffer: true, creditLimitAmount: null, creditUtilizationAmount: null };
const PIF_DECLINED = 'screen_onboarding_pif_declined';

beforeEach(async () => {
  await beginSignUp();
  answerForRenter();
});

// The last row has a limit of 0, which isn't null, so it counts as a credit line denial although
// isPifOffer is true.
it.each([
  ['a denied credit line', {}, /line of credit/, true],
  ['a denial that leaves nothing', pifOnly, /approve you for Orva$/, false],
  ['an offer with a credit line of 0', { ...pifOnly, creditLimitAmount: 0 }, /line of cr/, true],
])('names %s', async (_, offer, header, hasMail) => {
  signUp.answers['GET /offer/offer'] = offer;
  await open();
  expect(screen.getByText(header)).toBeOnTheScreen();
  expect(screen.queryByText(/Check your email/) !== null).toBe(hasMail);
  // The declined event and the email hint exclude each other, so one flag covers both.
  expect(signUp.events.some(([name]) => name === PIF_DECLINED)).toBe(!hasMail);
});

it('explains itself to those who have had another product', async () => {
  const { productConnections } = signUp.answers['GET /account'] as { productConnections: object[] };
  // Canceled but with the reason COMPLETE, which still counts as a completed earlier product.
  productConnections.push({
    categoryType: 'MOVE_IN',
    status: 'CANCELED',
    billerConnection: { reason: 'COMPLETE' },
  });
  await open();
  await press('denied-help-cta');
  await press('denied-help-modal-primary-button');
  // Compares the whole event list, so it also proves that closing is logged once and that no
  // declined screen view was added.
  expect(signUp.events).toEqual([
    ['payment_plan_selection_pif_only_help_menu_opened'],
    ['payment_plan_selection_pif_only_help_menu_closed'],
  ]);
});
