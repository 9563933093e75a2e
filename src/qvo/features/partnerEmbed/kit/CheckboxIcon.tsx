/*
 * Draws a checkbox as a rounded square, filled with a check mark or just outlined; it handles no
 * presses, so the caller owns the checked state.
 */
import { CheckboxIconCheckmark } from '@qvo/assets/partnerIcons';
import { Box } from '@qvo/design-system/layout/Box';

import { palette } from './palette';

interface Props {
  checked?: boolean;
  disabled?: boolean;
  size?: number;
  testID?: string;
}

export function CheckboxIcon({ checked = false, disabled = false, size = 20, testID }: Props) {
  // The border exists only in the unchecked look. A disabled box keeps its mark and changes just
  // its fill or border color.
  const look = checked
    ? { backgroundColor: disabled ? palette.surface.disabled : palette.action.primary }
    : { borderWidth: 1.5, borderColor: disabled ? palette.border.disabled : palette.icon.subdued };
  return (
    <Box width={size} height={size} style={[{ borderRadius: 6 }, look]} testID={testID}>
      {checked && <CheckboxIconCheckmark width={size} height={size} color={palette.icon.onDark} />}
    </Box>
  );
}
