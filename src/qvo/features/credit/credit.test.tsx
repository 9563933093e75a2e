/*
 * Runs the credit part of onboarding as a whole app against the sandbox server. A test signs in as
 * a prepared person by phone number, may replace single answers, flags or experiments, and then
 * acts through the screens. It checks where the user ends up, what was sent, and which steps count
 * as completed. The groups follow the user's way: choosing a plan, the check itself, resuming an
 * evaluation, the approval by bank data, and paying in full.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';

import { recordedCalls } from '@qvo/analytics/recorder';
import { router } from '@qvo/navigation/router';
import { getContinueEvaluationQueryKey } from '@qvo/providers/api/codegen/account/account';
import { OrvaError } from '@qvo/providers/api/errors';
import { queryClient } from '@qvo/providers/api/queryClient';
import {
  breakAnalytics,
  EVALUATION,
  getOffer,
  MOVE_IN,
  OFFER,
  offline,
  renderOnboarding,
} from '@qvo/testing/onboarding';
import {
  enter,
  leaveForFourMinutes,
  navigate,
  press,
  pressHardwareBack,
  renderApp,
  wait,
  type Options,
} from '@qvo/testing/renderApp';
import type { Answers } from '@qvo/testing/server';

import { attachOffer, newOffer } from '../../../../sandbox/offers';
import { done } from '../../../../sandbox/people/builders';
import type { Person } from '../../../../sandbox/state';

/**
 * Each number belongs to a sandbox person who is already at the point that the name describes.
 */
const BEFORE_CREDIT_CHECK = '2125550131';
const UNDER_EVALUATION = '2125550116';
const CREDIT_FROZEN = '2125550115';
const OUT_OF_NETWORK = '2125550135';

const CHECK = '/onboarding/soft-credit-check';
const STAGE = '/onboarding/credit-check-stage';
const DENIED = '/onboarding/denied';
const FROZEN = '/onboarding/frozen-credit';
/** Where the error route redirects an applicant whose account has loaded. */
const RESUME = '/onboarding/resume-onboarding';
const TECH_ISSUE = '/onboarding/tech-issue';

/**
 * The star takes the place of the offer id, so a test need not know which offer its person has.
 */
const EVALUATE = '/offer/*/evaluate';
const VERDICT = `POST ${EVALUATE}`;
const PRODUCT_OPTIONS = 'GET /account/product-options';

/** The sandbox decides by the last four digits. */
const SSN = {
  approved: '123450001',
  denied: '123450002',
  income: '123450003',
  document: '123450004',
  frozen: '123450005',
};
/**
 * This is a refusal by the server, unlike offline, where the answer is lost. Screens treat the two
 * differently: a refused offer can end on the tech issue screen, while a lost one is waited for.
 */
const frozen = new OrvaError({ code: 'O80002', message: 'It is frozen.' });
const pending = { offerId: 'o1', offerState: 'PENDING' };

const NO_INCOME_CHECK = { experiments: { 'onboarding-in-app-income-verification-qvo': 'control' } };
const BANK_DATA = { experiments: { 'onboarding-orva-anywhere-cfu': 'push-to-cfu' } };

/**
 * The options are spread last, so a test can sign in as another person by passing its own phone.
 */
const open = (url: string, options?: Options) =>
  renderOnboarding({ phone: BEFORE_CREDIT_CHECK, url, ...options });

