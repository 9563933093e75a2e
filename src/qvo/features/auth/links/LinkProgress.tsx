/*
 * Shows a logo and a spinner while a link is being processed. It keeps no state: the caller does
 * the work and passes in the sheet for failures.
 */
import type { ReactNode } from 'react';

import { OrvaLogo, OrvaLogoWhite } from '@qvo/assets/icons';
import { LoadingSpinner } from '@qvo/design-system/buttons/LoadingSpinner';
import { Stack } from '@qvo/design-system/layout/Stack';
import { Page } from '@qvo/design-system/page/Page';

interface LinkProgressProps {
  /**
   * Switches background and logo together, so the white logo appears only on the dark page.
   */
  isDark?: boolean;
  /** The error sheet. */
  children: ReactNode;
}

export const LinkProgress = ({ isDark = false, children }: LinkProgressProps) => (
  <Page backgroundColor={isDark ? 'brand-dark' : 'brand'}>
    <Stack space={2} align="center" alignY="center" sizing="fluid">
      {isDark ? <OrvaLogoWhite width={122} height={48} /> : <OrvaLogo />}
      <LoadingSpinner size="sm" color="light" />
    </Stack>
    {children}
  </Page>
);
