/*
 * Stacks an optional icon, a bold title and an optional subtitle, all centred.
 */
import type { Drawing } from '@qvo/assets/icons';
import { Stack } from '@qvo/design-system/layout/Stack';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';

const { colors, spacing } = getTheme();

/**
 * A missing or empty subtitle leaves out its whole element, so the Stack has no blank row.
 */
interface LargeHeadingProps {
  title: string;
  subtitle?: string;
  Icon?: Drawing;
  /**
   * Falls back to the theme's brand icon colour.
   */
  iconColor?: string;
  /**
   * Used for both width and height, so the icon's box is square; 48 unless given.
   */
  iconSize?: number;
  /**
   * With `page` the parts become `page-title` and `page-subtitle`; without an id they get none.
   */
  testID?: string;
}

/** The centered heading at the top of most form pages. */
export const LargeHeading = ({
  title,
  subtitle,
  Icon,
  iconColor = colors.tokens['icon.brand'],
  iconSize = 48,
  testID,
}: LargeHeadingProps) => (
  <Stack space={spacing.stacks.spacing_50} align="center" testID={testID}>
    {Icon && <Icon width={iconSize} height={iconSize} color={iconColor} />}
    <Typography type="page.title" weight="bold" align="center" testID={testID && `${testID}-title`}>
      {title}
    </Typography>
    {subtitle ? (
      <Typography align="center" testID={testID && `${testID}-subtitle`}>
        {subtitle}
      </Typography>
    ) : null}
  </Stack>
);
