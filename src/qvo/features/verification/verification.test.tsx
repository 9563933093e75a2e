/*
 * Drives the app through the income, bank link, identity document, bank data and suspension flows,
 * and checks the requests, the stack and the completed steps. A test overrides server answers by
 * endpoint or edits the sandbox person, then presses buttons and lets time pass until the app
 * notices. Bank link and document capture are mocked, so a test ends them by calling the handlers
 * that the app passed in last.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, screen } from '@testing-library/react-native';

import { router } from '@qvo/navigation/router';
import { queryClient } from '@qvo/providers/api/queryClient';
import { bankLink } from '@qvo/services/bankLink/bankLink';
import type { BankLinkHandlers } from '@qvo/services/bankLink/contract';
import { captureIdentityDocument } from '@qvo/services/identityDocuments/identityDocuments';
import { EVALUATION, getOffer, OFFER, offline, renderOnboarding } from '@qvo/testing/onboarding';
import {
  enter,
  navigate,
  press,
  renderApp,
  setAppState,
  wait,
  type Options,
} from '@qvo/testing/renderApp';
import { slowly, type Answers } from '@qvo/testing/server';
import { PersistKey } from '@qvo/utils/storage/persistKeys';

import { requireVerification } from '../../../../sandbox/offers';
import type { Person } from '../../../../sandbox/state';

jest.mock('@qvo/services/bankLink/bankLink', () => ({
  bankLink: { create: jest.fn(), open: jest.fn(), onEvent: jest.fn(() => () => {}) },
}));
jest.mock('@qvo/services/identityDocuments/identityDocuments', () => ({
  captureIdentityDocument: jest.fn(),
}));
/**
 * jest.mocked only adds the mock types; these are the same objects that the screens import.
 */
const link = jest.mocked(bankLink);
const capture = jest.mocked(captureIdentityDocument);
// Clears the recorded calls but keeps the implementations, so onEvent still returns its function.
beforeEach(() => jest.clearAllMocks());

const PROVES_INCOME = '2125550116';
/**
 * The star takes the place of the verification id, so one pattern covers income and document
 * verifications.
 */
const START = 'POST /account/verification/*/start';
/**
 * Without a method, because sent() takes the path alone. Where a full endpoint is needed, the
 * tests put POST in front.
 */
const REPORT = '/account/verification/*/self-report-income';
/**
 * Has to follow the polling interval of the waiting screens. After a shorter wait a changed answer
 * may not have been requested yet.
 */
const POLL_MS = 5_000;

const BANK_LINK = '/onboarding/iv-bank-link';
const WAITING = '/onboarding/iv-hang-tight';
const DENIED = '/onboarding/denied';
const APPROVED = '/onboarding/approved';

/**
 * The options are spread last, so a test can replace the phone and with it the sandbox person.
 */
const open = (url: string, options?: Options) =>
  renderOnboarding({ phone: PROVES_INCOME, url, ...options });

/**
 * The instruction and the offer state are set separately because they can disagree, for example
 * IN_PROGRESS with an APPROVED offer.
 */
const evaluation = (instruction: string, offerState = 'PENDING') => ({
  instruction,
  riskOffer: { offerState },
});
const isErrorShown = () => screen.queryByTestId('generic-error-modal') !== null;

/**
 * Invalidates all queries, which refetches those in use, as if newer data had arrived while a
 * screen is open.
 */
async function refetch() {
  act(() => void queryClient.invalidateQueries());
  await wait();
}

/** Ends the open bank link as the user or the bank would. */
async function endLink(end: (handlers: BankLinkHandlers) => void) {
  // Needs a link that has been opened before; otherwise there is no last call to take the handlers
  // from.
  act(() => void end(link.open.mock.lastCall![0]));
  await wait(2_000);
}

async function stateIncome(dollars: string) {
  await enter('income-amount-input', dollars);
  await press('income-amount-submit');
}

