/*
 * Lays out an icon, a title, a subtitle and optional extra content in the middle of a page. The
 * `footer` also decides how the user leaves: with one, it sticks to the bottom and has to offer
 * the way out itself. Without one, a close button at the top goes back, with Home as the fallback.
 */
import type { ReactNode } from 'react';

import { BellWithWarning, PaperPlaneImage } from '@qvo/assets/icons';
import { Inline } from '@qvo/design-system/layout/Inline';
import { Stack } from '@qvo/design-system/layout/Stack';
import { Page } from '@qvo/design-system/page/Page';
import { Typography } from '@qvo/design-system/theme/Typography';
import { CloseHeaderLeft } from '@qvo/navigation/headers/renderCloseHeader';
import { goBackOr } from '@qvo/navigation/router';
import { Screens } from '@qvo/navigation/types';

interface LinkOutcomeProps {
  /**
   * Left out, the page shows the warning bell, so a success has to be stated explicitly.
   */
  isSuccess?: boolean;
  title: string;
  subtitle: string;
  /** Prefix for the children's test IDs. */
  testID?: string;
  backgroundColor?: 'lighter' | 'dark';
  /**
   * Placed below the subtitle, inside the centred column.
   */
  children?: ReactNode;
  /** Defaults to a close button. */
  footer?: ReactNode;
}

/** The result page of an email link. */
export function LinkOutcome({
  isSuccess = false,
  title,
  subtitle,
  testID,
  backgroundColor = 'lighter',
  children,
  footer,
}: LinkOutcomeProps) {
  // 'link-expired' and 'title' give 'link-expired-title'. Without a prefix the parts get no test
  // ID at all.
  const idOf = (part: string) => testID && `${testID}-${part}`;
  return (
    <Page backgroundColor={backgroundColor} stickyFooter={Boolean(footer)}>
      <Page.Content fillHeight>
        {!footer && (
          <Inline>
            <CloseHeaderLeft canGoBack onClose={() => goBackOr(Screens.HOME)} />
          </Inline>
        )}
        <Stack space={6} align="center" alignY="center" sizing="fluid" testID={idOf('content')}>
          {isSuccess ? <PaperPlaneImage /> : <BellWithWarning testID={idOf('bell-with-warning')} />}
          <Typography type="hero.lg" align="center" testID={idOf('title')}>
            {title}
          </Typography>
          <Typography align="center" testID={idOf('subtitle')}>
            {subtitle}
          </Typography>
          {children}
        </Stack>
      </Page.Content>
      {footer ? <Page.Footer backgroundColor={backgroundColor}>{footer}</Page.Footer> : null}
    </Page>
  );
}
