/*
 * Tests phone entry through the rendered AuthScreen and the remembered property through the
 * useCobranding hook. Experiments, analytics, navigation and onboarding are mocked, while the
 * form, the phone validation, the translations and the storage module are imported as they are.
 * Tests steer the mocks through the variables below, which beforeEach sets back together with the
 * stored property. Rendering and submitting are asynchronous, so the helpers wait for pending work
 * before a test checks the screen.
 */
import { act, fireEvent, render, renderHook, screen } from '@testing-library/react-native';

import '@qvo/locales/i18n';
import { router } from '@qvo/navigation/router';
import { AuthenticationContext } from '@qvo/providers/authentication/AuthenticationContext';
import { useBillsOnboarding } from '@qvo/providers/api/hooks/useBillsOnboarding';
import { openUrl } from '@qvo/utils/links/openUrl';
import { OrvaLink } from '@qvo/utils/links/orvaLink';
import { PersistKey } from '@qvo/utils/storage/persistKeys';
import { persistentStorage } from '@qvo/utils/storage/persistentStorage';

import { AuthScreen } from './AuthScreen';
import { useCobranding } from './useCobranding';

/**
 * Jest lifts mock factories above the imports and lets them use outer variables whose names begin
 * with mock. These are read when a hook is called, so a test can change them before it renders.
 */
let mockParameters: Record<string, unknown> = {};
let mockVariant = 'treatment';
let mockRedesign = {};

jest.mock('@qvo/analytics/AnalyticsProvider', () => ({
  useAnalytics: () => ({ logEvent: () => {} }),
}));
jest.mock('@qvo/analytics/screenViews/screenViewEventName', () => ({
  useAnalyticsScreenViewEventName: () => undefined,
}));
jest.mock('@qvo/experimentation', () => ({
  useExperiment: () => undefined,
  usePhoneVerificationRedesignExperiment: () => mockRedesign,
  useExperimentation: () => ({ getExperimentAssignedVariant: () => mockVariant }),
  useBrightPurpleButtonsExperiment: () => ({ isBrightPurpleEnabled: false }),
  QvoPropertyCobrandingExperiment: {},
  QvoPropertyCobrandingExperimentVariantValues: { Treatment: 'treatment' },
}));
// Has push alone, so a test that presses a link using navigate or replace has to add that method.
jest.mock('@qvo/navigation/router', () => ({ router: { push: jest.fn() } }));
// The module itself is the hook here, which the default import accepts. It returns undefined, so
// the property banner stays away.
jest.mock('@qvo/features/moveIn/usePropertyBannerText', () => () => undefined);
jest.mock('@qvo/utils/links/openUrl', () => ({ openUrl: jest.fn() }));
jest.mock('@qvo/providers/api/hooks/useBillsOnboarding', () => ({
  useBillsOnboarding: jest.fn(() => ({ isLoading: false, isInBillsOaOnboarding: false })),
}));
// There is no navigator in these tests, so useEffect stands in for the focus effect and runs on
// mount. A factory can't use the imports above, hence requireActual.
jest.mock('expo-router', () => ({
  useGlobalSearchParams: () => mockParameters,
  useNavigation: () => ({ setOptions: () => {} }),
  useFocusEffect: jest.requireActual('react').useEffect,
}));

/**
 * Succeeds unless a test queues a rejection. clearAllMocks drops the recorded calls but keeps this
 * implementation.
 */
const startPhoneAuth = jest.fn(async (_phone: string) => {});
/**
 * An empty asynchronous act lets resolved promises and the state updates they cause finish.
 */
const settle = () => act(async () => {});

async function open() {
  render(
    <AuthenticationContext value={{ startPhoneAuth }}>
      <AuthScreen />
    </AuthenticationContext>,
  );
  await settle();
}

async function submit(phone: string) {
  fireEvent.changeText(screen.getByTestId('phone-input'), phone);
  fireEvent.press(screen.getByTestId('login-submit-button'));
  await settle();
}

beforeEach(async () => {
  jest.clearAllMocks();
  mockParameters = {};
  mockRedesign = {};
  mockVariant = 'treatment';
  // Storage outlives a test, so a property saved by one would otherwise show up in the next.
  await persistentStorage.removeItem(PersistKey.PROPERTY_COBRANDING);
});

