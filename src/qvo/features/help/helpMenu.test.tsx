/*
 * Opens the help menu from the onboarding header and checks which rows it offers and what the call
 * and restart rows do. Account, product and route are mocked, while both mutations run through a
 * real query client around mock functions, so success and failure take the library's own path. A
 * test sets its tags or mutation result first and opens the menu afterwards, because rendering
 * reads them.
 */
import { notifyManager, QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { act, fireEvent, render, screen } from '@testing-library/react-native';

import '@qvo/locales/i18n';
import { useStandardFlowHeader } from '@qvo/features/onboarding/useStandardFlowHeader';
import usePreviousCompleteProductConnection from '@qvo/providers/api/hooks/usePreviousCompleteProductConnection';
import { logout } from '@qvo/providers/authentication/utils';

/**
 * Read by the mocked useAccount on every render, so a test must set it before calling openMenu.
 */
let mockTags: { name: string }[];
const mockLogEvent = jest.fn();
const mockRequestCall = jest.fn();
const mockRestart = jest.fn();

jest.mock('expo-router', () => ({
  ...jest.requireActual('expo-router'),
  // The call test expects the last segment back as `OB_step` in the logged event.
  useSegments: () => ['onboarding', 'rent-amount'],
  usePathname: () => '/onboarding/rent-amount',
}));
jest.mock('@qvo/analytics/AnalyticsProvider', () => ({
  useAnalytics: () => ({ logEvent: mockLogEvent }),
}));
jest.mock('@qvo/experimentation', () => ({
  useBrightPurpleButtonsExperiment: () => ({ isBrightPurpleEnabled: false }),
}));
jest.mock('@qvo/experimentation/eligibility/useSelfHelpExperiment', () => ({
  useSelfHelpExperiment: () => ({ isSelfHelpExperimentEnabled: false }),
}));
jest.mock('@qvo/providers/api/hooks/useIsCCOAUser', () => ({ useIsCCOAUser: () => ({}) }));
jest.mock('./useHelpLinks', () => ({ useHelpLinks: () => ({ openHelpLink: jest.fn() }) }));
jest.mock('@qvo/providers/authentication/utils', () => ({ logout: jest.fn() }));
jest.mock('@qvo/providers/product/ProductProvider', () => ({
  useProduct: () => ({ categoryType: 'SPLIT_RENT' }),
}));
jest.mock('@qvo/providers/api/hooks/usePreviousCompleteProductConnection');
jest.mock('@qvo/providers/api/hooks/useAccount', () => ({
  ...jest.requireActual('@qvo/providers/api/hooks/useAccount'),
  // The rest of the module stays real, so accountHasTag does its own check on the mocked tags.
  useAccount: () => ({ accountData: { tags: mockTags } }),
}));
jest.mock('@qvo/providers/api/codegen/account/account', () => {
  // Required inside the factory, because jest hoists the mock above the imports.
  const { useMutation } = jest.requireActual('@tanstack/react-query');
  return {
    useGetAccount: () => ({}),
    useGetOnboardingStatus: () => ({}),
    useRequestCall: () => useMutation({ mutationFn: mockRequestCall }),
    useRestartOnboarding: () => useMutation({ mutationFn: mockRestart }),
  };
});

function Layout() {
  const { screenOptions, helpMenuModal } = useStandardFlowHeader();
  return (
    <>
      {screenOptions.headerRight?.({})}
      {helpMenuModal}
    </>
  );
}

// Without timers for what is left over.
const queryClient = new QueryClient({ defaultOptions: { mutations: { gcTime: Infinity } } });

function openMenu() {
  render(
    <QueryClientProvider client={queryClient}>
      <Layout />
    </QueryClientProvider>,
  );
  // `press` is a const declared further down, which works because openMenu runs only inside tests,
  // after the module has loaded.
  press('header-help');
}

const press = (testID: string) => fireEvent.press(screen.getByTestId(testID));
/**
 * An empty async act lets pending promises and the state updates they cause finish before the next
 * assertion.
 */
const settle = () => act(async () => {});

beforeEach(() => {
  // Clears recorded calls but keeps implementations, so a test that depends on a mutation's
  // outcome has to arrange it itself.
  jest.clearAllMocks();
  mockTags = [];
  // Delivers query notifications at once instead of through a timer, so that they land inside
  // `settle`.
  notifyManager.setScheduler((notify) => notify());
});

it.each([
  [false, [], ['help-center', 'restart-onboarding']],
  [true, [], ['help-center', 'logout']],
  [false, [{ name: 'DODIDUD_AI_IN_APP' }], ['help-center', 'request-call', 'restart-onboarding']],
])('with another product finished (%s) and the tags %j offers %j', (isFinished, tags, rows) => {
  mockTags = tags;
  jest.mocked(usePreviousCompleteProductConnection).mockReturnValue(isFinished ? {} : undefined);
  openMenu();
  const icons = screen.getAllByTestId(/^(help-center|request-call|logout|restart-onboarding)$/);
  // Comparing whole arrays checks the order of the rows as well as their presence.
  expect(icons.map(({ props }) => props.testID)).toEqual(rows);
});

it.each([
  ['Support is on the way.', () => mockRequestCall.mockResolvedValue({})],
  ['Oops. An error occurred.', () => mockRequestCall.mockRejectedValue(new Error())],
])('answers the wish for a call with "%s"', async (answer, arrange) => {
  mockTags = [{ name: 'DODIDUD_AI_IN_APP' }];
  arrange();
  openMenu();
  press('request-call');
  // The menu has to be gone before the sheet's own button is pressed.
  expect(screen.queryByTestId('help-menu-modal')).toBeNull();

  press('call-me-bottom-sheet-primary-button');
  await settle();
  expect(screen.getByText(answer)).toBeTruthy();
  expect(screen.queryByTestId('call-me-bottom-sheet')).toBeNull();
  expect(mockLogEvent).toHaveBeenCalledWith({
    event: 'button_TO_call_me_tapped',
    properties: { OB_step: 'rent-amount' },
  });
});

it.each([
  ['signs out once the sign-up has been restarted', 1, () => mockRestart.mockResolvedValue({})],
  ['stays when the restart fails', 0, () => mockRestart.mockRejectedValue(new Error())],
])('%s', async (_, signOuts, arrange) => {
  arrange();
  openMenu();
  press('restart-onboarding');
  await settle();
  // Looks at the first argument alone, so anything else the mutation library passes along does not
  // matter.
  expect(mockRestart.mock.calls[0][0]).toEqual({ params: { categoryType: 'SPLIT_RENT' } });
  expect(logout).toHaveBeenCalledTimes(signOuts);
});
