/*
 * Drives the step-up email screen and the account recovery form against a mocked API client and
 * fake timers. Each test opens a screen through open(), presses through press() and then reads the
 * recorded request bodies or the rendered text. mockState feeds the route and OAuth parameters, so
 * it has to be set before a screen is opened. The session store is shared by the tests, and
 * whoever changes it has to clear it.
 */
import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { act, fireEvent, render, screen } from '@testing-library/react-native';

import '@qvo/locales/i18n';
import { OAUTH_EMAIL_STEP_UP_EMAIL } from '@qvo/config/settings';
import { ModalProvider } from '@qvo/design-system/sheets/ModalProvider';
import { router } from '@qvo/navigation/router';
import { orvaApiClient } from '@qvo/providers/api/client';
import { useSessionUuidStore } from '@qvo/stores/useSessionUuidStore';

import { AccountRecovery } from './AccountRecovery';
import { Email2FAScreen } from './Email2FAScreen';
import { postOAuthEmailStepUpSessionReady } from './oauthSessionBroadcast';

/**
 * Jest hoists the mock factories above this line and accepts outer variables in them only if their
 * names start with "mock". The factories read it inside functions, so a test can change it later.
 */
const mockState = { email: '', oauthParams: null as object | null };

jest.mock('@qvo/providers/api/client', () => ({ orvaApiClient: jest.fn() }));
jest.mock('@qvo/providers/authentication/oauth/OAuthParamsProvider', () => ({
  useOAuthParams: () => ({ params: mockState.oauthParams }),
}));
jest.mock('@qvo/analytics/AnalyticsProvider', () => ({
  useAnalytics: () => ({ logEvent: () => {} }),
}));
jest.mock('@qvo/analytics/screenViews/screenViewEventName', () => ({
  useAnalyticsScreenViewEventName: () => undefined,
}));
jest.mock('@qvo/experimentation', () => ({
  useBrightPurpleButtonsExperiment: () => ({ isBrightPurpleEnabled: false }),
}));
jest.mock('@qvo/navigation/router', () => ({
  router: { navigate: jest.fn(), dismissTo: jest.fn() },
}));
jest.mock('expo-router/react-navigation', () => ({
  ...jest.requireActual('expo-router/react-navigation'),
  useRoute: () => ({ params: { email: mockState.email } }),
}));
jest.mock('expo-router', () => ({
  usePathname: () => '/',
  useFocusEffect: jest.requireActual('react').useEffect,
}));

const request = jest.mocked(orvaApiClient);
const SNAG = 'Oops, we hit a snag.';
/**
 * Even with 0 ms the async variant lets pending promises run, and act applies the state updates
 * they cause.
 */
const settle = (ms = 0) => act(() => jest.advanceTimersByTimeAsync(ms));
const getBodies = () => request.mock.calls.map(([{ data }]) => data);

async function open(Screen: () => React.ReactNode) {
  const tree = () => (
    <QueryClientProvider client={new QueryClient()}>
      <ModalProvider>
        <Screen />
      </ModalProvider>
    </QueryClientProvider>
  );
  const view = render(tree());
  await settle();
  return view;
}

/** A double tap: both presses land before the next render. */
async function press(testID: string) {
  // Looked up once, so both presses reach the same rendered button. Since act holds back the
  // render until its callback ends, a guard that relies on rendered state alone would let the
  // second press through.
  const button = screen.getByTestId(testID);
  act(() => {
    fireEvent.press(button);
    fireEvent.press(button);
  });
  await settle();
}

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  // clearAllMocks forgets the calls but keeps the implementations, so a rejection set by one test
  // has to be replaced here.
  request.mockResolvedValue(undefined);
  Object.assign(mockState, { email: 'a•••@mail.example', oauthParams: null });
});
afterEach(() => {
  jest.useRealTimers();
  // Puts back the BroadcastChannel that one test spies on.
  jest.restoreAllMocks();
});

it('mails the link at once and twice more, each a minute after the last', async () => {
  await open(Email2FAScreen);
  // Nothing has been pressed yet: mounting the screen sent this mail.
  expect(getBodies()).toEqual([{ notificationType: 'EMAIL_2FA' }]);

  await press('resend-email-button');
  expect(screen.getByText('(60s)')).toBeOnTheScreen();
  await press('resend-email-button');
  // One request from mounting and one from the first press. The other three of the four presses
  // fell into the double tap or the cooldown.
  expect(request).toHaveBeenCalledTimes(2);
  // Covers 59 of the 60 seconds, with the label going from 59 to 1. The step after the loop ends
  // the cooldown.
  for (let second = 59; second > 0; second--) {
    await settle(1_000);
    expect(screen.getByText(`(${second}s)`)).toBeOnTheScreen();
  }
  await settle(1_000);
  expect(screen.queryByTestId('resend-email-cooldown')).toBeNull();

  await press('resend-email-button');
  // Goes second by second, so each tick is rendered before the next one is due.
  for (let second = 60; second > 0; second--) await settle(1_000);
  expect(screen.queryByTestId('resend-email-cooldown')).toBeNull();
  await press('resend-email-button');
  // The limit is three mails in all: the cooldown is over here, yet the last press adds no fourth
  // request.
  expect(request).toHaveBeenCalledTimes(3);
});

