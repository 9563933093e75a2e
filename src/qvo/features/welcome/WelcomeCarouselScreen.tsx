/*
 * Puts together the welcome page with its header, headline, optional badges, carousel and two
 * buttons, and logs what the user does on it. The carousel reports the page that has come to rest,
 * and its index goes into the context that the header and both buttons send with their events.
 * Sizes come from the breakpoint, while the carousel's pages take the width of the window. A view
 * is logged whenever the page gains focus.
 */
import { AnalyticsV2 } from '@varno/analytics';
import { usePathname } from 'expo-router';
import { useEffect, useEffectEvent, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useWindowDimensions } from 'react-native';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { CreditMeterImage, MoneyJarImage, WelcomeCalendarImage } from '@qvo/assets/icons';
import { Button } from '@qvo/design-system/buttons/Button';
import { Box } from '@qvo/design-system/layout/Box';
import { Stack } from '@qvo/design-system/layout/Stack';
import { Page } from '@qvo/design-system/page/Page';
import { getTheme } from '@qvo/design-system/theme/theme';
import { LDNativeWelcomeScreenExperiment, useExperiment } from '@qvo/experimentation';
import { PressableToDevMenu } from '@qvo/features/dev/PressableToDevMenu';
import { router } from '@qvo/navigation/router';
import { Screens } from '@qvo/navigation/types';
import { useIsFocused } from '@qvo/utils/useIsFocused';

import { Carousel } from './Carousel';
import { useWelcomeSizes } from './sizes';
import { TrustBadgesRow } from './TrustBadgesRow';
import { WelcomeHeader } from './WelcomeHeader';
import { WelcomeHeadline } from './WelcomeHeadline';
import { WelcomeSlide } from './WelcomeSlide';

const {
  ScreenWelcomeCarouselAnalyticsEvent,
  WelcomeCreateAccountClickedAnalyticsEvent,
  WelcomeLoginClickedAnalyticsEvent,
} = AnalyticsV2.WelcomeScreensEvents;

/**
 * The negative margin around the carousel takes this back, so that its pages can span the window,
 * whose full width they are given.
 */
const PAGE_MARGIN = getTheme().spacing.stacks.spacing_100;

/** The first page of everybody who is not signed in. */
export function WelcomeCarouselScreen() {
  const { t } = useTranslation('welcome');
  const { logEvent } = useAnalytics();
  const { width } = useWindowDimensions();
  const { gap, hasTrustBadges } = useWelcomeSizes();
  const slides = useSlides();
  // Starts at 0 to match the carousel, which does not report its first page on opening.
  const [slide, setSlide] = useState(0);
  // Counts from 0, so the second page is carousel_slide_1.
  const screen_context = `carousel_slide_${slide}`;
  // Read only so that the flag service counts who has seen this page.
  useExperiment(LDNativeWelcomeScreenExperiment);
  useLogScreenView();

  return (
    <Page backgroundColor="brand">
      <Page.Content fillHeight gap={gap}>
        <WelcomeHeader screenContext={screen_context} faqTestID="welcome-faq" />
        <PressableToDevMenu>
          <WelcomeHeadline />
        </PressableToDevMenu>
        {hasTrustBadges && <TrustBadgesRow />}
        <Box marginX={-PAGE_MARGIN} style={{ flexGrow: 1 }}>
          <Carousel
            data={slides}
            renderItem={(item) => <WelcomeSlide {...item} />}
            width={width}
            onSnapToItem={setSlide}
          />
        </Box>
        <Stack space={3}>
          <Button
            label={t('logIn')}
            testID="welcome-log-in"
            onPress={() => {
              // Not awaited, so that a slow log never holds up the navigation.
              void logEvent(WelcomeLoginClickedAnalyticsEvent({ screen_context }));
              router.push(Screens.AUTH_PHONE);
            }}
          />
          <Button
            label={t('createAccount')}
            testID="welcome-create-account"
            color="secondary"
            type="outline"
            onPress={() => {
              // Both buttons lead to the same route, so only the event tells which one was
              // pressed.
              void logEvent(WelcomeCreateAccountClickedAnalyticsEvent({ screen_context }));
              router.push(Screens.AUTH_PHONE);
            }}
          />
        </Stack>
      </Page.Content>
    </Page>
  );
}

/**
 * The order matters beyond the display: the index of a slide ends up in the logged context, so
 * reordering changes what carousel_slide_1 refers to. The ids serve as keys in the carousel and
 * have to be unique. The list is built on each render, which keeps the texts in the current
 * language.
 */
function useSlides() {
  const { t } = useTranslation('welcome');
  return [
    {
      id: 'relieve-budgeting-stress',
      svgImage: MoneyJarImage,
      title: t('relieveBudgetingStressTitle'),
      content: t('relieveBudgetingStressContent'),
    },
    {
      id: 'stay-on-track',
      svgImage: WelcomeCalendarImage,
      title: t('stayOnTrackTitle'),
      content: t('stayOnTrackContent'),
    },
    {
      id: 'build-credit-history',
      svgImage: CreditMeterImage,
      title: t('buildCreditHistoryTitle'),
      content: t('buildCreditHistoryContent'),
    },
  ];
}

/**
 * Logs a view when the page gains focus, so coming back from the sign-in counts as a new view even
 * though the page stayed mounted.
 */
function useLogScreenView() {
  const { logEvent } = useAnalytics();
  const isFocused = useIsFocused();
  const path = usePathname();
  // An effect event reads the latest path and logger without making them dependencies, so a change
  // of either does not log another view.
  const logView = useEffectEvent(
    () => void logEvent(ScreenWelcomeCarouselAnalyticsEvent({ path })),
  );
  useEffect(() => {
    // The effect also runs when focus is lost, which must not count.
    if (isFocused) logView();
  }, [isFocused]);
}
