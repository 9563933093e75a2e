import { useTranslation } from 'react-i18next';
import { useWindowDimensions, View } from 'react-native';

import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';

const { fontSize, lineHeight, spacing } = getTheme();

/** The room in px that the first line takes at its full size. */
const FULL_WIDTH = 340;

export function WelcomeHeadline() {
  const { t } = useTranslation('welcome');
  const { width } = useWindowDimensions();
  // On a narrow phone the last word would stand alone on a line of its own.
  const scale = Math.min(1, (width - 2 * spacing.spacing_100) / FULL_WIDTH);
  const props = {
    // It is large already, and has to keep its two lines.
    maxFontSizeMultiplier: 1,
    style: {
      fontSize: scale * fontSize.fontSize_1000,
      lineHeight: scale * lineHeight.lineHeight_1225,
    },
  };

  return (
    <View>
      <Typography type="hero.lg" align="center" {...props}>
        <Typography type="hero.lg.italic" color="tokens.text.link.inline" {...props}>
          {t('splitYourRent')}
        </Typography>
        {t('into')}
      </Typography>
      <Typography type="hero.lg" align="center" {...props}>
        {t('twoPayments')}
      </Typography>
    </View>
  );
}
