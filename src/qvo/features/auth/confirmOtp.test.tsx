/*
 * Runs the phone code screen with the real authentication provider, session management, query
 * client and modals, while the identity service, API client, analytics, experiments and navigation
 * are replaced. A test sets `answers` and `mockState`, calls `open` to start a phone attempt, then
 * drives the screen with `enter` and `press`. It checks the visible text, the recorded requests
 * and the live `authentication` object. Timers are faked, so delayed work moves on only when
 * `wait` advances the clock. `beforeEach` puts the shared state back, so changes to it belong
 * inside a test, before the step that reads them.
 */
import { QueryClientProvider } from '@tanstack/react-query';
import { act, fireEvent, render, screen } from '@testing-library/react-native';

import '@qvo/locales/i18n';
import { OAUTH_EMAIL_STEP_UP_EMAIL } from '@qvo/config/settings';
import { ModalProvider } from '@qvo/design-system/sheets/ModalProvider';
import { router } from '@qvo/navigation/router';
import { orvaApiClient } from '@qvo/providers/api/client';
import { HttpError, OrvaError } from '@qvo/providers/api/errors';
import { queryClient } from '@qvo/providers/api/queryClient';
import {
  useAuthentication,
  type Authentication,
} from '@qvo/providers/authentication/AuthenticationContext';
import { InternalAuthenticationProvider } from '@qvo/providers/authentication/InternalAuthenticationProvider';
import { CODE, type createFakeIdentity } from '@qvo/providers/authentication/testing/fakeIdentity';
import { useSessionManagement } from '@qvo/providers/authentication/useSessionManagement';
import {
  defaultProductProviderValue,
  ProductContext,
} from '@qvo/providers/product/ProductProvider';
import { useSessionUuidStore } from '@qvo/stores/useSessionUuidStore';
import { PersistKey } from '@qvo/utils/storage/persistKeys';
import { persistentStorage } from '@qvo/utils/storage/persistentStorage';

import { ConfirmOtpScreen } from './ConfirmOtpScreen';

/**
 * Jest lifts the `jest.mock` calls above this line and lets their factories refer to outer
 * variables only if the name starts with `mock`. The mocks read it inside their functions, when
 * called, because it has no value yet while the factories run.
 */
const mockState = { isFlagOn: true, usesBrandLayout: false, oauthParams: null as object | null };

// The fake is created inside the factory and exported next to `identity`, so the tests can steer
// the same instance the app code talks to.
jest.mock('@qvo/services/identity/identity', () => {
  const fake = jest
    .requireActual('@qvo/providers/authentication/testing/fakeIdentity')
    .createFakeIdentity();
  return { identity: fake.identity, fake };
});
jest.mock('@qvo/providers/api/client', () => ({ orvaApiClient: jest.fn(), setUserId: jest.fn() }));
jest.mock('@qvo/providers/authentication/oauth/OAuthParamsProvider', () => ({
  useOAuthParams: () => ({ params: mockState.oauthParams }),
}));
jest.mock('@qvo/analytics/AnalyticsProvider', () => ({
  useAnalytics: () => ({ logEvent: () => {} }),
}));
jest.mock('@qvo/analytics/funnel/useOnboardingFunnelEvents', () => ({
  useOnboardingFunnelEvents: () => ({ trackPhoneVerified: async () => {} }),
}));
jest.mock('@qvo/analytics/screenViews/screenViewEventName', () => ({
  useAnalyticsScreenViewEventName: () => undefined,
}));
jest.mock('@qvo/experimentation', () => ({
  AmplitudeFeatureFlag: { ValidateSession: 'validate-session' },
  useExperimentation: () => ({
    // Ignores which flag is asked for, so one switch turns them all on or off.
    isFeatureFlagEnabled: () => mockState.isFlagOn,
    isInitialized: true,
    getExperimentAssignedVariant: () => undefined,
  }),
  useExperiment: () => undefined,
  usePhoneVerificationRedesignExperiment: () => ({ usesBrandLayout: mockState.usesBrandLayout }),
  useRiskEvaluate2FAExperiment: () => ({ isRiskEvaluate2FAEnabled: true }),
  useIsSMSLifecycleOptimizationExperimentEnabled: () => ({ isEnabled: false }),
  useBrightPurpleButtonsExperiment: () => ({ isBrightPurpleEnabled: false }),
}));
jest.mock('@qvo/navigation/router', () => ({ router: { replace: jest.fn() } }));
// Renders the target as plain text, which lets a test compare the whole output with a path.
jest.mock('@qvo/navigation/Redirect', () => ({ Redirect: ({ href }: { href: string }) => href }));
// With `useEffect` in place of `useFocusEffect`, the screen behaves as if it had focus from the
// moment it mounts.
jest.mock('expo-router', () => ({
  usePathname: () => '/auth/confirm',
  useNavigation: () => ({ setOptions: () => {} }),
  useFocusEffect: jest.requireActual('react').useEffect,
}));

