/*
 * Drives the add-card and change-card screens from typed number to result, with a fake server in
 * place of the API client. `beforeEach` rebuilds the wallet, the answers, the product and the
 * experiments, and a test alters these before calling `open`, since the page reads them from then
 * on. Time is faked, so nothing moves until `wait` advances it. Assertions look both at the screen
 * and at the requests recorded by the mocked client. The navigation and challenge mocks read
 * shared objects that tests change in place.
 */
import { QueryClientProvider } from '@tanstack/react-query';
import { act, fireEvent, render, screen } from '@testing-library/react-native';

import '@qvo/locales/i18n';
import {
  ExperimentationContext,
  type Experimentation,
} from '@qvo/experimentation/ExperimentationContext';
import type { ChallengePageProps } from '@qvo/features/payments/challenge/contract';
import { router } from '@qvo/navigation/router';
import { orvaApiClient } from '@qvo/providers/api/client';
import type { WalletCard } from '@qvo/providers/api/codegen/models';
import { OrvaError } from '@qvo/providers/api/errors';
import { queryClient } from '@qvo/providers/api/queryClient';
import { AuthenticationContext } from '@qvo/providers/authentication/AuthenticationContext';
import {
  defaultProductProviderValue,
  ProductContext,
  type Product,
} from '@qvo/providers/product/ProductProvider';
import { useSessionUuidStore } from '@qvo/stores/useSessionUuidStore';

import { AddCardPage } from './AddCardPage';
import { ChangeCard } from './ChangeCard';
import { useAddCardSchema } from './useAddCardSchema';

/**
 * The `mock` prefix matters: Jest hoists the `jest.mock` calls and rejects factories that refer to
 * outside variables without it.
 */
const mockParams: Record<string, string> = {};
/**
 * Holds the props the challenge page was last rendered with, so a test can play the bank by
 * calling its handlers.
 */
const mockPage: { shown?: ChallengePageProps } = {};

jest.mock('@qvo/providers/api/client', () => ({ orvaApiClient: jest.fn() }));
jest.mock('@qvo/analytics/AnalyticsProvider', () => ({
  useAnalytics: () => ({ logEvent: async () => {} }),
}));
// Rejects on purpose: a card must still be reported as added when tracking fails.
jest.mock('@qvo/analytics/funnel/useOnboardingFunnelEvents', () => ({
  useOnboardingFunnelEvents: () => ({
    trackPaymentConnected: async () => Promise.reject(new Error('analytics is down')),
  }),
}));
jest.mock('@qvo/analytics/screenViews/screenViewEventName', () => ({
  useAnalyticsScreenViewEventName: () => undefined,
}));
jest.mock('@qvo/navigation/router', () => ({
  router: { back: jest.fn(), replace: jest.fn(), canGoBack: jest.fn(() => true) },
}));
// Keeps the real module apart from two hooks. `useRoute` reads `mockParams` at each call, so
// parameters set in a test are seen without mocking again.
jest.mock('expo-router/react-navigation', () => ({
  ...jest.requireActual('expo-router/react-navigation'),
  useRoute: () => ({ params: mockParams }),
  useNavigationState: () => false,
}));
jest.mock('expo-router', () => ({
  useSegments: () => [],
}));
jest.mock('@qvo/features/payments/challenge/ChallengePage', () => ({
  ChallengePage: (props: ChallengePageProps) => {
    mockPage.shown = props;
    return null;
  },
}));

/**
 * The numbers differ in how far they get: `PREPAID` is turned down before any set-up request,
 * `WRONG_CVC` only after one, and `UNKNOWN_FUNDING` is recognised as credit by the server's
 * answer.
 */
const DEBIT = '4000056655665556';
const CREDIT = '4242424242424242';
const PREPAID = '5105105105105100';
const WRONG_CVC = '4000000000000127';
const UNKNOWN_FUNDING = '4000000000007775';

const request = jest.mocked(orvaApiClient);
const signedIn = { user: { id: '1', phone: null, isNewUser: false } };

