/*
 * Opens each link screen inside the real authentication provider, with a fake identity service and
 * a mocked API client, and checks what is sent, who is signed in and where the user ends up. The
 * answers table decides what the server replies, and a test usually changes it before open().
 * Authentication, session and query cache live outside the components, so beforeEach resets them
 * before every test. A nested beforeEach then adds the signed-in user or answers that its group
 * needs.
 */
import { QueryClientProvider } from '@tanstack/react-query';
import { act, fireEvent, render, screen } from '@testing-library/react-native';

import '@qvo/locales/i18n';
import { ModalProvider } from '@qvo/design-system/sheets/ModalProvider';
import { goBackOr, router } from '@qvo/navigation/router';
import { orvaApiClient, setUserId } from '@qvo/providers/api/client';
import { OrvaError } from '@qvo/providers/api/errors';
import { queryClient } from '@qvo/providers/api/queryClient';
import {
  useAuthentication,
  type Authentication,
} from '@qvo/providers/authentication/AuthenticationContext';
import { InternalAuthenticationProvider } from '@qvo/providers/authentication/InternalAuthenticationProvider';
import type { createFakeIdentity } from '@qvo/providers/authentication/testing/fakeIdentity';
import { useEmailStepUpStore } from '@qvo/providers/authentication/useEmailStepUpStore';
import { useSessionUuidStore } from '@qvo/stores/useSessionUuidStore';
import { PersistKey } from '@qvo/utils/storage/persistKeys';
import { persistentStorage } from '@qvo/utils/storage/persistentStorage';

import { DelegateAuthScreen } from './DelegateAuthScreen';
import { ValidateMagicLinkScreen } from './ValidateMagicLinkScreen';
import { VerifyEmail } from './VerifyEmail';
import { VerifyOAuthPage } from './VerifyOAuthPage';

/**
 * The route and focus mocks read this at each render, so a change takes effect with the next
 * render, not by itself.
 */
const mockState = { params: {} as Record<string, string>, isFocused: true };
const mockSetReferralParams = jest.fn();

jest.mock('@qvo/services/identity/identity', () => {
  // Created inside the factory, because the hoisted factory runs before the file's own imports
  // could supply it. The fake is exported next to identity so that tests can steer it.
  const fake = jest
    .requireActual('@qvo/providers/authentication/testing/fakeIdentity')
    .createFakeIdentity();
  return { identity: fake.identity, fake };
});
jest.mock('@qvo/providers/api/client', () => {
  // Kept in the factory's closure, which clearing mocks does not touch; beforeEach therefore sets
  // it back to null.
  let userId: string | null = null;
  return {
    orvaApiClient: jest.fn(),
    getUserId: () => userId,
    setUserId: (id: string | null) => {
      userId = id;
    },
  };
});
jest.mock('@qvo/analytics/AnalyticsProvider', () => ({
  useAnalytics: () => ({ logEvent: () => {} }),
}));
jest.mock('@qvo/analytics/screenViews/screenViewEventName', () => ({
  useAnalyticsScreenViewEventName: () => undefined,
}));
jest.mock('@qvo/experimentation', () => ({
  useExperimentation: () => ({ refresh: async () => {} }),
  useBrightPurpleButtonsExperiment: () => ({ isBrightPurpleEnabled: false }),
}));
jest.mock('@qvo/features/referrals/useReferralParams', () => ({
  useReferralParams: () => ({ setReferralParams: mockSetReferralParams }),
}));
jest.mock('@qvo/navigation/router', () => ({
  router: { replace: jest.fn(), dismissTo: jest.fn(), dismissAll: jest.fn() },
  goBackOr: jest.fn(),
}));
jest.mock('@qvo/utils/useIsFocused', () => ({ useIsFocused: () => mockState.isFocused }));
jest.mock('expo-router/react-navigation', () => ({
  ...jest.requireActual('expo-router/react-navigation'),
  useRoute: () => ({ params: mockState.params }),
}));
jest.mock('expo-router', () => ({
  usePathname: () => '/',
  useSegments: () => [],
  useFocusEffect: jest.requireActual('react').useEffect,
}));

/**
 * Returns the same module instance that the provider imports, so resetting or signing out this
 * fake acts on the identity under test.
 */
const { fake } = jest.requireMock<{ fake: ReturnType<typeof createFakeIdentity> }>(
  '@qvo/services/identity/identity',
);
const request = jest.mocked(orvaApiClient);
const SNAG = 'Oops, we hit a snag.';
const EMAIL = 'a•••@mail.example';
const link = { cid: 'anna', token: 'one-time' };
/**
 * Carries no customer id: authFlow marks it as a step-up link, which is meant for the user who is
 * already signed in.
 */
const stepUpLink = { token: 'one-time', authFlow: 'email2fa' };
const failure = (code: string) => new OrvaError({ code, message: 'No' });

