/*
 * Shows a message, with an optional bold title above it, on a background chosen by the variant.
 */
import { Stack } from '@qvo/design-system/layout/Stack';

import { palette } from './palette';
import { Typography } from './Typography';

interface Props {
  /**
   * Used directly as a key of `palette.surface`, so a new variant needs a color of the same name
   * there.
   */
  variant: 'warning' | 'info';
  title?: string;
  message: string;
  testID?: string;
}

export const InlineBanner = ({ variant, title, message, testID }: Props) => (
  <Stack
    space={1}
    padding={3}
    radius="lg"
    style={{ backgroundColor: palette.surface[variant] }}
    testID={testID}
  >
    {title ? (
      <Typography type="body.bold" testID={testID && `${testID}-title`}>
        {title}
      </Typography>
    ) : null}
    <Typography type="label.sm" testID={testID && `${testID}-message`}>
      {message}
    </Typography>
  </Stack>
);
