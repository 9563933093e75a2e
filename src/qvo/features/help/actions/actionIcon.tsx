/*
 * Renders a drawing at 24 by 24 unless `props` override the size.
 */
import type { Drawing, DrawingProps } from '@qvo/assets/icons';

const SIZE = 24;

export const actionIcon = (Icon: Drawing, props?: DrawingProps) => (
  <Icon width={SIZE} height={SIZE} {...props} />
);
