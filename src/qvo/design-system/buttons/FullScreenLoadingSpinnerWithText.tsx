/*
 * Shows a small spinner with a centered text below it, in a stack with the full height of its
 * parent.
 */
import type { ReactNode } from 'react';

import { LoadingSpinner } from '@qvo/design-system/buttons/LoadingSpinner';
import { Box } from '@qvo/design-system/layout/Box';
import { Stack } from '@qvo/design-system/layout/Stack';
import { Typography } from '@qvo/design-system/theme/Typography';
import type { TypographyProps } from '@qvo/design-system/theme/Typography';

interface Props {
  text: ReactNode;
  textProps?: TypographyProps;
}

/**
 * `textProps` is spread last, so a caller can replace the `page.title` type or the centering.
 */
export const FullScreenLoadingSpinnerWithText = ({ text, textProps }: Props) => (
  <Stack sizing="fluid" height="100%" paddingX={4} paddingY={6} space={2} align="center">
    <Box paddingY={4}>
      <LoadingSpinner size="sm" color="light" />
    </Box>
    <Typography type="page.title" align="center" {...textProps}>
      {text}
    </Typography>
  </Stack>
);
