/*
 * Exercises the modals through what a user sees and presses: opening, closing, Back presses,
 * screen focus and slow or failing actions. Analytics calls and some callbacks write to one shared
 * list, `mockCalls`, so a test can check their order relative to each other. The modals and the
 * sheet are the real ones; only analytics, the experiment, session masking and the router's path
 * are replaced.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { NavigationContext } from 'expo-router/react-navigation';
import type { ComponentProps } from 'react';
import { Modal, Text } from 'react-native';

import { BottomSheet } from '@qvo/design-system/sheets/BottomSheet';
import { FullScreenModal } from '@qvo/design-system/sheets/FullScreenModal';
import { GenericErrorModal } from '@qvo/design-system/sheets/GenericErrorModal';
import { ModalProvider, useCommonModal } from '@qvo/design-system/sheets/ModalProvider';
import { ModalMenuOptionItem } from '@qvo/design-system/sheets/ModalMenuOptionItem';
import { useModalRef } from '@qvo/design-system/sheets/useModalRef';
import type { ModalHandle } from '@qvo/design-system/sheets/useModalRef';
import {
  UserFeedbackModal,
  UserFeedbackModalType,
} from '@qvo/design-system/sheets/UserFeedbackModal';
import type { UserFeedbackModalProps } from '@qvo/design-system/sheets/UserFeedbackModal';
import '@qvo/locales/i18n';

/**
 * Jest moves `jest.mock` calls above the imports and lets their factories refer to outside
 * variables only if the name starts with `mock`, so the prefix has to stay. The array is first
 * touched when an event is logged, by which time it exists.
 */
const mockCalls: string[] = [];
jest.mock('@qvo/analytics/AnalyticsProvider', () => ({
  useAnalytics: () => ({
    // Some callers log a plain name and others an event object; both are reduced to the name, so
    // the expected lists stay simple.
    logEvent: (event: string | { event: string }) =>
      mockCalls.push(typeof event === 'string' ? event : event.event),
  }),
}));
jest.mock('@qvo/analytics/screenViews/screenViewEventName', () => ({
  useAnalyticsScreenViewEventName: () => undefined,
}));
// The module has no exports here, so a test that sets `maskMessageForSessionReplay` together with
// a message needs a fuller mock first.
jest.mock('@qvo/analytics/monitoring/SessionReplayMaskAll', () => ({}));
jest.mock('@qvo/experimentation', () => ({
  useBrightPurpleButtonsExperiment: () => ({ isBrightPurpleEnabled: false }),
}));
// Replaces the `expo-router` entry alone. `NavigationContext` comes from a different module path
// and stays real, which the focus test depends on.
jest.mock('expo-router', () => ({ usePathname: () => '/home' }));

beforeEach(() => {
  // Empties the array in place, because the mocked `logEvent` holds on to this very array.
  mockCalls.length = 0;
});

it('opens the shared error modal from any screen', () => {
  // The hook has to be called in a component below `ModalProvider`; in the test body itself it
  // would have no context to read.
  const Screen = () => <Text onPress={useCommonModal().openErrorModal}>Fail</Text>;
  render(
    <ModalProvider>
      <Screen />
    </ModalProvider>,
  );
  // The modal is mounted from the start, but its sheet must not show before it is opened.
  expect(screen.queryByTestId('generic-error-modal')).toBeNull();
  fireEvent.press(screen.getByText('Fail'));
  expect(screen.getByTestId('generic-error-modal')).toBeTruthy();
});

it('closes the error modal with its button, whatever ref it was given', () => {
  // Filled by a callback ref, which shows that the component's own button works alongside a handle
  // held by the parent.
  let modal: ModalHandle | null = null;
  render(
    <GenericErrorModal
      ref={(handle) => {
        modal = handle;
      }}
      canClose={false}
      onCloseButtonClicked={() => mockCalls.push('clicked')}
      onClose={() => mockCalls.push('closed')}
    />,
  );
  // `present` is called outside any event, so it needs `act` for the state update to be applied
  // before the next line.
  act(() => modal?.present());
  fireEvent.press(screen.getByTestId('error-modal-close-button'));
  expect(screen.queryByTestId('generic-error-modal')).toBeNull();
  // Each analytics event comes before its callback, and the click is reported before the closing
  // starts. `canClose` is false here, yet the button still closes the sheet.
  expect(mockCalls).toEqual([
    'generic_error_modal_viewed',
    'clicked',
    'generic_error_modal_closed',
    'closed',
  ]);
});