describe('stating an income', () => {
  const PAGE = '/onboarding/iv-income-amount';

  // 10,000 is the lowest amount here that is sent without a question; 9,999 in the next test has
  // to be confirmed. It still needs a bank, while 70,000 goes straight to waiting.
  it.each([
    [10_000, BANK_LINK],
    [70_000, WAITING],
  ])('of %p goes to %s', async (dollars, path) => {
    const app = await open(PAGE);
    await stateIncome(String(dollars));
    expect(app.sent(REPORT)).toEqual([{ annualIncomeDollar: dollars }]);
    expect(app.getPath()).toBe(path);
  });

  it('has a low income confirmed before it is sent', async () => {
    const app = await open(PAGE);
    await press('income-amount-submit');
    expect(screen.getByText('Income is required')).toBeVisible();

    await stateIncome('9999');
    expect(screen.getByText('Is $9,999.00 your income for the whole year?')).toBeVisible();
    await press('income-below-threshold-modal-secondary-button');
    expect(app.sent(REPORT)).toEqual([]);

    // Zero counts as an amount: it can be confirmed and sent, whereas the empty field above was
    // refused.
    await stateIncome('0');
    await press('income-below-threshold-modal-primary-button');
    expect(app.sent(REPORT)).toEqual([{ annualIncomeDollar: 0 }]);
    expect(app.getPath()).toBe(BANK_LINK);
  });

  it('keeps the amount after a failed request', async () => {
    const app = await open(PAGE, { answers: { [`POST ${REPORT}`]: offline } });
    await stateIncome('70000');
    expect(isErrorShown()).toBe(true);
    expect(app.getPath()).toBe(PAGE);

    // An empty answer doesn't ask for further verification, so the form goes on to the waiting
    // screen.
    app.answers[`POST ${REPORT}`] = {};
    await press('income-amount-submit');
    // The failed request counts as sent too, so the same amount appears twice.
    expect(app.sent(REPORT)).toEqual(Array(2).fill({ annualIncomeDollar: 70_000 }));
    expect(app.getPath()).toBe(WAITING);
  });

  it('sends nothing while no verification is known', async () => {
    const app = await open(PAGE, {
      answers: { [OFFER]: slowly(4_000) },
      prepare: (person) => delete getOffer(person).onboardingIncomeVerificationId,
    });
    // This press comes while the offer is still loading, so it may neither fail nor send anything
    // yet.
    await stateIncome('70000');
    expect(isErrorShown()).toBe(false);
    await wait(4_000);
    // The offer has arrived without an id. This press reads it again, which takes another 4
    // seconds, and the error is due only after that.
    await press('income-amount-submit');
    await wait(4_000);
    expect(isErrorShown()).toBe(true);
    expect(app.sent(REPORT)).toEqual([]);
  });
});

