/*
 * Renders the resume page in a simulated sign-up and follows its three ways on: plain resuming,
 * restarting an expired offer by a tap, and restarting because the server asks. Navigation is
 * replaced by mocks, so the tests can see when the page would leave. The last tests call the
 * checklist functions directly.
 */
import { screen } from '@testing-library/react-native';

import { HttpError } from '@qvo/providers/api/errors';
import { beginSignUp, getSent, openScreen, press, signUp, wait } from '@qvo/testing/signUp';

import { getChecklist, getChecklistKind } from './checklist';
import { ResumeOnboardingPage } from './ResumeOnboardingPage';

jest.mock('@qvo/providers/api/client', () => ({ orvaApiClient: jest.fn() }));

const STATUS = 'GET /account/onboarding/status';
const RESTART = 'POST /account/onboarding/restart';

const toSteps = (statuses: Record<string, string>) =>
  Object.entries(statuses).map(([step, status]) => ({ step, status }) as never);
/**
 * For the SPLIT_RENT account set up below, ESTIMATE_RENT is hidden and SELECT_PROPERTY is the
 * current step.
 */
const steps = toSteps({
  CREATE_ACCOUNT: 'COMPLETE',
  SELECT_PROPERTY: 'PENDING',
  ESTIMATE_RENT: 'NOT_STARTED',
  ACCEPT_OFFER: 'NOT_STARTED',
});

const navigation = { resume: jest.fn(), resumeFromBeginning: jest.fn() };
const open = () => openScreen(ResumeOnboardingPage, '/onboarding/resume-onboarding');
/**
 * Replaces the whole account answer, so a test calls it before opening the page. The default is
 * PENDING; NOTSET makes the offer count as expired.
 */
const haveOffer = (offerState: string) => {
  signUp.answers['GET /account'] = {
    customer: { firstName: 'Ann' },
    enterOnboardingCategory: 'SPLIT_RENT',
    productConnections: [{ categoryType: 'SPLIT_RENT', status: 'PENDING', offerState }],
  };
};

beforeEach(async () => {
  await beginSignUp();
  // mockReset also removes implementations, so the one that the expired-offer test installs does
  // not leak into later tests.
  navigation.resume.mockReset();
  navigation.resumeFromBeginning.mockReset();
  signUp.navigation = navigation;
  signUp.answers[STATUS] = { steps };
  haveOffer('PENDING');
});

it('goes on where the application stopped', async () => {
  await open();
  expect(screen.getByTestId('resume-headline')).toHaveTextContent('Welcome back, Ann!');
  expect(screen.queryByTestId('resume-step-estimate-rent')).toBeNull();
  await press('resume-continue-button');
  expect(navigation.resume).toHaveBeenCalledTimes(1);
  // Resuming a valid application must not send a restart.
  expect(getSent()).toEqual([]);
});

it('restarts an expired offer, and lets the guards know before it goes on', async () => {
  haveOffer('NOTSET');
  const flowStatus = ['/v3/orchestration/:customerPublicId/account/flow/onboarding', {}];
  // Puts an entry into the cache under the key of the flow status, so that there is something
  // whose invalidation can be observed.
  signUp.queryClient.setQueryData(flowStatus, { steps });
  let isGuardInformed: boolean | undefined;
  navigation.resumeFromBeginning.mockImplementation(() => {
    // Read at the very moment of navigation. A check after the test's taps could not tell whether
    // the invalidation came before or after it.
    isGuardInformed = signUp.queryClient.getQueryState(flowStatus)?.isInvalidated;
  });
  await open();
  expect(screen.getByTestId('resume-body')).toHaveTextContent(/offer has expired/);

  // After a failed restart the error modal opens and the page stays where it is.
  signUp.answers[RESTART] = new HttpError(500, '');
  await press('resume-continue-button');
  expect(screen.getByTestId('generic-error-modal')).toBeVisible();
  expect(navigation.resumeFromBeginning).not.toHaveBeenCalled();

  signUp.answers[RESTART] = {};
  await press('resume-continue-button');
  // The second tap comes after a successful restart and must be ignored, so that navigation
  // happens once.
  await press('resume-continue-button');
  expect(navigation.resumeFromBeginning).toHaveBeenCalledTimes(1);
  // Index 0 is the failed attempt; index 1 is the retry, with the product's category.
  expect(getSent()[1]).toEqual(['/account/onboarding/restart', { categoryType: 'SPLIT_RENT' }]);
  expect(isGuardInformed).toBe(true);
});

it('restarts by itself once when the server asks for it, even in vain', async () => {
  signUp.answers[STATUS] = { steps, actionRequired: 'RESTART_ONBOARDING' };
  // Failing after 100 ms gives the page time to render as restarting and then as idle again, which
  // is when a repeated attempt could start.
  signUp.answers[RESTART] = () =>
    new Promise((_, reject) => setTimeout(() => reject(new HttpError(500, '')), 100));
  await open();
  // Both waits are far longer than the 100 ms delay, so a loop would have sent more than one
  // request by now.
  await wait(1000);
  await wait(1000);
  expect(getSent()).toHaveLength(1);
  // The failed automatic attempt must not leave the button blocked.
  expect(screen.getByTestId('resume-continue-button')).toBeEnabled();
});

// A previous product decides before the product type, and the category matters only when neither
// applies.
it.each([
  [{ hasPreviousProduct: true, productType: 'MULTI_BILL' }, 'fastTrack'],
  [{ hasPreviousProduct: false, productType: 'MULTI_BILL' }, 'multiBill'],
  [{ hasPreviousProduct: false, categoryType: 'SPLIT_RENT' }, 'splitRent'],
  [{ hasPreviousProduct: false, categoryType: 'MOVE_IN' }, 'moveIn'],
] as const)('lists the steps of %j as %s', (application, kind) => {
  expect(getChecklistKind(application)).toBe(kind);
});

it('marks the first unfinished of the steps that it lists', () => {
  const list = (statuses: Record<string, string>, isExpired = false) => {
    const checklist = getChecklist(toSteps(statuses), 'splitRent', isExpired);
    return [checklist.steps.map(({ step }) => step), checklist.currentIndex];
  };
  const done = { CREATE_ACCOUNT: 'COMPLETE', ESTIMATE_RENT: 'NOT_STARTED' };
  const listed = ['CREATE_ACCOUNT', 'ACCEPT_OFFER'];
  // ESTIMATE_RENT is dropped before the search, so ACCEPT_OFFER sits at index 1 and any status but
  // COMPLETE makes it current.
  expect(list({ ...done, ACCEPT_OFFER: 'NEEDS_CONFIRMATION' })).toEqual([listed, 1]);
  expect(list({ ...done, ACCEPT_OFFER: 'COMPLETE' })).toEqual([listed, 2]);
  // Expiry overrides even a fully completed list.
  expect(list({ ...done, ACCEPT_OFFER: 'COMPLETE' }, true)).toEqual([listed, 0]);
});
