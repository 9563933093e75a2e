/*
 * Renders the approved screens with the API client, the router and the landlord's screens faked,
 * and checks the text shown, the routes asked for and the events logged. beforeEach gives the
 * shared signUp object a renter's usual answers, and a test that needs other flags, answers or
 * stored values sets them before it opens the screen. The P2P tests also follow the stored "seen"
 * flag, which the approval sets and the reminder resets. The last test checks the figures without
 * rendering.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { screen } from '@testing-library/react-native';

import { beginSignUp, openScreen, press, signUp } from '@qvo/testing/signUp';
import { router } from '@qvo/navigation/router';
import { HttpError } from '@qvo/providers/api/errors';
import { PersistKey } from '@qvo/utils/storage/persistKeys';

import { answerForRenter, schedule } from '../testing/renter';
import { exceedsHalfOfRent, readApprovedFigures } from './approvedFigures';
import { OnboardingApprovedReminderContainer, OnboardingApprovedScreen } from './containers';

// Jest hoists these mocks above the imports, so the screens load with the fakes already in place.
jest.mock('@qvo/providers/api/client', () => ({ orvaApiClient: jest.fn() }));
jest.mock('@qvo/navigation/router', () => ({ router: { replace: jest.fn(), push: jest.fn() } }));
// A fixed text stands in for the landlord's component here and in the next mock, so the P2P table
// below can tell which one was chosen.
jest.mock('@qvo/features/landlord/containers', () => ({
  P2PPropertyConfirmationContainer: () => 'the landlord’s screens',
}));
jest.mock('@qvo/features/landlord/PropertyAcceptPage', () => ({
  PropertyAcceptPage: () => 'what the landlord confirmed',
}));

const SEEN = PersistKey.P2P_HAS_SEEN_INITIAL_APPROVED_SCREEN;
const p2p = { billerConnection: { billerAccountPublicId: 'home', billerType: 'P2P' } } as const;
const pricingFlags = ['pricing-onboarding-ux-ga'];

const open = () => openScreen(OnboardingApprovedScreen, '/onboarding/approved');

beforeEach(async () => {
  await beginSignUp();
  // The router mocks are made once for the whole file, so calls from an earlier test would
  // otherwise end up in checks such as the exact list of pushes.
  jest.mocked(router.push).mockClear();
  jest.mocked(router.replace).mockClear();
  answerForRenter();
});

it('tells how the rent is split, and leads on once', async () => {
  await open();
  expect(screen.getByTestId('approved-first-payment-amount')).toHaveTextContent('$900.00');
  expect(screen.getByText(/rent bill of \$1,800/)).toBeOnTheScreen();
  await press('approved-cta');
  // The second press must have no effect: the exact list of calls below would fail on two pushes.
  await press('approved-cta');
  expect(jest.mocked(router.push).mock.calls).toEqual([['/onboarding/customize-your-schedule']]);
  expect(signUp.events).toContainEqual([
    'approved_screen_continue_pressed',
    { flow: 'onboarding', type: 'default' },
  ]);
});

it('adds what every month costs besides', async () => {
  signUp.flags = pricingFlags;
  // One cent above half of the $1,800 rent: 900_01 > 900_00 holds, so the text naming the $900.01
  // rent line is expected below.
  signUp.answers['GET /offer/offer'] = { creditLimitAmount: 900_01 };
  signUp.answers['GET /offer/offer/pricing'] = { debitCardFeePercent: 0.0125 };
  await open();
  // Text of nested elements is joined without a space, hence "909.00Includes". The total is 900_00
  // of rent plus a 9_00 fee, 909_00 cents.
  expect(screen.getByTestId('approved-variant3-first-payment')).toHaveTextContent(
    /\$909\.00Includes \$900 rent \+ \$9 bill payment fee/,
  );
  expect(screen.getByTestId('approved-variant3-second-payment')).toHaveTextContent(
    /\$900\.50Includes \$900 rent \+ \$0\.50 split fee/,
  );
  expect(screen.getByTestId('approved-variant3-membership-fee-subtitle')).toHaveTextContent(
    'Billed on the 15th',
  );
  await press('approved-variant3-learn-more');
  expect(screen.getByText(/1\.25% of total rent/)).toBeOnTheScreen();
  expect(screen.getByText(/approved for a \$900\.01 rent line/)).toBeOnTheScreen();
});

it('shows a waived membership as free', async () => {
  signUp.flags = pricingFlags;
  // A charge of 0 is a known fee, unlike a missing one, so the page shows $0 next to the usual
  // price.
  signUp.answers['GET /payment/home/status'] = [{ category: 'MMF', totalAmountCents: 0 }];
  await open();
  expect(screen.getByTestId('approved-variant3-membership-fee')).toHaveTextContent(
    'Membership fee$14.99$0Included at no cost',
  );
});

it('leaves when the schedule cannot be read', async () => {
  signUp.answers['GET /payment/home/status'] = new HttpError(500, '');
  await open();
  expect(router.replace).toHaveBeenCalledWith('/onboarding/tech-issue');
});

describe('a renter who pays the landlord', () => {
  const openAt = async (status: string, hasSeen: string) => {
    // Stored before the screen opens, because what the screen shows for a pending step depends on
    // it.
    await AsyncStorage.setItem(SEEN, hasSeen);
    answerForRenter(p2p);
    signUp.answers['GET /account/onboarding/status'] = {
      steps: [{ step: 'P2P_PROPERTY_CONFIRMATION', status }],
    };
    await open();
  };

  // Among these cases only a pending step with the flag at 'true' leads to the landlord's screens.
  // A complete step shows what was confirmed even though the flag is 'false'.
  it.each([
    ['NOT_STARTED', 'true', 'You’ve been approved!'],
    // On a new phone the approval shows again, and leads on from there.
    ['PENDING', 'false', 'You’ve been approved!'],
    ['PENDING', 'true', 'the landlord’s screens'],
    ['COMPLETE', 'false', 'what the landlord confirmed'],
  ])('at %s, seen: %s, sees "%s"', async (status, hasSeen, text) => {
    await openAt(status, hasSeen);
    // The faked components return bare strings outside a Text element, which getByText would not
    // find, so the whole rendered tree is searched instead.
    expect(JSON.stringify(screen.toJSON())).toContain(text);
  });

  it('invites the landlord, and is reminded once that is done', async () => {
    await openAt('NOT_STARTED', 'false');
    // The flag was 'false' before opening, so it is the page that wrote 'true'.
    expect(await AsyncStorage.getItem(SEEN)).toBe('true');
    await press('approved-cta');
    expect(router.replace).toHaveBeenLastCalledWith('/onboarding/set-up-property');

    const completeStep = jest.fn(async () => {});
    // This fake does not navigate, so the last replace checked below comes from the container
    // itself.
    signUp.navigation = { completeStep };
    await openScreen(OnboardingApprovedReminderContainer, '/onboarding/approved-reminder');
    expect(screen.getByText('Quick reminder')).toBeOnTheScreen();
    expect(await AsyncStorage.getItem(SEEN)).toBe('false');
    await press('approved-cta');
    expect(completeStep).toHaveBeenCalledWith('P2P_PROPERTY_CONFIRMATION');
    expect(router.replace).toHaveBeenLastCalledWith('/onboarding/customize-your-schedule');
  });
});

it('does not make up a rent of which a part is unknown', () => {
  // With the first payment alone, firstTotal is 900_00 + 9_00 = 909_00. The rent stays undefined
  // instead of passing for 900_00.
  expect(readApprovedFigures(schedule.slice(0, 1))).toMatchObject({
    firstTotal: 909_00,
    secondTotal: 0,
    rent: undefined,
  });
  // A limit equal to half the rent does not exceed it: 900_00 > 1_800_00 / 2 is false.
  expect(exceedsHalfOfRent(900_00, readApprovedFigures(schedule))).toBe(false);
});