describe('linking a bank', () => {
  const connect = () => press('iv-bank-link-button');

  it('has the link ready before the press, and reopens it after the user closed it', async () => {
    const app = await open(BANK_LINK, { answers: { [START]: { linkToken: 'link-1' } } });
    // Checked before the first press: the page fetches the token and creates the link when it
    // opens.
    expect(link.create.mock.calls).toEqual([[{ token: 'link-1' }]]);
    await connect();
    // onExit without an argument means that the user closed the link. That is no error, and the
    // link can be used again.
    await endLink(({ onExit }) => onExit());
    await connect();
    expect(isErrorShown()).toBe(false);
    await endLink(({ onSuccess }) => onSuccess());

    expect(app.getStack()).toEqual([BANK_LINK, WAITING]);
    // toMatchObject also compares the length of the array, so this proves that reopening needed no
    // second token.
    expect(app.requestsTo(START)).toMatchObject([{ body: { verificationType: 'BANK_INCOME' } }]);
  });

  it('asks for a new token after the link has failed', async () => {
    const app = await open(BANK_LINK);
    await connect();
    await endLink(({ onExit }) => onExit({ errorCode: 'INVALID_LINK_TOKEN' }));
    expect(isErrorShown()).toBe(true);
    // The failure itself requests nothing; the new token is fetched on the next press.
    expect(app.requestsTo(START)).toHaveLength(1);

    app.answers[START] = { linkToken: 'link-2' };
    await connect();
    expect(link.create).toHaveBeenLastCalledWith({ token: 'link-2' });
    expect(link.open).toHaveBeenCalledTimes(2);
  });

  it.each([
    ['fail', offline],
    ['return no token', {}],
  ])('starts by itself three times that %s, and again on a press', async (_, start) => {
    const app = await open(BANK_LINK, { answers: { [START]: start } });
    await wait(60_000);
    // A minute is long enough to show that the automatic attempts stop at three. The press below
    // makes the fourth.
    expect(app.requestsTo(START)).toHaveLength(3);
    await connect();
    expect(isErrorShown()).toBe(true);
    expect(app.requestsTo(START)).toHaveLength(4);
    expect(link.open).not.toHaveBeenCalled();

    app.answers[START] = { linkToken: 'link-1' };
    await wait(2_000);
    await connect();
    expect(link.open).toHaveBeenCalledTimes(1);
  });

  it('waits for the offer, which names the verification', async () => {
    const app = await open(BANK_LINK, { answers: { [OFFER]: slowly(3_000) } });
    // The offer is still on its way, so the press has no verification to start yet. It must wait
    // without an error, and the late offer must lead to one start, not two.
    await connect();
    expect(isErrorShown()).toBe(false);
    await wait(3_000);
    expect(app.requestsTo(START)).toHaveLength(1);
  });

  describe('when the application is decided', () => {
    // Changes the offer in the sandbox and refetches, as if the decision came in while the page is
    // open.
    const decide = async (person: Person, offerState: 'APPROVED' | 'DENIED' | 'PENDING') => {
      getOffer(person).offerState = offerState;
      await refetch();
    };

    // An approval leaves no bank page on the stack and completes a step, while a denial is put on
    // top of the page and completes none.
    it.each([
      ['APPROVED', [APPROVED], ['CREDIT_CHECK']],
      ['DENIED', [BANK_LINK, DENIED], []],
    ] as const)('navigates once for an offer that is %s', async (offerState, stack, steps) => {
      const app = await open(BANK_LINK);
      await decide(app.person, offerState);
      // Back to PENDING and decided again, the offer gives the page a second occasion to navigate,
      // which it must not use.
      await decide(app.person, 'PENDING');
      await decide(app.person, offerState);
      expect(app.getStack()).toEqual(stack);
      expect(app.getCompletedSteps()).toEqual(steps);
    });

    it('starts nothing, and a press navigates instead of failing', async () => {
      const app = await open(BANK_LINK, {
        prepare: (person) => (getOffer(person).offerState = 'DENIED'),
      });
      // The denied offer has already moved the app on. Going back uncovers the bank page, which
      // must stay until the user presses.
      act(() => router.back());
      await wait();
      expect(app.getPath()).toBe(BANK_LINK);
      await connect();
      expect(app.getPath()).toBe(DENIED);
      expect(app.requestsTo(START)).toEqual([]);
      expect(isErrorShown()).toBe(false);
    });

    it('leaves navigation to the screen that covers it', async () => {
      const app = await open(BANK_LINK, { answers: { [EVALUATION]: evaluation('IN_PROGRESS') } });
      await connect();
      await endLink(({ onSuccess }) => onSuccess());
      // The bank page is still mounted below the waiting screen and sees the new offer state too.
      // Only the screen on top may react, and its own answer still says IN_PROGRESS.
      await decide(app.person, 'APPROVED');
      await decide(app.person, 'DENIED');
      expect(app.getCompletedSteps()).toEqual([]);
      expect(app.getStack()).toEqual([BANK_LINK, WAITING]);
    });
  });
});