/** What the server answers, by the end of the path; an error is thrown. */
let answers: Record<string, unknown>;
/**
 * Watcher refreshes this on each render. Tests read the current user from it, and so does the
 * request mock.
 */
const authentication: Partial<Authentication> = {};

/**
 * Has to be rendered inside the provider, as it reads the context and copies it out to the tests.
 */
function Watcher() {
  Object.assign(authentication, useAuthentication());
  return null;
}

const settle = (ms = 0) => act(() => jest.advanceTimersByTimeAsync(ms));
/**
 * Leaves the part that tells requests apart, such as "anna/account/email/verify".
 */
const getPaths = () => request.mock.calls.map(([{ url }]) => url.replace('/v3/orchestration/', ''));
const getSession = () => useSessionUuidStore.getState();

/** Opens the screen of a link, and gives a function that shows it again. */
async function open(Screen: () => React.ReactNode, params: Record<string, string>) {
  mockState.params = params;
  // Builds new elements on each call. React could skip the rerender if it were given the identical
  // element, and a changed focus would then go unnoticed.
  const tree = () => (
    <QueryClientProvider client={queryClient}>
      <InternalAuthenticationProvider onUserChangedHandlers={[]} removalHandlers={[]}>
        <ModalProvider>
          <Watcher />
          <Screen />
        </ModalProvider>
      </InternalAuthenticationProvider>
    </QueryClientProvider>
  );
  const view = render(tree());
  await settle();
  return async (isFocused: boolean) => {
    mockState.isFocused = isFocused;
    view.rerender(tree());
    await settle();
  };
}

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  // All openings share the app's own query client, so one test's cached account could otherwise
  // answer the next.
  queryClient.clear();
  fake.reset();
  setUserId(null);
  mockState.isFocused = true;
  useSessionUuidStore.setState({ ...useSessionUuidStore.getInitialState(), hasHydrated: true });
  useEmailStepUpStore.setState(useEmailStepUpStore.getInitialState());
  // A fresh object drops the answers that the last test added.
  answers = { 'magic-link/validate': { token: 'anna', sessionId: 'session-1' } };
  request.mockImplementation(async ({ url }) => {
    // A path that still holds the placeholder is meant for the signed-in customer, so it fails
    // while there is none.
    if (url.includes(':customerPublicId') && !authentication.user) throw new Error('Nobody');
    // Matches by the end of the path: "magic-link/validate" answers
    // "anna/account/magic-link/validate". A path without an entry resolves to undefined.
    const path = Object.keys(answers).find((end) => url.endsWith(end));
    const answer = path && answers[path];
    if (answer instanceof Error) throw answer;
    // An answer may also be a promise. The async function then waits for it, which lets a test
    // hold a response back and settle it later.
    return answer;
  });
});
afterEach(() => jest.useRealTimers());

describe('a sign-in link', () => {
  it('signs in once with its session, and has the device checked in the new name', async () => {
    // A step-up left over from before has to be gone once the new sign-in brings its own session.
    getSession().setEmailStepUp(EMAIL);
    const focus = await open(ValidateMagicLinkScreen, link);
    expect(authentication.user?.id).toBe('anna');
    expect(getSession()).toMatchObject({ sessionUuid: 'session-1', emailStepUp: undefined });

    // Neither time passing nor the screen losing and regaining focus may redeem the one-time token
    // again.
    await settle(10_000);
    await focus(false);
    await focus(true);
    expect(getPaths().filter((path) => path.startsWith('anna'))).toEqual([
      'anna/account/magic-link/validate',
    ]);
    // The mock rejects placeholder paths while nobody is signed in, so a resolved request proves
    // that the device check was sent only after the new user was in place.
    await expect(request.mock.results.at(-1)?.value).resolves.toBeUndefined();
    expect(getPaths().at(-1)).toBe(':customerPublicId/account/evaluate-new-device-login');
    expect(screen.queryByText(SNAG)).toBeNull();
  });

  // Covers a refusal and two replies that succeed but lack the sign-in token. The second even
  // holds a session id, which must not be kept.
  it.each([
    ['is not valid', failure('A40003')],
    ['brings no sign-in', { sessionId: 'session-1' }],
    ['brings nothing', undefined],
  ])('that %s leads back to the start, without a session', async (_, answer) => {
    answers['magic-link/validate'] = answer;
    const focus = await open(ValidateMagicLinkScreen, link);
    await focus(false);
    await focus(true);
    expect(getPaths()).toHaveLength(2);
    fireEvent.press(screen.getByTestId('error-modal-close-button'));
    // Without a pending step-up there is no wait to return to, so closing the modal leads to the
    // start.
    expect(router.replace).toHaveBeenCalledWith('/auth');
    expect(getSession().sessionUuid).toBeUndefined();
  });

  it('leaves no session when the identity service refuses it', async () => {
    // The server's answer is good here and includes a session id. The failure comes one step
    // later, and the session must still not stay behind.
    fake.identity.signInWithCustomToken.mockRejectedValueOnce(new Error('refused'));
    await open(ValidateMagicLinkScreen, link);
    expect(screen.getByText(SNAG)).toBeOnTheScreen();
    expect(getSession().sessionUuid).toBeUndefined();
  });
});

