/*
 * Draws a field's label as Typography with a margin below; given props follow the default `type`
 * and a given style follows the margin, so both can override.
 */
import type { ReactNode } from 'react';

import { createStyleSheet } from '@qvo/design-system/theme/styleSheet';
import { Typography } from '@qvo/design-system/theme/Typography';
import type { TypographyProps } from '@qvo/design-system/theme/Typography';

const styles = createStyleSheet(({ spacing }) => ({
  label: { marginBottom: spacing.spacing_50 },
}));

/**
 * `children` is excluded because the text comes in through `label`.
 */
export interface FormLabelProps extends Omit<TypographyProps, 'children'> {
  label?: ReactNode;
}

/** The label above a field. */
export const FormLabel = ({ label, style, ...props }: FormLabelProps) => (
  <Typography type="label" {...props} style={[styles.label, style].flat()}>
    {label}
  </Typography>
);