it.each([
  ['iv-income-amount', 'income-amount-submit', `POST ${REPORT}`],
  ['iv-bank-link', 'iv-bank-link-button', START],
  ['verify-identity', 'verify-identity-button', START],
])(
  '%s reads an offer that was not read when its button is pressed',
  async (page, button, request) => {
    const app = await open(`/onboarding/${page}`, {
      answers: { [OFFER]: offline },
      // Only the identity page needs this id; setting it for every row keeps the setup the same.
      prepare: (person) => {
        getOffer(person).onboardingIdentityDocumentVerification = { verificationId: 'document-1' };
      },
    });
    if (page === 'iv-income-amount') await enter('income-amount-input', '70000');
    await press(button);
    expect(isErrorShown()).toBe(true);
    expect(app.requestsTo(request)).toEqual([]);

    // Without the override the sandbox answers again, so the second press can read the offer and
    // find the verification.
    delete app.answers[OFFER];
    await press(button);
    expect(app.requestsTo(request)).toHaveLength(1);
  },
);

describe('waiting for the income decision', () => {
  const LONGER = '/onboarding/iv-just-a-little-longer';

  // The offer is denied in every row, yet only EVALUATION_COMPLETED shows the denial. The
  // instruction decides first, and the new screen replaces the waiting one.
  it.each([
    ['NEEDS_FURTHER_VERIFICATION', WAITING],
    ['EVALUATION_COMPLETED', DENIED],
    ['MANUAL_REVIEW', '/onboarding/iv-manual-review'],
    ['ERROR_STATE', '/onboarding/tech-issue'],
  ])('%s for a denied offer leaves only %s', async (instruction, path) => {
    const app = await open(WAITING);
    expect(app.getPath()).toBe(WAITING);
    app.answers[EVALUATION] = evaluation(instruction, 'DENIED');
    await wait(POLL_MS);
    expect(app.getStack()).toEqual([path]);
    expect(app.getCompletedSteps()).toEqual([]);
  });

  it('refetches everything after an approval, and nothing interrupts that', async () => {
    const app = await open(WAITING);
    // An APPROVED offer is enough here, even though the instruction still says IN_PROGRESS.
    app.answers[EVALUATION] = evaluation('IN_PROGRESS', 'APPROVED');
    // The poll at 5 seconds sees the approval and the account then takes 28 more, so the refetch
    // ends at about 33 seconds, past the 30 second limit.
    app.answers['GET /account'] = slowly(28_000);
    await wait(POLL_MS);
    app.answers[EVALUATION] = evaluation('EVALUATION_COMPLETED', 'DENIED');
    setAppState('background');
    // Now the time limit, the background and a later denial have all had their chance to move the
    // screen, and none may.
    await wait(25_000);
    expect(app.getPath()).toBe(WAITING);
    await wait(5_000);
    expect(app.getCompletedSteps()).toEqual(['CREDIT_CHECK']);
    // One answer on opening and one with the approval: polling stops once the offer is approved.
    expect(app.events('iv_continue_evaluation_success')).toHaveLength(2);
  });

  it('gives up after 30 seconds, however the polls end', async () => {
    const app = await open(WAITING);
    app.answers[EVALUATION] = offline;
    await wait(28_000);
    expect(app.getPath()).toBe(WAITING);
    // The read on opening still succeeded. The polls at 5, 10, 15, 20 and 25 seconds fail, which
    // makes five, and none of them ends the wait early.
    expect(app.events('iv_continue_evaluation_failure')).toHaveLength(5);
    await wait(2_000);
    expect(app.getPath()).toBe(LONGER);
  });

  // Only a change from the active app counts as leaving. A screen that was opened in the
  // background keeps waiting and logs nothing.
  it.each([
    ['active', LONGER, 1],
    ['background', WAITING, 0],
  ] as const)('opened while the app is %s, leaving goes to %s', async (state, path, times) => {
    const app = await open(BANK_LINK);
    setAppState(state);
    await navigate(WAITING);
    setAppState('inactive');
    setAppState('background');
    await wait();
    expect(app.getPath()).toBe(path);
    expect(app.events('iv_waiting_offer_user_is_leaving')).toHaveLength(times);
  });
});

