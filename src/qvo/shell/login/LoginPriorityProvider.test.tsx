/*
 * Checks which prompts a customer meets after signing in, and in what order. The hooks behind the
 * handlers are mocked to read one shared state object, and the mocked actions write to one shared
 * list, so a test sets the state, mounts the provider and compares the list. The provider, the
 * handlers and their runner are the real ones.
 */
import { act, render } from '@testing-library/react-native';

import { useAuthentication } from '@qvo/providers/authentication/AuthenticationContext';
import { useOnboardingStatus } from '@qvo/providers/api/hooks/useOnboardingStatus';
import { getNotificationPermission } from '@qvo/services/notifications/notifications';
import { resetAuthenticatedStores } from '@qvo/stores/createAuthenticatedStore';

import LoginPriorityProvider from './LoginPriorityProvider';

/** What holds for the customer; each test changes its part. */
const quiet = {
  tags: [] as { name: string }[],
  flags: [] as string[],
  hasMissingAgreements: false,
  hasServiceIssue: false,
  hasFunds: false,
  isCCOAUser: false,
};
/**
 * Jest lets a mock factory refer to outer variables only if their names start with "mock". Tests
 * replace the object instead of changing it, so the defaults survive.
 */
let mockState = quiet;
/**
 * Navigation, sheet, survey and the agreements mark all write here, which makes their relative
 * order visible.
 */
const mockDone: string[] = [];
const user = { id: 'anna', phone: null, isNewUser: false };

jest.mock('@qvo/navigation/router', () => ({
  router: {
    push: jest.fn((path: string) => mockDone.push(`push ${path}`)),
    replace: jest.fn((path: string) => mockDone.push(`replace ${path}`)),
  },
}));
jest.mock('@qvo/services/notifications/notifications', () => ({
  getNotificationPermission: jest.fn(async () => ({ granted: false, isProvisional: false })),
}));
// The flag keys are replaced by short words, the same ones the tests put into the flags list.
jest.mock('@qvo/experimentation', () => ({
  AmplitudeFeatureFlag: {
    PushPermissionModal: 'push',
    SprigFinancialHealthSurveyMar2026: 'survey',
    EnableBraze: 'braze',
  },
  LaunchDarklyFeatureFlag: { ShowMissingAgreementsScreen: 'agreements' },
  useFeatureFlag: (key: string) => mockState.flags.includes(key),
  // The lazy variant returns a function, so the flag is looked up when a handler asks and not
  // while rendering.
  useLazyFeatureFlag:
    ({ key }: { key: string }) =>
    () =>
      mockState.flags.includes(key),
  useWalletImprovementsOrvaFundsTakeoverExperiment: () => ({
    isOrvaFundsTakeoverEnabled: mockState.hasFunds,
  }),
}));
jest.mock('@qvo/providers/authentication/AuthenticationContext', () => ({
  useAuthentication: jest.fn(),
}));
jest.mock('@qvo/providers/api/hooks/useAccount', () => ({
  accountHasTag: (tags: { name: string }[] = [], name: string) =>
    tags.some((tag) => tag.name === name),
}));
jest.mock('@qvo/providers/api/hooks/useOnboardingStatus', () => ({
  useOnboardingStatus: jest.fn(),
}));
jest.mock('@qvo/features/agreements/missingAgreementsMark', () => ({
  markMissingAgreementsShown: async () => mockDone.push('noted'),
}));
jest.mock('@qvo/features/agreements/useMigrationAgreements', () => ({
  useMigrationAgreements: () => ({ isReady: true, isError: false }),
}));
jest.mock('@qvo/features/agreements/useGetMissingAgreements', () => ({
  // One empty object is enough to stand for a pending agreement, as its content is not needed
  // here.
  useGetMissingAgreements: () => ({
    isReady: true,
    isError: false,
    accountIsActive: true,
    pendingAgreements: mockState.hasMissingAgreements ? [{}] : [],
  }),
}));
jest.mock('@qvo/providers/api/hooks/useIsCCOAUser', () => ({
  useIsCCOAUser: () => ({ isCCOAUser: mockState.isCCOAUser, isLoading: false }),
}));
jest.mock('@qvo/features/funds/useOrvaFundsTakeover', () => ({
  // The same switch also enables the experiment above, so the takeover is either fully on or fully
  // off.
  useOrvaFundsTakeover: () => ({ shouldShowOrvaFundsTakeover: mockState.hasFunds }),
}));
jest.mock('@qvo/features/serviceIssues/useGuidedServiceIssue', () => ({
  useGuidedServiceIssue: () => ({ shouldHandleGuidedServiceIssue: mockState.hasServiceIssue }),
}));
jest.mock('@qvo/features/messaging/useSprig', () => ({
  useSprig: () => ({ trackAndPresentSurvey: async () => mockDone.push('survey') }),
  SprigEvent: {},
}));
jest.mock('@qvo/features/messaging/usePermissionsCoordinatorStore', () => ({
  usePermissionsCoordinatorStore: () => ({
    hasHydrated: true,
    hasNotificationModalBeenDismissed: false,
  }),
}));
jest.mock('@qvo/features/messaging/NotificationPermissionModal', () => {
  // The factory runs before this file's imports are available, so it has to fetch React itself.
  const { useImperativeHandle } = jest.requireActual('react');
  return {
    NotificationPermissionModal: ({ modalRef }: { modalRef: object }) => {
      // Offers the present method that opens the sheet, but never calls the close callbacks.
      // Whatever is recorded after "ask" therefore happened without an answer from the customer.
      useImperativeHandle(modalRef, () => ({ present: () => mockDone.push('ask') }));
      return null;
    },
  };
});

