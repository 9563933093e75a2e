/*
 * Draws the bar at the bottom of a page and tells the page how much room it takes. Its measured
 * height goes into the page context on each layout and back to 0 on unmount; `ShownWhole` reads it
 * there to scroll its section clear of the bar. The same context decides whether the bar follows
 * the keyboard and whether it leaves room for a toolbar.
 */
import { useContext, useEffect } from 'react';
import { KeyboardStickyView } from 'react-native-keyboard-controller';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Box } from '@qvo/design-system/layout/Box';
import type { BoxProps } from '@qvo/design-system/layout/Box';
import { TOOLBAR_HEIGHT } from '@qvo/design-system/page/constants';
import { FooterBackgroundContext } from '@qvo/design-system/page/FooterBackgroundContext';
import type { FooterBackground } from '@qvo/design-system/page/FooterBackgroundContext';
import { usePageContext } from '@qvo/design-system/page/PageContext';
import { useTabBarHeight } from '@qvo/design-system/page/tabBarHeight';
import { createStyleSheet } from '@qvo/design-system/theme/styleSheet';

export interface PageFooterProps extends BoxProps {
  /** By default that of the `FooterBackgroundContext`, else `lighter`. */
  backgroundColor?: FooterBackground;
  shadow?: boolean;
}

const styles = createStyleSheet(({ colors, spacing }) => ({
  footer: {
    variants: {
      background: {
        lighter: { backgroundColor: colors.tokens['background.lighter'] },
        dark: { backgroundColor: colors.tokens['background.dark'] },
        brand: { backgroundColor: colors.tokens['background.brand'] },
        transparent: { backgroundColor: 'transparent' },
      },
      shadow: {
        true: {
          shadowColor: colors.tokens['base.onSurface'],
          shadowOffset: { width: 0, height: -spacing.spacing_125 },
          shadowOpacity: 0.05,
          shadowRadius: 30,
          elevation: 10,
        },
      },
    },
  },
}));

/** Holds the main buttons of a page, below its content. */
export const PageFooter = ({ backgroundColor, shadow = false, ...props }: PageFooterProps) => {
  const { footerIsSticky, hasToolbar, setFooterHeight } = usePageContext();
  const defaultBackground = useContext(FooterBackgroundContext);
  const tabBarHeight = useTabBarHeight();
  const insets = useSafeAreaInsets();

  // Without a footer, the content avoids the navigation bar itself again.
  useEffect(() => () => setFooterHeight(0), [setFooterHeight]);

  // The room kept at the bottom while the keyboard is closed; `||` lets a tab bar height of 0 fall
  // through to the inset. An open keyboard covers that room, so the offset moves the footer back
  // down by it, less the toolbar. Without a tab bar, an inset of 34 and a toolbar of 42 give -8,
  // which lifts the footer 8 px further.
  const restingOffset = tabBarHeight || insets.bottom;
  return (
    <KeyboardStickyView
      enabled={footerIsSticky}
      offset={{ opened: restingOffset - (hasToolbar ? TOOLBAR_HEIGHT : 0) }}
      onLayout={({ nativeEvent }) => setFooterHeight(nativeEvent.layout.height)}
      style={[
        { paddingBottom: tabBarHeight ? 0 : insets.bottom },
        styles.resolve('footer', {
          background: backgroundColor ?? defaultBackground ?? 'lighter',
          shadow,
        }),
      ]}
    >
      <Box padding={4} {...props} />
    </KeyboardStickyView>
  );
};