const { fake } = jest.requireMock<{ fake: ReturnType<typeof createFakeIdentity> }>(
  '@qvo/services/identity/identity',
);
const request = jest.mocked(orvaApiClient);
const PHONE = '+12125550100';
const SUCCESS = 'Phone number verified';
const SNAG = 'We ran into issues verifying your phone number. Please try again.';

/** What the server answers, by the end of the path; an error is thrown. */
let answers: Record<string, unknown>;
/**
 * Overwritten on each render of `App`. Read its fields at the moment of use, since a value taken
 * out earlier may be stale.
 */
const authentication: Partial<Authentication> = {};

/**
 * Stands in for the app's navigation: the screen is there only while a phone attempt exists.
 * Session management is called here and not below the condition, so it keeps running after the
 * screen has gone.
 */
function App() {
  const current = useAuthentication();
  Object.assign(authentication, current);
  useSessionManagement();
  return current.phoneAuthAttempt ? <ConfirmOtpScreen /> : null;
}

/** In steps, since the screen draws itself, and acts on it, only at the end of each. */
async function wait(ms = 100) {
  // `wait(100)` advances five times by 20 ms and `wait(2_000)` five times by 400 ms. Each `act`
  // applies the updates of its step, so a timer started by one step's render can still fire in a
  // later step.
  for (let step = 0; step < 5; step++) await act(() => jest.advanceTimersByTimeAsync(ms / 5));
}

/** Opens the screen after a code has been sent. */
async function open() {
  render(
    <QueryClientProvider client={queryClient}>
      <ProductContext value={{ ...defaultProductProviderValue, isCategoryTypeSettled: true }}>
        <InternalAuthenticationProvider onUserChangedHandlers={[]} removalHandlers={[]}>
          <ModalProvider>
            <App />
          </ModalProvider>
        </InternalAuthenticationProvider>
      </ProductContext>
    </QueryClientProvider>,
  );
  await wait();
  // `startPhoneAuth` is looked up only after the first wait, when `App` has rendered and copied it
  // into `authentication`.
  await act(() => authentication.startPhoneAuth!(PHONE));
  await wait();
}

/**
 * Puts the whole code into the first box in one change. No button is pressed afterwards, so the
 * tests rely on the screen submitting a complete code by itself.
 */
async function enter(code: string) {
  fireEvent.changeText(screen.getByTestId('code-0'), code);
  await wait();
}

async function press(testID: string) {
  fireEvent.press(screen.getByTestId(testID));
  await wait();
}

const closeError = () => press('auth-error-modal-primary-button');
/**
 * Picks the announcements of a sign-in out of all recorded requests, in the order they were made,
 * so the length tells how often one was sent.
 */
const getPostLogins = () =>
  request.mock.calls.map(([call]) => call).filter(({ url }) => url.endsWith('/post-login'));

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  // The query client is one object shared by all tests, so answers cached by one would otherwise
  // reach the next.
  queryClient.clear();
  fake.reset();
  Object.assign(mockState, { isFlagOn: true, usesBrandLayout: false, oauthParams: null });
  // Marks the store as already read from storage, so nothing has to wait for it to load.
  useSessionUuidStore.setState({ ...useSessionUuidStore.getInitialState(), hasHydrated: true });
  answers = { '/auth/session': { sessionId: 'session-1' } };
  request.mockImplementation(async ({ url }) => {
    // The first key that ends the URL wins. A path without an entry resolves to undefined, which
    // counts as success with an empty answer, so a test only lists the answers it cares about.
    const path = Object.keys(answers).find((end) => url.endsWith(end));
    const answer = path && answers[path];
    if (answer instanceof Error) throw answer;
    return answer;
  });
});
afterEach(() => jest.useRealTimers());

// Rendered without `App` and the providers, so there is no phone attempt to confirm.
it('leads to the phone number when the app was started here, with no code on its way', () => {
  render(<ConfirmOtpScreen />);
  expect(screen.toJSON()).toBe('/auth/phone');
});

