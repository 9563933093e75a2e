import { useState } from 'react';
import { KeyboardToolbar } from 'react-native-keyboard-controller';

import { Box } from '@qvo/design-system/layout/Box';
import type { BoxProps } from '@qvo/design-system/layout/Box';
import { INITIAL_FOOTER_HEIGHT } from '@qvo/design-system/page/constants';
import { PageComponentWithoutMargins } from '@qvo/design-system/page/PageComponentWithoutMargins';
import { PageContent } from '@qvo/design-system/page/PageContent';
import { PageContext } from '@qvo/design-system/page/PageContext';
import { PageDivider } from '@qvo/design-system/page/PageDivider';
import { PageFooter } from '@qvo/design-system/page/PageFooter';
import { useTabBarHeight } from '@qvo/design-system/page/tabBarHeight';

const backgrounds = {
  dark: 'tokens.background.dark',
  lighter: 'tokens.background.lighter',
  brand: 'tokens.background.brand',
  'brand-dark': 'tokens.surface.brand.dark',
} as const;

export interface PageProps extends BoxProps {
  backgroundColor?: keyof typeof backgrounds;
  /** The footer rides on the keyboard. */
  stickyFooter?: boolean;
  /** Shows the toolbar that moves from field to field above the keyboard. */
  includeToolbar?: boolean;
  /** For content that scrolls by itself, such as a list. */
  removeScrollView?: boolean;
  /** Offers pull-to-refresh. */
  onRefresh?: () => void;
  refreshing?: boolean;
  /** Kept for its callers; the body looks the same either way. */
  useScrollContentStyle?: boolean;
}

/** The body of a screen: a `Page.Content` and, where the screen has one, a `Page.Footer` after it. */
export const Page = ({
  backgroundColor,
  stickyFooter = false,
  includeToolbar = false,
  removeScrollView = false,
  onRefresh,
  refreshing = false,
  useScrollContentStyle: _useScrollContentStyle,
  ...props
}: PageProps) => {
  const [footerHeight, setFooterHeight] = useState(INITIAL_FOOTER_HEIGHT);
  const tabBarHeight = useTabBarHeight();
  return (
    <PageContext.Provider
      value={{
        footerHeight,
        setFooterHeight,
        hasToolbar: includeToolbar,
        footerIsSticky: stickyFooter,
        removeScrollView,
        onRefresh,
        refreshing,
      }}
    >
      <Box sizing="fluid" background={backgroundColor && backgrounds[backgroundColor]} {...props} />
      {includeToolbar && <KeyboardToolbar offset={{ opened: tabBarHeight }} />}
    </PageContext.Provider>
  );
};

Page.Content = PageContent;
Page.Footer = PageFooter;
Page.Divider = PageDivider;
Page.ComponentWithoutMargins = PageComponentWithoutMargins;
