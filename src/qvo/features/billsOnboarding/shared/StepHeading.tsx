/*
 * Stacks an optional image, a title and an optional subtitle, centered, so that sign-up steps
 * share one heading.
 */
import type { ReactNode } from 'react';

import { Stack } from '@qvo/design-system/layout/Stack';
import { Typography } from '@qvo/design-system/theme/Typography';

interface Props {
  image?: ReactNode;
  title: string;
  /**
   * If missing or empty, no subtitle element is rendered, so a test cannot find its ID either.
   * With the prefix "customize-schedule" the ID is "customize-schedule-subtitle"; without a prefix
   * neither text gets one.
   */
  subtitle?: string;
  /** Followed by "-title" and "-subtitle". */
  testIDPrefix?: string;
}

/** The centered top of a sign-up step. */
export const StepHeading = ({ image, title, subtitle, testIDPrefix }: Props) => (
  <Stack space={4} align="center">
    {image}
    <Stack space={2}>
      <Typography type="page.title" align="center" testID={testIDPrefix && `${testIDPrefix}-title`}>
        {title}
      </Typography>
      {subtitle ? (
        <Typography align="center" testID={testIDPrefix && `${testIDPrefix}-subtitle`}>
          {subtitle}
        </Typography>
      ) : null}
    </Stack>
  </Stack>
);
