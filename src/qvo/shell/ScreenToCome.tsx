/*
 * Shows a placeholder page with a title, an image and the help button. Its header depends on the
 * current path: on a tab's own address there is just the help button on the right, elsewhere a
 * back button joins it on the left and falls back to home.
 */
import { usePathname } from 'expo-router';

import { BackIcon, HomeImage } from '@qvo/assets/icons';
import { CircleIconButton } from '@qvo/design-system/buttons/CircleIconButton';
import { Inline } from '@qvo/design-system/layout/Inline';
import { Stack } from '@qvo/design-system/layout/Stack';
import { Page } from '@qvo/design-system/page/Page';
import { Typography } from '@qvo/design-system/theme/Typography';
import { useHelpMenu } from '@qvo/features/help/useHelpMenu';
import { goBackOr } from '@qvo/navigation/router';
import { Screens } from '@qvo/navigation/types';

/**
 * Typed as plain strings so that includes accepts whatever path the router reports.
 */
const TABS: readonly string[] = [Screens.HOME, Screens.BILLS, Screens.ACTIVITY, Screens.SETTINGS];

/** Stands at every address whose own screen is not built yet. The help menu offers the way out. */
export function ScreenToCome() {
  // The match is exact, so an address below a tab does not count as a tab and gets the back
  // button.
  const isTab = TABS.includes(usePathname());
  const { headerRight, helpMenu } = useHelpMenu();

  return (
    <>
      <Page>
        <Page.Content fillHeight>
          <Inline alignX={isTab ? 'right' : 'between'}>
            {!isTab && (
              <CircleIconButton
                icon={BackIcon}
                onPress={() => goBackOr(Screens.HOME)}
                testID="header-back-button"
                accessibilityLabel="Go back"
              />
            )}
            {headerRight()}
          </Inline>
          <Stack space={4} align="center" alignY="center" sizing="fluid">
            <HomeImage />
            <Typography type="page.title" align="center">
              This screen is still to come
            </Typography>
          </Stack>
        </Page.Content>
      </Page>
      {helpMenu}
    </>
  );
}
