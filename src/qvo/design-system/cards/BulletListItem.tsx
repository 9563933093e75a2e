/*
 * Sets a bullet beside a text, both in the same text type so that their sizes match. The component
 * shares the name ListItem with the one in ListItem.tsx, so the import path decides which is used.
 */
import type { ReactNode } from 'react';

import { Box } from '@qvo/design-system/layout/Box';
import { Stack } from '@qvo/design-system/layout/Stack';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';
import type { TypographyProps } from '@qvo/design-system/theme/Typography';

const { stacks } = getTheme().spacing;

interface ListItemProps {
  text: ReactNode;
  textType?: TypographyProps['type'];
  align?: 'center' | 'top';
  /** Room between the bullet and the text, in units of 4 px. */
  space?: number;
  /** In units of 4 px. */
  paddingX?: number;
  /**
   * Goes on the bullet's text, with '-list-item' added, and not on the row as a whole.
   */
  testID?: string;
}

/** A bullet and its text. */
export const ListItem = ({
  text,
  textType = 'body.md',
  align = 'center',
  space = stacks.spacing_100,
  paddingX = stacks.spacing_100,
  testID,
}: ListItemProps) => (
  <Stack horizontal space={space} align={align} paddingX={paddingX}>
    <Typography type={textType} align="center" testID={testID && `${testID}-list-item`}>
      •
    </Typography>
    <Box sizing="fluid">
      <Typography type={textType}>{text}</Typography>
    </Box>
  </Stack>
);