const address = {
  addressLine1: '1 Elm Street',
  addressLine2: '',
  city: 'Albany',
  state: 'New York',
  zipCode: '12207',
};
/**
 * The id is the mask read as a number, so `0001` becomes 1 and each mask in a wallet needs its own
 * value. `more` is spread last and can override any field.
 */
const card = (cardMask: string, more: Partial<WalletCard> = {}): WalletCard => ({
  paymentMethodId: Number(cardMask),
  stripePaymentMethodId: `pm_${cardMask}`,
  brand: 'VISA',
  cardType: 'debit',
  cardMask,
  paymentRank: 10,
  address,
  ...more,
});

type Call = Parameters<typeof orvaApiClient>[0];
/**
 * The union collapses to `unknown`, so the compiler does not tell the cases apart. The mocked
 * client does that at run time.
 */
type Answer = unknown | ((call: Call) => unknown);
/** What the server answers, by the end of the path; an error is thrown, a function is called. */
let answers: Record<string, Answer>;
/**
 * The wallet as the fake server knows it. Adding a card pushes to it, which is how a later wallet
 * request sees the new card.
 */
let cards: WalletCard[];
let product: Partial<Product>;
let experiments: Record<string, string>;
let experimentation: Experimentation;

/**
 * Compares the end of the URL, so `/cards/add` does not count requests to `/cards/add-unranked`.
 */
const sentTo = (path: string) =>
  request.mock.calls.map(([call]) => call).filter(({ url }) => url.endsWith(path));

/**
 * Advances in five separate `act` calls, so effects and requests started by one step can set
 * timers that the next one reaches. The default of 100 ms runs as five steps of 20 ms.
 */
async function wait(ms = 100) {
  for (let step = 0; step < 5; step++) await act(() => jest.advanceTimersByTimeAsync(ms / 5));
}

/**
 * Reads `experimentation` and `product` when called, so a rerender has to build a new tree to pick
 * up replaced values.
 */
const tree = (page: React.ReactElement) => (
  <QueryClientProvider client={queryClient}>
    <AuthenticationContext value={signedIn}>
      <ExperimentationContext value={experimentation}>
        <ProductContext value={{ ...defaultProductProviderValue, ...product }}>
          {page}
        </ProductContext>
      </ExperimentationContext>
    </AuthenticationContext>
  </QueryClientProvider>
);

const onNext = jest.fn();
/**
 * The sign-up variant: unlike `ChangeCard`, the page gets its default card and `onNext` directly
 * as props.
 */
function SignUpPage() {
  const { addCardSchema } = useAddCardSchema();
  return (
    <AddCardPage
      addCardSchema={addCardSchema}
      onNext={onNext}
      customerName="Anna Lee"
      defaultCard={card('0001', { address: { ...address, state: 'NY' } })}
      {...product}
    />
  );
}

async function open(page = <ChangeCard />) {
  render(tree(page));
  await wait();
}

/**
 * The seven digits after the number complete the entry. With the bare number, the form answers
 * that the field is required.
 */
const type = (number: string) =>
  fireEvent.changeText(screen.getByTestId('card-input'), `${number}1230123`);

async function press(testID: string) {
  fireEvent.press(screen.getByTestId(testID));
  await wait();
}

/**
 * Waits just 100 ms after the press. Tests with a challenge or a slow server have to wait longer
 * themselves.
 */
async function add(number: string) {
  type(number);
  await press('add-card-submit-button');
}

const isLoadingShown = () => screen.queryByText('This might take a moment') !== null;

/** The title of the result, which is only shown once the loading sheet has gone. */
const expectResult = (title: string) => {
  expect(screen.getByText(title)).toBeOnTheScreen();
  expect(isLoadingShown()).toBe(false);
};

