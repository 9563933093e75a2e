/*
 * Runs the authorize and consent screens against mocks of the API client, router, link opener,
 * feature flags and OAuth parameter store. `mockState` is what the tests steer: the mocked hooks
 * read it on each render, so a change takes effect with `show` or with the update function it
 * returns. Time is faked, so promises and delays move on through `settle`. The first group follows
 * a link until it leads somewhere, the second follows the user's answer back to the other app.
 */
import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { act, fireEvent, render, screen } from '@testing-library/react-native';

import '@qvo/locales/i18n';
import { router } from '@qvo/navigation/router';
import { orvaApiClient } from '@qvo/providers/api/client';
import { OrvaError } from '@qvo/providers/api/errors';
import {
  AuthenticationContext,
  type Authentication,
} from '@qvo/providers/authentication/AuthenticationContext';
import { openLink } from '@qvo/services/linkOpener/linkOpener';
import { PersistKey } from '@qvo/utils/storage/persistKeys';
import { persistentStorage } from '@qvo/utils/storage/persistentStorage';

import { OAuthAuthorizeScreen } from './OAuthAuthorizeScreen';
import { OAuthConsentScreen } from './OAuthConsentScreen';

/**
 * The mock factories run while the imports load, before this constant has a value. They must
 * therefore read it only inside the functions they return.
 */
const mockState = {
  isFlagOn: true,
  isFlagKnown: true,
  query: {} as Record<string, string>,
  params: null as object | null,
  setParams: jest.fn(),
  clearParams: jest.fn(),
};
// Only `useRoute` is replaced, so a test's query arrives as route parameters; the rest of the
// module stays real.
jest.mock('expo-router/react-navigation', () => ({
  ...jest.requireActual('expo-router/react-navigation'),
  useRoute: () => ({ params: mockState.query }),
}));
// Shows the target as text, such as 'to /oauth/consent', so a test can read it from the screen.
jest.mock('@qvo/navigation/Redirect', () => {
  const { Text } = jest.requireActual('react-native');
  return {
    Redirect: ({ href }: { href: string }) => <Text>{`to ${href}`}</Text>,
  };
});
// With an empty flag enum, each flag looked up is undefined, and all of them share the one value
// in `mockState`.
jest.mock('@qvo/experimentation', () => ({
  LaunchDarklyFeatureFlag: {},
  useFeatureFlag: () => mockState.isFlagOn,
  useExperimentation: () => ({ isFeatureFlagKnown: () => mockState.isFlagKnown }),
  useBrightPurpleButtonsExperiment: () => ({ isBrightPurpleEnabled: false }),
}));
jest.mock('@qvo/navigation/router', () => ({ router: { replace: jest.fn() } }));
jest.mock('@qvo/providers/api/client', () => ({ orvaApiClient: jest.fn() }));
jest.mock('@qvo/services/linkOpener/linkOpener', () => ({ openLink: jest.fn() }));
// The whole state object stands in for the store, which is how `params`, `setParams` and
// `clearParams` reach the hooks.
jest.mock('@qvo/providers/authentication/oauth/OAuthParamsProvider', () => ({
  useOAuthParams: () => mockState,
}));

const request = jest.mocked(orvaApiClient);
const open = jest.mocked(openLink);
const user = { id: 'anna', phone: '+12125550100', isNewUser: false };

/**
 * Even 0 ms is useful: the async variant also lets pending promise callbacks run, and `act`
 * applies the state updates that follow from them.
 */
const settle = (ms = 0) => act(() => jest.advanceTimersByTimeAsync(ms));

/**
 * Renders a screen with `user` signed in unless overridden, and returns a function that re-renders
 * it. Overrides don't add up: `update({ user: null })` also drops an `isLoggingOut` passed before.
 * Each tree gets a new `QueryClient`, so nothing cached there carries over.
 */
async function show(Screen: () => React.ReactNode, authentication: Partial<Authentication> = {}) {
  const tree = (value: Partial<Authentication>) => (
    <QueryClientProvider client={new QueryClient()}>
      <AuthenticationContext value={{ user, ...value }}>
        <Screen />
      </AuthenticationContext>
    </QueryClientProvider>
  );
  const view = render(tree(authentication));
  await settle();
  return async (next: Partial<Authentication> = {}) => {
    view.rerender(tree(next));
    await settle();
  };
}

