/*
 * Lays out a page's body and keeps it clear of the status bar, the footer and the keyboard. The
 * page context supplies the measured footer height and the page's options, from which the paddings
 * and keyboard offsets are computed on every render. The padded box then goes into a plain view or
 * a keyboard-aware scroll view, and the latter is also shared with descendants through a context.
 */
import { HeaderShownContext } from 'expo-router/react-navigation';
import { useContext, useImperativeHandle, useRef } from 'react';
import type { Ref } from 'react';
import { RefreshControl, View } from 'react-native';
import type { ViewStyle } from 'react-native';
import { KeyboardAwareScrollView } from 'react-native-keyboard-controller';
import type {
  KeyboardAwareScrollViewProps,
  KeyboardAwareScrollViewRef,
} from 'react-native-keyboard-controller';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Box } from '@qvo/design-system/layout/Box';
import type { BoxProps } from '@qvo/design-system/layout/Box';
import { TOOLBAR_HEIGHT } from '@qvo/design-system/page/constants';
import { usePageContext } from '@qvo/design-system/page/PageContext';
import { PageScrollContext } from '@qvo/design-system/page/ShownWhole';
import { getTheme } from '@qvo/design-system/theme/theme';

/**
 * `spacing` holds px, whereas `spacing.stacks` holds the 4 px units that `Box` multiplies.
 */
const { spacing } = getTheme();

export interface PageContentProps extends Omit<BoxProps, 'ref'> {
  /** The scroll view, for example to scroll to its end. */
  ref?: Ref<KeyboardAwareScrollViewRef>;
  /**
   * Drops both the safe-area inset and the box's own top padding; an explicit `paddingTop` prop
   * still wins over the latter.
   */
  withoutTopPadding?: boolean;
  withoutBottomPadding?: boolean;
  /** The content is at least as tall as the room for it. */
  fillHeight?: boolean;
  /** Kept for its callers; the content always has the full width. */
  fullWidth?: boolean;
  /**
   * Spread last, so an entry replaces the computed one whole: a `contentContainerStyle` here loses
   * the inset paddings. Ignored with `removeScrollView`.
   */
  scrollViewProps?: KeyboardAwareScrollViewProps;
}

/** The scrolling body of a page. */
export const PageContent = ({
  ref,
  withoutTopPadding = false,
  withoutBottomPadding = false,
  fillHeight = false,
  fullWidth: _fullWidth,
  scrollViewProps,
  style,
  ...props
}: PageContentProps) => {
  const { footerHeight, footerIsSticky, hasToolbar, removeScrollView, onRefresh, refreshing } =
    usePageContext();
  const isHeaderShown = useContext(HeaderShownContext);
  const insets = useSafeAreaInsets();
  const scrollView = useRef<KeyboardAwareScrollViewRef>(null);
  // The caller and the scroll context need the same instance. With `removeScrollView` nothing is
  // attached, so the caller's ref holds null.
  useImperativeHandle(ref, () => scrollView.current!);

  // Once the footer has reported a height, the bottom inset is left to it; adding it here too
  // would double the gap.
  const hasFooter = footerHeight > 0;
  const containerStyle: ViewStyle = {
    ...(fillHeight && { flexGrow: 1 }),
    paddingTop: withoutTopPadding || isHeaderShown ? 0 : insets.top,
    paddingBottom: withoutBottomPadding || hasFooter ? 0 : insets.bottom,
  };
  const content = (
    <Box
      padding={spacing.stacks.spacing_100}
      {...(withoutTopPadding && { paddingTop: 0 })}
      {...((withoutBottomPadding || hasFooter) && { paddingBottom: 0 })}
      {...props}
      style={[fillHeight && !removeScrollView && { flexGrow: 1 }, style]}
    />
  );

  if (removeScrollView) return <View style={[{ flex: 1 }, containerStyle]}>{content}</View>;

  // The footer's height includes the bottom inset, which is not needed above an open keyboard: 80
  // - 34 leaves 46 px to keep free.
  const extraKeyboardSpace = footerIsSticky ? footerHeight - insets.bottom : 0;
  return (
    <KeyboardAwareScrollView
      ref={scrollView}
      contentContainerStyle={containerStyle}
      // Otherwise the first tap on a button only dismisses the keyboard.
      keyboardShouldPersistTaps="handled"
      bottomOffset={extraKeyboardSpace + (hasToolbar ? TOOLBAR_HEIGHT : 0) - spacing.spacing_50}
      extraKeyboardSpace={extraKeyboardSpace}
      refreshControl={
        onRefresh && (
          <RefreshControl
            testID="page-content-refresh-control"
            refreshing={refreshing ?? false}
            onRefresh={onRefresh}
            progressViewOffset={isHeaderShown ? spacing.spacing_100 : insets.top}
          />
        )
      }
      {...scrollViewProps}
    >
      <PageScrollContext value={scrollView}>{content}</PageScrollContext>
    </KeyboardAwareScrollView>
  );
};
