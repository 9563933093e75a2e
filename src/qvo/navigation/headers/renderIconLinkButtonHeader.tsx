/*
 * Draws a pressable icon with a caption beside it, for use in a header. The render function is a
 * thin wrapper that turns plain props into the element.
 */
import type { Drawing } from '@qvo/assets/icons';
import { AnimatedPressable } from '@qvo/design-system/buttons/AnimatedPressable';
import { Stack } from '@qvo/design-system/layout/Stack';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';

/**
 * Read once when the module loads, not on each render.
 */
const { stacks } = getTheme().spacing;

interface IconLinkButtonHeaderProps {
  icon: Drawing;
  label: string;
  onPress?: () => void;
}

/**
 * `icon` is renamed with a capital because JSX takes a lower-case tag for a built-in element, not
 * a component.
 */
export const IconLinkButtonHeader = ({ icon: Icon, label, onPress }: IconLinkButtonHeaderProps) => (
  <AnimatedPressable onPress={onPress} accessibilityRole="button" testID="header-icon-link-button">
    <Stack horizontal align="center" space={stacks.spacing_25}>
      <Icon />
      <Typography type="body.md.hyperlink">{label}</Typography>
    </Stack>
  </AnimatedPressable>
);

/** An icon with an underlined caption for a header slot. */
export const renderIconLinkButtonHeader = (props: IconLinkButtonHeaderProps) => (
  <IconLinkButtonHeader {...props} />
);
