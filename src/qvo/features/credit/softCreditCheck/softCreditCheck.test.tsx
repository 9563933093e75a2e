/*
 * Drives the onboarding soft credit check screen through its test IDs, with the API client mocked.
 * Each test sets answers, flags or variants on the shared signUp object, opens the screen, and
 * checks the path, the visible elements or what was sent and logged. Settings have to be in place
 * before the step that reads them: before open for what the screen loads, before submit for the
 * evaluation.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';

import { enter, getSent, press, signUp, wait } from '@qvo/testing/signUp';
import {
  beginVerification,
  completeStep,
  openInStack,
} from '@qvo/features/verification/testing/application';
import { router } from '@qvo/navigation/router';
import { HttpError, OrvaError } from '@qvo/providers/api/errors';

import { OnboardingSoftCreditCheckContainer } from '../containers';

jest.mock('@qvo/providers/api/client', () => ({ orvaApiClient: jest.fn() }));

const CHECK = '/onboarding/soft-credit-check';
const DENIED = '/onboarding/denied';
const FROZEN = '/onboarding/frozen-credit';
const EVALUATE = '/offer/o1/evaluate';
/**
 * Key under which a test puts the evaluation's answer: an object, an error to fail with, or a
 * function of the request options.
 */
const ANSWER = `POST ${EVALUATE}`;
const IV = { 'onboarding-in-app-income-verification-qvo': 'treatment' };

/**
 * Routes with undefined have no screen here; they are destinations whose path the tests read.
 */
const open = () =>
  openInStack(CHECK, {
    [CHECK]: OnboardingSoftCreditCheckContainer,
    [DENIED]: undefined,
    [FROZEN]: undefined,
    '/onboarding/iv-income-amount': undefined,
    '/onboarding/verify-identity': undefined,
    '/onboarding/credit-check-stage': undefined,
  });
/**
 * The fields format the bare digits: the date shows as "01 / 02 / 1990" and the number goes out as
 * "123-45-0001".
 */
const fillIn = async () => {
  await enter('soft-credit-check-dob-input', '01021990');
  await enter('soft-credit-check-ssn-input', '123450001');
};
const submit = () => press('soft-credit-check-submit');
const getValue = (testID: string) => screen.getByTestId(testID).props.value;

/** A home of the user's before this one, which makes them a known customer. */
const addFinishedProduct = () =>
  (signUp.answers['GET /account'] as { productConnections: object[] }).productConnections.push({
    categoryType: 'MOVE_IN',
    status: 'CANCELED',
    billerConnection: { reason: 'COMPLETE' },
  });

beforeEach(beginVerification);

const PENDING = { offerId: 'o1', offerState: 'PENDING' };
const FOR_INCOME = { ...PENDING, currentEvaluationStep: 'VerifyIncome' };
const FOR_DOCUMENT = { ...PENDING, currentEvaluationStep: 'IdentityDocumentVerification' };

// Columns: name, evaluation answer, signUp settings and expected path. Each pending answer appears
// with and without the setting that permits its verification, and leads to the denied screen
// without it.
it.each([
  ['a denial', { offerId: 'o1', offerState: 'DENIED' }, {}, DENIED],
  ['a wait for income', FOR_INCOME, { variants: IV }, '/onboarding/iv-income-amount'],
  ['a wait for income that cannot be proved', FOR_INCOME, {}, DENIED],
  ['a wait for a document', FOR_DOCUMENT, { flags: ['docv-qvo'] }, '/onboarding/verify-identity'],
  ['a wait for a document that cannot be shown', FOR_DOCUMENT, {}, DENIED],
])('leads on after %s', async (_, answer, settings, path) => {
  signUp.answers[ANSWER] = answer;
  Object.assign(signUp, settings);
  const app = await open();
  await fillIn();
  await submit();
  expect(app.getPathname()).toBe(path);
  expect(completeStep).not.toHaveBeenCalled();
});