describe('an identity document', () => {
  const PAGE = '/onboarding/verify-identity';
  const DOCUMENT_WAITING = '/onboarding/docv-hang-tight';
  const RESUBMIT = '/onboarding/docv-resubmit';
  const LONGER = '/onboarding/docv-just-a-little-longer';

  const openWithDocument = (url: string, answers?: Answers) =>
    open(url, {
      answers,
      // The offer has to be at the document step and name a verification of this person. The id
      // therefore comes from the sandbox and isn't made up.
      prepare: (person) =>
        Object.assign(getOffer(person), {
          currentEvaluationStep: 'IdentityDocumentVerification',
          onboardingIdentityDocumentVerification: {
            verificationId: requireVerification(person, 'IDENTITY_DOCUMENT'),
          },
        }),
    });
  const startCapture = async () => {
    await press('verify-identity-button');
    // Gives the start request time to answer, since the capture needs its token.
    await wait(1_500);
  };
  const submitPictures = async () => {
    await startCapture();
    // The capture takes its handlers as the second argument, unlike the bank link, which takes
    // them as the first.
    act(() => capture.mock.lastCall![1].onSuccess());
    await wait();
  };

  it('is judged by a new response, not by the one that asked for new pictures', async () => {
    const app = await openWithDocument(PAGE, { [EVALUATION]: evaluation('RESUBMIT') });
    await submitPictures();
    expect(app.getPath()).toBe(RESUBMIT);

    // The old RESUBMIT answer may still be cached when the new pictures are submitted. Judged by
    // it, the user would be sent back to the resubmit screen again.
    app.answers[EVALUATION] = evaluation('IN_PROGRESS');
    await press('docv-resubmit-button');
    await submitPictures();
    expect(app.getPath()).toBe(DOCUMENT_WAITING);

    app.answers[EVALUATION] = evaluation('EVALUATION_COMPLETED', 'APPROVED');
    await wait(POLL_MS);
    expect(app.getCompletedSteps()).toEqual(['CREDIT_CHECK']);
  });

  it.each([
    ['the start fails', { [START]: offline }],
    ['no token comes', { [START]: {} }],
    ['the user gives up', {}],
  ])('shows an error when %s, and can be tried again', async (_, answers) => {
    const app = await openWithDocument(PAGE, answers);
    await startCapture();
    // Optional because the capture never opens in the first two rows; only the user who gives up
    // has a handler to call.
    act(() => capture.mock.lastCall?.[1].onError());
    await wait();
    expect(isErrorShown()).toBe(true);
    expect(app.getPath()).toBe(PAGE);

    await startCapture();
    // An abandoned or failed start isn't reused, so each try makes its own request.
    expect(app.requestsTo(START)).toHaveLength(2);
  });

  // The offer state counts only once the evaluation is completed. IN_PROGRESS with an APPROVED
  // offer keeps waiting here, while the income screen treats the same answer as an approval.
  it.each([
    ['IN_PROGRESS', 'APPROVED', DOCUMENT_WAITING],
    ['MANUAL_REVIEW', 'PENDING', DOCUMENT_WAITING],
    ['EVALUATION_COMPLETED', 'PENDING', LONGER],
    ['EVALUATION_COMPLETED', 'DENIED', DENIED],
    ['RESUBMIT', 'PENDING', RESUBMIT],
  ])('%s with an offer that is %s goes to %s', async (instruction, offerState, path) => {
    const app = await openWithDocument(DOCUMENT_WAITING);
    app.answers[EVALUATION] = evaluation(instruction, offerState);
    // Unlike the income screen, this one keeps waiting when the user leaves the app.
    setAppState('background');
    setAppState('active');
    await wait(POLL_MS);
    expect(app.getPath()).toBe(path);
  });

  it('shows an error when a poll fails, and stops waiting in the end', async () => {
    const app = await openWithDocument(DOCUMENT_WAITING);
    app.answers[EVALUATION] = offline;
    await wait(POLL_MS);
    expect(isErrorShown()).toBe(true);
    // With the 5 seconds before, this reaches the 30 second limit. The shown error alone doesn't
    // end the wait.
    await wait(25_000);
    expect(app.getPath()).toBe(LONGER);
  });

  it('navigates again when the user goes back to the waiting screen', async () => {
    const app = await openWithDocument(DOCUMENT_WAITING);
    app.answers[EVALUATION] = evaluation('RESUBMIT');
    await wait(POLL_MS);
    // The resubmit screen lies on top of the waiting screen and doesn't replace it, so the user
    // can come back to it.
    expect(app.getStack()).toEqual([DOCUMENT_WAITING, RESUBMIT]);

    // A response that another screen asked for must not move this one.
    app.answers[EVALUATION] = evaluation('EVALUATION_COMPLETED', 'DENIED');
    await act(() => queryClient.refetchQueries());
    await wait();
    expect(app.getStack()).toHaveLength(2);

    act(() => router.back());
    await wait();
    expect(app.getStack()).toEqual([RESUBMIT]);
  });
});