beforeEach(() => {
  jest.useFakeTimers();
  // Clears recorded calls but keeps implementations, so `canGoBack` goes on returning true.
  jest.clearAllMocks();
  // The query client is shared by the whole module. Without this, a test could be served the
  // wallet cached by the one before.
  queryClient.clear();
  // Emptied key by key because the object is a constant that the route mock refers to.
  Object.keys(mockParams).forEach((name) => delete mockParams[name]);
  delete mockPage.shown;
  useSessionUuidStore.setState({ isValidateSessionEnabled: false });
  product = { categoryType: 'SPLIT_RENT' };
  experiments = {};
  experimentation = {
    isInitialized: true,
    isFeatureFlagEnabled: () => false,
    // A variant that was not set comes back as undefined, so tests run outside experiments by
    // default.
    getExperimentAssignedVariant: ({ variantID }: { variantID: string }) => experiments[variantID],
    refresh: async () => {},
  } as unknown as Experimentation;

  cards = [card('0001', { paymentRank: 1 })];
  // Keys are URL endings. The wallet is answered with a copy of the array, so a later push cannot
  // change data the query client has already cached.
  answers = {
    '/account': { customer: { firstName: 'Anna', lastName: 'Lee' } },
    '/wallet/cards': () => ({ cards: [...cards] }),
    '/wallet/payments/info': {},
    '/cards/setup': { stripeClientSecret: 'seti_1_secret_x', stripeSetupIntentId: 'seti_1' },
    '/cards/add': ({ data }: Call) => {
      const { paymentMethodId } = data as { paymentMethodId: string };
      const added = card(paymentMethodId.slice(-4), { stripePaymentMethodId: paymentMethodId });
      cards.push(added);
      return added;
    },
  };
  // Does the same as `/cards/add`, but this request carries the payment method under another name.
  answers['/cards/add-unranked'] = ({ data }: Call) => {
    const { stripePaymentMethodId } = data as { stripePaymentMethodId: string };
    const added = card(stripePaymentMethodId.slice(-4), { stripePaymentMethodId });
    cards.push(added);
    return added;
  };
  request.mockImplementation(async (call) => {
    // A path without an entry, such as `/cancel-setup`, resolves to undefined and counts as a
    // success.
    const path = Object.keys(answers).find((end) => call.url.endsWith(end));
    const answer = path && answers[path];
    // An `Error` stored as an answer is thrown, which lets a test make a path fail by assigning an
    // error to it.
    if (answer instanceof Error) throw answer;
    return typeof answer === 'function' ? answer(call) : answer;
  });
});
afterEach(() => jest.useRealTimers());

it('adds a card once for two quick presses and then goes back', async () => {
  await open();
  type(CREDIT);
  // Looked up once, so both presses reach the same rendered handler. A guard that relied on a new
  // render to disable the button would let the second press through.
  const button = screen.getByTestId('add-card-submit-button');
  // Before the screen has been drawn anew.
  act(() => {
    fireEvent.press(button);
    fireEvent.press(button);
  });
  await wait();

  expectResult('Card added');
  expect(sentTo('/cards/setup')).toHaveLength(1);
  const [added, ...more] = sentTo('/cards/add');
  expect(more).toEqual([]);
  expect(added!.data).toMatchObject({
    stripeSetupIntentId: 'seti_1',
    markPrimaryCardAsBackup: false,
  });
  // No address was typed: Albany comes from the wallet's existing card.
  expect(JSON.stringify(added!.data)).toContain('Albany');

  await press('done-button');
  expect(router.back).toHaveBeenCalledTimes(1);
});

it('asks for a complete card before anything else', async () => {
  await open();
  fireEvent.changeText(screen.getByTestId('card-input'), CREDIT);
  await press('add-card-submit-button');
  expect(screen.getByTestId('card-input-error')).toHaveTextContent('This field is required');
  // The error goes away on typing alone, without a second submit.
  type(CREDIT);
  await wait();
  expect(screen.queryByTestId('card-input-error')).toBeNull();
  expect(request).not.toHaveBeenCalledWith(expect.objectContaining({ method: 'POST' }));
});

