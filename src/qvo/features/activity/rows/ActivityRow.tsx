/*
 * Provides the frame of an activity row and the style of its secondary text. A row places an icon,
 * a flexible column of text and a trailing element side by side, with a divider below unless the
 * caller turns it off.
 */
import type { ReactNode } from 'react';

import { Box } from '@qvo/design-system/layout/Box';
import { Column, Columns } from '@qvo/design-system/layout/Columns';
import { Divider } from '@qvo/design-system/page/Divider';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';

const { spacing } = getTheme();
const { stacks } = spacing;

interface Props {
  icon: ReactNode;
  /** The lines of text. */
  children: ReactNode;
  trailing: ReactNode;
  withDivider?: boolean;
  testID?: string;
}

/** The layout that all activity rows share. */
export function ActivityRow({ icon, children, trailing, withDivider = true, testID }: Props) {
  // The icon sits in a square of fixed size, so that the text of all rows starts at the same
  // distance from the edge, whatever the icon's own width.
  return (
    <Box testID={testID}>
      <Columns alignY="center" space={stacks.spacing_75} paddingY={stacks.spacing_75}>
        <Box
          width={spacing.spacing_275}
          height={spacing.spacing_275}
          alignX="center"
          alignY="center"
        >
          {icon}
        </Box>
        <Column>{children}</Column>
        {trailing}
      </Columns>
      {withDivider && <Divider />}
    </Box>
  );
}

/**
 * Undefined and the empty string both render nothing, so a caller can pass an optional value
 * without a check.
 */
export function DetailLine({ children }: { children?: string }) {
  if (!children) return null;
  return (
    <Typography type="body.md" color="tokens.text.subdued">
      {children}
    </Typography>
  );
}
