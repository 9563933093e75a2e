/*
 * Draws the show/hide button of a card and keeps no state of its own. The parent owns `isShown`
 * and has to flip it in `onPress`. The label names what the next press does, so `isShown: true`
 * reads "Hide details".
 */
import { ToggleOffIcon, ToggleOnIcon } from '@qvo/assets/icons';
import { IconButton } from '@qvo/design-system/buttons/IconButton';
import { FloatBox } from '@qvo/design-system/layout/FloatBox';
import { getTheme } from '@qvo/design-system/theme/theme';

const { spacing } = getTheme();

/** Hides and reveals the numbers on a card, from its top right corner. */
export const VisibilityToggle = ({
  isShown,
  onPress,
}: {
  isShown: boolean;
  onPress: () => void;
}) => (
  <FloatBox top={spacing.spacing_75} right={spacing.spacing_100}>
    <IconButton
      Icon={isShown ? ToggleOffIcon : ToggleOnIcon}
      accessibilityLabel={isShown ? 'Hide details' : 'Show details'}
      hitSlop={spacing.spacing_75}
      testID="toggle-visibility"
      onPress={onPress}
    />
  </FloatBox>
);
