/*
 * Drives the whole app through sign-in and onboarding while responses get lost, are refused or
 * come late, and checks that it ends on the right page without repeating requests. renderApp
 * starts the app for a person in the sandbox; its answers replace or wrap server responses and can
 * be changed during a test. The checks then read the requests sent, the events logged and the
 * navigation stack. The waits matter, since several checks cover what the app does without further
 * input.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { BackHandler } from 'react-native';

import { recordedCalls } from '@qvo/analytics/recorder';
import { router } from '@qvo/navigation/router';
import { OrvaError } from '@qvo/providers/api/errors';
import { CODE } from '@qvo/providers/authentication/testing/fakeIdentity';
import { identity } from '@qvo/testing/identity';
import {
  enter,
  leaveForFourMinutes,
  navigate,
  press,
  pressHardwareBack,
  renderApp,
  tap,
  wait,
} from '@qvo/testing/renderApp';
import { PersistKey } from '@qvo/utils/storage/persistKeys';

import { addCard, done } from '../../../../sandbox/people/builders';

const APPROVED = '2125550105';
const WITH_PORTAL = '2125550130';
/**
 * As an answer this acts as a dropped connection. Given directly, the request simply fails;
 * returned after real(), the sandbox has handled the request and just the response is lost.
 */
const offline = new TypeError('Network request failed');

const AUTHORIZE_LINK =
  '/oauth/authorize?client_id=budget-buddy&redirect_uri=budgetbuddy://orva/callback&scope=profile&state=s&response_type=code';

async function enterCode() {
  fireEvent.changeText(screen.getByTestId('code-0'), CODE);
  await wait(2_000);
}

describe('signing in', () => {
  it('sends one code for two quick presses, and logs each screen once', async () => {
    const app = await renderApp();
    // Drops calls made during start-up, so the count below belongs to this sign-in.
    identity.signInWithPhoneNumber.mockClear();
    await tap('Log in');
    await enter('phone-input', '2125550100');

    // There is no wait between the button and the keyboard's submit, so the second arrives while
    // the first is still being handled.
    fireEvent.press(screen.getByTestId('login-submit-button'));
    fireEvent(screen.getByTestId('phone-input'), 'submitEditing');
    await wait();
    await enterCode();
    // Home must not be reported while the screen with Continue is still waiting for a press.
    expect(app.events('screen_home_viewed')).toHaveLength(0);
    await tap('Continue');
    await wait(2_000);

    expect(identity.signInWithPhoneNumber).toHaveBeenCalledTimes(1);
    expect(app.events('screen_signin_phone_number')).toHaveLength(1);
    expect(app.events('screen_home_viewed')).toHaveLength(1);
  });

  it('gets no session for another app before the e-mail step-up', async () => {
    const app = await renderApp({ url: AUTHORIZE_LINK });
    await wait(2_000);
    await navigate('/auth/phone');
    await enter('phone-input', '2125550100');
    await press('login-submit-button');
    await enterCode();
    await wait(15_000);

    // Shows that the sign-in got through; without this, an empty list of session requests would
    // prove nothing.
    expect(app.sent('/account/post-login')).toHaveLength(1);
    expect(app.requestsTo('GET /account/auth/session')).toEqual([]);
  });

  async function signInAs(phone: string) {
    await enter('phone-input', phone);
    await press('login-submit-button');
    await enterCode();
  }
  const CONSENT = '/account/notifications/subscriptions';
  const CHECKBOX = 'verification-success-modal-consent-checkbox';
  const DONE = 'verification-success-modal-ok';

  it.each([
    ['once', true],
    ['not', false],
  ])('with a link from a mail, the consent to marketing texts is %s sent', async (_, isTicked) => {
    // The sandbox receives the consent but the app sees a failure, so a restart could tempt it to
    // send the same consent twice.
    const app = await renderApp({
      answers: { [`POST ${CONSENT}`]: async (_request, real) => real().then(() => offline) },
    });
    await tap('Log in');
    await signInAs('2125550107');
    if (isTicked) await press(CHECKBOX);
    await press(DONE);
    // Nothing may go out at this point, even with the box ticked; the consent waits until the link
    // is opened.
    expect(app.sent(CONSENT)).toEqual([]);

    await app.openLink(`orva://${app.sandbox.state.outbox[0]?.link}`);
    await wait(2_000);
    await app.restart('/');
    expect(app.getPath()).toBe('/');
    const consent = { channel: 'SMS_MARKETING', enabled: true };
    expect(app.sent(CONSENT)).toEqual(isTicked ? [consent] : []);
  });

  it('never sends a consent again that the server has refused', async () => {
    // A refusal is an answer from the server, unlike the lost response in the test above, so the
    // restart must not repeat the request.
    const app = await renderApp({
      answers: { [`POST ${CONSENT}`]: new OrvaError({ code: 'P50001', message: '' }) },
    });
    await tap('Log in');
    await signInAs('2125550100');
    await press(CHECKBOX);
    await press(DONE);
    await wait(2_000);
    expect(app.sent(CONSENT)).toHaveLength(1);

    await app.restart('/');
    // Makes sure the restarted app has shown its content before the requests are counted again.
    expect(screen.getByText('March rent')).toBeOnTheScreen();
    expect(app.sent(CONSENT)).toHaveLength(1);
  });

  // The minutes decide the outcome: 1 waits 60,000 ms and ends on the consent page, while 11 waits
  // 660,000 ms and ends at home.
  it.each([
    ['to its request if the mail is opened in time', 1, '/oauth/consent'],
    ['home if the mail is opened after its request has ended', 11, '/'],
  ])('for another app leads %s, and leaves no page below', async (_, minutes, path) => {
    // Mocked so that leaving the app can be counted.
    const exitApp = jest.spyOn(BackHandler, 'exitApp').mockImplementation();
    const app = await renderApp({
      url: AUTHORIZE_LINK,
      // With it, the app asks for the step-up again once the request has ended.
      experiments: { 'risk-evaluate-2fa': 'control' },
    });
    await wait(2_000);
    await tap('Log in');
    await signInAs('2125550100');
    await press(DONE);
    const [mail] = app.sandbox.state.outbox;
    await wait(minutes * 60_000);
    await app.openLink(`orva://${mail?.link}`);
    await wait(2_000);
    // A single entry means there is nothing to go back to, so the hardware back press below has to
    // leave the app.
    expect(app.getStack()).toEqual([path]);

    // At home a success dialog is in front and is dismissed before going back.
    if (path === '/') await press('email-2fa-verification-success-modal-primary-button');
    await pressHardwareBack();
    expect(exitApp).toHaveBeenCalledTimes(1);
    exitApp.mockRestore();
  });
});

