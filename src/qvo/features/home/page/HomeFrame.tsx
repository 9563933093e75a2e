/*
 * Gives the home pages their common shell: the bill status provider, pull to refresh, a header, a
 * spinner, the banner and the home card. The page passes its own parts in as header, children and
 * sheets. The loading flags in the home object then decide which of these are visible, while the
 * children stay mounted throughout.
 */
import type { ReactNode } from 'react';

import { LoadingSpinner } from '@qvo/design-system/buttons/LoadingSpinner';
import { Box } from '@qvo/design-system/layout/Box';
import { Stack } from '@qvo/design-system/layout/Stack';
import { Page } from '@qvo/design-system/page/Page';
import { NudgeBanner } from '@qvo/design-system/pickers/NudgeBanner';
import { createStyleSheet } from '@qvo/design-system/theme/styleSheet';
import { getTheme } from '@qvo/design-system/theme/theme';
import { BillStatusProvider } from '@qvo/providers/billStatus/BillStatusProvider';

import { SimpleCard } from '../SimpleCard';
import type { HomeState } from '../state/useHomePage';

const { stacks } = getTheme().spacing;
/**
 * Both styles go on the same Stack. Switching the style instead of removing the element lets the
 * children keep their state and effects during a load.
 */
const styles = createStyleSheet(() => ({ shown: { flexGrow: 1 }, hidden: { display: 'none' } }));

interface Props {
  home: HomeState;
  /** Stays on screen while another month loads. */
  header: ReactNode;
  children: ReactNode;
  /**
   * Rendered beside the page but inside the provider, so sheets can read the bill status and are
   * not hidden with the content.
   */
  sheets: ReactNode;
}

/** What both pages of home share. While a month loads, its content is mounted but hidden. */
export function HomeFrame({ home, header, children, sheets }: Props) {
  const { isRefetching, homeBanner, homeCardProps } = home;
  // A pull to refresh has its own indicator on the page, so the content stays visible then. If
  // isLoading and isRefetching are both true there is no spinner; with isLoading alone there is.
  const showSpinner = home.isLoading && !isRefetching;

  // The header waits until some month has loaded, so the very first load shows only the spinner.
  // The test id for loaded content is withheld during any load, a refresh included, which lets a
  // test wait for it.
  return (
    <BillStatusProvider payType={home.OAPayType} billTransactionId={home.billTransactionId}>
      <Page backgroundColor="lighter" refreshing={isRefetching} onRefresh={home.refetch}>
        <Page.Content
          fillHeight
          withoutBottomPadding
          paddingBottom={stacks.spacing_150}
          gap={stacks.spacing_125}
        >
          {home.hasLoadedAnyMonth && header}
          {showSpinner && (
            <Box sizing="fluid" alignX="center" alignY="center" testID="loading-indicator">
              <LoadingSpinner size="sm" color="light" />
            </Box>
          )}
          <Stack
            space={stacks.spacing_125}
            style={showSpinner ? styles.hidden : styles.shown}
            testID={home.isLoading ? undefined : 'home-content-loaded'}
          >
            {homeBanner && (
              <NudgeBanner
                intent={homeBanner.intent}
                onPress={homeBanner.ctaAction}
                testID="nudge-banner-system"
              >
                {homeBanner.message}
              </NudgeBanner>
            )}
            {homeCardProps && <SimpleCard {...homeCardProps} testID="home-card" />}
            {children}
          </Stack>
        </Page.Content>
      </Page>
      {sheets}
    </BillStatusProvider>
  );
}