describe('choosing a plan', () => {
  const ENTRY = '/onboarding/pif-credit-check-entry';

  // The plan travels in the URL: paying in full adds evaluationMethod=PIF, which the credit check
  // route reads to pick its form.
  it.each([
    ['payment-plan-split-rent', 'split_pay', CHECK],
    ['payment-plan-pay-in-full', 'pay_in_full', `${CHECK}?evaluationMethod=PIF`],
  ])(
    'takes %s into the credit check, even after a failed refetch',
    async (card, selected_plan, url) => {
      const app = await open(ENTRY, {
        // The amount is in cents, so 150_050 has to appear as $1,500.50.
        prepare: (person) => (getOffer(person).estimatedBillAmountCent = 150_050),
      });
      expect(screen.getByText('$1,500.50 paid upfront on rent day')).toBeVisible();
      expect(screen.getByTestId('payment-plan-continue-button')).toBeDisabled();
      await press(card);
      // The requests start to fail only now, after the screen has loaded. Coming back after four
      // minutes then refetches in vain, and the selected card still has to lead on.
      Object.assign(app.answers, { [PRODUCT_OPTIONS]: offline, [OFFER]: offline });
      await leaveForFourMinutes();
      await press('payment-plan-continue-button');
      expect(app.getUrl()).toBe(url);
      expect(app.events('onboarding_pif_plan_selected')).toMatchObject([{ selected_plan }]);
      expect(app.events('onboarding_pif_continue_clicked')).toMatchObject([{ selected_plan }]);
    },
  );

  it.each([
    ['there is no choice', { [PRODUCT_OPTIONS]: {} }, CHECK],
    ['the options are refused', { [PRODUCT_OPTIONS]: frozen }, RESUME],
    ['the offer is refused', { [OFFER]: frozen }, TECH_ISSUE],
  ])('is skipped when %s', async (_, answers, path) => {
    const app = await open(ENTRY, { answers });
    expect(app.getStack()).toEqual([path]);
    // Of the three cases, only the refused options raise an error on the way out; the other two
    // move on without a modal.
    expect(screen.queryAllByTestId('generic-error-modal')).toHaveLength(path === RESUME ? 1 : 0);
  });
});

