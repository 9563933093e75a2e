/*
 * Handles addresses that match no route. A path listed in LINK_TARGETS redirects to its screen
 * with the link's params carried along; otherwise a not-found page appears, logs the view and
 * offers a way back and the help menu.
 */
import { Analytics, AnalyticsV2 } from '@varno/analytics';
import { type Href, Stack as StackNavigator, usePathname } from 'expo-router';
import { useEffect, useEffectEvent } from 'react';
import { useTranslation } from 'react-i18next';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { BackIcon, BellWithWarning } from '@qvo/assets/icons';
import { CircleIconButton } from '@qvo/design-system/buttons/CircleIconButton';
import { Inline } from '@qvo/design-system/layout/Inline';
import { Stack } from '@qvo/design-system/layout/Stack';
import { Page } from '@qvo/design-system/page/Page';
import { Typography } from '@qvo/design-system/theme/Typography';
import { useHelpMenu } from '@qvo/features/help/useHelpMenu';
import { LINK_TARGETS } from '@qvo/navigation/deeplinks';
import { Redirect } from '@qvo/navigation/Redirect';
import { goBackOr, router } from '@qvo/navigation/router';
import { Screens } from '@qvo/navigation/types';
import { useRawParams } from '@qvo/navigation/useTextParams';

const { NotFoundBackButtonClickedAnalyticsEvent } = AnalyticsV2.CommonEvents;

/** Rendered for every unknown route, some of which come from marketing links. */
export function NotFoundPage() {
  // The table is keyed without the leading slash: /home is looked up as "home".
  const target = LINK_TARGETS.get(usePathname().slice(1));
  // The router puts the unmatched path segments under 'not-found', which the target screen has no
  // use for. This hook must stay above the early return so that hooks run in the same order on
  // each render.
  const { 'not-found': _, ...linkParams } = useRawParams();
  if (!target) return <PageNotFound />;
  // Params from the link come last and override the target's presets of the same name.
  const params = { ...target.params, ...linkParams };
  return <Redirect href={{ pathname: target.screen, params } as Href} />;
}

function PageNotFound() {
  const { t } = useTranslation();
  const { logEvent, logScreenView } = useAnalytics();
  // Without the query: links carry tokens there.
  const path = usePathname();
  const { headerRight, helpMenu } = useHelpMenu();

  // The effect event reads the current path without making it a dependency, so the view is logged
  // on mount and not again on later renders. void also makes the effect return undefined, since
  // React would take a returned promise for a cleanup function.
  const logView = useEffectEvent(() => void logScreenView(Analytics.Screens.NOT_FOUND, { path }));
  useEffect(() => logView(), []);

  const goBack = () => {
    // canGoBack is read before the navigation, which would change the answer. With nothing to go
    // back to, goBackOr opens home.
    void logEvent(NotFoundBackButtonClickedAnalyticsEvent({ can_go_back: router.canGoBack() }));
    goBackOr(Screens.HOME);
  };

  return (
    <>
      <StackNavigator.Screen options={{ title: 'Not Found' }} />
      <Page backgroundColor="dark">
        <Page.Content fillHeight>
          <Inline alignX="between">
            <CircleIconButton
              icon={BackIcon}
              onPress={goBack}
              testID="header-back-button"
              accessibilityLabel={t('goBackButtonLabel')}
            />
            {headerRight()}
          </Inline>
          <Stack space={6} align="center" alignY="center" sizing="fluid">
            <BellWithWarning />
            <Typography type="hero.lg" align="center">
              {`${t('notFoundCode')}\n${t('notFoundTitle')}`}
            </Typography>
            <Typography align="center">{t('notFoundDescription')}</Typography>
          </Stack>
        </Page.Content>
      </Page>
      {helpMenu}
    </>
  );
}