// None of these may move the user on or complete the step. The first two fail on the answer
// itself; the third is approved but stops at the payment status.
it.each([
  ['a wait for something unknown', { ...PENDING, currentEvaluationStep: 'Horoscope' }],
  ['an answer about no offer', { offerState: 'APPROVED' }],
  ['an approval whose payments cannot be read', { offerId: 'o1', offerState: 'APPROVED' }],
])('says that something is wrong after %s', async (_, answer) => {
  signUp.answers[ANSWER] = answer;
  // Decides the third case: an approval is followed by a refetch of the payment status, which
  // fails here.
  signUp.answers['GET /payment/ba1/status'] = new HttpError(500, '');
  const app = await open();
  await fillIn();
  await submit();
  expect(screen.getByTestId('generic-error-modal')).toBeVisible();
  expect(app.getPathname()).toBe(CHECK);
  expect(completeStep).not.toHaveBeenCalled();
});

// Columns: how it is explained, the failure, and the text expected in the sheet. O80004 and O80002
// show the server's message, while O80006 and a plain HTTP error lead to support. The frozen
// credit flag is not set here, so O80002 stays in the sheet.
it.each([
  [
    'its own words',
    new OrvaError({ code: 'O80004', message: 'No file found.' }),
    /No file found\./,
  ],
  ['its own words', new OrvaError({ code: 'O80002', message: 'It is frozen.' }), /It is frozen\./],
  ['a way to support', new OrvaError({ code: 'O80006', message: 'Row 7' }), /support team/],
  ['a way to support', new HttpError(500, ''), /support team/],
])('explains a failure by %s', async (_, failure, text) => {
  signUp.answers[ANSWER] = failure;
  await open();
  await fillIn();
  await submit();
  expect(screen.getByTestId('evaluate-offer-error-modal')).toHaveTextContent(text);
});

it('approves once for two quick presses, and keeps the number nowhere', async () => {
  signUp.answers[ANSWER] = { offerId: 'o1', offerState: 'APPROVED' };
  // The check must go on although the report to analytics fails.
  signUp.isAnalyticsDown = true;
  await open();
  await fillIn();
  const button = screen.getByTestId('soft-credit-check-submit');
  // There is no wait between the presses, so the second comes before the first has been answered.
  fireEvent.press(button);
  fireEvent.press(button);
  await wait();

  expect(getSent(EVALUATE)).toEqual([
    [EVALUATE, { dateOfBirth: '1990-01-02', ssn: '123-45-0001', categoryType: 'SPLIT_RENT' }],
  ]);
  expect(completeStep.mock.calls).toEqual([['CREDIT_CHECK']]);
  const { queryClient, events } = signUp;
  const kept = [
    ...queryClient.getMutationCache().getAll(),
    ...queryClient.getQueryCache().getAll(),
  ];
  // The last four digits find the number with or without dashes, in query and mutation state as
  // well as in the logged events.
  expect(JSON.stringify([kept.map(({ state }) => state), events])).not.toContain('0001');
});

it('leads known customers with frozen credit on, and has forgotten the number when they return', async () => {
  signUp.answers[ANSWER] = new OrvaError({ code: 'O80002', message: 'It is frozen.' });
  // The flag alone is not enough for this split rent customer; the finished product added below is
  // needed too.
  signUp.flags = ['move-in-frozen-credit-check'];
  addFinishedProduct();
  const app = await open();
  await fillIn();
  await submit();
  expect(app.getPathname()).toBe(FROZEN);

  // The frozen credit screen was pushed, so going back finds the form with its date still there
  // and the number cleared.
  act(() => router.back());
  await wait();
  expect(getValue('soft-credit-check-dob-input')).toBe('01 / 02 / 1990');
  expect(getValue('soft-credit-check-ssn-input')).toBe('');
});

