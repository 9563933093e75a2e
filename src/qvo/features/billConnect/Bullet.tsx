/*
 * Puts the bullet and its text in separate columns, so that a long text wraps beside the bullet
 * rather than under it.
 */
import type { ReactNode } from 'react';

import { Column, Columns } from '@qvo/design-system/layout/Columns';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';

const { stacks } = getTheme().spacing;

/** One line of a bulleted list. */
export const Bullet = ({ children }: { children?: ReactNode }) => (
  <Columns space={stacks.spacing_50}>
    <Typography>•</Typography>
    <Column>
      <Typography>{children}</Typography>
    </Column>
  </Columns>
);