describe('a card that cannot be added', () => {
  const refusal = (code: string) => new OrvaError({ code, message: '' });

  // Each row gives the title, the number, the changed answers and the expected requests. A refused
  // set-up leaves nothing to cancel, and neither does a rate limit on `/cards/add`, whereas a
  // wrong security code and an unusable set-up reply are both followed by a cancellation.
  it.each<[string, string, Record<string, Answer>, { setups: number; cancelled: boolean }]>([
    ['Couldn’t add card', PREPAID, {}, { setups: 0, cancelled: false }],
    ['Invalid card details', WRONG_CVC, {}, { setups: 1, cancelled: true }],
    ['Slow down!', DEBIT, { '/cards/setup': refusal('G20002') }, { setups: 1, cancelled: false }],
    ['Slow down!', DEBIT, { '/cards/add': refusal('G20002') }, { setups: 1, cancelled: false }],
    [
      'Something went wrong',
      DEBIT,
      { '/cards/setup': { stripeClientSecret: 'seti_1_secret_x' } },
      { setups: 1, cancelled: true },
    ],
    [
      'Something went wrong',
      DEBIT,
      {
        '/cards/setup': {
          stripeClientSecret: 'seti_1_secret_x',
          authCheck: { stripe3dsRequired: true },
        },
      },
      { setups: 1, cancelled: true },
    ],
  ])('tells "%s" and leaves the form as it is', async (title, number, changes, sent) => {
    Object.assign(answers, changes);
    await open();
    await add(number);
    expectResult(title);
    expect(sentTo('/cards/setup')).toHaveLength(sent.setups);
    // The last two rows answer without a set-up id, yet `seti_1` is still cancelled, so the page
    // has to get it from the secret `seti_1_secret_x`.
    expect(sentTo('/cancel-setup').map(({ params }) => params)).toEqual(
      sent.cancelled ? [{ stripeSetupIntentId: 'seti_1' }] : [],
    );
    await press('done-button');
    expect(router.back).not.toHaveBeenCalled();
    // Compares the first four digits because the field groups the number with spaces.
    expect(screen.getByTestId('card-input').props.value).toContain(number.slice(0, 4));
  });
});

// The promise rejects only after the timeout the page itself asked for. Some 59.1 s after the
// press it is still loading, and at 60.1 s it has failed, so the limit is about a minute with no
// second attempt.
it('gives up on a set-up that is never answered', async () => {
  answers['/cards/setup'] = ({ timeoutMs }: Call) =>
    new Promise((_, reject) => setTimeout(() => reject(new TypeError('Timed out')), timeoutMs));
  await open();
  await add(DEBIT);
  await wait(59_000);
  expect(isLoadingShown()).toBe(true);
  await wait(1_000);
  expectResult('Something went wrong');
});

// In both cases the request to add fails with a network error, and only the wallet tells whether
// the card was saved. The single `/cards/add` request shows that the page looks there instead of
// sending it again.
it.each([
  ['Card added', true],
  ['Something went wrong', false],
])('looks into the wallet when the answer is lost: %s', async (title, isSaved) => {
  // Taken before the entry is replaced, or the new answer would call itself.
  const save = answers['/cards/add'] as (call: Call) => unknown;
  answers['/cards/add'] = (call: Call) => {
    if (isSaved) save(call);
    throw new TypeError('Network request failed');
  };
  await open();
  await add(DEBIT);
  expectResult(title);
  expect(sentTo('/cards/add')).toHaveLength(1);
});