describe('the soft credit check', () => {
  const DOB_INPUT = 'soft-credit-check-dob-input';
  const SSN_INPUT = 'soft-credit-check-ssn-input';
  const SUBMIT = 'soft-credit-check-submit';
  const getValue = (testID: string) => screen.getByTestId(testID).props.value;

  const fillIn = async (ssn = SSN.approved) => {
    // The digits are month, day and year, so this date is sent as 1990-01-02.
    await enter(DOB_INPUT, '01021990', 50);
    await enter(SSN_INPUT, ssn, 50);
  };
  const submit = async (ssn?: string) => {
    await fillIn(ssn);
    await press(SUBMIT);
  };

  /** A finished product makes the user a known customer. */
  const addFinishedProduct = ({ connections }: Person) => {
    // The connection is cloned deeply because the next line writes into its nested
    // billerConnection; a shallow copy would change the person's current product as well.
    const finished = { ...structuredClone(connections[0]!), offerId: undefined };
    Object.assign(finished.billerConnection!, { reason: 'COMPLETE' });
    connections.push({ ...finished, categoryType: 'MOVE_IN', status: 'CANCELED' });
  };

  // The last digits of the SSN choose the verdict. An income or a document that is asked for but
  // cannot be verified, because the experiment or the flag is off, ends as a denial.
  it.each<[string, string, Options, string]>([
    ['a denial', SSN.denied, {}, DENIED],
    ['an income to prove', SSN.income, {}, '/onboarding/iv-income-amount'],
    ['an income that cannot be proved in the app', SSN.income, NO_INCOME_CHECK, DENIED],
    ['a document to show', SSN.document, {}, '/onboarding/verify-identity'],
    ['a document that cannot be shown', SSN.document, { flags: { 'docv-qvo': false } }, DENIED],
  ])('navigates after %s', async (_, ssn, options, path) => {
    const app = await open(CHECK, options);
    await submit(ssn);
    expect(app.getPath()).toBe(path);
    // None of these outcomes finishes the credit check, so its step must stay open.
    expect(app.getCompletedSteps()).toEqual([]);
  });

  // The second case says APPROVED but carries no offer id, and the third gets a real approval from
  // the sandbox and then fails to load the payments. Neither may count as approved.
  it.each<[string, Answers]>([
    ['an unknown step', { [VERDICT]: { ...pending, currentEvaluationStep: 'Horoscope' } }],
    ['a response without an offer', { [VERDICT]: { offerState: 'APPROVED' } }],
    ['an approval whose payments fail to load', { 'GET /payment/*/status': offline }],
  ])('shows an error after %s', async (_, answers) => {
    const app = await open(CHECK, { answers });
    await submit();
    expect(screen.getByTestId('generic-error-modal')).toBeVisible();
    expect(app.getPath()).toBe(CHECK);
    expect(app.getCompletedSteps()).toEqual([]);
  });

  it('explains a failure in the server’s words, or else points to support', async () => {
    const app = await open(CHECK);
    // One app goes through all the failures, which also shows that the form can be submitted again
    // after each. The message of O80004 is shown to the user, while that of O80006, here "Row 7",
    // gives way to the support text.
    for (const [failure, text] of [
      [new OrvaError({ code: 'O80004', message: 'No file found.' }), /No file found\./],
      [new OrvaError({ code: 'O80006', message: 'Row 7' }), /support team/],
      [frozen, /It is frozen\./],
      [offline, /support team/],
    ] as const) {
      app.answers[VERDICT] = failure;
      await submit();
      expect(screen.getByTestId('evaluate-offer-error-modal')).toHaveTextContent(text);
    }
  });

  it('approves once for two quick presses, and keeps the SSN nowhere', async () => {
    const app = await open(CHECK);
    await fillIn();
    // Analytics fails during the submission, and the approval has to go through all the same.
    const analytics = breakAnalytics();
    const button = screen.getByTestId(SUBMIT);
    // Nothing is awaited between the two presses, so the second arrives while the first is still
    // being handled. The single request below proves that it was ignored.
    fireEvent.press(button);
    fireEvent.press(button);
    await wait();
    analytics.mockRestore();

    expect(app.sent(EVALUATE)).toEqual([
      { dateOfBirth: '1990-01-02', ssn: '123-45-0001', categoryType: 'SPLIT_RENT' },
    ]);
    expect(app.getStack()).toEqual(['/onboarding/approved']);
    // Both caches are searched along with the recorded analytics calls, since a mutation can keep
    // its variables in its state. The optional dashes in the pattern find the number as typed and
    // as sent.
    const cached = [
      ...queryClient.getMutationCache().getAll(),
      ...queryClient.getQueryCache().getAll(),
    ].map(({ state }) => state);
    expect(JSON.stringify([cached, recordedCalls('amplitude')])).not.toMatch(/123-?45-?0001/);
  });

  it('takes the complaint about half a number away as soon as it is complete', async () => {
    await open(CHECK);
    // Four digits are incomplete, but the complaint waits until the field loses focus.
    await fillIn('1234');
    expect(screen.queryByText(/enter a valid social security number/)).toBeNull();
    fireEvent(screen.getByTestId(SSN_INPUT), 'blur');
    await wait();
    expect(screen.getByText(/enter a valid social security number/)).toBeVisible();
    expect(screen.getByTestId(SUBMIT)).toBeDisabled();

    // No blur follows this time: once complained about, the field is checked again while the user
    // types.
    await enter(SSN_INPUT, SSN.approved);
    expect(screen.queryByText(/enter a valid social security number/)).toBeNull();
    expect(screen.getByTestId(SUBMIT)).toBeEnabled();
  });

  it('sends a known customer with frozen credit on, and clears the SSN', async () => {
    const flags = { 'move-in-frozen-credit-check': true };
    // The finished product makes this person a known customer; together with the flag, that opens
    // the frozen credit screen instead of the error modal seen above.
    const app = await open(CHECK, { flags, prepare: addFinishedProduct });
    await submit(SSN.frozen);
    expect(app.getPath()).toBe(FROZEN);

    act(() => router.back());
    await wait();
    // The date of birth survives the way back, but the SSN must be typed again.
    expect(getValue(DOB_INPUT)).toBe('01 / 02 / 1990');
    expect(getValue(SSN_INPUT)).toBe('');
  });

  it('leads nowhere back from a denial that follows frozen credit', async () => {
    const app = await renderApp({ phone: CREDIT_FROZEN });
    await press('frozen-credit-primary-cta-button');
    // The form reached from frozen credit still has a way back, which makes its absence after the
    // denial meaningful.
    expect(screen.getAllByTestId('header-back-button')).toHaveLength(1);
    await submit(SSN.denied);
    expect(screen.queryByTestId('header-back-button')).toBeNull();
    // Hiding the header button is not enough, so the hardware button is tried as well and must
    // leave the user on the denial.
    await pressHardwareBack();
    expect(app.getPath()).toBe('/flows/split-rent/denied');
  });

  it('gives up after five minutes without a response', async () => {
    // The promise never settles, so only the time limit can end the wait.
    const app = await open(CHECK, { answers: { [VERDICT]: () => new Promise(() => {}) } });
    await submit();
    // The modal must still be open after 299 seconds; one more second completes the five minutes.
    await wait(299_000);
    expect(screen.getByTestId('hang-tight-modal')).toBeVisible();
    await wait(1_000);
    expect(screen.queryByTestId('hang-tight-modal')).toBeNull();
    expect(screen.getByTestId('evaluate-offer-error-modal')).toBeVisible();
    // After a first event at the start, the intervals double: 15, 30, 60 and 120 seconds, which
    // puts the events at 15, 45, 105 and 225 seconds. The next would come at 465, past the limit
    // of 300.
    expect(app.events('waiting_offer')).toMatchObject([
      { flow: 'onboarding' },
      ...[15_000, 45_000, 105_000, 225_000].map((elapsed, index) => ({
        flow: 'onboarding',
        interval: 15_000 * 2 ** index,
        elapsed,
      })),
    ]);
  });

  describe('for a known customer', () => {
    const PROFILE = { riskProfileId: 'r1', dobYear: 1990, ssnMask: '0001' };
    const openWith = (profile: object) =>
      open(CHECK, {
        flags: { 'soft-credit-check-risk-profile': true },
        prepare: addFinishedProduct,
        answers: { 'GET /offer/profile': profile },
      });

    it('only confirms what is stored', async () => {
      const app = await openWith(PROFILE);
      // Only the year and the last four digits are stored, so the rest is masked.
      expect(getValue(DOB_INPUT)).toBe('•• / •• / 1990');
      expect(getValue(SSN_INPUT)).toBe('••• - •• - 0001');
      await press(SUBMIT);
      // The profile id replaces the personal data: neither the date of birth nor the SSN is sent
      // again.
      expect(app.sent(EVALUATE)).toEqual([{ riskProfileId: 'r1', categoryType: 'SPLIT_RENT' }]);
    });

    it.each([
      ['is incomplete', { ...PROFILE, ssnMask: undefined }],
      ['fails to load', offline],
    ])('shows the form when the profile %s', async (_, profile) => {
      const app = await openWith(profile);
      // The button starts disabled because the form is empty, whereas a complete profile can be
      // confirmed straight away.
      expect(screen.getByTestId(SUBMIT)).toBeDisabled();
      await submit();
      expect(app.sent(EVALUATE)).toHaveLength(1);
    });
  });

  it('does not ask again for a date of birth that the sign-up has asked for', async () => {
    const app = await open(CHECK, {
      experiments: { 'onboarding-orva-anywhere-cfu': 'no-path-to-cfu' },
      // The server knows the date already, so the field is gone and the request below has no
      // dateOfBirth.
      prepare: ({ customer }) => (customer.hasDob = true),
    });
    expect(screen.queryByTestId(DOB_INPUT)).toBeNull();
    await enter(SSN_INPUT, SSN.approved);
    await press(SUBMIT);
    expect(app.sent(EVALUATE)).toEqual([{ ssn: '123-45-0001', categoryType: 'SPLIT_RENT' }]);
  });

  // The second case turns off both ways to verify, so the stage would have nothing to offer and
  // the user stays on the check instead of being sent back and forth.
  it.each([
    ['resumes where the user left', true, {}, '/onboarding/iv-bank-link'],
    ['starts over when nothing can be verified', false, NO_INCOME_CHECK, CHECK],
  ])('%s while the application is being evaluated', async (_, canVerify, options, path) => {
    const flags = { 'web-back-navigation': true, 'docv-qvo': canVerify };
    const app = await open(CHECK, { phone: UNDER_EVALUATION, flags, ...options });
    expect(app.getPath()).toBe(path);
  });
});