beforeEach(() => {
  jest.useFakeTimers();
  // Clears recorded calls but not implementations, so an answer set by an earlier test would last.
  // That is why `openLink` gets its default again below and each group sets its own default for
  // the API.
  jest.clearAllMocks();
  open.mockResolvedValue(true);
  Object.assign(mockState, { isFlagOn: true, isFlagKnown: true, params: null });
});
afterEach(() => jest.useRealTimers());

describe('an authorize link', () => {
  const query = { client_id: 'budget', redirect_uri: 'budget://back', scope: 'a b', state: 's' };
  const INVALID = 'We couldn’t verify this connection';
  beforeEach(() => {
    mockState.query = query;
    request.mockResolvedValue({ valid: true });
  });

  it('is checked by the server, kept, and leads to the consent', async () => {
    mockState.query = { ...query, code_challenge: 'x', code_challenge_method: '' };
    await show(OAuthAuthorizeScreen);
    // The round trip through JSON drops undefined fields, leaving what would really be sent. The
    // empty `code_challenge_method` is expected to be absent, not sent as ''.
    expect(JSON.parse(JSON.stringify(request.mock.calls[0]?.[0].data))).toEqual({
      ...query,
      response_type: 'code',
      code_challenge: 'x',
    });
    // The code challenge goes to the server with the check but isn't among the values kept for the
    // consent.
    expect(mockState.setParams).toHaveBeenCalledWith({
      clientId: 'budget',
      redirectUri: 'budget://back',
      scope: 'a b',
      state: 's',
    });
    expect(screen.getByText('to /oauth/consent')).toBeOnTheScreen();
  });

  // Only an explicit `valid: true` counts as approval. A refusal, an empty answer and a failed
  // request all lead to the same page, and nothing is stored.
  it.each([
    ['refused', async () => ({ valid: false })],
    ['answered without a verdict', async () => ({})],
    ['not answered', () => Promise.reject(new Error('offline'))],
  ])('that is %s can be closed', async (_, answer) => {
    request.mockImplementation(answer);
    await show(OAuthAuthorizeScreen);
    expect(screen.getByText(INVALID)).toBeOnTheScreen();
    expect(mockState.setParams).not.toHaveBeenCalled();

    fireEvent.press(screen.getByTestId('oauth-close-button'));
    expect(mockState.clearParams).toHaveBeenCalled();
    expect(router.replace).toHaveBeenCalledWith('/');
  });

  it('that lacks a parameter is not sent', async () => {
    // An empty value is treated like a missing one.
    mockState.query = { ...query, state: '' };
    await show(OAuthAuthorizeScreen);
    expect(screen.getByText(INVALID)).toBeOnTheScreen();
    expect(request).not.toHaveBeenCalled();
  });

  it('waits until the start or a sign-out is over, which would wipe it, then for a user', async () => {
    const update = await show(OAuthAuthorizeScreen, { user: null, initializing: true });
    await update({ user: null, isLoggingOut: true });
    expect(request).not.toHaveBeenCalled();
    // Neither blocker is left now, and the check goes out although there is still no user. Only
    // the step to the consent needs one.
    await update({ user: null });
    expect(request).toHaveBeenCalledTimes(1);
    expect(screen.getByTestId('oauth-authorize-waiting-for-auth')).toBeOnTheScreen();
  });

  it('leads home at once when the flag is off', async () => {
    mockState.isFlagOn = false;
    await show(OAuthAuthorizeScreen);
    expect(screen.getByText('to /')).toBeOnTheScreen();
    expect(request).not.toHaveBeenCalled();
  });

  it('waits for an unknown flag for five seconds', async () => {
    Object.assign(mockState, { isFlagOn: false, isFlagKnown: false });
    const update = await show(OAuthAuthorizeScreen);
    // One millisecond short of the limit the spinner is still there; 4_999 + 1 reaches the five
    // seconds.
    await settle(4_999);
    expect(screen.getByTestId('oauth-authorize-loading')).toBeOnTheScreen();
    await settle(1);
    expect(screen.getByText('to /')).toBeOnTheScreen();
    expect(request).not.toHaveBeenCalled();

    // Going home after the wait isn't final: a flag that turns on later still starts the check and
    // leads to the consent.
    mockState.isFlagOn = true;
    await update();
    expect(screen.getByText('to /oauth/consent')).toBeOnTheScreen();
  });
});