it('goes from the code to the session and asks for marketing texts at the end', async () => {
  await open();
  await enter(CODE);
  // The announcement carries the number in national form: '+12125550100' is sent as '(212)
  // 555-0100'.
  expect(getPostLogins()).toMatchObject([{ data: { phoneNumber: '(212) 555-0100' } }]);
  expect(screen.getByText(SUCCESS)).toBeOnTheScreen();
  expect(screen.queryByTestId('verifying-modal')).toBeNull();

  await press('verification-success-modal-ok');
  // The attempt outlives the confirmed code and is cleared only when the success sheet is closed.
  // Ending it earlier would take the screen, and the sheet with it, away.
  expect(authentication).toMatchObject({
    user: { id: 'user-0100' },
    phoneAuthAttempt: undefined,
  });
  // The checkbox was left alone, and that answer is stored too, as the text 'false'.
  expect(await persistentStorage.getItem(PersistKey.SMS_MARKETING_OPT_IN)).toBe('false');
  expect(router.replace).not.toHaveBeenCalled();
});

describe('the consent to marketing texts', () => {
  const customer = { email: 'anna@example.com', firstName: 'Anna', lastName: 'Lee' };
  // Each row gives the customer the server knows, its answer to the subscription, the number of
  // requests expected and what remains in storage. In the second row the email and last name are
  // missing, so no request is made and 'true' stays for later. Null means that nothing is left on
  // the device.
  it.each([
    ['goes to the server', customer, undefined, 1, null],
    [
      'waits on the device until the account is complete',
      { firstName: 'Anna' },
      undefined,
      0,
      'true',
    ],
    ['waits on the device when the server does not take it', customer, new Error(), 1, 'true'],
  ])('%s', async (_, known, refusal, requests, stored) => {
    answers['/account'] = { customer: known };
    answers['/notifications/subscriptions'] = refusal;
    // `beforeEach` does not empty the storage, and a choice stored by an earlier test would spoil
    // the row that expects null.
    await persistentStorage.removeItem(PersistKey.SMS_MARKETING_OPT_IN);
    await open();
    await enter(CODE);
    await press('verification-success-modal-consent-checkbox');
    const done = screen.getByTestId('verification-success-modal-ok');
    // Both presses share one `act`, so the second arrives before the screen can redraw. Hiding or
    // disabling the button would come too late, and the handler itself has to ignore it.
    act(() => {
      fireEvent.press(done);
      fireEvent.press(done);
    });
    await wait();
    const sent = request.mock.calls.filter(([{ url }]) => url.endsWith('/subscriptions'));
    expect(sent).toHaveLength(requests);
    expect(await persistentStorage.getItem(PersistKey.SMS_MARKETING_OPT_IN)).toBe(stored);
    // The attempt ends in all three rows: a refused subscription must not hold up the sign-in.
    expect(authentication.phoneAuthAttempt).toBeUndefined();
  });
});

it('tells why a code was refused and takes the next one', async () => {
  await open();
  await enter('000000');
  expect(screen.getByText(/The code you entered is invalid/)).toBeOnTheScreen();
  await closeError();
  // Closing the error empties the boxes, so the next code starts from a clean field.
  expect(screen.getByTestId('code-0').props.value).toBe('');
  await enter(CODE);
  expect(screen.getByText(SUCCESS)).toBeOnTheScreen();
});

describe('an expired code', () => {
  beforeEach(async () => {
    await open();
    // The confirmation belongs to the current attempt, so it can be replaced only after `open`. It
    // fails once, and later calls reach the fake again.
    jest
      .spyOn(authentication.phoneAuthAttempt!.confirmation, 'confirm')
      .mockRejectedValueOnce(Object.assign(new Error(), { code: 'auth/code-expired' }));
    await enter(CODE);
    // The refusal has already happened, yet the screen still shows progress, because a sign-in by
    // the device itself may follow.
    expect(screen.getByTestId('verifying-modal')).toBeOnTheScreen();
  });

  it('is given up when nobody has been signed in after two seconds', async () => {
    // `enter` has already used 100 ms, so this brings the total to 2,100 ms, just past the two
    // seconds of grace.
    await wait(2_000);
    expect(screen.getByText(/your verification code timed out/)).toBeOnTheScreen();
    expect(screen.queryByTestId('verifying-modal')).toBeNull();
  });

  it('does not matter when the device signs in by itself', async () => {
    // Signs the user in without going through `confirm`. Waiting out the two seconds afterwards
    // proves that the held-back error does not appear late.
    await act(async () => void fake.signIn('user-0100', PHONE));
    await wait(2_000);
    expect(screen.getByText(SUCCESS)).toBeOnTheScreen();
    expect(screen.queryByTestId('auth-error-modal')).toBeNull();
  });
});