describe('the challenge of the bank', () => {
  // The id is a number here, while the page sends it back as a string.
  const demand = (id: number) => ({
    authCheck: {
      stripe3dsRequired: true,
      stripeChallengeUrl: `https://bank.example/${id}`,
      stripe3dsAuthId: id,
    },
  });
  const setup = { stripeClientSecret: 'seti_1_secret_x', stripeSetupIntentId: 'seti_1' };

  /** Answers one set-up request after the other. */
  const answerSetups = (...replies: object[]) => {
    // Every request uses up one reply, laid over the plain set-up. Once they run out, the plain
    // set-up alone is returned.
    answers['/cards/setup'] = () => ({ ...setup, ...replies.shift() });
  };

  it('may come twice, and the card is added after the second', async () => {
    // The second reply reports a pass and yet demands another challenge, which must win over the
    // pass. The third lets the card through.
    answerSetups(demand(7), { ...demand(8), is3dsPass: true }, { is3dsPass: true });
    await open(<SignUpPage />);
    await add(DEBIT);
    // The notice is up about 1.1 s after the press, and the bank's page has replaced it a second
    // later.
    await wait(1000);
    expect(screen.getByTestId('authorization-needed-screen')).toBeOnTheScreen();
    await wait(1000);
    expect(mockPage.shown?.url).toBe('https://bank.example/7');
    // The page may go on while it is being hidden.
    act(() => {
      // Three signals arrive for one challenge, and only the first may count. Any other that got
      // through would add a set-up request to the three expected below.
      mockPage.shown?.onMessage();
      mockPage.shown?.onNavigate({ url: 'https://bank.example/end', canGoBack: true });
      mockPage.shown?.onTerminate();
    });
    // Long enough for both the notice and the page of the second challenge.
    await wait(2500);
    act(() => mockPage.shown?.onMessage());
    await wait();

    expectResult('Card added');
    const setups = sentTo('/cards/setup').map(({ data }) => data as Record<string, unknown>);
    // The first request has no challenge id, and each later one names the challenge just finished.
    // The payment method stays the same throughout.
    expect(setups.map(({ stripe3dsAuthId }) => stripe3dsAuthId)).toEqual([undefined, '7', '8']);
    expect(new Set(setups.map(({ stripePaymentMethodId }) => stripePaymentMethodId)).size).toBe(1);
    expect(sentTo('/cards/add')).toHaveLength(1);
    expect(sentTo('/cancel-setup')).toHaveLength(0);

    let showNextScreen = () => {};
    // `onNext` stays pending until `showNextScreen` is called, so the second press falls while the
    // first is still under way and must be ignored.
    onNext.mockReturnValueOnce(new Promise<void>((resolve) => (showNextScreen = resolve)));
    await press('done-button');
    await press('done-button');
    expect(onNext).toHaveBeenCalledTimes(1);
    // The form below must not take the same card again.
    expectResult('Card added');
    showNextScreen();
    await wait();
    expect(screen.queryByTestId('add-card-modal')).toBeNull();
  });

  // An error from the page ends the attempt after one set-up request. A finished page leads to a
  // second request, whose `is3dsPass: false` then fails it. The handlers are wrapped in functions
  // because the page is not shown yet when the table is built.
  it.each([
    ['Couldn’t add card', () => mockPage.shown?.onError({ title: '', description: '' }), 1],
    ['Something went wrong', () => mockPage.shown?.onMessage(), 2],
  ])('that is not passed ends with "%s" and a cancelled set-up', async (title, end, setups) => {
    answerSetups(demand(7), { is3dsPass: false });
    await open();
    await add(DEBIT);
    await wait(2500);
    act(end);
    await wait();
    expectResult(title);
    expect(sentTo('/cards/setup')).toHaveLength(setups);
    expect(sentTo('/cancel-setup')).toHaveLength(1);
    expect(sentTo('/cards/add')).toHaveLength(0);
  });
});

describe('moving in', () => {
  beforeEach(() => {
    // Runs after the outer `beforeEach` and so replaces the product set there.
    product = { categoryType: 'MOVE_IN' };
  });

  it('takes no credit card, and asks no server about it', async () => {
    await open(<SignUpPage />);
    expect(screen.getByText('Add a debit card')).toBeOnTheScreen();
    await add(CREDIT);
    expectResult('Credit cards not accepted');
    expect(sentTo('/cards/setup')).toHaveLength(0);
  });

  // The typed number does not reveal the funding, so the refusal comes after the card was added.
  // The page then has to load the wallet again, as the card is in it by now.
  it('shows a credit card in the wallet that only the server could tell', async () => {
    answers['/cards/add'] = () => card('7775', { cardType: 'credit' });
    await open(<SignUpPage />);
    await add(UNKNOWN_FUNDING);
    expectResult('Credit cards not accepted');
    expect(sentTo('/wallet/cards').length).toBeGreaterThan(0);
  });
});

