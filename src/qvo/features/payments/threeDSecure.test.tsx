import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';

import '@qvo/locales/i18n';
import type { ThreeDSecureChallenge } from '@qvo/providers/api/codegen/models';
import { ApiProvider } from '@qvo/providers/api/ApiProvider';
import { usePaymentLock } from '@qvo/providers/api/hooks/usePaymentLock';
import { logToDatadog } from '@qvo/services/monitoringLog/monitoringLog';
import { resetAuthenticatedStores } from '@qvo/stores/createAuthenticatedStore';

import { AuthorizationNeededScreen } from './AuthorizationNeededScreen';
import type { ChallengePageProps } from './challenge/contract';
import { ThreeDSecureWebviewScreen } from './ThreeDSecureWebviewScreen';
import { useThreeDSecure } from './useThreeDSecure';

/**
 * The latest props of the bank's page. It stays empty as long as no page has been rendered.
 */
const mockPage: { shown?: ChallengePageProps } = {};

jest.mock('expo-router', () => ({
  ...jest.requireActual('expo-router'),
  // No focus effect runs, so nothing tested here can depend on one.
  useFocusEffect: () => {},
}));
jest.mock('./challenge/ChallengePage', () => ({
  ChallengePage: (props: ChallengePageProps) => {
    mockPage.shown = props;
    return null;
  },
}));
jest.mock('@qvo/analytics/AnalyticsProvider', () => ({
  useAnalytics: () => ({ logEvent: async () => {} }),
}));
jest.mock('@qvo/analytics/screenViews/screenViewEventName', () => ({
  useAnalyticsScreenViewEventName: () => undefined,
}));
jest.mock('@qvo/design-system/sheets/ModalProvider', () => ({
  useCommonModal: () => ({ openErrorModal: () => {} }),
}));
// This replaces the whole module, so a call to any other router method would throw.
jest.mock('@qvo/navigation/router', () => ({ router: { canGoBack: () => false } }));
jest.mock('@qvo/services/monitoringLog/monitoringLog', () => ({ logToDatadog: jest.fn() }));

/**
 * The query holds a made-up secret that the last test looks for in the log.
 */
const challenge = {
  stripe3dsRequired: true,
  stripeChallengeUrl: 'https://bank.example/ask?client_secret=s3cr3t',
  stripe3dsAuthId: 7,
};

const showOutcome = jest.fn();
const onComplete = jest.fn();
/**
 * Filled when `Payment` renders, so `answer` can only be called after that.
 */
const payment: { answer?: (reply: ThreeDSecureChallenge) => boolean } = {};
const answer = (reply: ThreeDSecureChallenge) => payment.answer!(reply);

/** A payment screen as the callers build it. */
function Payment({ enabled = true }: { enabled?: boolean }) {
  const lock = usePaymentLock({ key: 'payment', terms: [] });
  const secure = useThreeDSecure({ lock, onComplete, enabled });
  // Set again on each render, so a test calls the handler of the latest one.
  Object.assign(payment, { answer: secure.handle3DSResponse });
  return (
    <>
      {secure.isProcessing ? <Text>processing</Text> : null}
      {secure.showAuthorizationNeededScreen ? <AuthorizationNeededScreen /> : null}
      {secure.showWebview ? (
        <ThreeDSecureWebviewScreen
          threeDSurl={secure.threeDSUrl}
          origin="make-payment"
          setIs3DSComplete={secure.setIs3DSWebviewComplete}
          setShow3DSModal={secure.setShowWebview}
        />
      ) : null}
    </>
  );
}

/**
 * The async variant also lets promises settle between timers, and `act` applies the state they
 * set.
 */
const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
const isProcessing = () => screen.queryByText('processing') !== null;

async function startChallenge(reply = challenge) {
  render(<Payment />, { wrapper: ApiProvider });
  await act(async () => void answer(reply));
  // The bank's page appears after 2000 ms, so it is on screen when this returns.
  await pass(2000);
}

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  resetAuthenticatedStores();
  // `clearAllMocks` forgets calls but keeps implementations. Without this line the rejection set
  // in one test would last into the next.
  onComplete.mockResolvedValue(showOutcome);
  // Otherwise a test that expects no page would find the props of the one before.
  delete mockPage.shown;
});
afterEach(() => jest.useRealTimers());

