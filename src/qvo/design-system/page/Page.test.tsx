/*
 * Checks how a page's content and footer share out the safe-area insets, the keyboard's room and
 * the background. The tests render a page under different contexts (header, tab bar, modal, footer
 * background) and read the props handed to the scroll view and the footer's keyboard view. The
 * test renderer computes no layout, so a test that needs a footer height has to report one itself
 * after rendering.
 */
import { act, render, screen } from '@testing-library/react-native';
import { HeaderShownContext } from 'expo-router/react-navigation';
import type { ReactElement } from 'react';
import { StyleSheet, Text } from 'react-native';
import { KeyboardAwareScrollView } from 'react-native-keyboard-controller';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { FooterBackgroundContext } from '@qvo/design-system/page/FooterBackgroundContext';
import { Page } from '@qvo/design-system/page/Page';
import type { PageProps } from '@qvo/design-system/page/Page';
import { TabBarHeightContext } from '@qvo/design-system/page/tabBarHeight';
import { FullScreenModal } from '@qvo/design-system/sheets/FullScreenModal';

// Most expected numbers below derive from these insets, 20 at the top and 34 at the bottom.
// `jest.mocked` merely changes the type, so the hook must already be a mock function here.
beforeEach(() => {
  jest.mocked(useSafeAreaInsets).mockReturnValue({ top: 20, bottom: 34, left: 0, right: 0 });
});

const page = (props: PageProps = {}) => (
  <Page {...props}>
    <Page.Content testID="content">
      <Text>Rent</Text>
    </Page.Content>
    <Page.Footer testID="footer" />
  </Page>
);

const inModal = (children: ReactElement) => <FullScreenModal visible>{children}</FullScreenModal>;

/**
 * Looks the view up again at every call, because props read before a state change would be stale.
 */
const scrollView = () => screen.UNSAFE_getByType(KeyboardAwareScrollView).props;
// The view that rides on the keyboard, around the footer's own box.
const footer = () => screen.UNSAFE_root.find(({ props }) => props.offset && props.onLayout).props;

/**
 * Calls the layout handler by hand, inside `act` because the reported height goes into the page's
 * state and renders the content again.
 */
const layOutFooter = (height: number) =>
  act(() => footer().onLayout({ nativeEvent: { layout: { height } } }));

const styleOf = (testID: string) => StyleSheet.flatten(screen.getByTestId(testID).props.style);

describe('Page', () => {
  it('leaves the bottom padding to the footer once that has been laid out', () => {
    render(page());
    // Before the first layout the footer does not count yet, so the content keeps the bottom inset
    // of 34 itself.
    expect(scrollView().contentContainerStyle).toMatchObject({ paddingTop: 20, paddingBottom: 34 });
    expect(styleOf('content').paddingBottom).toBeUndefined();

    layOutFooter(80);
    expect(scrollView().contentContainerStyle).toMatchObject({ paddingTop: 20, paddingBottom: 0 });
    expect(styleOf('content')).toMatchObject({ padding: 16, paddingBottom: 0 });
  });

  it.each<[string, PageProps, object]>([
    ['no', {}, { bottomOffset: -8, extraKeyboardSpace: 0 }],
    ['a toolbar above the', { includeToolbar: true }, { bottomOffset: 34, extraKeyboardSpace: 0 }],
    ['a footer on the', { stickyFooter: true }, { bottomOffset: 38, extraKeyboardSpace: 46 }],
    [
      'a footer and a toolbar on the',
      { stickyFooter: true, includeToolbar: true },
      { bottomOffset: 80, extraKeyboardSpace: 46 },
    ],
  ])('keeps a focused field clear of %s keyboard', (_, props, expected) => {
    render(page(props));
    // A footer of 80 less the inset of 34 leaves 46 px of extra room when sticky. The toolbar adds
    // 42 and the margin takes off 8: 46 + 42 - 8 = 80.
    layOutFooter(80);
    expect(scrollView()).toMatchObject(expected);
  });

  it('drops the top inset under a header', () => {
    render(
      <HeaderShownContext.Provider value>
        {page({ onRefresh: jest.fn() })}
      </HeaderShownContext.Provider>,
    );
    expect(scrollView()).toMatchObject({
      contentContainerStyle: { paddingTop: 0 },
      refreshControl: { props: { progressViewOffset: 16 } },
    });
  });

  // The outer context says that a header is shown, yet 20 is expected, so the page inside the
  // modal must not see that value.
  it('avoids the status bar in a modal that covers a header', () => {
    render(<HeaderShownContext.Provider value>{inModal(page())}</HeaderShownContext.Provider>);
    expect(scrollView().contentContainerStyle).toMatchObject({ paddingTop: 20 });
  });

  const inTabs = (children: ReactElement) => (
    <TabBarHeightContext.Provider value={96}>{children}</TabBarHeightContext.Provider>
  );

  // The columns are the footer's bottom padding and its offset with the keyboard open. A toolbar
  // lowers the offset by its height of 42: 34 - 42 = -8, and 96 - 42 = 54. Inside a modal the tab
  // bar's 96 must have no effect.
  it.each([
    ['on a screen of its own', page(), 34, 34],
    ['with a toolbar', page({ includeToolbar: true }), 34, -8],
    ['above the tab bar', inTabs(page()), 0, 96],
    ['above the tab bar with a toolbar', inTabs(page({ includeToolbar: true })), 0, 54],
    ['in a modal over the tab bar', inTabs(inModal(page())), 34, 34],
  ])('places the footer %s', (_, element, paddingBottom, opened) => {
    render(element);
    expect(StyleSheet.flatten(footer().style)).toMatchObject({ paddingBottom });
    expect(footer().offset).toEqual({ opened });
  });

  it('takes the footer background from the footer, else from the layout around the page', () => {
    const withBackground = (footerElement: ReactElement) => (
      <FooterBackgroundContext.Provider value="dark">
        {footerElement}
      </FooterBackgroundContext.Provider>
    );
    const { rerender } = render(withBackground(<Page.Footer />));
    expect(StyleSheet.flatten(footer().style)).toMatchObject({ backgroundColor: '#F6F7F8' });

    // The surrounding context is still `dark`, so the new color can come only from the footer's
    // own prop.
    rerender(withBackground(<Page.Footer backgroundColor="brand" />));
    expect(StyleSheet.flatten(footer().style)).toMatchObject({ backgroundColor: '#EEE2FC' });
  });
});
