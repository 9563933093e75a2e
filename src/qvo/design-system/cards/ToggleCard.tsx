/*
 * Shows a header with an optional icon on the left, an optional status text and a switch on the
 * right, and a description below. The card keeps no state: the switch draws `status`, and a press
 * only reports the opposite value to the parent. The switch therefore moves once the parent passes
 * the new `status` back.
 */
import type { ReactNode } from 'react';

import type { Drawing } from '@qvo/assets/icons';
import { ToggleSwitch } from '@qvo/design-system/forms/ToggleSwitch';
import { Box } from '@qvo/design-system/layout/Box';
import { Stack } from '@qvo/design-system/layout/Stack';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';
import type { TypographyProps } from '@qvo/design-system/theme/Typography';

/**
 * Read once when the module loads, so these values are shared by every card and can serve as
 * default props.
 */
const {
  colors: { tokens },
  radius,
  spacing: { spacing_150: iconSize, stacks },
} = getTheme();

interface ToggleCardProps {
  status: boolean;
  /**
   * Gets the value wanted next, not the current one: a press while `status` is true calls it with
   * false.
   */
  setToggle: (status: boolean) => void;
  /**
   * A plain string also becomes the accessibility label of the switch; for any other node the
   * label is left undefined.
   */
  header?: ReactNode;
  description?: ReactNode;
  descriptionType?: TypographyProps['type'];
  Icon?: Drawing;
  /**
   * Spread after the default width and height, so a value given here replaces the theme's icon
   * size.
   */
  iconProps?: { width?: number; height?: number; color?: string };
  /** A short text before the switch. */
  statusLabel?: ReactNode;
  backgroundColor?: string;
  border?: boolean;
  /**
   * The switch gets this id with `-toggle` added, by default `toggle-card-toggle`.
   */
  testID?: string;
}

/** A setting with its switch and what it does. */
export const ToggleCard = ({
  status,
  setToggle,
  header,
  description,
  descriptionType = 'body.md',
  Icon,
  iconProps,
  statusLabel,
  backgroundColor = tokens['background.lighter'],
  border = false,
  testID = 'toggle-card',
}: ToggleCardProps) => (
  <Stack
    space={stacks.spacing_150}
    paddingX={stacks.spacing_100}
    paddingY={stacks.spacing_150}
    style={{
      backgroundColor,
      borderRadius: radius.md,
      borderWidth: border ? 1 : 0,
      borderColor: border ? tokens['border.default'] : 'transparent',
    }}
    testID={testID}
  >
    <Box direction="row" alignX="between" alignY="center" gap={stacks.spacing_75}>
      <Box direction="row" alignY="center" gap={stacks.spacing_50} style={{ flexShrink: 1 }}>
        {Icon ? <Icon width={iconSize} height={iconSize} {...iconProps} /> : null}
        <Typography style={{ flexShrink: 1 }}>{header}</Typography>
      </Box>
      <Box direction="row" alignY="center" gap={stacks.spacing_75}>
        {statusLabel ? (
          <Typography type="label" color="tokens.text.subdued">
            {statusLabel}
          </Typography>
        ) : null}
        <ToggleSwitch
          checked={status}
          onPress={() => setToggle(!status)}
          accessibilityLabel={typeof header === 'string' ? header : undefined}
          testID={`${testID}-toggle`}
        />
      </Box>
    </Box>
    <Typography type={descriptionType}>{description}</Typography>
  </Stack>
);
