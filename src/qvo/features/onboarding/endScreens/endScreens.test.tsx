/*
 * Tests the end screens of onboarding by rendering them against prepared server answers and a
 * mocked navigation flow. The signUp object holds the product and the answers, which each test
 * sets before it opens a screen. One test mounts a layout in a route tree to see whether it
 * redirects, and the last group follows the overdue rent payment from the button to the opened
 * link.
 */
import { act, render, screen } from '@testing-library/react-native';
import { Stack } from 'expo-router';
import { renderRouter } from 'expo-router/testing-library';

import { useForcedNavigationFlow } from '@qvo/navigation/ForcedNavigationFlowProvider';
import { logout } from '@qvo/providers/authentication/utils';
import { openLink } from '@qvo/services/linkOpener/linkOpener';
import {
  allowRequests,
  beginSignUp,
  getSent,
  openScreen,
  press,
  SignUp,
  signUp,
  wait,
} from '@qvo/testing/signUp';

import { CongratsPage } from './CongratsPage';
import { P2PNotAvailableLayout } from './layouts';
import { NotAvailableScreen } from './NotAvailableScreen';
import { NotEligiblePage } from './NotEligiblePage';
import { P2PNotAvailablePage } from './P2PNotAvailablePage';
import { RentPaymentOpener } from './payRentFirst';

// babel-jest lifts these mocks above the imports, so the screens already receive the mocked
// modules when they load.
jest.mock('@qvo/providers/api/client', () => ({ orvaApiClient: jest.fn() }));
jest.mock('@qvo/providers/authentication/utils', () => ({ logout: jest.fn() }));
jest.mock('@qvo/assets/animations/ConfettiView', () => ({ ConfettiView: () => null }));
jest.mock('@qvo/services/linkOpener/linkOpener', () => ({ openLink: jest.fn() }));
jest.mock('@qvo/navigation/ForcedNavigationFlowProvider', () => ({
  useForcedNavigationFlow: jest.fn(),
}));

const beIn = (flow: ReturnType<typeof useForcedNavigationFlow>) =>
  jest.mocked(useForcedNavigationFlow).mockReturnValue(flow);

beforeEach(async () => {
  // Wipes the recorded calls, on which the call counts below depend. Return values set through
  // beIn are not touched by this.
  jest.clearAllMocks();
  await beginSignUp();
  allowRequests('GET /account/product-eligibility', 'POST /account/onboarding/restart');
});

it.each([
  ['MOVE_IN', /to pay move-in costs/],
  ['SPLIT_RENT', /to pay split rent costs/],
] as const)('names the product %s that is not available', async (categoryType, text) => {
  signUp.product = { categoryType };
  await openScreen(NotAvailableScreen, '/not-available');
  expect(screen.getByText(text)).toBeVisible();
});

it('congratulates, and speaks of the bank account only to those who pay by it', async () => {
  // The id 'ba' ties the connection to the bill answer below. Between the two checks only the pay
  // type of that bill changes.
  signUp.answers['GET /account'] = {
    customer: { firstName: 'Ann' },
    productConnections: [
      { categoryType: 'SPLIT_RENT', billerConnection: { billerAccountPublicId: 'ba' } },
    ],
  };
  signUp.answers['GET /bill/ba'] = { orvaVozezarePayType: 'VIRTUAL_CARD' };
  await openScreen(CongratsPage, '/congrats');
  expect(screen.getByText('Congrats, Ann!')).toBeVisible();
  expect(screen.queryByText(/Orva bank account/)).toBeNull();

  signUp.answers['GET /bill/ba'] = { orvaVozezarePayType: 'EARLY_PAY_DDA' };
  // Changing the prepared answer does not reach a mounted screen, so the cached queries are
  // invalidated to make it read the bill again.
  act(() => void signUp.queryClient.invalidateQueries());
  await wait();
  expect(screen.getByText(/Orva bank account/)).toBeVisible();
});

it('restarts the rent application where no landlord can be paid', async () => {
  // The product is MOVE_IN on purpose: the SPLIT_RENT in the request can then only come from the
  // page itself.
  signUp.product = { categoryType: 'MOVE_IN' };
  await openScreen(P2PNotAvailablePage, '/p2p-not-available');
  await press('p2p-not-available-cta');
  expect(getSent()).toEqual([['/account/onboarding/restart', { categoryType: 'SPLIT_RENT' }]]);
  expect(logout).toHaveBeenCalledTimes(1);
});

// Both rows start in the server-led flow. P2P_NOT_AVAILABLE makes the layout admit that flow and
// the path stays; DENIED does not, so the user is sent back to split rent.
it.each([
  ['P2P_NOT_AVAILABLE', '/p2p-not-available'],
  ['DENIED', '/flows/split-rent'],
])('keeps an applicant whom the server sends to %s at %s', async (navigateTo, place) => {
  beIn('flows-onboarding');
  signUp.answers['GET /account/flow/onboarding'] = { steps: [], navigateTo };
  const app = renderRouter(
    {
      // Real routes are needed so that a redirect shows up as a changed path. The pages themselves
      // stay blank, because only the layout is tested.
      _layout: () => (
        <SignUp>
          <Stack />
        </SignUp>
      ),
      'p2p-not-available/_layout': P2PNotAvailableLayout,
      'p2p-not-available/index': () => null,
      'flows/split-rent/index': () => null,
    },
    { initialUrl: '/p2p-not-available' },
  );
  await wait();
  expect(app.getPathname()).toBe(place);
});

describe('an overdue rent payment', () => {
  it.each([
    ['2026-03-01', 'Your 2nd rent payment for March is overdue.'],
    [undefined, 'Your 2nd rent payment is overdue.'],
  ])('due on %s is named', async (dqBpDate, text) => {
    signUp.answers['GET /account/product-eligibility'] = { eligible: false, dqBpDate };
    await openScreen(NotEligiblePage, '/not-eligible');
    expect(screen.getByTestId('not-eligible-message')).toHaveTextContent(new RegExp(`^${text}`));
  });

  // The second column is the number of links opened. With home the first rerender opens one and
  // the second adds none. With onboarding the wait is cancelled without a link, so reaching home
  // afterwards opens nothing either.
  it.each([
    ['home', 1],
    ['onboarding', 0],
  ] as const)(
    'opens after the change of the product when that leads to %s',
    async (flow, opened) => {
      const setCategoryType = jest.fn();
      signUp.product = { categoryType: 'MOVE_IN', setCategoryType };
      beIn('not-eligible');
      await openScreen(NotEligiblePage, '/not-eligible');
      await press('not-eligible-cta');
      expect(setCategoryType).toHaveBeenCalledWith('SPLIT_RENT');

      // Screens are unmounted while the flow is undecided.
      beIn(null);
      // The wait set by the press lives in a module-level store, so it outlasts the page and is
      // found by this separately rendered opener. While the flow is null the effect returns early
      // and leaves the wait in place.
      render(<RentPaymentOpener />);
      expect(openLink).not.toHaveBeenCalled();
      beIn(flow);
      screen.rerender(<RentPaymentOpener />);
      beIn('home');
      screen.rerender(<RentPaymentOpener />);
      expect(openLink).toHaveBeenCalledTimes(opened);
      // The pattern ends at pay-now, so it also checks that no overrideBpMonth query is added when
      // the page had no overdue date.
      if (opened) expect(openLink).toHaveBeenCalledWith(expect.stringMatching(/:\/\/pay-now$/));
    },
  );
});
