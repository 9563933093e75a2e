/*
 * Lays out a raised card of bullets, with an icon column sized to its content beside a column for
 * the text. The card spreads its bullet objects into the row component, so both share one props
 * shape.
 */
import type { ReactNode } from 'react';

import type { Drawing } from '@qvo/assets/icons';
import { Surface } from '@qvo/design-system/cards/Surface';
import { Column, Columns } from '@qvo/design-system/layout/Columns';
import { Stack } from '@qvo/design-system/layout/Stack';
import { Divider } from '@qvo/design-system/page/Divider';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';

const { stacks } = getTheme().spacing;

interface CardDescriptionBulletProps {
  leftIcon: Drawing;
  iconColor?: string;
  contents: ReactNode;
}

/**
 * A plain string is wrapped in Typography, while other nodes render as given and bring their own
 * text styling. Without an iconColor no color prop is passed, which leaves the icon its default.
 */
export const CardDescriptionBullet = ({
  leftIcon: Icon,
  iconColor,
  contents,
}: CardDescriptionBulletProps) => (
  <Columns space={stacks.spacing_100} paddingY={stacks.spacing_100}>
    <Column sizing="content">
      <Icon width={24} height={24} {...(iconColor && { color: iconColor })} />
    </Column>
    <Column>{typeof contents === 'string' ? <Typography>{contents}</Typography> : contents}</Column>
  </Columns>
);

export const DescriptionCard = ({
  bullets,
}: {
  /**
   * Rows are keyed by index, which suits a list whose order stays fixed.
   */
  bullets: readonly CardDescriptionBulletProps[];
}) => (
  <Surface radius="xxxl" elevation="raised" paddingX={stacks.spacing_100}>
    <Stack divider={<Divider />}>
      {bullets.map((bullet, index) => (
        <CardDescriptionBullet key={index} {...bullet} />
      ))}
    </Stack>
  </Surface>
);