it('gives up after five minutes without an answer', async () => {
  // Rejects after the timeout that the request itself asks for, so the waits below also pin that
  // value to 300 000 ms.
  signUp.answers[ANSWER] = ({ timeoutMs }: { timeoutMs: number }) =>
    new Promise((_, reject) => setTimeout(() => reject(new TypeError('Timed out')), timeoutMs));
  await open();
  await fillIn();
  await submit();
  await wait(299_000);
  expect(screen.getByTestId('hang-tight-modal')).toBeVisible();
  await wait(1_000);
  expect(screen.queryByTestId('hang-tight-modal')).toBeNull();
  expect(screen.getByTestId('evaluate-offer-error-modal')).toBeVisible();
  // The first event comes at the start, without a tick. Waits of 15, 30, 60 and 120 s then end at
  // 15, 45, 105 and 225 s; the next would end at 465 s, long after the timeout.
  expect(
    signUp.events.filter(([name]) => name === 'waiting_offer').map(([, properties]) => properties),
  ).toEqual([
    { flow: 'onboarding' },
    ...[15_000, 45_000, 105_000, 225_000].map((elapsed, index) => ({
      flow: 'onboarding',
      interval: 15_000 * 2 ** index,
      elapsed,
    })),
  ]);
});

describe('a customer whom the service knows', () => {
  const PROFILE = { riskProfileId: 'r1', dobYear: 1990, ssnMask: '0001' };
  beforeEach(() => {
    signUp.flags = ['soft-credit-check-risk-profile'];
    addFinishedProduct();
  });

  it('only confirms what is stored', async () => {
    signUp.answers['GET /offer/profile'] = PROFILE;
    await open();
    expect(getValue('soft-credit-check-dob-input')).toBe('•• / •• / 1990');
    expect(getValue('soft-credit-check-ssn-input')).toBe('••• - •• - 0001');
    // Submits without typing; the request carries the profile's id and none of the masked text.
    await submit();
    expect(getSent(EVALUATE)).toEqual([
      [EVALUATE, { riskProfileId: 'r1', categoryType: 'SPLIT_RENT' }],
    ]);
  });

  it.each([
    ['is incomplete', { ...PROFILE, ssnMask: undefined }],
    ['cannot be read', new HttpError(500, '')],
  ])('fills in the form when the profile %s', async (_, profile) => {
    signUp.answers['GET /offer/profile'] = profile;
    await open();
    // The button is disabled because the form starts empty instead of masked.
    expect(screen.getByTestId('soft-credit-check-submit')).toBeDisabled();
    await fillIn();
    await submit();
    expect(getSent(EVALUATE)).toHaveLength(1);
  });
});

it('does not ask for a date of birth again that the sign-up has asked for', async () => {
  // This variant and hasDob together hide the date, which is then left out of the request as well.
  signUp.variants = { 'onboarding-orva-anywhere-cfu': 'no-path-to-cfu' };
  (signUp.answers['GET /account'] as { customer: object }).customer = { hasDob: true };
  await open();
  expect(screen.queryByTestId('soft-credit-check-dob-input')).toBeNull();
  await enter('soft-credit-check-ssn-input', '123450001');
  await submit();
  expect(getSent(EVALUATE)).toEqual([
    [EVALUATE, { ssn: '123-45-0001', categoryType: 'SPLIT_RENT' }],
  ]);
});

it.each([
  ['goes on where the user left it', ['docv-qvo'], '/onboarding/credit-check-stage'],
  ['begins anew where nothing can be verified', [], CHECK],
])('%s while the application is being judged', async (_, flags, path) => {
  signUp.flags = ['web-back-navigation', ...flags];
  // The first product is already pending when the screen opens, so the document flag decides
  // whether the user is taken onward or sees the form.
  Object.assign(
    (signUp.answers['GET /account'] as { productConnections: object[] }).productConnections[0]!,
    { offerState: 'PENDING', offerStateLegacy: 'PENDINGEVALUATE' },
  );
  const app = await open();
  expect(app.getPathname()).toBe(path);
});
