/*
 * Introduces the renter to inviting their landlord with a title and one button. Pressing it logs
 * the click and moves on to the invite screen taken from useLandlordScreens, so the page itself
 * names no route.
 */
import { AnalyticsV2 } from '@varno/analytics';
import { useTranslation } from 'react-i18next';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { RocketSpot2Image } from '@qvo/assets/icons';
import { Button } from '@qvo/design-system/buttons/Button';
import { Page } from '@qvo/design-system/page/Page';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';
import { router } from '@qvo/navigation/router';
import { useUserOnboardingFlow } from '@qvo/providers/api/hooks/useUserOnboardingFlow';

import { useLandlordScreens } from './useLandlordScreens';

const { P2pInviteYourPropertyCtaClickedAnalyticsEvent } = AnalyticsV2.OnboardingP2PEvents;
const { stacks } = getTheme().spacing;

export function SetUpPropertyPage() {
  const { t } = useTranslation('inviteProperty', { keyPrefix: 'setUpProperty' });
  const { logEvent } = useAnalytics();
  const { userOnboardingFlow: flow } = useUserOnboardingFlow();
  const screens = useLandlordScreens();

  const proceed = () => {
    // The event is not awaited, so a slow log cannot hold up the navigation.
    void logEvent(P2pInviteYourPropertyCtaClickedAnalyticsEvent({ flow }));
    // Replaces this page instead of stacking the next one on it, so going back from the invite
    // does not lead here again.
    router.replace(screens.invite);
  };

  return (
    <Page backgroundColor="brand">
      <Page.Content fillHeight alignX="center" alignY="center" gap={stacks.spacing_150}>
        <RocketSpot2Image testID="set-up-property-image" />
        <Typography type="hero.lg" align="center">
          {t('title')}
        </Typography>
      </Page.Content>
      <Page.Footer backgroundColor="brand">
        <Button label={t('cta')} onPress={proceed} testID="set-up-property-screen-cta" />
      </Page.Footer>
    </Page>
  );
}
