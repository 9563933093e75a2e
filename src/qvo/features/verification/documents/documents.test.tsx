/*
 * Drives the document screens through their containers in one stack, with the API client and the
 * capture service mocked. Each test sets the server's answers by endpoint before the step that
 * reads them. The mocked capture never ends by itself, so a test ends it by calling the callbacks
 * the hook handed over.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';

import { getSent, press, signUp, wait } from '@qvo/testing/signUp';
import { HttpError } from '@qvo/providers/api/errors';
import { captureIdentityDocument } from '@qvo/services/identityDocuments/identityDocuments';

import {
  OnboardingDocvHangTightContainer,
  OnboardingDocvResubmitContainer,
  OnboardingVerifyIdentityContainer,
} from '../containers';
import { beginVerification, completeStep, EVALUATION, openInStack } from '../testing/application';

jest.mock('@qvo/providers/api/client', () => ({ orvaApiClient: jest.fn() }));
jest.mock('@qvo/services/identityDocuments/identityDocuments', () => ({
  captureIdentityDocument: jest.fn(),
}));

const capture = jest.mocked(captureIdentityDocument);
const PAGE = '/onboarding/verify-identity';
const WAITING = '/onboarding/docv-hang-tight';
const RESUBMIT = '/onboarding/docv-resubmit';
const START = 'POST /account/verification/document-1/start';

const open = () =>
  openInStack(PAGE, {
    [PAGE]: OnboardingVerifyIdentityContainer,
    [WAITING]: OnboardingDocvHangTightContainer,
    [RESUBMIT]: OnboardingDocvResubmitContainer,
  });
/** Presses the button of the screen on top: those below it are still there. */
const pressLast = async (testID: string) => {
  fireEvent.press(screen.getAllByTestId(testID).at(-1)!);
  await wait(2_000);
};
const submitPictures = async () => {
  await pressLast('verify-identity-button');
  // The second argument of the latest launch holds the hook's callbacks. Calling onSuccess plays a
  // finished capture, and act applies the state updates it causes.
  act(() => capture.mock.lastCall![1].onSuccess());
  await wait();
};

beforeEach(async () => {
  await beginVerification();
  // Without this, lastCall could still hold the callbacks of an earlier test.
  capture.mockClear();
  signUp.answers[START] = { socureDocvTransactionToken: 'docv-1' };
});

it('judges new pictures by a new answer, not by the one that asked for them', async () => {
  signUp.answers[EVALUATION] = { instruction: 'RESUBMIT' };
  const app = await open();
  await submitPictures();
  expect(app.getPathname()).toBe(RESUBMIT);

  // The first round left a RESUBMIT in the query cache. Were it read again, the waiting screen
  // would lead back to the resubmit screen and the next path check would fail.
  signUp.answers[EVALUATION] = { instruction: 'IN_PROGRESS' };
  await press('docv-resubmit-button');
  await submitPictures();
  expect(app.getPathname()).toBe(WAITING);

  signUp.answers[EVALUATION] = {
    instruction: 'EVALUATION_COMPLETED',
    riskOffer: { offerState: 'APPROVED' },
  };
  await wait(5_000);
  expect(completeStep.mock.calls).toEqual([['CREDIT_CHECK']]);
});

// Only the last case launches the capture. In the first two there is no token, so lastCall is
// undefined and the optional call to onError does nothing.
it.each([
  ['the start fails', new HttpError(500, '')],
  ['no token comes', {}],
  ['the user gives up', { socureDocvTransactionToken: 'docv-1' }],
])('says so when %s, and can be used again', async (_, answer) => {
  signUp.answers[START] = answer;
  const app = await open();
  await pressLast('verify-identity-button');
  act(() => capture.mock.lastCall?.[1].onError());
  await wait();
  expect(screen.getByTestId('generic-error-modal')).toBeVisible();
  expect(app.getPathname()).toBe(PAGE);

  await pressLast('verify-identity-button');
  // One start request for each press: the failed run did not leave the button blocked.
  expect(getSent()).toHaveLength(2);
});