it('leads from the answer over the challenge to the outcome, once', async () => {
  render(<Payment />, { wrapper: ApiProvider });
  await act(async () => void answer(challenge));
  // The note comes at 200 ms. One millisecond earlier only the waiting state keeps the payment
  // processing.
  await pass(199);
  expect([isProcessing(), screen.queryByTestId('authorization-needed-screen')]).toEqual([
    true,
    null,
  ]);
  await pass(1);
  expect(screen.getByTestId('authorization-needed-screen')).toBeOnTheScreen();
  // 200 and 1800 make the 2000 ms at which the page takes the place of the note.
  await pass(1800);
  expect(screen.queryByTestId('authorization-needed-screen')).toBeNull();

  // Both signals of the end arrive together and must still repeat the payment only once.
  await act(async () => {
    mockPage.shown?.onLoadRequest('https://bank.example/complete');
    mockPage.shown?.onMessage();
  });
  // The outcome waits 1000 ms after the repeat. At 999 the payment has been sent with id 7, but
  // nothing is shown yet.
  await pass(999);
  expect(onComplete.mock.calls).toEqual([[7, expect.any(Function)]]);
  expect(showOutcome).not.toHaveBeenCalled();
  await pass(1);
  expect(showOutcome).toHaveBeenCalledTimes(1);
  expect(isProcessing()).toBe(false);
});

// An empty address, a missing id, a challenge that is not required and a disabled hook each make
// the handler return false before it sets any state or timer.
it.each([
  [{ ...challenge, stripeChallengeUrl: '' }, true],
  [{ ...challenge, stripe3dsAuthId: undefined }, true],
  [{ stripe3dsRequired: false }, true],
  [challenge, false],
])('starts nothing for %j while it is enabled: %s', async (reply, enabled) => {
  render(<Payment enabled={enabled} />, { wrapper: ApiProvider });
  expect(answer(reply)).toBe(false);
  // Long enough for both timers to have fired if they had been started.
  await pass(2000);
  expect([isProcessing(), mockPage.shown]).toEqual([false, undefined]);
});

type Signal = (page: ChallengePageProps) => void;
const navigate =
  (url: string, canGoBack = false): Signal =>
  (page) =>
    page.onNavigate({ url, canGoBack });

// The rows fix the limits of each signal. A page counts as the end once there is an earlier one to
// go back to. In a requested address 'complete' counts and 'Complete' does not, while 'SUCCESS' in
// capitals counts in the address of a shown page.
it.each<[string, Signal, boolean]>([
  ['the first page', navigate('https://bank.example/ask'), false],
  ['a second page', navigate('https://bank.example/more', true), true],
  ['a page whose address tells the end', navigate('https://bank.example/?SUCCESS=1'), true],
  ['a request for the last page', (page) => page.onLoadRequest('https://a.example/complete'), true],
  ['a request in other letters', (page) => page.onLoadRequest('https://a.example/Complete'), false],
  ['a request with another word', (page) => page.onLoadRequest('https://a.example/return'), false],
  ['a message', (page) => page.onMessage(), true],
])('takes %s for the end of the challenge: %p', async (_, signal, isEnd) => {
  await startChallenge();
  await act(async () => signal(mockPage.shown!));
  expect(onComplete).toHaveBeenCalledTimes(isEnd ? 1 : 0);
});

it.each<[string, () => unknown]>([
  ['the close button', () => fireEvent.press(screen.getByTestId('header-close-button'))],
  ['a page that fails', () => mockPage.shown!.onError({ title: '', description: '' })],
  ['a page that dies', () => mockPage.shown!.onTerminate()],
  ['five minutes', () => jest.advanceTimersByTime(300_000)],
])('%s ends the challenge without a payment', async (_, end) => {
  await startChallenge();
  // Makes sure that the false at the end comes from the signal and not from a challenge that never
  // began.
  expect(isProcessing()).toBe(true);
  await act(async () => void end());
  // Leaves time for a late repeat of the payment to show up.
  await pass(2000);
  expect([isProcessing(), onComplete.mock.calls]).toEqual([false, []]);
});

// 'bank' is not empty, so the handler accepts it and the lead-in runs. The challenge must then end
// without the page being rendered.
it('gives the screen back when the challenge has no readable address or the payment fails', async () => {
  await startChallenge({ ...challenge, stripeChallengeUrl: 'bank' });
  expect([isProcessing(), mockPage.shown]).toEqual([false, undefined]);

  // The hook clears its completed state on failure as well as on success, so a rejected repeat
  // cannot keep the screen busy.
  onComplete.mockRejectedValue(new Error());
  await startChallenge();
  await act(async () => mockPage.shown!.onMessage());
  expect([isProcessing(), onComplete.mock.calls.length]).toEqual([false, 1]);
});

it('keeps the secrets of the addresses out of the log', async () => {
  await startChallenge();
  const url = challenge.stripeChallengeUrl;
  // The secret is sent along each way an address can arrive: as a shown page, as a request and
  // inside the free text of an error.
  await act(async () => {
    mockPage.shown!.onNavigate({ url, canGoBack: false });
    mockPage.shown!.onLoadRequest(`${url}&complete`);
    mockPage.shown!.onError({ title: `Cannot load ${url}`, description: `"${url}" timed out` });
  });
  const log = JSON.stringify(jest.mocked(logToDatadog).mock.calls);
  // The origin must still be there, as an empty log would pass the second check too.
  expect(log).toContain('https://bank.example');
  expect(log).not.toContain('s3cr3t');
});
