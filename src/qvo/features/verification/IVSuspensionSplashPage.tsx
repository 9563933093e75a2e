/*
 * Fills the screen with a notice of suspension and offers two ways on, verifying income or
 * closing. The page keeps no state and its modal is permanently visible, so it goes away only when
 * the parent stops rendering it in answer to a callback. Viewing the page and pressing either
 * button are logged.
 */
import { AnalyticsV2 } from '@varno/analytics';
import { useEffect, useEffectEvent } from 'react';
import { useTranslation } from 'react-i18next';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { IvSuspensionSplashObject } from '@qvo/analytics/eventValues';
import { BellWithWarning } from '@qvo/assets/icons';
import { Button } from '@qvo/design-system/buttons/Button';
import { LinkButton } from '@qvo/design-system/buttons/LinkButton';
import { Page } from '@qvo/design-system/page/Page';
import { FullScreenModal } from '@qvo/design-system/sheets/FullScreenModal';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';

const { stacks } = getTheme().spacing;
const { IvSuspensionSplashClickedAnalyticsEvent, ScreenIvSuspensionSplashViewedAnalyticsEvent } =
  AnalyticsV2.IvSuspensionEvents;

interface Props {
  onVerifyIncome: () => void;
  onClose: () => void;
}

/** Covers home until a suspended customer continues or closes it. */
export function IVSuspensionSplashPage({ onVerifyIncome, onClose }: Props) {
  const { t } = useTranslation('accountState', { keyPrefix: 'ivSuspension' });
  const { logEvent } = useAnalytics();

  // As an effect event this uses the current logEvent without being a dependency. If logEvent were
  // a dependency of the effect, a new function from the provider would log another view.
  const noteView = useEffectEvent(
    () => void logEvent(ScreenIvSuspensionSplashViewedAnalyticsEvent()),
  );
  // The empty list ties the view to mounting, not to each render. noteView returns undefined, so
  // React gets no cleanup function.
  useEffect(() => noteView(), []);

  // Returns a handler, so nothing runs during render. Logging starts before act because act may
  // take the page away, and it is not awaited, so the customer does not wait for analytics.
  const press = (object_name: string, act: () => void) => () => {
    void logEvent(IvSuspensionSplashClickedAnalyticsEvent({ object_name }));
    act();
  };
  return (
    <FullScreenModal visible animationType="none" testID="iv-suspension-splash-modal">
      <Page backgroundColor="dark">
        <Page.Content fillHeight alignX="center" alignY="center" gap={stacks.spacing_150}>
          <BellWithWarning width={110} height={102} />
          <Typography type="hero.md" align="center">
            {t('inAppTitle')}
          </Typography>
          <Typography align="center">{t('inAppDescription')}</Typography>
        </Page.Content>
        <Page.Footer backgroundColor="dark">
          <Button
            label={t('inAppCtaLabel')}
            onPress={press(IvSuspensionSplashObject.VERIFY_INCOME, onVerifyIncome)}
            testID="iv-suspension-splash-continue-button"
          />
          <LinkButton
            label={t('closeCtaLabel')}
            onPress={press(IvSuspensionSplashObject.CLOSE, onClose)}
            testID="iv-suspension-splash-close-button"
          />
        </Page.Footer>
      </Page>
    </FullScreenModal>
  );
}
