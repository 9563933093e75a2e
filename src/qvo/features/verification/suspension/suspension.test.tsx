/*
 * Runs the suspension screens in a router stack against prepared server answers and checks which
 * routes remain on it. Before each test an application is set up, the AppState listener is
 * captured and the status is pending. The tests then change an answer and let time pass until a
 * poll picks it up. The last two follow the persisted splash flag through a slow and a failed
 * account request.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, screen } from '@testing-library/react-native';
import { AppState, type AppStateStatus } from 'react-native';

import { enter, getSent, press, signUp, wait } from '@qvo/testing/signUp';
import { HttpError } from '@qvo/providers/api/errors';
import { bankLink } from '@qvo/services/bankLink/bankLink';
import { PersistKey } from '@qvo/utils/storage/persistKeys';

import { beginVerification, openInStack } from '../testing/application';
import { IVSuspensionAboutPage } from './IVSuspensionAboutPage';
import { IVSuspensionApprovedPage } from './IVSuspensionApprovedPage';
import { IVSuspensionHangTightPage } from './IVSuspensionHangTightPage';
import { getIVSuspensionRoute, type SuspensionStatus } from '../ivSuspensionRoute';
import { BankLink, IVSuspensionSelfReportIncomeRoute } from './submissionRoutes';

// Jest hoists these mocks above the imports, so the screens load with the mocked modules.
jest.mock('@qvo/providers/api/client', () => ({ orvaApiClient: jest.fn() }));
jest.mock('@qvo/services/bankLink/bankLink', () => ({
  bankLink: { create: jest.fn(), open: jest.fn(), onEvent: jest.fn(() => () => {}) },
}));

const STATUS = 'GET /account/suspension/verification-status';
const REPORT = 'POST /account/verification/v-1/self-report-income';
const group = '/iv-suspension';

/**
 * Set once a screen subscribes to AppState. Only the listener registered last is kept.
 */
let changeAppState: (state: AppStateStatus) => void;
beforeEach(async () => {
  await beginVerification();
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_, listener) => {
    changeAppState = (state) => act(() => listener(state));
    return { remove: () => {} };
  });
  setStatus({ instruction: 'PENDING', verificationId: 'v-1' });
  signUp.answers['POST /account/verification/v-1/start'] = { linkToken: 'link-1' };
});
afterEach(() => jest.restoreAllMocks());

/**
 * Affects requests made from now on; an open screen notices at its next poll.
 */
const setStatus = (status: SuspensionStatus) => {
  signUp.answers[STATUS] = status;
};
const open = (path: string) =>
  openInStack(group + path, {
    '/index': undefined,
    [`${group}/about`]: IVSuspensionAboutPage,
    [`${group}/self-report-income`]: IVSuspensionSelfReportIncomeRoute,
    [`${group}/bank-link`]: BankLink,
    [`${group}/hang-tight`]: IVSuspensionHangTightPage,
    [`${group}/approved`]: IVSuspensionApprovedPage,
    [`${group}/manual-review`]: undefined,
    [`${group}/error`]: undefined,
  });

// The instruction alone doesn't decide. PENDING without an id is an error, and a completed
// evaluation without a terminal status goes to the manual review, not to the approval.
it.each<[SuspensionStatus, string]>([
  [{ instruction: 'PENDING', verificationId: 'v-1' }, '/about v-1'],
  [{ instruction: 'PENDING' }, '/error'],
  [{ instruction: 'NEEDS_FURTHER_VERIFICATION', verificationId: 'v-1' }, '/bank-link v-1'],
  [{ instruction: 'RESUBMIT' }, '/error'],
  [{ instruction: 'IN_PROGRESS', verificationId: 'v-1' }, '/manual-review'],
  [{ instruction: 'MANUAL_REVIEW' }, '/manual-review'],
  [{ instruction: 'EVALUATION_COMPLETED', terminalStatus: 'APPROVED' }, '/approved'],
  [{ instruction: 'EVALUATION_COMPLETED' }, '/manual-review'],
  [{ instruction: 'EXPIRED', verificationId: 'v-1' }, '/expired'],
  [{ instruction: 'ERROR_STATE', verificationId: 'v-1' }, '/error v-1'],
  [{}, '/error'],
])('goes on from %j at %s', (status, expected) => {
  const { pathname, params } = getIVSuspensionRoute(status);
  // join turns a missing id into an empty string and trim drops the space before it, so '/error'
  // also asserts that the route carries no id.
  expect([pathname, params?.verificationId].join(' ').trim()).toBe(group + expected);
});