describe('FullScreenModal', () => {
  it('gives its back action to the sheet that is open in it', () => {
    const onRequestClose = jest.fn();
    const Content = () => {
      const { modalRef, openModal } = useModalRef();
      return (
        <>
          <Text onPress={openModal}>Open</Text>
          <BottomSheet ref={modalRef} variant="content" title="Fees" />
        </>
      );
    };
    render(
      <FullScreenModal visible onRequestClose={onRequestClose}>
        <Content />
      </FullScreenModal>,
    );
    // Calls the prop that the native side would call on a hardware Back. It looks the modal up on
    // each press, so it uses the props of the latest render.
    const pressBack = () => act(() => screen.UNSAFE_getByType(Modal).props.onRequestClose());

    fireEvent.press(screen.getByText('Open'));
    // The open sheet has registered itself as the Back handler, so this press closes the sheet and
    // does not reach the modal's own callback.
    pressBack();
    expect(screen.queryByText('Fees')).toBeNull();
    expect(onRequestClose).not.toHaveBeenCalled();
    // With the sheet closed, its handler is gone and the press falls through to `onRequestClose`.
    pressBack();
    expect(onRequestClose).toHaveBeenCalledTimes(1);
  });

  it('shows only while its screen has the focus, unless told otherwise', () => {
    const listeners: (() => void)[] = [];
    let isFocused = true;
    // A minimal navigation object: it collects the listeners for any event name, and its
    // unsubscribe function does nothing, so the test can notify them by hand.
    const navigation = {
      isFocused: () => isFocused,
      addListener: (_: string, listener: () => void) => {
        listeners.push(listener);
        return () => {};
      },
    } as unknown as ComponentProps<typeof NavigationContext.Provider>['value'];
    render(
      <NavigationContext.Provider value={navigation}>
        <FullScreenModal visible>
          <Text>Bound</Text>
        </FullScreenModal>
        <FullScreenModal visible screenFocusAgnostic>
          <Text>Free</Text>
        </FullScreenModal>
      </NavigationContext.Provider>,
    );
    expect(screen.getByText('Bound')).toBeTruthy();
    // The flag must change before the listeners run, so that whatever asks `isFocused` during the
    // notification gets the new answer.
    isFocused = false;
    act(() => listeners.forEach((listener) => listener()));
    expect(screen.queryByText('Bound')).toBeNull();
    // Both modals have `visible` set throughout; `screenFocusAgnostic` alone makes the difference.
    expect(screen.getByText('Free')).toBeTruthy();
  });
});

it('logs the choice of a menu row before it acts', () => {
  render(
    <ModalMenuOptionItem
      label="Help center"
      icon={() => <Text />}
      analyticsEventToFireOnPress="help_clicked"
      onPress={() => mockCalls.push('action')}
    />,
  );
  fireEvent.press(screen.getByText('Help center'));
  // The callback writes to the same list as the mocked analytics, which is what makes the order
  // visible.
  expect(mockCalls).toEqual(['help_clicked', 'action']);
});

it('waits for a menu row that takes its time, and takes no second press meanwhile', async () => {
  // Replaced by the promise's `resolve` once `signOut` is called, which lets the test decide when
  // the action ends.
  let end = () => {};
  const signOut = jest.fn(() => new Promise<void>((resolve) => (end = resolve)));
  render(
    <ModalMenuOptionItem label="Log out" icon={() => <Text />} onPress={signOut} testID="row" />,
  );
  fireEvent.press(screen.getByTestId('row'));
  // The first press has already been rendered, so the row is disabled and this one must not reach
  // `signOut`.
  fireEvent.press(screen.getByTestId('row'));
  expect(signOut).toHaveBeenCalledTimes(1);
  expect(screen.getByTestId('row-loading')).toBeOnTheScreen();
  // An async `act` also waits for the code after `await` in the row, which puts the chevron back.
  await act(async () => end());
  expect(screen.queryByTestId('row-loading')).toBeNull();
});

describe('UserFeedbackModal', () => {
  // Spreads `props` last, so a test can override any of the defaults above them.
  const Screen = (props: Partial<UserFeedbackModalProps>) => {
    const { modalRef, openModal, closeModal } = useModalRef();
    return (
      <>
        <Text onPress={openModal}>Open</Text>
        <UserFeedbackModal
          ref={modalRef}
          closeModal={closeModal}
          testID="feedback"
          title="Saved"
          ctaText="Done"
          {...props}
        />
      </>
    );
  };

  // The bottom sheet's button has a fixed test ID, while the full-screen one is derived:
  // "feedback" becomes "feedback-page" and then "feedback-page-cta-button".
  it.each([
    [UserFeedbackModalType.BOTTOM_SHEET, 'done-button'],
    [UserFeedbackModalType.FULL_SCREEN, 'feedback-page-cta-button'],
  ])('stays open after a failed action, ready for another try: %s', async (modalType, buttonId) => {
    // Fails on the first call and succeeds on the second, so one test covers both the retry and
    // the closing.
    const onCtaPress = jest
      .fn<Promise<void>, []>()
      .mockRejectedValueOnce(new Error('offline'))
      .mockResolvedValueOnce();
    render(<Screen modalType={modalType} onCtaPress={onCtaPress} />);
    fireEvent.press(screen.getByText('Open'));
    // The async callback makes `act` wait for the action's promise, so the checks see the modal
    // after the result has been handled.
    const press = () => act(async () => void fireEvent.press(screen.getByTestId(buttonId)));

    await press();
    expect(screen.getByText('Done')).toBeTruthy();

    await press();
    expect(onCtaPress).toHaveBeenCalledTimes(2);
    expect(screen.queryByText('Saved')).toBeNull();
  });

  it('runs the action once for two quick presses', async () => {
    const onCtaPress = jest.fn().mockResolvedValue(undefined);
    render(<Screen onCtaPress={onCtaPress} />);
    fireEvent.press(screen.getByText('Open'));
    // The handler is read once and called twice in the same `act`, so the second call comes before
    // a re-render could disable the button. A guard that relied on rendered state alone would run
    // the action twice.
    const { onClick } = screen.getByTestId('done-button').props;
    await act(async () => {
      onClick({ persist: () => {} });
      onClick({ persist: () => {} });
    });
    expect(onCtaPress).toHaveBeenCalledTimes(1);
  });
});