describe('the consent', () => {
  // Chosen for the awkward cases: a redirect address that already has a query with its own
  // `state`, a double space in the scope, and a state with a character that must be encoded.
  const params = {
    clientId: 'budget',
    redirectUri: 'budget://back?from=orva&state=old',
    scope: 'profile  payments',
    state: 's&1',
  };
  const ERROR = 'Something went wrong';
  const press = async (button: 'allow' | 'deny') => {
    fireEvent.press(screen.getByTestId(`oauth-consent-${button}`));
    await settle();
  };
  const getOpened = () => open.mock.calls.map(([url]) => url);
  beforeEach(() => {
    mockState.params = params;
    request.mockResolvedValue({ redirect_uri: 'budget://back?code=1' });
  });

  it('is given only by a press, and once', async () => {
    await show(OAuthConsentScreen);
    expect(screen.getByText('profile')).toBeOnTheScreen();
    expect(screen.getByText('payments')).toBeOnTheScreen();
    expect(request).not.toHaveBeenCalled();

    const button = screen.getByTestId('oauth-consent-allow');
    // Both presses land in one `act`, before React can render again. Hiding the buttons is thus
    // not enough to stop the second press; the action itself has to ignore it.
    act(() => {
      fireEvent.press(button);
      fireEvent.press(button);
    });
    await settle();
    // The request splits the scope at each space, so the double space yields an empty entry here,
    // although the list on the screen leaves it out.
    expect(request.mock.calls.map(([{ data }]) => data)).toEqual([
      {
        client_id: 'budget',
        redirect_uri: params.redirectUri,
        scopes: ['profile', '', 'payments'],
        state: params.state,
        user_id: 'anna',
      },
    ]);
    expect(getOpened()).toEqual(['budget://back?code=1']);
    // A marker that the redirect has been started is also written to persistent storage.
    expect(await persistentStorage.getItem(PersistKey.OAUTH_CONSENT_REDIRECT_INITIATED)).toBe('1');
  });

  it('is refused to the other app, which learns of it', async () => {
    await show(OAuthConsentScreen);
    await press('deny');
    // The old `state` is replaced in its place instead of being added twice, `from` survives, and
    // the `&` in 's&1' becomes %26 so that it can't split the query.
    expect(getOpened()).toEqual(['budget://back?from=orva&state=s%261&error=access_denied']);
    expect(request).not.toHaveBeenCalled();
    expect(mockState.clearParams).toHaveBeenCalled();
    expect(router.replace).toHaveBeenCalledWith('/');
  });

  const serverError = new OrvaError({ code: 'G20000', message: 'No' });
  // Spaces in the description appear as '+', the form encoding of `URLSearchParams`. The server's
  // own message, 'No', isn't passed on.
  const refusal =
    'budget://back?from=orva&state=s%261&error=server_error&error_description=An+unexpected+error+occurred';
  // The last column lists the addresses opened. The other app hears of the `OrvaError` only; a
  // plain error or an answer without an address opens nothing. The user sees the same error page
  // in all three cases.
  it.each([
    ['the server fails', () => Promise.reject(serverError), [refusal]],
    ['another error comes back', () => Promise.reject(new Error('offline')), []],
    ['no address comes back', async () => ({}), []],
  ])('can be closed when %s', async (_, answer, opened) => {
    request.mockImplementation(answer);
    await show(OAuthConsentScreen);
    await press('allow');
    expect(screen.getByText(ERROR)).toBeOnTheScreen();
    expect(getOpened()).toEqual(opened);

    fireEvent.press(screen.getByTestId('oauth-close-button'));
    expect(mockState.clearParams).toHaveBeenCalled();
    expect(router.replace).toHaveBeenCalledWith('/');
  });

  it('tells when no app opens the address', async () => {
    // `openLink` reports failure by resolving to false, not by throwing, so the result has to be
    // checked even when the server has agreed.
    open.mockResolvedValue(false);
    await show(OAuthConsentScreen);
    await press('allow');
    expect(screen.getByText(ERROR)).toBeOnTheScreen();
  });

  it('needs a request', async () => {
    // This is the state of somebody who reaches the consent without having come through an
    // authorize link.
    mockState.params = null;
    await show(OAuthConsentScreen);
    expect(screen.getByText('Missing authorization context')).toBeOnTheScreen();
  });
});
