import type { ReactNode } from 'react';

import { ArrowTopRightOnSquareIcon } from '@qvo/assets/icons';
import { createStyleSheet } from '@qvo/design-system/theme/styleSheet';
import { Typography } from '@qvo/design-system/theme/Typography';
import { openLink } from '@qvo/services/linkOpener/linkOpener';

const styles = createStyleSheet(() => ({ icon: { transform: [{ translateY: 2 }] } }));

interface Props {
  children?: ReactNode;
  billerSiteUrl?: string;
  iconColor?: string;
  underline?: boolean;
}

/** A biller's name inside a sentence. It opens the biller's site when there is one. */
export function BillerLink({ children, billerSiteUrl, iconColor, underline }: Props) {
  const look = { type: 'header.sm', color: 'tokens.text.link.inline' } as const;
  if (!billerSiteUrl) return <Typography {...look}>{children}</Typography>;
  return (
    <Typography
      {...look}
      link={underline}
      accessibilityRole="link"
      onPress={() => void openLink(billerSiteUrl)}
    >
      {children}
      {/* Non-breaking, so the icon never wraps onto a line of its own. */}
      {'\u00a0'}
      <ArrowTopRightOnSquareIcon width={16} height={16} color={iconColor} style={styles.icon} />
    </Typography>
  );
}