const account = (isOnboarded = true) =>
  ({
    accountData: { tags: mockState.tags },
    userNeedsToOnboard: !isOnboarded,
  }) as unknown as ReturnType<typeof useOnboardingStatus>;

beforeEach(() => {
  jest.useFakeTimers();
  // The provider remembers its run in a store outside the component. Without the reset, the tests
  // after the first would find it already done.
  resetAuthenticatedStores();
  // Emptied in place, because the mocks hold on to this very array.
  mockDone.length = 0;
  mockState = quiet;
  jest.mocked(useAuthentication).mockReturnValue({ user });
});

async function enter() {
  // The tags are copied from the state at this point, so a test has to set its state before it
  // calls this.
  jest.mocked(useOnboardingStatus).mockReturnValue(account());
  const view = render(<LoginPriorityProvider />);
  // Advancing the clock asynchronously also lets the promises between the handlers settle.
  await act(() => jest.advanceTimersByTimeAsync(500));
  return view;
}

/**
 * With everything applying at once, a case shows which prompt wins and which ones it keeps away.
 */
const everything = {
  ...quiet,
  flags: ['push', 'agreements', 'survey'],
  hasMissingAgreements: true,
  hasServiceIssue: true,
  hasFunds: true,
};

// The migration and the agreements each end the run, although all other prompts apply too. Without
// agreements, the sheet lets the run continue and the service issue ends it, so neither survey nor
// funds follow. The survey likewise keeps the funds away, which open only in the last case, where
// no survey is enabled.
it.each([
  ['nothing', quiet, []],
  [
    'the migration alone',
    { ...everything, tags: [{ name: 'LEAD_TO_COLUMN_MIGRATION_CANDIDATE' }] },
    ['replace /migration/agreement'],
  ],
  ['the agreements alone', everything, ['noted', 'push /agreement-update']],
  [
    'the notification sheet and a service issue behind it',
    { ...everything, hasMissingAgreements: false },
    ['ask', 'push /service-issues/guided'],
  ],
  [
    'the survey, never the funds after it',
    { ...quiet, flags: ['survey'], hasFunds: true },
    ['survey'],
  ],
  [
    'the funds, and no sheet for the control centre',
    { ...quiet, flags: ['push'], isCCOAUser: true, hasFunds: true },
    ['push /payments/orva-funds-takeover'],
  ],
])('starts with %s', async (_, state, done) => {
  mockState = state;
  await enter();
  expect(mockDone).toEqual(done);
});

it('waits until the customer is in, and acts once', async () => {
  mockState = { ...quiet, hasServiceIssue: true };
  // A user is present here, but the phone sign-in is still under way, so nothing may start yet.
  jest.mocked(useAuthentication).mockReturnValue({ user, phoneAuthAttempt: {} as never });
  const view = await enter();
  expect(mockDone).toEqual([]);

  jest.mocked(useAuthentication).mockReturnValue({ user });
  view.rerender(<LoginPriorityProvider />);
  // The second render must not add another push, which is why the list below holds a single entry.
  view.rerender(<LoginPriorityProvider />);
  await act(() => jest.advanceTimersByTimeAsync(500));
  expect(mockDone).toEqual(['push /service-issues/guided']);
});

// The sheet appears only if permission is neither granted nor provisional and asking again is not
// ruled out; a missing canAskAgain counts as allowed. Null makes the lookup fail, and then the
// customer is not asked.
it.each([
  [{ granted: true, isProvisional: false }, []],
  [{ granted: false, isProvisional: true }, []],
  [{ granted: false, isProvisional: false, canAskAgain: false }, []],
  [{ granted: false, isProvisional: false }, ['ask']],
  [null, []],
])('asks for notifications when the system may: %p', async (permission, done) => {
  mockState = { ...quiet, flags: ['push'] };
  jest.mocked(getNotificationPermission).mockImplementation(async () => {
    if (!permission) throw new Error('no answer');
    return permission;
  });
  await enter();
  expect(mockDone).toEqual(done);
});