// Null stands for a plain sign-in and the empty object for one with an OAuth request pending. Both
// have to behave alike here.
it.each([null, {}])(
  'repeats a failed announcement only when told to (OAuth: %p)',
  async (params) => {
    mockState.oauthParams = params;
    answers['/post-login'] = new HttpError(500, '');
    await open();
    await enter(CODE);
    expect(screen.getByText(SNAG)).toBeOnTheScreen();
    // Ten quiet seconds show that nothing repeats the request in the background.
    await wait(10_000);
    expect(getPostLogins()).toHaveLength(1);

    // Without its entry the path succeeds again. This has to come before closing the error,
    // because closing is what sends the second announcement.
    delete answers['/post-login'];
    await closeError();
    expect(getPostLogins()).toHaveLength(2);
    expect(screen.getByText(SUCCESS)).toBeOnTheScreen();
  },
);

it('asks for the session again when it was refused', async () => {
  answers['/auth/session'] = new HttpError(500, '');
  await open();
  await enter(CODE);
  await wait(4_000);
  expect(screen.getByText(SNAG)).toBeOnTheScreen();

  // Changed before the error is closed, since closing it triggers the new session request.
  answers['/auth/session'] = { sessionId: 'session-1' };
  await closeError();
  expect(screen.getByText(SUCCESS)).toBeOnTheScreen();
});

it('needs no session where the service asks for none', async () => {
  mockState.isFlagOn = false;
  await open();
  await enter(CODE);
  expect(screen.getByText(SUCCESS)).toBeOnTheScreen();
});

// The address has two sources: the masked one comes from the data of the server's error, while an
// OAuth request uses a fixed constant, with the session itself granted as usual.
it.each([
  ['the server demands it', null, 'a***@example.com'],
  ['another app asks for access', {}, OAUTH_EMAIL_STEP_UP_EMAIL],
])('goes on to the e-mail step-up when %s', async (_, oauthParams, email) => {
  mockState.oauthParams = oauthParams;
  if (!oauthParams) {
    answers['/auth/session'] = new OrvaError({
      code: 'A40041',
      message: '',
      data: { maskedEmail: email },
    });
  }
  await open();
  await enter(CODE);
  await press('verification-success-modal-ok');
  expect(router.replace).toHaveBeenCalledWith({ pathname: '/auth/email-2fa', params: { email } });
  // Unlike an ordinary sign-in, the attempt survives the closing of the sheet, because the step-up
  // is still to be passed.
  expect(authentication.phoneAuthAttempt).toBeDefined();
});

it('does not take whoever was signed in before for confirmed', async () => {
  // Has to come before `open`, so that the provider finds this user already signed in when it
  // mounts.
  fake.reset({ user: 'anna' });
  await open();
  expect(getPostLogins()).toHaveLength(0);
  // The boxes still accept input, so the earlier user was not mistaken for the result of this
  // code.
  expect(screen.getByTestId('code-0').props.editable).toBe(true);
  await enter(CODE);
  expect(getPostLogins()).toHaveLength(1);
});

it.each([false, true])(
  'resends one code per double tap, or shows why not (branded: %s)',
  async (isBranded) => {
    mockState.usesBrandLayout = isBranded;
    await open();
    await wait(30_000);
    // Forgets the call made by `open`, so that the count below covers the resend alone. The fake's
    // behaviour is kept.
    fake.identity.signInWithPhoneNumber.mockClear();
    // There is no wait between the two presses, so the second comes while the first request is
    // still under way.
    fireEvent.press(screen.getByTestId('resend-code-button'));
    await press('resend-code-button');
    expect(fake.identity.signInWithPhoneNumber).toHaveBeenCalledTimes(1);
    expect(screen.getByText('New code sent')).toBeOnTheScreen();
    await press('resend-code-success-modal-primary-button');

    await wait(30_000);
    const refusal = Object.assign(new Error(), { code: 'auth/too-many-requests' });
    // Refuses only the next call, which is the one made by the press below.
    fake.identity.signInWithPhoneNumber.mockRejectedValueOnce(refusal);
    await press('resend-code-button');
    expect(screen.getByText(/exceeded the maximum number of attempts/)).toBeOnTheScreen();
  },
);