describe('resuming an evaluation', () => {
  it('refetches after an earlier failure, but only once', async () => {
    const app = await open(RESUME, {
      phone: UNDER_EVALUATION,
      answers: { [EVALUATION]: frozen },
    });
    // This leaves a failed query in the cache before the stage mounts. The rejection happens
    // locally, so it does not count among the requests to the server.
    await queryClient.prefetchQuery({
      queryKey: getContinueEvaluationQueryKey({ categoryType: 'SPLIT_RENT' }),
      queryFn: () => Promise.reject(offline),
    });
    await navigate(STAGE);
    // No request would mean that the old failure was reused, and more than one that the stage kept
    // retrying.
    expect(app.requestsTo(EVALUATION)).toHaveLength(1);
    expect(app.getPath()).toBe(TECH_ISSUE);
  });

  it('links bank data without evaluating the application again', async () => {
    const riskOffer = {
      ...pending,
      currentEvaluationStep: 'VerifyIncome',
      evaluationMethod: 'CFU',
    };
    const app = await open(STAGE, {
      phone: OUT_OF_NETWORK,
      ...BANK_DATA,
      // The connection still says that the evaluation is pending, which is what the stage resumes
      // from.
      prepare: ({ connections }) => (connections[0]!.offerStateLegacy = 'PENDINGEVALUATE'),
      answers: { [EVALUATION]: { instruction: 'PENDING', riskOffer } },
    });
    // The parameter tells the next screen not to evaluate again; the stack shows that the stage
    // itself was replaced.
    expect(app.getUrl()).toBe('/onboarding/cfu-unlock?skipEvaluateOffer=true');
    expect(app.getStack()).toEqual(['/onboarding/cfu-unlock']);
  });

  it('completes the step of an application that has been approved since', async () => {
    // The person is still under evaluation in the sandbox, but the newer answer says approved, and
    // that one has to count.
    const answers = { [EVALUATION]: { riskOffer: { offerState: 'APPROVED' } } };
    const app = await open(STAGE, { phone: UNDER_EVALUATION, answers });
    expect(app.getCompletedSteps()).toEqual(['CREDIT_CHECK']);
  });
});

