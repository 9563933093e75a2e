/*
 * Runs the two waiting screens inside a small navigation stack with scripted answers and moves
 * time on by hand. A test opens a screen, changes the answer that the next poll will get, lets the
 * polling interval pass and then checks the route, the stack or the logged events. The answers,
 * the event list and the listener for the app's state are shared, and the setup before each test
 * puts an answer and a listener in place again. The income screen and the document screen get
 * tables of their own, since they react differently to the same response.
 */
import { act, screen } from '@testing-library/react-native';
import { AppState, type AppStateStatus } from 'react-native';

import { signUp, wait } from '@qvo/testing/signUp';
import { router } from '@qvo/navigation/router';
import { HttpError } from '@qvo/providers/api/errors';

import { OnboardingDocvHangTightContainer, OnboardingIvHangTightContainer } from '../containers';
import { beginVerification, completeStep, EVALUATION, openInStack } from '../testing/application';

jest.mock('@qvo/providers/api/client', () => ({ orvaApiClient: jest.fn() }));

const POLL_MS = 5_000;
const INCOME = '/onboarding/iv-hang-tight';
const DOCUMENT = '/onboarding/docv-hang-tight';

/**
 * Set by the spy below as soon as a screen subscribes, so a test can call it only after opening
 * one.
 */
let changeAppState: (state: AppStateStatus) => void;
beforeEach(async () => {
  await beginVerification();
  // A plain assignment, which restoring the mocks does not undo. One test below sets it to
  // background, so it has to be set anew each time.
  AppState.currentState = 'active';
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_, listener) => {
    changeAppState = (state) => act(() => listener(state));
    // After the screen has unsubscribed, a change of state reaches nobody, as on a device.
    return { remove: () => (changeAppState = () => {}) };
  });
  // Has to stand before a screen opens, as the first request goes out at once. IN_PROGRESS with a
  // PENDING offer keeps both screens waiting.
  decide('IN_PROGRESS');
});
afterEach(() => jest.restoreAllMocks());

/**
 * Sets what later requests get and triggers none itself, which is why the tests wait for one
 * interval after calling it.
 */
const decide = (instruction: string | undefined, offerState = 'PENDING') => {
  signUp.answers[EVALUATION] = { instruction, riskOffer: { offerState } };
};
/**
 * The destinations get no container, because the tests only ask which route was reached.
 */
const openIncome = () =>
  openInStack(INCOME, {
    [INCOME]: OnboardingIvHangTightContainer,
    '/onboarding/denied': undefined,
    '/onboarding/iv-manual-review': undefined,
    '/onboarding/iv-just-a-little-longer': undefined,
    '/onboarding/tech-issue': undefined,
  });
const openDocument = () =>
  openInStack(DOCUMENT, {
    [DOCUMENT]: OnboardingDocvHangTightContainer,
    '/onboarding/denied': undefined,
    '/onboarding/docv-resubmit': undefined,
    '/onboarding/docv-just-a-little-longer': undefined,
  });
const countEvents = (event: string) => signUp.events.filter(([name]) => name === event).length;

