import type { Drawing } from '@qvo/assets/icons';
import { CircleIconButton } from '@qvo/design-system/buttons/CircleIconButton';

interface IconHeaderProps {
  icon: Drawing;
  /** What the icon stands for, for screen readers. */
  accessibilityLabel: string;
  onPress?: () => void;
}

export const IconHeader = (props: IconHeaderProps) => (
  <CircleIconButton {...props} testID="header-icon-button" />
);

/** An icon of the caller's choice for a header slot. */
export const renderIconHeader = (props: IconHeaderProps) => <IconHeader {...props} />;

// The button looks the same on every background.
export { renderIconHeader as renderWhiteIconHeader };