describe('after an approval by bank data', () => {
  const CONGRATS = '/onboarding/cfu-congrats';
  const IDENTITY = '/onboarding/cfu-confirm-identity';
  const SCHEDULE = '/onboarding/confirm-schedule';
  const VERIFY = '/offer/*/verify-ssn';

  const openApproved = (url: string, evaluationMethod: string, answers?: Answers) =>
    open(url, {
      phone: OUT_OF_NETWORK,
      ...BANK_DATA,
      answers,
      // The offer must be approved, and the payment step done, before the app opens, because the
      // screens redirect by this state as soon as it loads.
      prepare: (person) => {
        Object.assign(getOffer(person), { offerState: 'APPROVED', evaluationMethod });
        done(person, 'SPLIT_RENT', 'SETUP_PAYMENT_METHOD');
      },
    });
  const confirm = async (ssn: string) => {
    await enter('cfu-confirm-identity-ssn-input', ssn);
    await press('cfu-confirm-identity-continue-button');
  };

  // The last two cases differ in the kind of failure: a lost offer may still arrive, so the path
  // stays, while a refusal is final.
  it.each([
    ['congratulates the user', 'CFU', {}, CONGRATS],
    ['skips that after a credit check', 'SOFT_CREDIT_CHECK', {}, SCHEDULE],
    ['waits for an offer that was lost', 'CFU', { [OFFER]: offline }, CONGRATS],
    ['gives up on one that is refused', 'CFU', { [OFFER]: frozen }, TECH_ISSUE],
  ])('%s', async (_, evaluationMethod, answers, path) => {
    const app = await openApproved(CONGRATS, evaluationMethod, answers);
    expect(app.getPath()).toBe(path);
  });

  it.each([
    ['123-45-0001', SCHEDULE],
    ['123-45-0002', DENIED],
  ])('verifies the SSN %s and goes to %s', async (ssn, path) => {
    const app = await openApproved(IDENTITY, 'CFU');
    // The field takes bare digits and the request carries the dashes, so the table holds the sent
    // form and strips it for typing.
    await confirm(ssn.replaceAll('-', ''));
    expect(app.sent(VERIFY)).toEqual([{ ssn }]);
    expect(app.getPath()).toBe(path);
  });

  // An undecided offer opens the generic modal. The others open the failure sheet, which shows the
  // server's words for frozen credit and points to support otherwise.
  it.each([
    ['an undecided offer', pending, /Oops/],
    ['no offer', {}, /support team/],
    ['frozen credit', frozen, /It is frozen/],
    ['a failure', offline, /support team/],
  ])('explains %s, and stays', async (_, response, text) => {
    const app = await openApproved(IDENTITY, 'CFU', { [`POST ${VERIFY}`]: response });
    await confirm(SSN.approved);
    expect(screen.getByText(text)).toBeVisible();
    expect(app.getPath()).toBe(IDENTITY);
  });
});