it('leads from the explanation through income and bank to the waiting, each screen once', async () => {
  const app = await open('/about?verificationId=v-1');
  await press('iv-suspension-about-continue-button');
  // The status moves on within the answer itself. From then on both the form and the status lead
  // to the bank link, which may still appear only once.
  signUp.answers[REPORT] = () => {
    setStatus({ instruction: 'NEEDS_FURTHER_VERIFICATION', verificationId: 'v-1' });
    return { needFurtherVerification: true };
  };
  await enter('income-amount-input', '50000');
  await press('income-amount-submit');
  const stack = [`${group}/about`, `${group}/self-report-income`, `${group}/bank-link`];
  expect(app.getStack()).toEqual(stack);
  expect(app.getSearchParams()).toEqual({ verificationId: 'v-1' });

  await press('iv-bank-link-button');
  // The handlers are the first argument of the latest open call. void keeps the callback from
  // returning a value, so act stays synchronous.
  act(() => void jest.mocked(bankLink).open.mock.lastCall![0].onSuccess());
  await wait();
  expect(app.getStack()).toEqual([...stack, `${group}/hang-tight`]);
});

it('does not ask for an income again that has been handed in', async () => {
  setStatus({ instruction: 'IN_PROGRESS', verificationId: 'v-1' });
  const app = await open('/self-report-income?verificationId=v-1');
  // A single entry shows that the redirect replaced the form, so Back can't return to it.
  expect(app.getStack()).toEqual([`${group}/manual-review`]);
});

it.each(['/bank-link', '/self-report-income'])(
  'takes no verification from a link to %s that would reach another endpoint',
  async (path) => {
    // Put into a request path, the decoded '../delete?x=' would turn
    // /account/verification/<id>/start into /account/delete with a query.
    const app = await open(`${path}?verificationId=..%2Fdelete%3Fx%3D`);
    await wait(1_000);
    expect(app.getStack()).toEqual([`${group}/error`]);
    expect(getSent()).toEqual([]);
  },
);

describe('waiting for the decision', () => {
  it('ends with the decision, and only once', async () => {
    const app = await open('/hang-tight');
    // An answer other than a completed evaluation must not end the wait.
    setStatus({ instruction: 'NEEDS_FURTHER_VERIFICATION', verificationId: 'v-1' });
    await wait(5_000);
    expect(app.getStack()).toEqual([`${group}/hang-tight`]);
    setStatus({ instruction: 'EVALUATION_COMPLETED', terminalStatus: 'APPROVED' });
    await wait(5_000);
    // The screen has already left, so neither the background nor the rest of the 30 seconds may
    // replace the approval with the manual review.
    changeAppState('background');
    await wait(30_000);
    expect(app.getStack()).toEqual([`${group}/approved`]);
  });

  it.each([
    ['after 30 seconds', () => wait(30_000)],
    ['when the app is left', async () => changeAppState('background')],
  ])('ends %s with the review by a person', async (_, pass) => {
    const app = await open('/hang-tight');
    // Neither 'inactive' nor 29 seconds, just under the limit, may end the wait.
    changeAppState('inactive');
    await wait(29_000);
    expect(app.getStack()).toEqual([`${group}/hang-tight`]);
    await pass();
    await wait();
    expect(app.getStack()).toEqual([`${group}/manual-review`]);
  });
});

it('lets the splash show again only once the account is known to be free', async () => {
  const key = PersistKey.IV_SUSPENSION_SPLASH_DISMISSED;
  await AsyncStorage.setItem(key, 'true');
  const app = await open('/approved');
  const account = signUp.answers['GET /account'];
  // The same account, 3 seconds later: setTimeout passes its third argument to resolve.
  signUp.answers['GET /account'] = () =>
    new Promise((resolve) => setTimeout(resolve, 3_000, account));
  await press('iv-suspension-approved-continue-button');
  expect(app.getPathname()).toBe('/');
  // Home is open but the refetch is still running, so the flag must not have been reset yet.
  expect(await AsyncStorage.getItem(key)).toBe('true');
  await wait(3_000);
  expect(await AsyncStorage.getItem(key)).toBe('false');
});

it('keeps the splash away when the account could not be read', async () => {
  const key = PersistKey.IV_SUSPENSION_SPLASH_DISMISSED;
  await AsyncStorage.setItem(key, 'true');
  await open('/approved');
  // Set after the page has opened, so only the refetch fails and not the first read.
  signUp.answers['GET /account'] = new HttpError(500, '');
  await press('iv-suspension-approved-continue-button');
  expect(await AsyncStorage.getItem(key)).toBe('true');
  // The refetch runs in the background of a finished flow, so its failure is logged and not shown.
  expect(screen.queryByTestId('generic-error-modal')).toBeNull();
});
