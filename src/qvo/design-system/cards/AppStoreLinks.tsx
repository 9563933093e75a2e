/*
 * Renders a message above two store badges that open the app's install pages. The variant picks a
 * pair of links from a fixed table, and a press on either badge runs the same handler, which logs
 * an analytics event and then opens the link. The component keeps no state of its own.
 */
import type { ReactNode } from 'react';
import { Analytics } from '@varno/analytics';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { AndroidGooglePlayImage, AppleAppStoreImage } from '@qvo/assets/icons';
import { AnimatedPressable } from '@qvo/design-system/buttons/AnimatedPressable';
import { Box } from '@qvo/design-system/layout/Box';
import { Stack } from '@qvo/design-system/layout/Stack';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';
import { openLink } from '@qvo/services/linkOpener/linkOpener';
import { OrvaLink } from '@qvo/utils/links/orvaLink';

const {
  colors: { tokens },
  spacing: { stacks },
} = getTheme();

/**
 * The constant and the type below share one name, so a single import serves as a value, as in
 * `AppStoreLinksVariant.BILLS`, and as a prop type.
 */
export const AppStoreLinksVariant = {
  MOVE_IN: 'move-in',
  BILLS: 'bills',
  DEFAULT: 'default',
} as const;
export type AppStoreLinksVariant = (typeof AppStoreLinksVariant)[keyof typeof AppStoreLinksVariant];

/**
 * Each variant needs an entry here: the component indexes the table without a fallback, and
 * destructuring a missing pair would throw.
 */
const links = {
  [AppStoreLinksVariant.DEFAULT]: {
    appStore: OrvaLink.APP_STORE,
    playStore: OrvaLink.GOOGLE_PLAY_STORE,
  },
  [AppStoreLinksVariant.MOVE_IN]: {
    appStore: OrvaLink.APP_STORE_MOVE_IN,
    playStore: OrvaLink.GOOGLE_PLAY_STORE_MOVE_IN,
  },
  [AppStoreLinksVariant.BILLS]: {
    appStore: OrvaLink.APP_STORE_BILLS,
    playStore: OrvaLink.GOOGLE_PLAY_STORE_BILLS,
  },
};

interface AppStoreLinksProps {
  message?: ReactNode;
  /** The prefix of the test IDs. */
  pageName: string;
  variant?: AppStoreLinksVariant;
  /**
   * A color value, not a color path, since it goes straight into the style.
   */
  backgroundColor?: string;
}

/** Prompts the user to install the phone app. */
export const AppStoreLinks = ({
  message,
  pageName,
  variant = AppStoreLinksVariant.DEFAULT,
  backgroundColor = tokens['background.lighter'],
}: AppStoreLinksProps) => {
  const { logEvent } = useAnalytics();
  const { appStore, playStore } = links[variant];

  // Both calls are started without waiting, so slow logging does not hold back the store page. The
  // event names are the same for each variant, so the name alone does not tell which pair of links
  // was shown.
  const open = (link: string, event: string) => {
    void logEvent(event);
    void openLink(link);
  };

  return (
    <Stack padding={stacks.spacing_100} radius="xl" style={{ backgroundColor }}>
      <Typography type="header.sm" align="center">
        {message}
      </Typography>
      <Box
        direction="row"
        alignX="center"
        alignY="top"
        paddingY={stacks.spacing_100}
        gap={stacks.spacing_50}
      >
        <AnimatedPressable
          accessibilityRole="button"
          accessibilityLabel="App Store"
          onPress={() => open(appStore, Analytics.Events.CONGRATS_OPEN_APP_STORE_CLICKED)}
          testID={`${pageName}-app-store-icon-pressable`}
        >
          <AppleAppStoreImage testID={`${pageName}-app-store-icon`} />
        </AnimatedPressable>
        <AnimatedPressable
          accessibilityRole="button"
          accessibilityLabel="Google Play"
          onPress={() => open(playStore, Analytics.Events.CONGRATS_OPEN_PLAY_STORE_CLICKED)}
          testID={`${pageName}-play-store-icon-pressable`}
        >
          <AndroidGooglePlayImage testID={`${pageName}-play-store-icon`} />
        </AnimatedPressable>
      </Box>
    </Stack>
  );
};

export default AppStoreLinks;