describe('the identity check for paying rent in full', () => {
  const checkIdentity = async (ssn: string, answers?: Answers) => {
    // The query parameter alone turns the ordinary check into the pay-in-full form, whose fields
    // have their own test ids.
    const app = await open(`${CHECK}?evaluationMethod=PIF`, { answers });
    await enter('soft-credit-check-pif-dob-input', '01021990', 50);
    await enter('soft-credit-check-pif-ssn-input', ssn, 50);
    await press('soft-credit-check-pif-submit');
    return app;
  };

  it('asks for an offer without a credit line', async () => {
    const app = await checkIdentity(SSN.approved);
    // Unlike the ordinary check, this request names the evaluation method and no category.
    expect(app.sent(EVALUATE)).toEqual([
      { ssn: '123-45-0001', dateOfBirth: '1990-01-02', evaluationMethod: 'PIF' },
    ]);
    expect(screen.getByText('What to expect')).toBeOnTheScreen();
  });

  it('navigates after a denial', async () => {
    expect((await checkIdentity(SSN.denied)).getPath()).toBe(DENIED);
  });

  // The first two are responses that cannot be used, the last two are requests that failed, and
  // each pair has its own modal.
  it.each([
    ['generic-error-modal', pending],
    ['generic-error-modal', {}],
    ['evaluate-offer-error-modal', frozen],
    ['evaluate-offer-error-modal', offline],
  ])('opens the %s after %j, and stays', async (testID, response) => {
    const app = await checkIdentity(SSN.approved, { [VERDICT]: response });
    expect(screen.getByTestId(testID)).toBeVisible();
    expect(app.getPath()).toBe(CHECK);
    expect(app.getCompletedSteps()).toEqual([]);
  });
});

