/*
 * Runs the CFU screens in a test stack, from the intro page through the bank link to the waiting
 * screen. The API client and the bank link are mocked: tests change the prepared answers in
 * signUp.answers before opening a screen, then look at the requests sent, the link calls and the
 * current path. A bank's reply is simulated by calling the handlers that the last link.open
 * received.
 */
import { act, screen } from '@testing-library/react-native';

import { getSent, press, signUp, wait } from '@qvo/testing/signUp';
import { HttpError } from '@qvo/providers/api/errors';
import { bankLink } from '@qvo/services/bankLink/bankLink';

import { OnboardingCfuUnlockContainer, OnboardingCfuWaitingContainer } from '../containers';
import {
  beginVerification,
  completeStep,
  EVALUATION,
  OFFER,
  openInStack,
  START_INCOME,
} from '../testing/application';
import { OnboardingCFUChoicePage } from './OnboardingCFUChoicePage';
import { OnboardingCFUIntroPage } from './OnboardingCFUIntroPage';

jest.mock('@qvo/providers/api/client', () => ({ orvaApiClient: jest.fn() }));
jest.mock('@qvo/services/bankLink/bankLink', () => ({
  bankLink: { create: jest.fn(), open: jest.fn(), onEvent: jest.fn(() => () => {}) },
}));

const link = jest.mocked(bankLink);
const INTRO = '/onboarding/cfu-intro';
const UNLOCK = '/onboarding/cfu-unlock';
const WAITING = '/onboarding/cfu-waiting';
const EVALUATE = '/offer/o1/evaluate';

/**
 * Routes mapped to undefined have no page component here and can serve as destinations.
 */
const open = (url: string) =>
  openInStack(url, {
    [INTRO]: OnboardingCFUIntroPage,
    '/onboarding/cfu-choice': OnboardingCFUChoicePage,
    [UNLOCK]: OnboardingCfuUnlockContainer,
    [WAITING]: OnboardingCfuWaitingContainer,
    '/onboarding/soft-credit-check': undefined,
    '/onboarding/iv-hang-tight': undefined,
  });
const goOn = () => press('cfu-bank-link-continue-button');
/**
 * Changes the prepared account answer in place, so it must run before a screen is opened. It needs
 * at least one product connection to write to.
 */
const takePart = (variant: string) => {
  signUp.variants['onboarding-orva-anywhere-cfu'] = variant;
  const account = signUp.answers['GET /account'] as {
    productConnections: { billerConnection: object }[];
  };
  Object.assign(account.productConnections[0]!.billerConnection, {
    billerType: 'ORVA_VOZEZARE',
    billerName: 'Out of Network',
  });
};

// Clearing comes after the setup, so calls made while signing up are not counted.
beforeEach(async () => {
  await beginVerification();
  jest.clearAllMocks();
  signUp.answers[START_INCOME] = { linkToken: 'link-1' };
});

it.each([
  ['push-to-cfu', UNLOCK],
  ['choice-of-cfu', '/onboarding/cfu-choice'],
  ['no-path-to-cfu', INTRO],
])('leads users of the arm "%s" to %s', async (variant, path) => {
  takePart(variant);
  // 150_050 cents must be shown as $1,500.50.
  Object.assign(signUp.answers[OFFER] as object, { estimatedBillAmountCent: 150_050 });
  const app = await open(INTRO);
  expect(screen.getByText('Split your $1,500.50 rent into 2 payments')).toBeVisible();
  await press('cfu-intro-continue-button');
  expect(app.getPathname()).toBe(path);
});

it('has the application judged by bank data, and opens the link with every press', async () => {
  const app = await open(UNLOCK);
  await goOn();
  // Closing the link without an error must leave the button usable, and the second press evaluates
  // the offer again.
  act(() => void link.open.mock.lastCall![0].onExit());
  await goOn();
  expect(link.open).toHaveBeenCalledTimes(2);
  expect(getSent(EVALUATE)).toEqual(
    Array(2).fill([EVALUATE, { categoryType: 'SPLIT_RENT', evaluationMethod: 'CFU' }]),
  );
  act(() => void link.open.mock.lastCall![0].onSuccess());
  await wait();
  expect(app.getPathname()).toBe(WAITING);
});

it('opens the link at once for an application that is being judged', async () => {
  const offer = signUp.answers[OFFER];
  // Holds back the offer for 3_000 ms, so the press comes first and the link has to wait for it.
  // No evaluation may be sent, because the URL asks to skip it.
  signUp.answers[OFFER] = () => new Promise((resolve) => setTimeout(resolve, 3_000, offer));
  await open(`${UNLOCK}?skipEvaluateOffer=true`);
  await goOn();
  expect(link.open).not.toHaveBeenCalled();
  expect(screen.queryByTestId('generic-error-modal')).toBeNull();
  await wait(3_000);
  expect(link.open).toHaveBeenCalledTimes(1);
  expect(getSent(EVALUATE)).toEqual([]);
});

it('leads on without the link when the application is decided at once', async () => {
  // The evaluation itself swaps the offer answer, so the refetch that follows it already finds
  // APPROVED.
  signUp.answers[`POST ${EVALUATE}`] = () => {
    signUp.answers[OFFER] = { offerId: 'o1', offerState: 'APPROVED' };
  };
  await open(UNLOCK);
  await goOn();
  expect(completeStep).toHaveBeenCalledTimes(1);
  expect(screen.queryByTestId('generic-error-modal')).toBeNull();
});

it('can be tried again when the application could not be judged', async () => {
  signUp.answers[`POST ${EVALUATE}`] = new HttpError(500, '');
  await open(UNLOCK);
  await goOn();
  await goOn();
  // Two presses give two evaluations. A failed one never reaches the step that opens the link.
  expect(getSent(EVALUATE)).toHaveLength(2);
  expect(link.open).not.toHaveBeenCalled();
});

it('waits three minutes, and then hands over to the usual waiting', async () => {
  signUp.answers[EVALUATION] = { instruction: 'IN_PROGRESS' };
  const app = await open(WAITING);
  // 179_000 ms is one second short of the limit of 180_000 ms, and the next 1_000 ms reach it.
  await wait(179_000);
  expect(app.getPathname()).toBe(WAITING);
  await wait(1_000);
  expect(app.getPathname()).toBe('/onboarding/iv-hang-tight');
});
