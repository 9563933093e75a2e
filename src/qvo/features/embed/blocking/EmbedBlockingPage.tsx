import type { ComponentType } from 'react';

import { AppStoreLinks } from '@qvo/design-system/cards/AppStoreLinks';
import { Page } from '@qvo/design-system/page/Page';
import { Typography } from '@qvo/design-system/theme/Typography';

interface Props {
  HeroImage: ComponentType;
  headerText: string;
  bodyText: string;
  appDownloadCTAText: string;
  /** Prefixes the test ids of the store badges. */
  pageName: string;
}

/** Says why the embedded flow stops here, and points to the phone app. */
export const EmbedBlockingPage = ({
  HeroImage,
  headerText,
  bodyText,
  appDownloadCTAText,
  pageName,
}: Props) => (
  <Page>
    <Page.Content fillHeight alignX="center" alignY="center" gap={6}>
      <HeroImage />
      <Typography type="hero.md" align="center">
        {headerText}
      </Typography>
      <Typography align="center">{bodyText}</Typography>
      <AppStoreLinks message={appDownloadCTAText} pageName={pageName} />
    </Page.Content>
  </Page>
);
