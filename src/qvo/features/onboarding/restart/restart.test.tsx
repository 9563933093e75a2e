/*
 * Drives RestartOnboardingOption through a simulated sign-up and checks which requests go out, in
 * which order, and when the user is signed out. Answers are stored in signUp.answers under method
 * and path, and an HttpError stored there makes that request fail. Each failure is followed by a
 * retry in the same screen, which shows that the user is not stuck.
 */
import { screen } from '@testing-library/react-native';

import { HttpError } from '@qvo/providers/api/errors';
import { logout } from '@qvo/providers/authentication/utils';
import { copyText } from '@qvo/services/clipboard/clipboard';
import {
  allowRequests,
  beginSignUp,
  getSent,
  openScreen,
  press,
  signUp,
} from '@qvo/testing/signUp';

import { RestartOnboardingOption } from '../RestartOnboardingOption';

// Jest hoists these mocks above the imports, so the component under test already receives the
// mocked modules.
jest.mock('@qvo/providers/api/client', () => ({ orvaApiClient: jest.fn() }));
jest.mock('@qvo/providers/authentication/utils', () => ({ logout: jest.fn() }));
jest.mock('@qvo/services/clipboard/clipboard', () => ({ copyText: jest.fn(async () => true) }));

/**
 * The form in which getSent reports a request: the path, then its parameters.
 */
const RESTART = ['/account/onboarding/restart', { categoryType: 'MOVE_IN' }];
const CANCEL = 'POST /biller/invite/cancel';
const INVITE = 'POST /biller/ba/invite/generate';
const SHEET = 'cancel-invite-and-restart-modal';

const closeMenu = jest.fn();
const Row = () => <RestartOnboardingOption closeModal={closeMenu} />;

// clearAllMocks forgets recorded calls but keeps implementations, so copyText still resolves to
// true in each test.
beforeEach(async () => {
  jest.clearAllMocks();
  await beginSignUp();
  signUp.product = { categoryType: 'MOVE_IN' };
  allowRequests('POST /account/onboarding/restart', 'POST /biller/ba/invite/generate');
});

it('restarts the application and only then signs out', async () => {
  // The first attempt fails on purpose: the menu closes, yet logout must not run.
  signUp.answers['POST /account/onboarding/restart'] = new HttpError(500, '');
  await openScreen(Row, '/onboarding/create-account');
  expect(screen.getByText('Restart sign up')).toBeVisible();
  await press('restart-onboarding');
  expect(closeMenu).toHaveBeenCalledTimes(1);
  expect(logout).not.toHaveBeenCalled();

  signUp.answers['POST /account/onboarding/restart'] = {};
  await press('restart-onboarding');
  // The failed attempt is in the list as well, hence two equal entries for one sign-out.
  expect(getSent()).toEqual([RESTART, RESTART]);
  expect(logout).toHaveBeenCalledTimes(1);
});

describe.each(['/onboarding', '/flows/split-rent'])('while a landlord is invited in %s', (tree) => {
  beforeEach(async () => {
    // The id "ba" given here reappears in the path of the invite request,
    // /biller/ba/invite/generate.
    signUp.answers['GET /account'] = {
      productConnections: [
        { categoryType: 'MOVE_IN', billerConnection: { billerAccountPublicId: 'ba' } },
      ],
    };
  });
  const open = async () => {
    await openScreen(Row, `${tree}/waiting-for-property-to-confirm`);
    expect(screen.getByText('Cancel invite and restart')).toBeVisible();
    await press('restart-onboarding');
  };

  it('asks first, and cancels the invite before the restart', async () => {
    signUp.answers[CANCEL] = new HttpError(500, '');
    await open();
    // Opening the sheet may ask for a link, but must not cancel or restart anything yet.
    expect(getSent().map(([path]) => path)).toEqual(['/biller/ba/invite/generate']);
    await press(`${SHEET}-cta`);
    // A failed cancellation stops the chain: the menu stays open and nobody is signed out.
    expect([closeMenu, logout].map((call) => jest.mocked(call).mock.calls.length)).toEqual([0, 0]);

    signUp.answers[CANCEL] = {};
    await press(`${SHEET}-cta`);
    // The last two requests are the successful cancellation and the restart; the earlier link
    // request and the failed cancellation are cut off.
    expect(getSent().slice(-2)).toEqual([['/biller/invite/cancel', undefined], RESTART]);
    expect(logout).toHaveBeenCalledTimes(1);
    expect(signUp.events).toContainEqual([
      'move_in_p2p_cancel_invite_restart_cta_clicked',
      { flow: 'onboarding' },
    ]);
  });

  it.each([
    ['the link', { link: 'https://orva.example/i' }, ['https://orva.example/i']],
    ['nothing while there is none', new HttpError(500, ''), []],
  ])('copies %s', async (_, answer, copied) => {
    signUp.answers[INVITE] = answer;
    await open();
    await press('copy-invite-link');
    // Flattening turns one copy into a list with its single argument and no copy into an empty
    // list, so one assertion fits both cases.
    expect(jest.mocked(copyText).mock.calls.flat()).toEqual(copied);
    expect(screen.queryByText('Link copied') !== null).toBe(copied.length > 0);
  });
});
