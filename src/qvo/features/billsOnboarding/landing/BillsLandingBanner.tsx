/*
 * Draws a star and a short text on a rotated strip, placed absolutely so that it takes no room in
 * the hero's layout.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';

import { StarSolidIcon } from '@qvo/assets/icons';
import { Box } from '@qvo/design-system/layout/Box';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';

/** A ribbon across the top left corner of the hero. */
export function BillsLandingBanner() {
  const { t } = useTranslation('billsLanding');
  return (
    <Box alignX="center" alignY="center" style={styles.corner} testID="bills-landing-banner">
      <Box
        direction="row"
        gap={1}
        alignX="center"
        alignY="center"
        background="tokens.surface.brand.dark"
        style={styles.strip}
      >
        <StarSolidIcon
          width={12}
          height={12}
          color={getTheme().colors.tokens['icon.onDark']}
          testID="bills-landing-banner-star-icon"
        />
        <Typography type="body.sm.bold" color="tokens.text.onDark">
          {t('banner')}
        </Typography>
      </Box>
    </Box>
  );
}

/**
 * The centre of the corner box lies at left -56 + 98 = 42 and top -57 + 98 = 41. The strip turns
 * about that point, and at 227 wide both its ends reach past the edges, so no cut end shows.
 */
const styles = StyleSheet.create({
  corner: { position: 'absolute', left: -56, top: -57, width: 196, height: 196 },
  strip: { width: 227, height: 50, transform: [{ rotate: '-45deg' }] },
});