describe('a wallet with several cards', () => {
  it('keeps the form open when the last card that fits has been added', async () => {
    experiments = { 'fe-multi-instruments': 'treatment' };
    // Three cards leave room for one more. After the submit there are four, which must not close
    // the page while the result is still shown.
    cards = [card('0001', { paymentRank: 1 }), card('0002'), card('0003')];
    mockParams.useCase = 'addCard';
    await open();
    await add(DEBIT);
    expectResult('Card added');
    expect(sentTo('/cards/add-unranked')).toHaveLength(1);
    expect(router.back).not.toHaveBeenCalled();

    // Opened anew with the full wallet, the page leaves at once without showing the form. This is
    // the first and only `back` in the test.
    screen.unmount();
    await open();
    expect(router.back).toHaveBeenCalledTimes(1);
    expect(screen.queryByTestId('card-input')).toBeNull();
  });

  it('returns past the card that was changed, or home when a link led here', async () => {
    Object.assign(mockParams, { useCase: 'updateBackup', changeCardSuccessRoute: '' });
    // Two steps back are tried. The first finds a screen to return to, the second finds none and
    // goes to `/` instead.
    jest.mocked(router.canGoBack).mockReturnValueOnce(true).mockReturnValueOnce(false);
    await open();
    await add(DEBIT);
    await press('done-button');
    expect(router.back).toHaveBeenCalledTimes(1);
    expect(router.replace).toHaveBeenCalledWith('/');
  });

  it('offers to keep the old card on entry and adds the new one at the submit', async () => {
    mockParams.useCase = 'updatePrimary';
    await open();
    await wait(500);
    await press('save-card-as-backup-modal-primary-button');
    // Answering the question on entry only records the choice. Requests start with the submit,
    // which carries it as `markPrimaryCardAsBackup`.
    expect(sentTo('/cards/setup')).toHaveLength(0);
    await add(DEBIT);
    expect(sentTo('/cards/add')).toMatchObject([
      { data: { isBackupCard: false, markPrimaryCardAsBackup: true } },
    ]);
    expect(sentTo('/cards/setup')).toMatchObject([{ data: { isBackupCard: true } }]);
  });

  it('offers it at the submit in the experiment, where the choice adds the card once', async () => {
    mockParams.useCase = 'updatePrimary';
    experiments = { 'multi-card-update-modal-a-b-test': 'treatment' };
    await open();
    // Waits longer than the test above, where the question had appeared by then, so its absence
    // means it is not asked on entry.
    await wait(1000);
    expect(screen.queryByText('Save card as backup?')).toBeNull();
    await add(DEBIT);
    // The loading sheet must give way while the question waits for an answer.
    expect(isLoadingShown()).toBe(false);

    const no = screen.getByTestId('save-card-as-backup-modal-secondary-button');
    act(() => {
      fireEvent.press(no);
      fireEvent.press(no);
    });
    await wait();
    expectResult('Card added');
    // `toMatchObject` also compares the array's length, so this proves that two presses added the
    // card once.
    expect(sentTo('/cards/add')).toMatchObject([{ data: { markPrimaryCardAsBackup: false } }]);
  });

  it('keeps the typed card while experiments load anew', async () => {
    mockParams.useCase = 'addBackup';
    await open();
    type(DEBIT);
    // A new object whose `refresh` never settles imitates experiments that are still loading. If
    // the page unmounted its form for that, the typed number would be lost.
    experimentation = { ...experimentation, refresh: () => new Promise(() => {}) };
    screen.rerender(tree(<ChangeCard />));
    await wait();
    expect(screen.getByTestId('card-input').props.value).toContain('4000 0566');
  });
});
