/*
 * Lays out a partner page as a scrolling column with its content first and the branded footer
 * below. The breakpoint decides whether the column stretches to the height of the screen.
 */
import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { ScrollView } from 'react-native';

import { OrvaLogoImage } from '@qvo/assets/partnerIcons';
import { Box } from '@qvo/design-system/layout/Box';
import { createStyleSheet, useBreakpoint } from '@qvo/design-system/theme/styleSheet';

import { Typography } from './kit/Typography';

export function PoweredByOrva() {
  const { t } = useTranslation('partnerBrandedFooter');
  return (
    <Box
      direction="row"
      gap={1}
      alignX="center"
      alignY="center"
      paddingY={4}
      testID="powered-by-orva-footer-container"
    >
      <Typography type="body.xs" selectable={false}>
        {t('text')}
      </Typography>
      <OrvaLogoImage height={14} />
    </Box>
  );
}

/** The frame of every partner page. On phones the footer sits at the bottom of the screen. */
export function EmbedShell({ children }: { children: ReactNode }) {
  // Any breakpoint other than md gets the phone layout, so a newly added larger one would count as
  // a phone here.
  const isPhone = useBreakpoint() !== 'md';
  return (
    <ScrollView contentContainerStyle={[styles.column, isPhone && styles.grow]}>
      <Box style={isPhone && styles.grow}>{children}</Box>
      <PoweredByOrva />
    </ScrollView>
  );
}

/**
 * The grow style is needed in two places: on the scroll content, so that it fills the viewport,
 * and on the box around the children, so that it takes the spare height and pushes the footer
 * down. Longer content simply scrolls.
 */
const styles = createStyleSheet(({ layout }) => ({
  column: { width: '100%', ...layout, marginHorizontal: 'auto' },
  grow: { flexGrow: 1 },
}));
