/*
 * Centres an optional icon in a filled circle. The fill is the lighter background for the 'brand'
 * variant and the brand surface otherwise, also when no variant is given. Without an icon the
 * empty circle is still drawn at its full size.
 */
import type { Drawing } from '@qvo/assets/icons';
import { Box } from '@qvo/design-system/layout/Box';

export interface CircleWithIconProps {
  icon?: Drawing;
  size?: number;
  iconColor?: string;
  iconSize?: number;
  /** The variant of the card beneath, which the circle contrasts with. */
  variant?: 'brand' | 'default';
  testID?: string;
}

export function CircleWithIcon({
  icon: Icon,
  size = 44,
  iconColor,
  iconSize = 24,
  variant,
  testID,
}: CircleWithIconProps) {
  return (
    <Box
      width={size}
      height={size}
      radius="full"
      alignX="center"
      alignY="center"
      background={variant === 'brand' ? 'tokens.background.lighter' : 'tokens.surface.brand'}
      testID={testID}
    >
      {Icon && (
        <Icon width={iconSize} height={iconSize} color={iconColor} testID={`${testID}-icon`} />
      )}
    </Box>
  );
}
