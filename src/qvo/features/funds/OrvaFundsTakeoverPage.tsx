/*
 * Shows a full-screen prompt with the user's funds amount and one button that leads to the payment
 * review. The experiment flag governs everything: with it on, an effect records that the prompt
 * was shown; with it off, the page redirects home and records nothing. The amount and the
 * recording function both come from useOrvaFundsTakeover, which gets the same flag.
 */
import { AnalyticsV2 } from '@varno/analytics';
import { useEffect } from 'react';
import { useTranslation } from 'react-i18next';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { CalendarSpotImage } from '@qvo/assets/icons';
import { Button } from '@qvo/design-system/buttons/Button';
import { Page } from '@qvo/design-system/page/Page';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';
import { useWalletImprovementsOrvaFundsTakeoverExperiment } from '@qvo/experimentation';
import { Redirect } from '@qvo/navigation/Redirect';
import { router } from '@qvo/navigation/router';
import { Screens } from '@qvo/navigation/types';
import { formatDollarAmount } from '@qvo/utils/money';

import { useOrvaFundsTakeover } from './useOrvaFundsTakeover';

const { OrvaFundsTakeoverCtaClickedAnalyticsEvent } = AnalyticsV2.OrvaFundsEvents;

const { stacks } = getTheme().spacing;

/** Shown after sign-in to a renter who could pay the rent with their Orva Funds now. */
export function OrvaFundsTakeoverPage() {
  const { t } = useTranslation('orvaFundsTakeover');
  const { logEvent } = useAnalytics();
  const { isOrvaFundsTakeoverEnabled: enabled } =
    useWalletImprovementsOrvaFundsTakeoverExperiment();
  const { orvaFundsAmount, markOrvaFundsTakeoverShownForCurrentBp: markShown } =
    useOrvaFundsTakeover({ enabled });

  // Recording happens in an effect, so rendering stays free of side effects. The effect runs again
  // whenever markShown changes identity, so the hook should hand out a stable function.
  useEffect(() => {
    if (enabled) markShown();
  }, [enabled, markShown]);

  // This return has to stay below the hooks, since React needs the same hooks called on every
  // render, whatever the flag says.
  if (!enabled) return <Redirect href={Screens.HOME} />;

  // Replaces this page instead of pushing, so going back from the review does not land on the
  // prompt again. The extra param names home as the route to open after a successful payment.
  const makePayment = () => {
    void logEvent(OrvaFundsTakeoverCtaClickedAnalyticsEvent());
    router.replace({
      pathname: Screens.REVIEW_PAYMENTS,
      params: { redirectOnSuccessRoute: Screens.HOME },
    });
  };

  return (
    <Page backgroundColor="brand" testID="orva-funds-takeover">
      <Page.Content fillHeight alignX="center" alignY="center" gap={stacks.spacing_100}>
        <CalendarSpotImage width={100} height={100} />
        <Typography type="hero.md" align="center">
          {t('title')}
        </Typography>
        <Typography align="center">
          {t('description', { orvaFundsAmount: formatDollarAmount(orvaFundsAmount) })}
        </Typography>
      </Page.Content>
      <Page.Footer backgroundColor="brand">
        <Button label={t('continueCta')} onPress={makePayment} />
      </Page.Footer>
    </Page>
  );
}
