/*
 * Renders the real TabLayout in a test router with simple named screens, and checks which tabs
 * show, when the tab bar gives way, and how the two stores react. The feature flag and the bill
 * account are set per test, while the bill status and email step-up stores are the real ones, read
 * and changed directly through getState.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Stack } from 'expo-router';
import { renderRouter } from 'expo-router/testing-library';
import { AppState, Text } from 'react-native';

import '@qvo/locales/i18n';
import { useMultiBillAccount } from '@qvo/providers/api/hooks/useMultiBillAccount';
import { useBillStatusStore } from '@qvo/providers/api/hooks/useBillStatusStore';
import { useEmailStepUpStore } from '@qvo/providers/authentication/useEmailStepUpStore';

import TabLayout from './TabLayout';

/**
 * Jest lifts mock factories above the imports and lets them use outer variables only if the name
 * starts with mock. The value is read when useFeatureFlag is called, not when the factory runs, so
 * a test can change it before rendering.
 */
let mockIsControlCenterOn = false;
jest.mock('@qvo/experimentation', () => ({
  AmplitudeFeatureFlag: {},
  useBrightPurpleButtonsExperiment: () => ({ isBrightPurpleEnabled: false }),
  useFeatureFlag: () => mockIsControlCenterOn,
}));
jest.mock('@qvo/providers/api/hooks/useMultiBillAccount', () => ({
  useMultiBillAccount: jest.fn(),
}));
jest.mock('@qvo/features/bills/useBillsTabBadge', () => ({
  useBillsTabBadge: () => ({ showBadge: false }),
}));
jest.mock('@qvo/features/messaging/useAppReview', () => ({ useAppReview: () => {} }));
jest.mock('@qvo/navigation/ForceRedirectContainer', () => ({
  ForceRedirectContainer: ({ children }: { children: object }) => children,
}));
// Stands in for the sheet with the two methods the layout calls through its ref, present and
// dismiss. The factory loads React itself because it may not refer to the imports of the test.
// Pressing the text calls closeModal, as closing the sheet would.
jest.mock('@qvo/features/auth/links/Email2FAVerificationSuccessModal', () => {
  const { useImperativeHandle, useState } = jest.requireActual('react');
  const { Text: MockText } = jest.requireActual('react-native');
  return {
    Email2FAVerificationSuccessModal: ({
      ref,
      closeModal,
    }: {
      ref: object;
      closeModal: () => void;
    }) => {
      const [isOpen, setIsOpen] = useState(false);
      useImperativeHandle(ref, () => ({
        present: () => setIsOpen(true),
        dismiss: () => setIsOpen(false),
      }));
      return isOpen ? <MockText onPress={closeModal}>verified</MockText> : null;
    },
  };
});

const screenNamed = (name: string) =>
  function Named() {
    return <Text>{name} screen</Text>;
  };
const open = (initialUrl = '/') =>
  renderRouter(
    {
      '(tabs)/_layout': TabLayout,
      '(tabs)/index': screenNamed('home'),
      '(tabs)/bills': screenNamed('bills'),
      '(tabs)/activity': screenNamed('activity'),
      '(tabs)/settings/_layout': () => <Stack />,
      '(tabs)/settings/index': screenNamed('settings'),
      '(tabs)/settings/privacy': screenNamed('privacy'),
    },
    { initialUrl },
  );

/**
 * Both kinds of bill make the user a bills customer, but only portal adds a connection. An empty
 * object is enough, because the layout only turns it into a boolean.
 */
const account = (bill?: 'bill' | 'portal') =>
  jest.mocked(useMultiBillAccount).mockReturnValue({
    isBillsCustomer: Boolean(bill),
    orvaVozezareMultiBillConnection: bill === 'portal' ? {} : undefined,
  } as ReturnType<typeof useMultiBillAccount>);

// The return value given to the account mock would otherwise carry over from one test to the next.
beforeEach(() => {
  mockIsControlCenterOn = false;
  account();
});

it.each([
  { bill: undefined, isControlCenterOn: false, labels: ['Home', 'Activity', 'Settings'] },
  { bill: undefined, isControlCenterOn: true, labels: ['Rent', 'Activity', 'Settings'] },
  { bill: 'bill', isControlCenterOn: false, labels: ['Bills', 'Activity', 'Settings'] },
  { bill: 'portal', isControlCenterOn: true, labels: ['Home', 'Activity', 'Settings'] },
] as const)('shows the tabs $labels', ({ bill, isControlCenterOn, labels }) => {
  account(bill);
  mockIsControlCenterOn = isControlCenterOn;
  open();
  // The anchors keep out the text of the screens, such as "home screen". Matches come in the order
  // they are rendered, so the order of the tabs is checked as well.
  expect(
    screen.getAllByText(/^(Home|Rent|Bills|Activity|Settings)$/).map(({ children }) => children[0]),
  ).toEqual(labels);
});

// With no bill account the Bills tab has no button, yet its route must stay registered for links
// to reach it.
it('opens a hidden tab by its path', () => {
  open('/bills');
  expect(screen.getByText('bills screen')).toBeTruthy();
});

it('leaves the whole screen to what lies below the settings', () => {
  open('/settings/privacy');
  expect(screen.getByText('privacy screen')).toBeTruthy();
  expect(screen.queryByText('Home')).toBeNull();
});

it('goes back to the current month when the user returns to the app', () => {
  const listen = jest.mocked(AppState.addEventListener);
  // Drops the listeners recorded by earlier tests, so that only those of this render are called
  // below.
  listen.mockClear();
  useBillStatusStore.getState().setCurrentBpDate('2024-03-01');
  open();
  // Calls the recorded listeners by hand, as if the app had just come to the foreground.
  act(() => listen.mock.calls.forEach(([, listener]) => listener('active')));
  expect(useBillStatusStore.getState().currentBpDate).toBeUndefined();
});

it('tells once that the e-mail step-up has succeeded', () => {
  open();
  act(() => useEmailStepUpStore.getState().setShowEmail2FAVerificationSuccess(true));
  // The request flag is already reset while the visible flag is set: the first triggers the sheet,
  // the second lasts until it is closed.
  expect(useEmailStepUpStore.getState()).toMatchObject({
    showEmail2FAVerificationSuccess: false,
    isEmail2FASuccessModalVisible: true,
  });
  fireEvent.press(screen.getByText('verified'));
  expect(screen.queryByText('verified')).toBeNull();
  expect(useEmailStepUpStore.getState().isEmail2FASuccessModalVisible).toBe(false);
});
