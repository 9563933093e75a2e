import { act, fireEvent, render, renderHook, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { BackHandler, Text } from 'react-native';
import type { HardwareBackPressEvent } from 'react-native/Libraries/Utilities/BackHandler';

import { BottomSheet } from '@qvo/design-system/sheets/BottomSheet';
import type { BottomSheetProps } from '@qvo/design-system/sheets/BottomSheet';
import type { ModalHandle } from '@qvo/design-system/sheets/useModalRef';
import { useSheetState } from '@qvo/design-system/sheets/useSheetState';

const mockLogEvent = jest.fn();
jest.mock('@qvo/analytics/AnalyticsProvider', () => ({
  useAnalytics: () => ({ logEvent: mockLogEvent }),
}));
jest.mock('@qvo/analytics/screenViews/screenViewEventName', () => ({
  useAnalyticsScreenViewEventName: () => 'screen_home',
}));
jest.mock('@qvo/experimentation', () => ({
  useBrightPurpleButtonsExperiment: () => ({ isBrightPurpleEnabled: false }),
}));

const backHandlers: Parameters<typeof BackHandler.addEventListener>[1][] = [];
const pressBack = () => act(() => void backHandlers.at(-1)?.({} as HardwareBackPressEvent));

beforeEach(() => {
  mockLogEvent.mockReset();
  backHandlers.length = 0;
  jest.spyOn(BackHandler, 'addEventListener').mockImplementation((_, handler) => {
    backHandlers.push(handler);
    return { remove: () => backHandlers.splice(backHandlers.indexOf(handler), 1) };
  });
});

const renderSheet = (props: Partial<BottomSheetProps> = {}) => {
  const ref = createRef<ModalHandle>();
  render(
    <BottomSheet
      {...({
        variant: 'custom',
        testID: 'sheet',
        children: <Text>Rent</Text>,
        ...props,
      } as BottomSheetProps)}
      ref={ref}
    />,
  );
  return {
    present: () => act(() => ref.current?.present()),
    dismiss: () => act(() => ref.current?.dismiss()),
  };
};

const isOpen = () => screen.queryByTestId('sheet') !== null;

describe('BottomSheet', () => {
  it('reports each opening and each closing once', () => {
    const onOpen = jest.fn();
    const onDismiss = jest.fn();
    const sheet = renderSheet({ onOpen, onDismiss });
    for (const times of [1, 2]) {
      sheet.present();
      expect(isOpen()).toBe(true);
      expect(onOpen).toHaveBeenCalledTimes(times);
      sheet.dismiss();
      expect(isOpen()).toBe(false);
      expect(onDismiss).toHaveBeenCalledTimes(times);
    }
  });

  it('opens after a call to close it that came too early', () => {
    const sheet = renderSheet();
    sheet.dismiss();
    sheet.present();
    expect(isOpen()).toBe(true);
  });

  it('closes after it opened without an animation, as under reduced motion', () => {
    const ref = createRef<ModalHandle>();
    const { sheetRef, sheetCallbacks } = renderHook(() => useSheetState({ ref })).result.current;
    const dismiss = jest.fn();
    Object.assign(sheetRef, { current: { present: jest.fn(), dismiss } });

    act(() => ref.current?.present());
    sheetCallbacks.onChange(0);
    ref.current?.dismiss();
    expect(dismiss).toHaveBeenCalledTimes(1);
  });

  it.each([
    ['closes', { dismissable: true }, false, [{ screen: 'screen_home', closed: true }]],
    ['closes unlogged', { trackBackdropClickedEvent: false }, false, []],
    ['stays', { dismissable: false }, true, []],
  ])('%s on a press behind it with %j', (_, props, staysOpen, events) => {
    const sheet = renderSheet(props);
    sheet.present();
    expect(screen.queryByTestId('sheet-grabber') === null).toBe(staysOpen);
    fireEvent.press(screen.getByTestId('bottom-sheet-backdrop'));
    expect(isOpen()).toBe(staysOpen);
    expect(mockLogEvent.mock.calls.map(([event]) => event.properties)).toEqual(events);
  });

  it('takes the back action for itself while it is open', () => {
    const onBackPress = jest.fn();
    const sheet = renderSheet();
    expect(backHandlers).toHaveLength(0);
    sheet.present();
    pressBack();
    expect(isOpen()).toBe(false);
    expect(backHandlers).toHaveLength(0);

    screen.unmount();
    renderSheet({ dismissable: false }).present();
    pressBack();
    expect(isOpen()).toBe(true);

    screen.unmount();
    renderSheet({ onBackPress }).present();
    pressBack();
    expect(isOpen()).toBe(true);
    expect(onBackPress).toHaveBeenCalledTimes(1);
  });

  it('keeps room below the content for the sticky footer', () => {
    renderSheet({ footerContent: <Text>Total</Text> }).present();
    const footer = screen.getByText('Total').parent?.parent;
    fireEvent(footer!, 'layout', { nativeEvent: { layout: { height: 90 } } });
    expect(screen.getByTestId('sheet').props.contentContainerStyle).toEqual({ paddingBottom: 90 });
  });

  const handlers = { onPrimaryPress: jest.fn(), onSecondaryPress: jest.fn() };
  it.each<[string, Partial<BottomSheetProps>, string[]]>([
    [
      'both buttons',
      { primaryButtonText: 'Pay', secondaryButtonText: 'Later', ...handlers },
      ['Pay', 'Later'],
    ],
    ['no second button alone', { secondaryButtonText: 'Later', ...handlers }, []],
    ['no button without an action', { primaryButtonText: 'Pay' }, []],
  ])('shows %s', (_, props, labels) => {
    renderSheet({
      variant: 'content',
      children: undefined,
      ...props,
    } as BottomSheetProps).present();
    expect(screen.queryAllByRole('button').map((button) => button)).toHaveLength(labels.length);
    for (const label of labels) expect(screen.getByText(label)).toBeTruthy();
  });
});
