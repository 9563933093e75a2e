/*
 * Renders partner text as a link that changes color while a pointer is over it; the hover flag is
 * its only state.
 */
import { useState } from 'react';

import { PartnerText, type TypographyProps } from './PartnerText';

export function LinkTypography({ disabled = false, onPress, color, ...props }: TypographyProps) {
  const [isHovered, setIsHovered] = useState(false);
  const enabledColor = isHovered ? 'action.hover' : 'text.link';
  const hoverHandlers = {
    onPointerEnter: () => setIsHovered(true),
    onPointerLeave: () => setIsHovered(false),
  };

  return (
    <PartnerText
      accessibilityRole="link"
      {...props}
      {...hoverHandlers}
      color={color ?? (disabled ? 'text.disabled' : enabledColor)}
      onPress={disabled ? undefined : onPress}
    />
  );
}
