/*
 * Lays out the landing screen from what useGuidedLandingPageConfig returns and logs one view event
 * when it is ready. The config picks the variant, the text values and the handlers; logging and
 * navigation on a press happen inside those handlers. The page decides only the image and where
 * each part goes.
 */
import { AnalyticsV2 } from '@varno/analytics';
import { usePathname } from 'expo-router';
import { useEffect, useEffectEvent } from 'react';
import { useTranslation } from 'react-i18next';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { BellWithWarning, SpotBillFullCleanImage } from '@qvo/assets/icons';
import { FullScreenLoadingSpinner } from '@qvo/design-system/buttons/FullScreenLoadingSpinner';
import { LinkText } from '@qvo/design-system/buttons/LinkText';
import { Stack } from '@qvo/design-system/layout/Stack';
import { Page } from '@qvo/design-system/page/Page';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';
import { Trans } from '@qvo/locales/Trans';
import { useIsReadyOnce } from '@qvo/utils/useIsReadyOnce';

import { BottomContainer } from '../shared/BottomContainer';
import { useGuidedLandingPageConfig } from './useGuidedLandingPageConfig';

const { stacks } = getTheme().spacing;
const { ScreenGuidedServiceIssueLandingAnalyticsEvent } = AnalyticsV2.GuidedServiceIssueEvents;
const IMAGE_HEIGHT = 80;

/** Names the month's problem and offers the next step. */
export function GuidedServiceIssuesLandingPage() {
  const { t } = useTranslation('guidedServiceIssue');
  const { logEvent } = useAnalytics();
  const path = usePathname();
  const config = useGuidedLandingPageConfig();
  // Both handlers can be undefined: without onSecondaryCta the second button is left out, and
  // without onInlineLink the config selects the plain description.
  const { variant, transValues, onInlineLink, onSecondaryCta } = config;
  const isReady = useIsReadyOnce(!config.isLoading);

  // As an effect event it reads the current path and issue code without making them dependencies,
  // so a later change in either does not log another view.
  const logView = useEffectEvent(() => {
    void logEvent(
      ScreenGuidedServiceIssueLandingAnalyticsEvent({
        path,
        service_issue_code: config.serviceIssueCode,
      }),
    );
  });
  // Runs when isReady changes and logs nothing while loading, when the issue code may not be known
  // yet. It must stay above the early return like the other hooks.
  useEffect(() => {
    if (isReady) logView();
  }, [isReady]);

  if (!isReady) return <FullScreenLoadingSpinner />;
  const ImageComponent = variant.isWarning ? BellWithWarning : SpotBillFullCleanImage;
  // Text keys are put together at run time: the content key "landingPageZeroBalance" gives
  // "landingPageZeroBalance.header" and "landingPageZeroBalance.cta". A new variant therefore
  // needs these texts in the namespace, plus "secondaryCta" if it has a second button.
  return (
    <Page backgroundColor="brand" stickyFooter>
      <Page.Content fillHeight>
        <Stack
          sizing="fluid"
          space={stacks.spacing_150}
          align="center"
          alignY="center"
          padding={stacks.spacing_50}
        >
          <ImageComponent height={IMAGE_HEIGHT} />
          <Typography type="hero.lg" align="center">
            {t(`${variant.contentKey}.header`, transValues)}
          </Typography>
          <Typography align="center">
            <Trans
              t={t}
              i18nKey={config.descriptionI18nKey}
              values={transValues}
              components={{
                bold: <Typography type="body.bold" />,
                styledLink: (
                  <LinkText inline onPress={onInlineLink} testID="guided-landing-inline-link" />
                ),
              }}
            />
          </Typography>
        </Stack>
      </Page.Content>
      <Page.Footer backgroundColor="brand">
        <BottomContainer
          primaryButton={{
            label: t(`${variant.contentKey}.cta`),
            onPress: config.onNext,
            testID: 'guided-index-next-cta',
          }}
          secondaryButton={
            onSecondaryCta && {
              label: t(`${variant.contentKey}.secondaryCta`),
              onPress: onSecondaryCta,
              testID: 'guided-index-secondary-cta',
            }
          }
          isLinkButton
        />
      </Page.Footer>
    </Page>
  );
}