// The wait of 30 seconds covers all rows, whether the instruction leaves the waiting screen at a
// poll or only the time limit does.
it.each([
  ['a wait that took too long', 'iv-hang-tight', 'IN_PROGRESS', 'iv-just-a-little-longer'],
  ['a review by hand', 'iv-hang-tight', 'MANUAL_REVIEW', 'iv-manual-review'],
  ['an unread document', 'docv-hang-tight', 'EVALUATION_COMPLETED', 'docv-just-a-little-longer'],
])('%s ends when the user returns after the decision', async (_, waiting, instruction, parked) => {
  const app = await open(`/onboarding/${waiting}`, {
    answers: { [EVALUATION]: evaluation(instruction) },
  });
  await wait(30_000);
  expect(app.getStack()).toEqual([`/onboarding/${parked}`]);

  // Leaves the app and returns to it, which makes a parked screen ask for the evaluation again.
  const checkBack = async () => {
    setAppState('background');
    await wait();
    setAppState('active');
    await wait();
  };
  // The answer hasn't changed, so the return must not move the screen, not even 30 seconds later.
  await checkBack();
  await wait(30_000);
  expect(app.getStack()).toEqual([`/onboarding/${parked}`]);

  app.answers[EVALUATION] = evaluation('EVALUATION_COMPLETED', 'APPROVED');
  await checkBack();
  expect(app.getCompletedSteps()).toEqual(['CREDIT_CHECK']);
});

