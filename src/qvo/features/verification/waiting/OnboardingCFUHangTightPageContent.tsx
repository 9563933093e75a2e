/*
 * Renders static waiting content: a title, two subtitles and an animation, all centred on a brand
 * background. It takes no props and does no polling or navigation, so whatever renders it must
 * decide when the wait ends.
 */
import { useTranslation } from 'react-i18next';

import cfuHangTightAnimation from '@qvo/assets/animations/cfuHangTightAnimation.json';
import { LottieView } from '@qvo/assets/animations/LottieView';
import { Page } from '@qvo/design-system/page/Page';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';

/**
 * Looked up at module load, outside the component, so rendering does not repeat the theme call.
 */
const { stacks } = getTheme().spacing;

export function OnboardingCFUHangTightPageContent() {
  const { t } = useTranslation('onboardingCFUHangTight');
  return (
    <Page backgroundColor="brand">
      <Page.Content fillHeight alignX="center" alignY="center" gap={stacks.spacing_150}>
        <Typography type="hero.lg" align="center">
          {t('hangTightTitle')}
        </Typography>
        <Typography align="center">{t('hangTightSubtitle')}</Typography>
        <Typography type="body.bold" align="center">
          {t('hangTightSubtitle2')}
        </Typography>
        <LottieView source={cfuHangTightAnimation} width={393} height={350} />
      </Page.Content>
    </Page>
  );
}