it('goes on after the response to a new account was lost', async () => {
  const app = await renderApp({ phone: '6465550125' });
  await wait(2_000);
  // Set after start-up, and real() runs first: the sandbox has processed the account request
  // although the app is told that it failed.
  app.answers['POST /account/create'] = async (_, real) => real().then(() => offline);
  for (const [label, text] of [
    ['First name (legal)', 'Mara'],
    ['Last name (legal)', 'Quill'],
    ['Email address', 'mara@example.com'],
  ] as const) {
    fireEvent.changeText(screen.getByLabelText(label), text);
  }
  await tap('Create account');
  await wait(2_000);

  // The request for the agreements shows that the app went on with what follows the creation, and
  // did so once.
  expect(app.sent('/account/agreements')).toHaveLength(1);
  expect(app.getPath()).toBe('/flows/split-rent/property-search');
});

it('does not take an account that holds what was typed for created', async () => {
  // Here the request fails without reaching the sandbox, and the account held these details
  // beforehand. Finding them after the failure is therefore no proof of creation, and the app has
  // to stay on the page.
  const app = await renderApp({
    phone: '6465550125',
    answers: { 'POST /account/create': offline },
    prepare: (person) => {
      person.hasAccount = true;
      Object.assign(person.customer, {
        firstName: 'Mara',
        lastName: 'Quill',
        email: 'mara@example.com',
      });
    },
  });
  await wait(2_000);
  await tap('Create account');
  await wait(2_000);
  expect(app.sent('/account/create')).toHaveLength(1);
  expect(app.getPath()).toMatch(/create-account$/);
});

