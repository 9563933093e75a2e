/*
 * Tests the income bank link page inside a navigation stack, with the API client and the bank link
 * mocked. The tests cover three things: when a token is requested and reused, how failures are
 * limited and shown, and how a decided offer takes over the navigation. Nothing answers the link
 * by itself, so endLink calls the handlers given to the last open.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';

import { getSent, press, signUp, wait } from '@qvo/testing/signUp';
import { HttpError } from '@qvo/providers/api/errors';
import { bankLink } from '@qvo/services/bankLink/bankLink';
import type { BankLinkHandlers } from '@qvo/services/bankLink/contract';

import { OnboardingIvBankLinkContainer } from '../containers';
import {
  beginVerification,
  completeStep,
  OFFER,
  openInStack,
  START_INCOME,
} from '../testing/application';

jest.mock('@qvo/providers/api/client', () => ({ orvaApiClient: jest.fn() }));
jest.mock('@qvo/services/bankLink/bankLink', () => ({
  bankLink: { create: jest.fn(), open: jest.fn(), onEvent: jest.fn(() => () => {}) },
}));

const link = jest.mocked(bankLink);
const PAGE = '/onboarding/iv-bank-link';
const WAITING = '/onboarding/iv-hang-tight';

const open = () =>
  openInStack(PAGE, {
    [PAGE]: OnboardingIvBankLinkContainer,
    [WAITING]: undefined,
    '/onboarding/denied': undefined,
  });
const connect = () => press('iv-bank-link-button');
/** Ends the open link as the user or the bank does. */
const endLink = async (end: (handlers: BankLinkHandlers) => void) => {
  act(() => void end(link.open.mock.lastCall![0]));
  await wait(2_000);
};
/**
 * Every request for a link token goes to this path, so its count shows whether a token was reused.
 */
const countStarts = () => getSent('/account/verification/income-1/start').length;
const isErrorShown = () => screen.queryByTestId('generic-error-modal') !== null;

beforeEach(async () => {
  await beginVerification();
  // Clears recorded calls but keeps the mock implementations, so onEvent still returns the
  // function that the effect cleanup calls.
  jest.clearAllMocks();
  signUp.answers[START_INCOME] = { linkToken: 'link-1' };
});

it('has the link ready before it is asked for, and opens it again after the user has closed it', async () => {
  const app = await open();
  // The token is created on arrival, before any press.
  expect(link.create.mock.calls).toEqual([[{ token: 'link-1' }]]);
  await connect();
  await endLink(({ onExit }) => onExit());
  await connect();
  expect(isErrorShown()).toBe(false);
  await endLink(({ onSuccess }) => onSuccess());

  expect(app.getStack()).toEqual([PAGE, WAITING]);
  // One start serves both presses, because closing the link without an error keeps the token.
  expect(getSent()).toEqual([
    ['/account/verification/income-1/start', { verificationType: 'BANK_INCOME' }],
  ]);
});

it('asks for a new token after the link has failed', async () => {
  await open();
  await connect();
  await endLink(({ onExit }) => onExit({ errorCode: 'INVALID_LINK_TOKEN' }));
  expect(isErrorShown()).toBe(true);
  // The failed exit drops the token but requests no new one by itself. The next press does that.
  expect(countStarts()).toBe(1);

  signUp.answers[START_INCOME] = { linkToken: 'link-2' };
  await connect();
  expect(link.create).toHaveBeenLastCalledWith({ token: 'link-2' });
  expect(link.open).toHaveBeenCalledTimes(2);
});

// An answer without a token counts as a failure just like a rejected request.
it.each([
  ['fail', new HttpError(500, '')],
  ['bring no token', {}],
])('stops after three starts that %s', async (_, answer) => {
  signUp.answers[START_INCOME] = answer;
  await open();
  await wait(60_000);
  expect(countStarts()).toBe(3);
  await connect();
  expect(isErrorShown()).toBe(true);
  expect(countStarts()).toBe(3);
  expect(link.open).not.toHaveBeenCalled();
});

it('waits for the offer, which names the verification', async () => {
  const offer = signUp.answers[OFFER];
  // The verification id is unknown for the first 3_000 ms, so no start can be sent before then.
  signUp.answers[OFFER] = () => new Promise((resolve) => setTimeout(resolve, 3_000, offer));
  await open();
  fireEvent.press(screen.getByTestId('iv-bank-link-button'));
  expect(isErrorShown()).toBe(false);
  await wait(3_000);
  expect(countStarts()).toBe(1);
});

describe('when the application is decided', () => {
  const decide = async (offerState: string) => {
    signUp.answers[OFFER] = {
      offerId: 'o1',
      offerState,
      onboardingIncomeVerificationId: 'income-1',
    };
    // Refetching makes the open page see the new offer state, as a later update would.
    await act(() => signUp.queryClient.refetchQueries());
    await wait();
  };

  it.each([
    ['APPROVED', [PAGE], 1],
    ['DENIED', [PAGE, '/onboarding/denied'], 0],
  ])('leads on from an offer that is %s, once', async (offerState, stack, completions) => {
    const app = await open();
    await decide(offerState);
    // Going through PENDING makes the decision appear a second time, which must not trigger a
    // second move.
    await decide('PENDING');
    await decide(offerState);
    expect(app.getStack()).toEqual(stack);
    expect(completeStep).toHaveBeenCalledTimes(completions);
  });

  it('starts nothing, and a press leads on instead of failing', async () => {
    signUp.answers[OFFER] = { offerId: 'o1', offerState: 'APPROVED' };
    await open();
    await connect();
    // One call comes from the arrival on the page and the other from the press, which may repeat
    // the move.
    expect(completeStep).toHaveBeenCalledTimes(2);
    expect(getSent()).toEqual([]);
    expect(isErrorShown()).toBe(false);
  });

  it('leaves the moves to the screen that covers this one', async () => {
    const app = await open();
    await connect();
    await endLink(({ onSuccess }) => onSuccess());
    await decide('APPROVED');
    await decide('DENIED');
    // After success the waiting screen has the focus, so the page below must ignore both
    // decisions.
    expect(completeStep).not.toHaveBeenCalled();
    expect(app.getStack()).toEqual([PAGE, WAITING]);
  });
});
