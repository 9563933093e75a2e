/*
 * Places a form checkbox, tied to its field by name, in a padded row.
 */
import type { ReactNode } from 'react';

import { Checkbox } from '@qvo/design-system/forms/Checkbox';
import { Box } from '@qvo/design-system/layout/Box';
import { getTheme } from '@qvo/design-system/theme/theme';

const { stacks } = getTheme().spacing;

interface DisclosureCheckboxRowProps {
  testID: string;
  /** The form field's name. */
  name: string;
  children: ReactNode;
  accessibilityLabel: string;
  accessibilityHint: string;
  overrideSpacing?: number;
  onPress?: (value: boolean) => void;
}

/**
 * An undefined overrideSpacing is left out altogether, so Checkbox does not receive the prop. A
 * spacing of 0 is still passed on.
 */
export const DisclosureCheckboxRow = ({
  overrideSpacing,
  ...props
}: DisclosureCheckboxRowProps) => (
  <Box paddingY={stacks.spacing_25}>
    <Checkbox {...props} {...(overrideSpacing !== undefined && { overrideSpacing })} />
  </Box>
);
