import { Children, isValidElement } from 'react';
import type { ReactNode } from 'react';

import { AnimatedPressable } from '@qvo/design-system/buttons/AnimatedPressable';
import { Typography } from '@qvo/design-system/theme/Typography';
import type { TypographyProps } from '@qvo/design-system/theme/Typography';

export interface LinkTextProps extends TypographyProps {
  /** For a link inside a paragraph. */
  inline?: boolean;
}

const textOf = (node: ReactNode): string =>
  Children.toArray(node)
    .map((child) =>
      isValidElement<{ children?: ReactNode }>(child)
        ? textOf(child.props.children)
        : String(child),
    )
    .join('');

/** A link inside or beside running text. */
export const LinkText = ({
  inline = false,
  onPress,
  testID,
  accessibilityHint,
  ...props
}: LinkTextProps) => {
  const pressProps = {
    onPress,
    testID,
    accessibilityHint,
    accessibilityRole: 'link',
    accessibilityLabel: textOf(props.children),
  } as const;

  // The font's own line height adds no room above and below the words of a paragraph.
  if (inline) return <Typography {...props} {...pressProps} link withoutLineHeight />;
  return (
    <AnimatedPressable {...pressProps}>
      <Typography {...props} link withoutLineHeight />
    </AnimatedPressable>
  );
};
