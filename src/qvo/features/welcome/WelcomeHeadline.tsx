import { useTranslation } from 'react-i18next';
import { View } from 'react-native';

import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';

const lineHeight = { lineHeight: getTheme().lineHeight.lineHeight_1225 };

export function WelcomeHeadline() {
  const { t } = useTranslation('welcome');
  return (
    <View>
      <Typography type="hero.lg" align="center" style={lineHeight}>
        <Typography type="hero.lg.italic" color="tokens.text.link.inline" style={lineHeight}>
          {t('splitYourRent')}
        </Typography>
        {t('into')}
      </Typography>
      <Typography type="hero.lg" align="center" style={lineHeight}>
        {t('twoPayments')}
      </Typography>
    </View>
  );
}