describe('applying with bank data', () => {
  const INTRO = '/onboarding/cfu-intro';
  const UNLOCK = '/onboarding/cfu-unlock';
  const BANK_DATA_WAITING = '/onboarding/cfu-waiting';
  const EVALUATE = '/offer/*/evaluate';
  const OUT_OF_NETWORK = { phone: '2125550135' };
  const pressContinue = () => press('cfu-bank-link-continue-button');

  it.each([
    ['push-to-cfu', UNLOCK],
    ['choice-of-cfu', '/onboarding/cfu-choice'],
    ['no-path-to-cfu', INTRO],
  ])('takes the variant "%s" to %s', async (variant, path) => {
    const app = await open(INTRO, {
      ...OUT_OF_NETWORK,
      experiments: { 'onboarding-orva-anywhere-cfu': variant },
      // The amount is in cents: 150,050 is shown as $1,500.50.
      prepare: (person) => (getOffer(person).estimatedBillAmountCent = 150_050),
    });
    expect(screen.getByText('Split your $1,500.50 rent into 2 payments')).toBeVisible();
    await press('cfu-intro-continue-button');
    expect(app.getPath()).toBe(path);
  });

  it('evaluates the application, and opens the link on every press', async () => {
    const app = await open(UNLOCK, OUT_OF_NETWORK);
    await pressContinue();
    await endLink(({ onExit }) => onExit());
    await pressContinue();
    expect(link.open).toHaveBeenCalledTimes(2);
    // Every press evaluates before it opens the link, so two presses send two equal requests.
    expect(app.sent(EVALUATE)).toEqual(
      Array(2).fill({ categoryType: 'SPLIT_RENT', evaluationMethod: 'CFU' }),
    );
    await endLink(({ onSuccess }) => onSuccess());
    expect(app.getPath()).toBe(BANK_DATA_WAITING);
  });

  it('only opens the link for an application that is already being evaluated', async () => {
    const answers = { [OFFER]: slowly(3_000) };
    // The offer takes 3 seconds. The press is remembered until then, and the link opens without a
    // second one.
    const app = await open(`${UNLOCK}?skipEvaluateOffer=true`, { answers });
    await pressContinue();
    expect(link.open).not.toHaveBeenCalled();
    expect(isErrorShown()).toBe(false);
    await wait(3_000);
    expect(link.open).toHaveBeenCalledTimes(1);
    expect(app.sent(EVALUATE)).toEqual([]);
  });

  it('continues without the link when the application is decided right away', async () => {
    const app = await open(UNLOCK, OUT_OF_NETWORK);
    // A function, so the offer becomes APPROVED when the evaluation is requested and not before.
    // Object.assign returns the changed offer, which serves as the answer.
    app.answers[`POST ${EVALUATE}`] = () =>
      Object.assign(getOffer(app.person), { offerState: 'APPROVED' });
    await pressContinue();
    expect(app.getCompletedSteps()).toEqual(['CREDIT_CHECK']);
    expect(link.open).not.toHaveBeenCalled();
    expect(isErrorShown()).toBe(false);
  });

  it('can be tried again after a failed evaluation', async () => {
    const app = await open(UNLOCK, { answers: { [`POST ${EVALUATE}`]: offline } });
    await pressContinue();
    await pressContinue();
    expect(app.sent(EVALUATE)).toHaveLength(2);
    expect(link.open).not.toHaveBeenCalled();
  });

  it('waits three minutes, then hands over to the usual waiting screen', async () => {
    const app = await open(BANK_DATA_WAITING);
    // Just under the limit of 180 seconds, which the next 2 seconds reach.
    await wait(178_000);
    expect(app.getPath()).toBe(BANK_DATA_WAITING);
    await wait(2_000);
    expect(app.getPath()).toBe(WAITING);
  });
});

