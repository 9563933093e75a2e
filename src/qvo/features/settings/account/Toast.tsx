/*
 * Draws a colored box with an icon, a title and an optional description, and keeps no state or
 * timer.
 */
import {
  CheckCircleOutlineIcon,
  InfoCircleIcon,
  OutlineExclamationTriangleIcon,
} from '@qvo/assets/icons';
import { Box } from '@qvo/design-system/layout/Box';
import { Stack } from '@qvo/design-system/layout/Stack';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';

const { tokens } = getTheme().colors;

/**
 * The keys double as the allowed values of the variant prop, so adding an entry here is enough to
 * offer a new look. The const assertion keeps the token names as literals instead of plain
 * strings.
 */
const variants = {
  brand: { background: 'tokens.surface.brand.dark', Icon: InfoCircleIcon },
  highlight: { background: 'tokens.surface.highlight.dark', Icon: InfoCircleIcon },
  warning: { background: 'tokens.surface.warning.dark', Icon: OutlineExclamationTriangleIcon },
  error: { background: 'tokens.surface.critical.dark', Icon: InfoCircleIcon },
  success: { background: 'tokens.surface.success.dark', Icon: CheckCircleOutlineIcon },
} as const;

interface Props {
  title: string;
  /**
   * An empty string counts as no description and adds no second line.
   */
  description?: string;
  variant?: keyof typeof variants;
  testID?: string;
}

/** A status box. Its parent shows and hides it. */
export function Toast({ title, description, variant = 'brand', testID }: Props) {
  // The icon gets a resolved color from the theme, while the box and the texts take token names.
  const { background, Icon } = variants[variant];
  return (
    <Stack
      horizontal
      space={3}
      align="center"
      padding={4}
      radius="md"
      background={background}
      accessibilityRole="alert"
      testID={testID}
    >
      <Icon width={20} height={20} color={tokens['icon.onDark']} />
      <Box sizing="fluid">
        <Typography type="header.sm" color="tokens.text.onDark">
          {title}
        </Typography>
        {description ? (
          <Typography type="label.sm" color="tokens.text.onDark">
            {description}
          </Typography>
        ) : null}
      </Box>
    </Stack>
  );
}