describe('a step-up link', () => {
  // Runs after the outer beforeEach, so the user, the pending step-up and the extra answer are
  // added to clean defaults.
  beforeEach(() => {
    fake.reset({ user: 'anna' });
    getSession().setEmailStepUp(EMAIL);
    answers['email-2fa/validate'] = { sessionId: 'session-2' };
  });

  it('ends the step-up of the user who waits for it', async () => {
    await open(ValidateMagicLinkScreen, stepUpLink);
    expect(getSession()).toMatchObject({ sessionUuid: 'session-2', emailStepUp: undefined });
    expect(useEmailStepUpStore.getState().showEmail2FAVerificationSuccess).toBe(true);
  });

  it.each([
    ['is not valid', failure('A40003')],
    ['brings no session', {}],
  ])('that %s leads back to the wait', async (_, answer) => {
    answers['email-2fa/validate'] = answer;
    await open(ValidateMagicLinkScreen, stepUpLink);
    fireEvent.press(screen.getByTestId('error-modal-close-button'));
    // Unlike a failed sign-in link, this returns to the waiting screen and passes on the address
    // of the step-up that is still pending.
    expect(router.replace).toHaveBeenCalledWith({
      pathname: '/auth/email-2fa',
      params: { email: EMAIL },
    });
  });

  it('leaves no session for the next user when its own has signed out meanwhile', async () => {
    let answer = (_: unknown) => {};
    // The promise executor runs at once, so answer is already the real resolver when it is called
    // further down.
    answers['email-2fa/validate'] = new Promise((resolve) => (answer = resolve));
    await open(ValidateMagicLinkScreen, stepUpLink);
    // Signs out between request and response, so the reply arrives for a user who is no longer
    // there.
    await act(() => fake.identity.signOut());
    await settle();
    answer({ sessionId: 'session-2' });
    await settle();
    expect(getSession().sessionUuid).toBeUndefined();
  });

  it('for another app leads to its request, or else only tells of the success', async () => {
    // The step-up set in beforeEach is still pending, so this opening goes on to the home path.
    await open(VerifyOAuthPage, link);
    expect(getSession()).toMatchObject({ sessionUuid: 'session-2', emailStepUp: undefined });
    expect(router.replace).toHaveBeenCalledWith('/');
    screen.unmount();

    // The first opening has ended the step-up, so the same link now only shows the success page.
    // The single replace call counted below is the one from before.
    await open(VerifyOAuthPage, link);
    expect(screen.getByTestId('verify-oauth-success-content')).toBeOnTheScreen();
    expect(router.replace).toHaveBeenCalledTimes(1);
    screen.unmount();

    answers['email-2fa/validate'] = failure('A40004');
    await open(VerifyOAuthPage, link);
    expect(screen.getByTestId('verify-oauth-error-content')).toBeOnTheScreen();
  });
});

// Both kinds of link share this outcome, although their tokens go to different endpoints.
it.each([
  ['magic-link/validate', link],
  ['email-2fa/validate', stepUpLink],
])('tells that a link has expired: %s', async (path, params) => {
  fake.reset({ user: 'anna' });
  answers[path] = failure('A40004');
  await open(ValidateMagicLinkScreen, params);
  expect(router.replace).toHaveBeenCalledWith('/auth/link-expired');
});

it.each([
  ['magic-link/validate', link],
  ['email-2fa/validate', stepUpLink],
])('asks for a new link if a lost response has used this one up: %s', async (path, params) => {
  fake.reset({ user: 'anna' });
  // Stands for a lost response: the server may have used the token although no reply arrived.
  answers[path] = new TypeError('Network request failed');
  await open(ValidateMagicLinkScreen, params);
  // The error modal has to stay closed while a second try is still to come.
  expect(screen.queryByText(SNAG)).toBeNull();
  // Changed between the tries. The second one finds the token invalid, which after a lost response
  // means used up, and so it is treated like an expired link.
  answers[path] = failure('A40003');
  // Long enough for the pause before the second try to pass.
  await settle(2_000);
  expect(router.replace).toHaveBeenCalledWith('/auth/link-expired');
});