it('tells when the mail was not sent', async () => {
  request.mockRejectedValue(new Error('offline'));
  await open(Email2FAScreen);
  expect(screen.getByText(SNAG)).toBeOnTheScreen();
});

it('names the address where it knows one, and sends the mail that the request asks for', async () => {
  await open(Email2FAScreen);
  expect(screen.getByText('a•••@mail.example')).toBeOnTheScreen();
  screen.unmount();

  // This constant stands in the place of an address, so the text must name none. The OAuth
  // parameters, now not null, switch the notification type.
  Object.assign(mockState, { email: OAUTH_EMAIL_STEP_UP_EMAIL, oauthParams: {} });
  await open(Email2FAScreen);
  expect(screen.getByText(/We’ve sent an email to you\./)).toBeOnTheScreen();
  // Only the last body counts, as the first opening has also sent one.
  expect(getBodies().at(-1)).toEqual({ notificationType: 'EMAIL_OAUTH_2FA' });
});

it('goes on when another window has passed the step-up, if one is pending', async () => {
  // Stands for the open windows. Every channel made by the mock joins the set, and a message goes
  // to all of them at once and synchronously. The sender has no onmessage handler, which the
  // optional call allows for.
  const windows = new Set<Partial<BroadcastChannel>>();
  jest.spyOn(globalThis, 'BroadcastChannel').mockImplementation(() => {
    // Called with new, a mock that returns an object yields that object, so the code under test
    // gets this channel.
    const channel: Partial<BroadcastChannel> = {
      postMessage: (data) =>
        windows.forEach((window) => (window as BroadcastChannel).onmessage?.({ data } as never)),
      close: () => windows.delete(channel),
    };
    windows.add(channel);
    return channel as BroadcastChannel;
  });
  const session = useSessionUuidStore.getState();
  await open(Email2FAScreen);

  act(() => postOAuthEmailStepUpSessionReady('session-1'));
  // No step-up is pending yet, so the first session must be ignored.
  expect(useSessionUuidStore.getState().sessionUuid).toBeUndefined();
  act(() => session.setEmailStepUp(OAUTH_EMAIL_STEP_UP_EMAIL));
  act(() => postOAuthEmailStepUpSessionReady('session-2'));
  // With a step-up pending, the next message both stores its session and ends the step-up.
  expect(useSessionUuidStore.getState()).toMatchObject({
    sessionUuid: 'session-2',
    emailStepUp: undefined,
  });
  // The store outlives the test, so the session must not reach the next one.
  act(session.clear);
});

it('mails a sign-in link for a whole number and address', async () => {
  await open(AccountRecovery);
  const enter = (phone: string, email: string) => {
    fireEvent.changeText(screen.getByTestId('phone-input'), phone);
    fireEvent.changeText(screen.getByTestId('email-input'), email);
    return press('send-email-button');
  };
  // Nine digits and an address without a domain: both errors have to show together, and nothing
  // may be sent.
  await enter('212555010', 'ava@');
  expect(screen.getByText('Please enter a valid US phone number')).toBeOnTheScreen();
  expect(screen.getByTestId('email-input-error-message')).toBeOnTheScreen();
  expect(request).not.toHaveBeenCalled();

  // Fails one request only; the retry below gets the default answer again.
  request.mockRejectedValueOnce(new Error('offline'));
  await enter('2125550100', 'ava@mail.example');
  expect(screen.getByText(SNAG)).toBeOnTheScreen();
  await press('error-modal-close-button');

  // Drops the failed attempt from the record, so the single body below proves that the retry's
  // double tap sent one request. It also shows the country code being added: 2125550100 becomes
  // +12125550100.
  request.mockClear();
  await press('send-email-button');
  expect(getBodies()).toEqual([{ phone: '+12125550100', email: 'ava@mail.example' }]);
  await press('link-sent-modal-primary-button');
  // Whoever gets no email has to check the details.
  expect(router.dismissTo).not.toHaveBeenCalled();
  expect(screen.getByTestId('email-input').props.value).toBe('ava@mail.example');
});
