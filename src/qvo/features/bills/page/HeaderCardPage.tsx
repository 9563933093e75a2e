/*
 * Lays out a page as a header row above a rounded, lighter area that holds the children. The
 * caller's choice of props decides the header's shape, and the refresh props go straight to the
 * page. The safe area inset is added inside the lower area, so its background runs to the screen's
 * bottom edge while the content stays above the inset.
 */
import type { ReactNode } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Box } from '@qvo/design-system/layout/Box';
import { Columns } from '@qvo/design-system/layout/Columns';
import { Stack } from '@qvo/design-system/layout/Stack';
import { Page, type PageProps } from '@qvo/design-system/page/Page';
import { createStyleSheet } from '@qvo/design-system/theme/styleSheet';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';

const { spacing } = getTheme();
const { stacks } = spacing;

const styles = createStyleSheet(({ radius }) => ({
  // A function because the inset is known only during render. With an inset of 34 the bottom
  // padding is `spacing_150` plus 34.
  cardArea: (bottomInset: number) => ({
    flexGrow: 1,
    paddingBottom: spacing.spacing_150 + bottomInset,
    borderTopLeftRadius: radius.xxxl,
    borderTopRightRadius: radius.xxxl,
  }),
}));

interface Props extends Pick<PageProps, 'onRefresh' | 'refreshing' | 'children'> {
  title?: string;
  subtitle?: string;
  badge?: ReactNode;
  /** Replaces the title and the subtitle. */
  logo?: ReactNode;
}

/** A large header over a rounded area that reaches the edges and the bottom of the screen. */
export function HeaderCardPage({ title, subtitle, badge, logo, children, ...refreshProps }: Props) {
  const insets = useSafeAreaInsets();
  // Placed once, in one of two spots: under the row when there is a title, or inside the row after
  // the badge when there is none.
  const subtitleText = subtitle ? <Typography type="body.md">{subtitle}</Typography> : null;
  // The lower area's negative side margin and its side padding must stay equal: the background
  // widens while the children keep their left and right edges.
  return (
    <Page testID="bills-page" {...refreshProps}>
      <Page.Content fillHeight withoutBottomPadding>
        <Stack space={stacks.spacing_25} paddingBottom={stacks.spacing_150}>
          <Columns
            space={stacks.spacing_50}
            alignY="center"
            alignX={logo ? 'center' : 'left'}
            style={{ minHeight: spacing.spacing_275 }}
          >
            {logo}
            {title ? <Typography type="hero.md">{title}</Typography> : null}
            {badge}
            {title ? null : subtitleText}
          </Columns>
          {title ? subtitleText : null}
        </Stack>
        <Box
          marginX={-stacks.spacing_100}
          paddingX={stacks.spacing_100}
          paddingTop={stacks.spacing_150}
          background="tokens.background.lighter"
          style={styles.cardArea(insets.bottom)}
        >
          {children}
        </Box>
      </Page.Content>
    </Page>
  );
}
