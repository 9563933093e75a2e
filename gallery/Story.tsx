import type { ReactNode } from 'react';

import { Box } from '@qvo/design-system/layout/Box';
import { Stack } from '@qvo/design-system/layout/Stack';
import { Page } from '@qvo/design-system/page/Page';
import { Typography } from '@qvo/design-system/theme/Typography';

/** One scrolling page of examples. */
export const Stories = ({ children }: { children: ReactNode }) => (
  <Page backgroundColor="lighter">
    <Page.Content gap={6}>{children}</Page.Content>
  </Page>
);

interface StoryProps {
  name: string;
  children: ReactNode;
  /** Room between the examples, in units of 4 px. */
  space?: number;
}

/** The examples of one component, under its name. */
export const Story = ({ name, children, space = 3 }: StoryProps) => (
  <Stack space={space}>
    <Box background="tokens.surface.callout" paddingX={2} paddingY={1}>
      <Typography type="label.sm" color="tokens.text.subdued">
        {name}
      </Typography>
    </Box>
    {children}
  </Stack>
);