describe('the approval page', () => {
  it('stays still under the next step when a refetch fails', async () => {
    const app = await renderApp({ phone: APPROVED });
    await tap('Keep going');
    await tap('Continue');

    // The approval page lies below the current one, so a failing status read must not move the
    // user away from the page on top.
    app.answers['GET /payment/*/status'] = offline;
    await leaveForFourMinutes();

    expect(app.getPath()).toBe('/flows/split-rent/customize-your-schedule');
  });

  it('reads the schedule again by itself after a failure', async () => {
    const app = await renderApp({ phone: APPROVED, answers: { 'GET /payment/*/status': offline } });
    await tap('Keep going');
    expect(screen.queryByText('You’ve been approved!')).toBeNull();

    // Reads can succeed from here on. Nothing is pressed, so the page has to try again by itself
    // within the 15 seconds.
    delete app.answers['GET /payment/*/status'];
    await wait(15_000);
    expect(screen.getByText('You’ve been approved!')).toBeOnTheScreen();
  });
});

it('keeps a portal renter on the bank account pages after the acceptance', async () => {
  const app = await renderApp({
    phone: WITH_PORTAL,
    experiments: { 'orva-anywhere-dda-portal': 'treatment' },
  });
  await tap('Keep going');
  for (const checkbox of screen.getAllByRole('checkbox')) fireEvent.press(checkbox);
  await wait();
  await tap('Confirm');
  // Recorded instead of written out, as the test is about returning to the same page and not about
  // which one it is.
  const pageAfterAcceptance = app.getPath();

  await leaveForFourMinutes();
  await navigate('/orva-vozezare/dda-need-help-experiment');
  await press('dda-need-help-step-2-cta');
  expect(screen.getByTestId('more-account-details-card')).toBeOnTheScreen();
  // Two presses have to lead from the account details card back to the recorded page, without a
  // second acceptance.
  await pressHardwareBack();
  await pressHardwareBack();

  expect(app.sent('/offer/*/accept')).toHaveLength(1);
  expect(app.getPath()).toBe(pageAfterAcceptance);
  expect(app.events('screen_oa_dda_single_page_viewed')).toHaveLength(2);
});

it('ends a sign-up under /onboarding on one home, without remounting the root layout', async () => {
  const app = await renderApp({
    phone: APPROVED,
    flags: { 'onboarding-foundation': false },
    // With a card on file and the payment step done, the flow leads straight to the schedule
    // confirmation.
    prepare: (person) => {
      addCard(person, '5556', 1);
      done(person, 'SPLIT_RENT', 'SETUP_PAYMENT_METHOD');
    },
  });
  // A remount closes the flag client and reports the user to analytics again.
  const getLifecycleCalls = () =>
    [...recordedCalls('launchdarkly'), ...recordedCalls('amplitude')].filter(({ call }) =>
      ['close', 'setUserId'].includes(call),
    );
  // Taken after start-up, so that the comparison at the end shows just the calls made during the
  // flow.
  const callsAtStart = getLifecycleCalls();

  await tap('Keep going');
  expect(app.getPath()).toBe('/onboarding/confirm-schedule');
  for (const checkbox of screen.getAllByRole('checkbox')) fireEvent.press(checkbox);
  await wait();
  await tap('Confirm');
  await tap('Finish');
  await tap('Skip');
  await wait(3_000);

  expect(app.getStack()).toEqual(['/']);
  expect(router.canGoBack()).toBe(false);
  expect(app.events('screen_home_viewed')).toHaveLength(1);
  expect(getLifecycleCalls()).toEqual(callsAtStart);
});

it.each([
  ['2125550116', /iv-bank-link/],
  ['2125550136', /resume-onboarding/],
  ['2125550137', /create-account|property-search|quick-start/],
  ['2125550138', /p2p-not-available/],
])('opens the page that %s has to see', async (phone, path) => {
  // No button is pressed: the start page follows from the state of the person behind the number.
  // The third row accepts any of three pages.
  const app = await renderApp({ phone });
  await wait(2_000);
  expect(app.getPath()).toMatch(path);
});

it('tells a move-in applicant who is not eligible', async () => {
  // The category is seeded through storage, so the app picks its first page with MOVE_IN already
  // in place.
  const storage = { [PersistKey.CATEGORY_TYPE_OVERRIDE]: 'MOVE_IN' };
  const app = await renderApp({ phone: '2125550139', storage });
  expect(app.getPath()).toBe('/not-eligible');
});