describe('waiting for the proof of an income', () => {
  // An approval under IN_PROGRESS is left out of this table: it completes a step instead of
  // changing the route, and the next test covers it.
  it.each([
    [undefined, 'APPROVED', INCOME],
    ['PENDING', 'APPROVED', INCOME],
    ['NEEDS_FURTHER_VERIFICATION', 'DENIED', INCOME],
    ['IN_PROGRESS', 'ACTIVE', INCOME],
    ['IN_PROGRESS', 'DENIED', '/onboarding/denied'],
    ['EVALUATION_COMPLETED', 'PENDING', INCOME],
    ['EVALUATION_COMPLETED', 'DENIED', '/onboarding/denied'],
    ['MANUAL_REVIEW', 'PENDING', '/onboarding/iv-manual-review'],
    ['SOMETHING_NEW', 'PENDING', '/onboarding/iv-manual-review'],
    ['ERROR_STATE', 'PENDING', '/onboarding/tech-issue'],
    ['RESUBMIT', 'PENDING', '/onboarding/tech-issue'],
    ['EXPIRED', 'PENDING', '/onboarding/tech-issue'],
  ])('%s with an offer that is %s leads to %s', async (instruction, offerState, path) => {
    const app = await openIncome();
    expect(app.getPathname()).toBe(INCOME);
    decide(instruction, offerState);
    await wait(POLL_MS);
    // Comparing the whole stack shows that the destination has replaced the waiting screen and
    // does not lie on top of it.
    expect(app.getStack()).toEqual([path]);
    expect(completeStep).not.toHaveBeenCalled();
  });

  it('reads everything anew after an approval, and nothing interrupts that', async () => {
    const app = await openIncome();
    decide('IN_PROGRESS', 'APPROVED');
    // Holds the first refetch for 60 seconds, longer than the polling interval and the 30-second
    // limit, so that both get their chance to interfere.
    signUp.answers['GET /account'] = () =>
      new Promise((resolve) => setTimeout(resolve, 60_000, { customer: {} }));
    await wait(POLL_MS);
    // A further poll would find this denial and lead away from the approval.
    decide('EVALUATION_COMPLETED', 'DENIED');
    changeAppState('background');
    // The refetch is still 10 seconds short of its end here, so the step must not be complete. The
    // next 20 seconds take it past that point.
    await wait(50_000);
    expect(completeStep).not.toHaveBeenCalled();
    await wait(20_000);
    expect(completeStep.mock.calls).toEqual([['CREDIT_CHECK']]);
    expect(app.getPathname()).toBe(INCOME);
    // One success from opening and one from the poll that brought the approval. A third would mean
    // that polling went on.
    expect(countEvents('iv_continue_evaluation_success')).toBe(2);
  });

  it('gives up 30 seconds after the first show, however the polls end', async () => {
    const app = await openIncome();
    signUp.answers[EVALUATION] = new HttpError(500, '');
    await wait(29_000);
    expect(app.getPathname()).toBe(INCOME);
    // The request on opening succeeded, so the failures are those of the polls at 5, 10, 15, 20
    // and 25 seconds.
    expect(countEvents('iv_continue_evaluation_failure')).toBe(5);
    await wait(1_000);
    expect(app.getPathname()).toBe('/onboarding/iv-just-a-little-longer');
  });

  it.each([
    ['active', '/onboarding/iv-just-a-little-longer', 1],
    ['background', INCOME, 0],
  ] as const)(
    'when opened while the app is %s, leaving it leads to %s',
    async (at, path, times) => {
      AppState.currentState = at;
      const app = await openIncome();
      // Two changes in a row, as on the way to the background, yet the event may be logged once at
      // most.
      changeAppState('inactive');
      changeAppState('background');
      await wait();
      expect(app.getPathname()).toBe(path);
      expect(countEvents('iv_waiting_offer_user_is_leaving')).toBe(times);
    },
  );
});

// Here an approval under IN_PROGRESS and a manual review both keep waiting, a completed evaluation
// without a decision parks the user, and RESUBMIT has a screen of its own.
describe('waiting for the look at a document', () => {
  it.each([
    ['IN_PROGRESS', 'APPROVED', DOCUMENT],
    ['MANUAL_REVIEW', 'PENDING', DOCUMENT],
    ['EVALUATION_COMPLETED', 'PENDING', '/onboarding/docv-just-a-little-longer'],
    ['EVALUATION_COMPLETED', 'DENIED', '/onboarding/denied'],
    ['RESUBMIT', 'PENDING', '/onboarding/docv-resubmit'],
  ])('%s with an offer that is %s leads to %s', async (instruction, offerState, path) => {
    const app = await openDocument();
    decide(instruction, offerState);
    // The rows that stay on the document's route show that going to the background does not end
    // this wait, unlike the one for an income.
    changeAppState('background');
    await wait(POLL_MS);
    expect(app.getPathname()).toBe(path);
  });

  it('says so when a poll fails, and parks the user in the end', async () => {
    const app = await openDocument();
    signUp.answers[EVALUATION] = new HttpError(500, '');
    await wait(POLL_MS);
    expect(screen.getByTestId('generic-error-modal')).toBeVisible();
    // With the 5 seconds before, this makes the 30 after which the screen gives up. The failed
    // poll has not ended the wait.
    await wait(25_000);
    expect(app.getPathname()).toBe('/onboarding/docv-just-a-little-longer');
  });

  it('goes on to the next screen again when the user comes back to it', async () => {
    const app = await openDocument();
    decide('RESUBMIT');
    await wait(POLL_MS);
    // Unlike the income screen, this one stays in the stack below its destination, so the user can
    // come back to it.
    expect(app.getStack()).toEqual([DOCUMENT, '/onboarding/docv-resubmit']);

    // What another instance hears of is not this one's business.
    decide('EVALUATION_COMPLETED', 'DENIED');
    await act(() => signUp.queryClient.refetchQueries());
    expect(app.getStack()).toHaveLength(2);

    act(() => router.back());
    await wait();
    // Coming back repeats the move to the resubmit screen, not one to the denial heard of
    // meanwhile. This time it replaces the waiting screen, so going back does not lead there
    // again.
    expect(app.getStack()).toEqual(['/onboarding/docv-resubmit']);
  });
});
