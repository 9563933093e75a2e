/*
 * Shows a fixed page with a heading and one line of text saying that the page works only on web.
 */
import { Page } from '@qvo/design-system/page/Page';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';

export const PartnerEmbedDebug = () => (
  <Page>
    <Page.Content gap={getTheme().spacing.stacks.spacing_100}>
      <Typography type="hero.md">Partner Embed Debug</Typography>
      <Typography>This debug page only works on web platform.</Typography>
    </Page.Content>
  </Page>
);
