/*
 * Lays out one row of details: icon and label at the left, value at the right.
 */
import type { ReactNode } from 'react';

import type { Drawing } from '@qvo/assets/icons';
import { Box } from '@qvo/design-system/layout/Box';
import { Typography } from '@qvo/design-system/theme/Typography';

interface Props {
  Icon: Drawing;
  label: string;
  /** The value at the right. */
  children?: ReactNode;
  testID?: string;
}

/**
 * A plain string is set in bold and aligned right; any other child is rendered as given and must
 * bring its own styling. The automatic left margin keeps the value at the right edge even after it
 * wraps, and the maximum width keeps it within the row.
 */
export const DetailRow = ({ Icon, label, children, testID }: Props) => (
  // With large text the value moves below its label.
  <Box direction="row" wrap gap={2} alignY="center" testID={testID}>
    <Icon width={20} height={20} />
    <Typography>{label}</Typography>
    <Box alignX="right" style={{ marginLeft: 'auto', maxWidth: '100%' }}>
      {typeof children === 'string' ? (
        <Typography type="body.bold" align="right">
          {children}
        </Typography>
      ) : (
        children
      )}
    </Box>
  </Box>
);