describe('paying a move-in in full', () => {
  const OPTIONS = '/onboarding/payment-options';
  const PAY_IN_FULL = 'frozen-credit-secondary-cta-button';
  // Paying in full takes two requests in a row, and either can fail. The id in the second is the
  // one that replaceOffer gives to the new offer.
  const FAILURES: [string, Answers][] = [
    ['the evaluation', { [VERDICT]: offline }],
    ['the new offer', { 'GET /offer/new': offline }],
  ];

  /** The evaluation replaces the offer with a new one. */
  function openMoveIn(url: string, { answers, ...options }: Options = {}) {
    // Filled in by prepare and read when the evaluation request arrives, so the answer changes the
    // person who is signed in.
    let mover: Person;
    const replaceOffer = () => {
      const offer = { ...newOffer(300_000), offerId: 'new', offerState: 'APPROVED' as const };
      // The old offer is removed before the new one is attached, so a screen that still asks for
      // the old id cannot find it.
      mover.offers = {};
      attachOffer(mover, mover.connections[0]!, offer);
      return offer;
    };
    // The answers are taken out of the options above, so the last spread cannot undo the merge. An
    // answer given for the evaluation wins over replaceOffer.
    return open(url, {
      phone: '2125550140',
      storage: MOVE_IN,
      prepare: (person) => {
        mover = person;
        attachOffer(person, person.connections[0]!, newOffer(300_000));
        done(person, 'MOVE_IN', 'ESTIMATE_RENT');
      },
      answers: { [VERDICT]: replaceOffer, ...answers },
      ...options,
    });
  }

  it('continues from frozen credit with the offer that the account has by then', async () => {
    const app = await openMoveIn(FROZEN);
    await press(PAY_IN_FULL);
    expect(app.sent(EVALUATE)).toEqual([{ categoryType: 'MOVE_IN' }]);
    // The step is completed although the offer id has changed in between; holding on to the old
    // offer would end in the modal checked below.
    expect(app.getCompletedSteps()).toEqual(['CREDIT_CHECK']);
    expect(screen.queryByTestId('generic-error-modal')).toBeNull();
  });

  it('completes nothing after a denial', async () => {
    const answers = { [VERDICT]: { offerId: 'o1', offerState: 'DENIED' } };
    const app = await openMoveIn(FROZEN, { answers });
    await press(PAY_IN_FULL);
    expect(app.getPath()).toBe(DENIED);
    expect(app.getCompletedSteps()).toEqual([]);
  });

  it.each(FAILURES)('can be tried again when %s fails', async (_, answers) => {
    const app = await openMoveIn(FROZEN, { answers });
    await press(PAY_IN_FULL);
    expect(screen.getByTestId('generic-error-modal')).toBeVisible();
    // The button has to work again, and no step may be completed, or the user could not repeat the
    // payment choice.
    expect(screen.getByTestId(PAY_IN_FULL)).toBeEnabled();
    expect(app.getCompletedSteps()).toEqual([]);
  });

  it('says on a second visit that the credit is still frozen', async () => {
    // The parameter marks the second visit and changes the text.
    await openMoveIn(`${FROZEN}?reattempt=true`);
    expect(screen.getByText('Your credit is still frozen.')).toBeVisible();
    expect(screen.getByText('This process can take up to 1 hour.')).toBeVisible();
  });

  describe('as the only option', () => {
    const openOptions = (answers?: Answers) =>
      openMoveIn(OPTIONS, {
        answers: { [PRODUCT_OPTIONS]: { option: 'PAY_IN_FULL' }, ...answers },
      });

    it('evaluates right away, and leaves no waiting screen behind', async () => {
      const app = await openOptions();
      await wait(1_000);
      // Nothing was pressed: opening the screen starts the evaluation, and it must do so once.
      expect(app.sent(EVALUATE)).toHaveLength(1);
      expect(app.getCompletedSteps()).toEqual(['CREDIT_CHECK', 'SCHEDULE_REPAYMENT']);
      // A single entry means that the waiting screen was replaced, so going back cannot start
      // another evaluation.
      expect(app.getStack()).toEqual(['/onboarding/add-card']);
    });

    it.each(FAILURES)('leaves with an error when %s fails', async (_, answers) => {
      const app = await openOptions(answers);
      await wait(1_000);
      // There is no button here to try again with, so the user is led out with the error, unlike
      // on the frozen credit screen.
      expect(app.getPath()).toBe(RESUME);
      expect(screen.getByTestId('generic-error-modal')).toBeVisible();
    });
  });

  it('skips both steps of a loan, which the user can still go back to', async () => {
    // With this flag, paying in full completes both steps without asking for an evaluation.
    const flags = { 'move-in-education-screen-skip-evaluate-for-pif': true };
    const app = await openMoveIn(OPTIONS, { flags });
    await press('payment-options-secondary-cta-button');
    expect(app.getCompletedSteps()).toEqual(['CREDIT_CHECK', 'SCHEDULE_REPAYMENT']);
    expect(app.sent(EVALUATE)).toEqual([]);
    // The options stay in the history, and choosing the loan after all must open the credit check
    // even though its step was completed a moment ago.
    act(() => router.back());
    await wait();
    await press('payment-options-primary-cta-button');
    expect(app.getPath()).toBe(CHECK);
  });
});
