/*
 * Opens and closes sheets through their ref, as a screen would, and checks what is shown, reported
 * and focused. `renderSheet` mounts one sheet and wraps its handle in `act`; the test with several
 * sheets builds its own tree in a `SheetHost`. Analytics and the experiment are mocked, and
 * hardware Back is replaced by a list of handlers that is emptied before each test.
 */
import { act, fireEvent, render, renderHook, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { AccessibilityInfo, BackHandler, Text } from 'react-native';
import type { HardwareBackPressEvent } from 'react-native/Libraries/Utilities/BackHandler';

import { BottomSheet } from '@qvo/design-system/sheets/BottomSheet';
import type { BottomSheetProps } from '@qvo/design-system/sheets/BottomSheet';
import { SheetHost } from '@qvo/design-system/sheets/SheetHost';
import type { ModalHandle } from '@qvo/design-system/sheets/useModalRef';
import { useSheetState } from '@qvo/design-system/sheets/useSheetState';
import { Typography } from '@qvo/design-system/theme/Typography';

/**
 * Jest moves `jest.mock` above the imports and lets a factory use outer variables only if their
 * names start with `mock`.
 */
const mockLogEvent = jest.fn();
jest.mock('@qvo/analytics/AnalyticsProvider', () => ({
  // Reads `mockLogEvent` when an event is logged, not when the factory runs, at which time the
  // constant may not be initialised yet.
  useAnalytics: () => ({ logEvent: mockLogEvent }),
}));
jest.mock('@qvo/analytics/screenViews/screenViewEventName', () => ({
  useAnalyticsScreenViewEventName: () => 'screen_home',
}));
jest.mock('@qvo/experimentation', () => ({
  useBrightPurpleButtonsExperiment: () => ({ isBrightPurpleEnabled: false }),
}));

const backHandlers: Parameters<typeof BackHandler.addEventListener>[1][] = [];
/**
 * Calls the newest handler only, as the platform asks the latest subscriber first. With no handler
 * registered it does nothing.
 */
const pressBack = () => act(() => void backHandlers.at(-1)?.({} as HardwareBackPressEvent));

beforeEach(() => {
  mockLogEvent.mockReset();
  // Emptied in place, because the mocked `addEventListener` and the tests share this one array.
  backHandlers.length = 0;
  jest.spyOn(BackHandler, 'addEventListener').mockImplementation((_, handler) => {
    backHandlers.push(handler);
    // Removal takes the handler out of the list, so the length of the list tells whether a sheet
    // is still subscribed.
    return { remove: () => backHandlers.splice(backHandlers.indexOf(handler), 1) };
  });
});

/**
 * The caller's props come after the defaults and win over them. The cast is needed because a
 * `Partial` of the union no longer fits one variant.
 */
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
    // Two rounds on the same mounted sheet with running totals: a callback that is lost on
    // reopening or fired twice breaks the count.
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
    // A stub takes the place of the library's modal, so the test alone decides which callbacks the
    // hook receives.
    Object.assign(sheetRef, { current: { present: jest.fn(), dismiss } });

    act(() => ref.current?.present());
    // Index 0 is reported with no animation callback before it. The hook has to count the sheet as
    // open from this alone, or the dismissal below would not reach the stub.
    sheetCallbacks.onChange(0);
    ref.current?.dismiss();
    expect(dismiss).toHaveBeenCalledTimes(1);
  });

  // Columns: name, props, whether the sheet stays open, logged event properties. The last row logs
  // nothing, since the backdrop of a sheet that is not dismissable has the press behavior `none`.
  it.each([
    ['closes', { dismissable: true }, false, [{ screen: 'screen_home', closed: true }]],
    ['closes unlogged', { trackBackdropClickedEvent: false }, false, []],
    ['stays', { dismissable: false }, true, []],
  ])('%s on a press behind it with %j', (_, props, staysOpen, events) => {
    const sheet = renderSheet(props);
    sheet.present();
    // The grabber exists only on a dismissable sheet, which in these rows is the same as one that
    // closes.
    expect(screen.queryByTestId('sheet-grabber') === null).toBe(staysOpen);
    fireEvent.press(screen.getByTestId('bottom-sheet-backdrop'));
    expect(isOpen()).toBe(staysOpen);
    expect(mockLogEvent.mock.calls.map(([event]) => event.properties)).toEqual(events);
  });

  it('takes the back action for itself while it is open', () => {
    const onBackPress = jest.fn();
    const sheet = renderSheet();
    // A sheet that is mounted but closed must not subscribe, or it would swallow Back on the
    // screen below.
    expect(backHandlers).toHaveLength(0);
    sheet.present();
    pressBack();
    expect(isOpen()).toBe(false);
    expect(backHandlers).toHaveLength(0);

    screen.unmount();
    // This sheet still takes the back action, without closing.
    renderSheet({ dismissable: false }).present();
    pressBack();
    expect(isOpen()).toBe(true);

    screen.unmount();
    // Stays open although it is dismissable by default: `onBackPress` replaces the closing.
    renderSheet({ onBackPress }).present();
    pressBack();
    expect(isOpen()).toBe(true);
    expect(onBackPress).toHaveBeenCalledTimes(1);
  });

  it('is all that a screen reader finds, and takes it to the title of the sheet in front', () => {
    const moveFocus = jest.spyOn(AccessibilityInfo, 'sendAccessibilityEvent');
    const [first, second] = [createRef<ModalHandle>(), createRef<ModalHandle>()];
    render(
      <SheetHost>
        <Text>Home</Text>
        <BottomSheet ref={first} variant="content" title="Pay rent" />
        <BottomSheet ref={second} variant="custom">
          <Typography>
            Later <Typography type="page.title">Oops</Typography>
          </Typography>
        </BottomSheet>
      </SheetHost>,
    );
    // The queries pass over text hidden from accessibility, so what a sheet covers counts as not
    // found even while it is mounted.
    const found = () => ['Home', 'Pay rent', 'Oops'].filter((text) => screen.queryByText(text));
    expect(found()).toEqual(['Home']);

    act(() => first.current?.present());
    expect(found()).toEqual(['Pay rent']);
    act(() => second.current?.present());
    expect(found()).toEqual(['Oops']);
    act(() => second.current?.dismiss());
    expect(found()).toEqual(['Pay rent']);
    // The grabber has no press handler, only an accessibility action, so that is the event to
    // fire.
    fireEvent(screen.getByRole('button', { name: 'Close' }), 'accessibilityAction');
    expect(found()).toEqual(['Home']);

    const titles = moveFocus.mock.calls.map(([title]) => (title as unknown as Text).props.children);
    // The second `'Pay rent'` comes from closing the sheet in front; closing the last one moves
    // the focus to no title.
    expect(titles).toEqual(['Pay rent', 'Oops', 'Pay rent']);
  });

  it('keeps room below the content for the sticky footer', () => {
    renderSheet({ footerContent: <Text>Total</Text> }).present();
    const footer = screen.getByText('Total').parent?.parent;
    // Reports the height by hand; the content then has to be padded by this 90 instead of the
    // bottom inset.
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
    // `dismissable: false` removes the grabber, which has the button role and would be counted
    // below.
    renderSheet({
      variant: 'content',
      dismissable: false,
      children: undefined,
      ...props,
    } as BottomSheetProps).present();
    // The count is what tests the rows with no labels, for which the loop after it checks nothing.
    expect(screen.queryAllByRole('button')).toHaveLength(labels.length);
    for (const label of labels) expect(screen.getByText(label)).toBeTruthy();
  });
});