it('sends the code to a whole number only', async () => {
  await open();
  // Nine digits, one short of a US number, so validation stops the submit.
  await submit('212555010');
  expect(screen.getByText('Please enter a valid US phone number')).toBeOnTheScreen();
  expect(startPhoneAuth).not.toHaveBeenCalled();

  await submit('2125550100');
  // Comparing the whole call list also shows that the nine-digit attempt added no call.
  expect(startPhoneAuth.mock.calls).toEqual([['+12125550100']]);
  expect(router.push).toHaveBeenCalledWith('/auth/confirm');
});

it.each([{ isTreatmentA: true }, { usesBrandLayout: true }])(
  'sends the code from the redesign %p',
  async (redesign) => {
    // The brand case leaves isTreatmentB unset, so it renders treatmentC; the other case renders
    // the simple page.
    mockRedesign = redesign;
    await open();
    expect(screen.queryByTestId('account-recovery-link')).toBeNull();
    fireEvent.changeText(screen.getByTestId('phone-input'), '2125550100');
    await settle();
    await submit('2125550100');
    expect(startPhoneAuth.mock.calls).toEqual([['+12125550100']]);
  },
);

// The last column says whether the text appears in the sheet. It is false for the invalid number
// alone, whose text goes under the field.
it.each([
  ['auth/too-many-requests', /maximum number of attempts/, true],
  ['auth/unheard-of', /not able to sign you in/, true],
  [undefined, /not able to sign you in/, true],
  ['auth/invalid-phone-number', /couldn’t recognize the number/, false],
])('tells of the failure %s', async (code, text, isInSheet) => {
  await open();
  // Rejects the next call only, so the default success is back afterwards.
  startPhoneAuth.mockRejectedValueOnce(Object.assign(new Error(), { code }));
  await submit('2125550100');
  expect(screen.getByText(text)).toBeOnTheScreen();
  expect(Boolean(screen.queryByTestId('auth-error-modal'))).toBe(isInSheet);
  expect(router.push).not.toHaveBeenCalled();
});

it('links the privacy pages for those who come to pay bills', async () => {
  jest.mocked(useBillsOnboarding).mockReturnValue({
    isLoading: false,
    isInBillsEmbedOnboarding: false,
    isInBillsOaOnboarding: true,
  } as ReturnType<typeof useBillsOnboarding>);
  await open();
  fireEvent.press(screen.getByTestId('auth-phone-privacy-notice-link'));
  fireEvent.press(screen.getByTestId('auth-phone-privacy-policy-link'));
  expect(jest.mocked(openUrl).mock.calls).toEqual([
    [OrvaLink.PRIVACY_NOTICE],
    [OrvaLink.PRIVACY_POLICY],
  ]);
});

describe('the property that the user lives in', () => {
  // Mounts the hook as if the app were opened with this link parameter, and returns its result
  // after storage has been read. Without an argument the link names no property.
  const show = async (parameter?: unknown) => {
    mockParameters = { property_name: parameter };
    const { result } = renderHook(useCobranding);
    await settle();
    return result.current;
  };

  it('is remembered from the last link that named one', async () => {
    await show('Elm Court');
    const known = { propertyName: 'Elm Court', shouldRenderBanner: true };
    expect(await show()).toEqual(known);
    // An unfilled template and a repeated parameter, which arrives as an array, both leave the
    // stored name in place.
    expect(await show('{{property}}')).toEqual(known);
    expect(await show(['Oak Hill', 'Ash Lane'])).toEqual(known);
    // The control group still gets the name; only the banner is turned off.
    mockVariant = 'control';
    expect(await show()).toEqual({ ...known, shouldRenderBanner: false });
  });

  it('is forgotten when only an unfilled template was stored', async () => {
    // Written straight to storage, because the hook doesn't keep such a value when it comes from a
    // link.
    await persistentStorage.setItem(PersistKey.PROPERTY_COBRANDING, '{{property}}');
    expect((await show()).propertyName).toBeUndefined();
    expect(await persistentStorage.getItem(PersistKey.PROPERTY_COBRANDING)).toBeFalsy();
  });
});
