/*
 * Lays out one dark page with a toolbar, a filled content area and a sticky footer, so that
 * margins and edges can be compared on a single screen. The refresh flag is its only state.
 */
import { useState } from 'react';
import { TextInput } from 'react-native';

import { Button } from '@qvo/design-system/buttons/Button';
import { Page } from '@qvo/design-system/page/Page';
import { Typography } from '@qvo/design-system/theme/Typography';

export default function PageStory() {
  // Nothing here sets it back to false, so after one refresh the page keeps its refreshing look
  // until the story mounts again.
  const [isRefreshing, setIsRefreshing] = useState(false);
  return (
    <Page
      backgroundColor="dark"
      stickyFooter
      includeToolbar
      refreshing={isRefreshing}
      onRefresh={() => setIsRefreshing(true)}
    >
      <Page.Content gap={4} fillHeight>
        <Typography type="page.title">A page with a footer</Typography>
        <Page.Divider />
        <TextInput placeholder="A field" />
        <Page.ComponentWithoutMargins>
          <Typography color="tokens.text.subdued">From edge to edge</Typography>
        </Page.ComponentWithoutMargins>
      </Page.Content>
      <Page.Footer shadow gap={2}>
        <Button label="Continue" />
      </Page.Footer>
    </Page>
  );
}
