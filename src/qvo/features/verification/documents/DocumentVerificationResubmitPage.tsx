/*
 * Asks the user to hand in new pictures of the identity document: a plain screen whose button logs
 * the click and pushes the route it was given. It starts no verification itself; that happens
 * again on the pushed screen, so the caller decides through the prop where the user goes on.
 */
import { Analytics } from '@varno/analytics';
import { useTranslation } from 'react-i18next';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { BellWithWarning } from '@qvo/assets/icons';
import { Button } from '@qvo/design-system/buttons/Button';
import { Page } from '@qvo/design-system/page/Page';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';
import { router } from '@qvo/navigation/router';
import { useUserOnboardingFlow } from '@qvo/providers/api/hooks/useUserOnboardingFlow';

const { stacks } = getTheme().spacing;

interface Props {
  verifyIdentityScreen: string;
}

export function DocumentVerificationResubmitPage({ verifyIdentityScreen }: Props) {
  const { t } = useTranslation('docVResubmit');
  const { logEvent } = useAnalytics();
  const { userOnboardingFlow } = useUserOnboardingFlow();

  const goOn = () => {
    void logEvent(Analytics.Events.DOCV_RESUBMIT_VERIFICATION_CLKD, { userOnboardingFlow });
    // A push leaves this screen and the ones below it mounted, so a second verify-identity screen
    // may lie above the first. The documents test presses the last matching button for this
    // reason.
    router.push(verifyIdentityScreen);
  };
  return (
    <Page backgroundColor="brand">
      <Page.Content fillHeight alignX="center" alignY="center" gap={stacks.spacing_150}>
        <BellWithWarning />
        <Typography type="hero.lg" align="center">
          {t('header')}
        </Typography>
        <Typography align="center">{t('body')}</Typography>
      </Page.Content>
      <Page.Footer backgroundColor="brand">
        <Button label={t('cta')} onPress={goOn} testID="docv-resubmit-button" />
      </Page.Footer>
    </Page>
  );
}