it.each([
  ['sign in', ValidateMagicLinkScreen, SNAG],
  ['sign in by a partner', DelegateAuthScreen, SNAG],
  ['verify an address', VerifyEmail, 'Something went wrong'],
])('sends nothing for a link to %s that names no customer', async (_, Screen, text) => {
  // None of these is a plain customer id: one brings its own path and query, one ends in a line
  // break, one is a relative path segment and one is empty. The token must not be sent for any of
  // them.
  for (const cid of [':customerPublicId/account/delete?x=', 'anna\n', '..', '']) {
    await open(Screen, { ...link, cid });
    expect(screen.getByText(text)).toBeOnTheScreen();
    expect(request).not.toHaveBeenCalled();
    // Each screen has to go before the next opens, or an error text left from the last round could
    // satisfy the check.
    screen.unmount();
  }
});

describe('a partner’s link', () => {
  // The slash in the name is there to show that the referral value gets encoded: it comes out as
  // %2F.
  const partnerLink = { ...link, referring_user_name: 'referral/7', sms_opt_in: 'true' };
  const getOptIn = () => persistentStorage.getItem(PersistKey.SMS_MARKETING_OPT_IN);
  beforeEach(async () => {
    answers['token/validate'] = { token: 'anna' };
    // Storage keeps its value between tests, and the empty opt-in below expects to find nothing
    // stored.
    await persistentStorage.removeItem(PersistKey.SMS_MARKETING_OPT_IN);
  });

  it('signs in once and keeps what it tells', async () => {
    await open(DelegateAuthScreen, partnerLink);
    expect(authentication.user?.id).toBe('anna');
    expect(getPaths()).toEqual(['anna/account/auth/token/validate']);
    // The referral parameters hold the partner's name alone, without the token, the customer id or
    // the opt-in.
    expect(String(mockSetReferralParams.mock.calls[0]?.[0])).toBe(
      'referring_user_name=referral%2F7',
    );
    expect(await getOptIn()).toBe('true');
    expect(screen.queryByText(SNAG)).toBeNull();
  });

  // A value other than "true", such as "maybe", is stored as "false", while an empty one stores
  // nothing, which reads back as null.
  it.each([
    ['maybe', 'false'],
    ['', null],
  ])('takes the opt-in "%s" for %s', async (sms_opt_in, expected) => {
    await open(DelegateAuthScreen, { ...partnerLink, sms_opt_in });
    expect(await getOptIn()).toBe(expected);
  });

  // In the second case the server would accept the token, but a link for "anna" must not replace
  // "bert", who is signed in.
  it.each([
    ['the server refuses it', undefined, failure('A40003')],
    ['somebody is signed in', 'bert', { token: 'anna' }],
  ])('leads to the sign-in when %s', async (_, user, answer) => {
    fake.reset({ user });
    answers['token/validate'] = answer;
    await open(DelegateAuthScreen, partnerLink);
    expect(authentication.user?.id).toBe(user);
    fireEvent.press(screen.getByTestId('error-modal-close-button'));
    expect(router.dismissTo).toHaveBeenCalledWith('/auth');
  });
});

it.each([
  [{}, 'email-verification-success-content'],
  [failure('A40004'), 'email-verification-error-content'],
])('tells how the verification of an address ended, and can be left', async (answer, content) => {
  let respond = () => {};
  // Held back so that the spinner can be seen first. The mock throws only a plain Error, so a
  // failing answer has to reject through this promise.
  answers['email/verify'] = new Promise((resolve, reject) => {
    respond = () => (answer instanceof Error ? reject(answer) : resolve(answer));
  });
  await open(VerifyEmail, link);
  expect(screen.getByTestId('email-verification-progress-spinner')).toBeOnTheScreen();
  respond();
  await settle();
  expect(screen.getByTestId(content)).toBeOnTheScreen();
  // Holds for the failure as well: a refusal by the server is final, so no account is read to
  // check it.
  expect(getPaths()).toEqual(['anna/account/email/verify']);

  fireEvent.press(screen.getByTestId('header-close-button'));
  expect(goBackOr).toHaveBeenCalledWith('/');
});

// The link belongs to "anna". Her verified account turns the lost response into a success; an
// unverified one does not, nor does the verified account of "ben".
it.each([
  ['anna', true, 'success'],
  ['anna', false, 'error'],
  ['ben', true, 'error'],
])(
  'believes the account of %s (verified: %s) after a lost response: %s',
  async (user, emailVerified, outcome) => {
    fake.reset({ user });
    let loseResponse = () => {};
    answers['email/verify'] = new Promise((_, reject) => {
      loseResponse = () => reject(new TypeError('Network request failed'));
    });
    // Answers the follow-up read of the account with whoever is signed in. The placeholder path
    // works here because fake.reset has set a user.
    answers[':customerPublicId/account'] = { customer: { publicId: user, emailVerified } };
    await open(VerifyEmail, link);
    loseResponse();
    await settle();
    expect(screen.getByTestId(`email-verification-${outcome}-content`)).toBeOnTheScreen();
  },
);