describe('a suspended renter', () => {
  const GROUP = '/iv-suspension';
  const STATUS = 'GET /account/suspension/verification-status';
  const SPLASH_DISMISSED = PersistKey.IV_SUSPENSION_SPLASH_DISMISSED;

  async function openSuspension(path: string, answers?: Answers) {
    // Stored before the app starts, so the splash for suspended customers doesn't cover the
    // screens under test.
    const storage = { [SPLASH_DISMISSED]: 'true' };
    const app = await renderApp({ phone: '2125550128', storage, answers });
    const verificationId = app.person.suspension!.verificationId;
    // A path with its own query is used as it stands. Otherwise the person's id is added, so
    // '/about' opens '/iv-suspension/about?verificationId=<id>'.
    await navigate(
      GROUP + (path.includes('?') ? path : `${path}?verificationId=${verificationId}`),
    );
    // Replaces the getStack of the app and drops the group prefix. getPath still returns the full
    // path.
    const getStack = () => app.getStack().map((each) => each.replace(GROUP, ''));
    return { ...app, verificationId, getStack };
  }

  it('goes from the explanation through income and bank to waiting, each screen once', async () => {
    const app = await openSuspension('/about');
    await press('iv-suspension-about-continue-button');
    await stateIncome('50000');
    const stack = ['/', '/about', '/self-report-income', '/bank-link'];
    expect(app.getStack()).toEqual(stack);
    expect(app.getParams()).toEqual({ verificationId: app.verificationId });

    await press('iv-bank-link-button');
    await endLink(({ onSuccess }) => onSuccess());
    expect(app.getStack()).toEqual([...stack, '/hang-tight']);
  });

  it('begins once the status can be read', async () => {
    const app = await openSuspension('/about?verificationId=', { [STATUS]: offline });
    await press('iv-suspension-about-continue-button');
    expect(isErrorShown()).toBe(true);
    expect(app.getStack()).toEqual(['/', '/about']);

    delete app.answers[STATUS];
    await press('iv-suspension-about-continue-button');
    expect(app.getPath()).toBe(`${GROUP}/self-report-income`);
    // The URL carried no id, so this one comes from the status that the second press read.
    expect(app.getParams()).toEqual({ verificationId: app.verificationId });
  });

  it('is not asked again for an income that was submitted', async () => {
    const answers = { [STATUS]: { instruction: 'IN_PROGRESS', verificationId: 'v-1' } };
    const app = await openSuspension('/self-report-income', answers);
    expect(app.getStack()).toEqual(['/', '/manual-review']);
  });

  it.each(['/bank-link', '/self-report-income'])(
    'cannot reach another endpoint through a link to %s',
    async (path) => {
      const app = await openSuspension(`${path}?verificationId=..%2Fdelete%3Fx%3D`);
      await wait(1_000);
      expect(app.getStack()).toEqual(['/', '/error']);
      // Looks for the regular start request as well as for one to the endpoint that the decoded id
      // would have reached.
      expect([...app.requestsTo(START), ...app.sent('/account/delete')]).toEqual([]);
    },
  );

  it('waits until the decision, and navigates once', async () => {
    const app = await openSuspension('/hang-tight');
    app.answers[STATUS] = { instruction: 'NEEDS_FURTHER_VERIFICATION', verificationId: 'v-1' };
    await wait(POLL_MS);
    expect(app.getPath()).toBe(`${GROUP}/hang-tight`);
    app.answers[STATUS] = { instruction: 'EVALUATION_COMPLETED', terminalStatus: 'APPROVED' };
    await wait(POLL_MS);
    // The screen has left with the approval, so neither the background nor the old time limit may
    // add the manual review.
    setAppState('background');
    await wait(30_000);
    expect(app.getStack()).toEqual(['/', '/approved']);
  });

  it.each([
    ['after 30 seconds', () => wait(2_000)],
    ['on leaving the app', async () => setAppState('background')],
  ])('goes to the manual review %s', async (_, pass) => {
    const app = await openSuspension('/hang-tight');
    setAppState('inactive');
    // 2 seconds below the limit, which the first row then waits out, while the second row leaves
    // the app instead.
    await wait(28_000);
    expect(app.getPath()).toBe(`${GROUP}/hang-tight`);
    await pass();
    await wait();
    expect(app.getStack()).toEqual(['/', '/manual-review']);
  });

  it('may see the splash again only once the account has been refetched', async () => {
    const app = await openSuspension('/approved');
    // The refetch has to bring an account that is no longer suspended, as it would after an
    // approval.
    app.person.customer.status = 'ACTIVE';
    app.answers['GET /account'] = slowly(3_000);
    await press('iv-suspension-approved-continue-button');
    expect(app.getPath()).toBe('/');
    expect(await AsyncStorage.getItem(SPLASH_DISMISSED)).toBe('true');
    await wait(3_000);
    expect(await AsyncStorage.getItem(SPLASH_DISMISSED)).toBe('false');
  });

  it('does not see the splash again when that refetch fails', async () => {
    const app = await openSuspension('/approved');
    // Set after the app has started, so the first account read works and only the refetch fails.
    app.answers['GET /account'] = offline;
    await press('iv-suspension-approved-continue-button');
    expect(await AsyncStorage.getItem(SPLASH_DISMISSED)).toBe('true');
    expect(isErrorShown()).toBe(false);
  });
});
