/*
 * Holds the two building blocks that the move-in cards share, so their padding, corners and gaps
 * stay the same.
 */
import type { ReactNode } from 'react';

import type { Drawing } from '@qvo/assets/icons';
import { Surface } from '@qvo/design-system/cards/Surface';
import { Column } from '@qvo/design-system/layout/Columns';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';

const { stacks } = getTheme().spacing;

/**
 * MoveInCard can render two of these at once, the progress and the step-up offer, so the testID
 * isn't unique on the screen.
 */
export function MoveInSurface({ children }: { children: ReactNode }) {
  return (
    <Surface
      variant="subdued"
      radius="xxxl"
      padding={stacks.spacing_100}
      gap={stacks.spacing_125}
      testID="move-in-card"
    >
      {children}
    </Surface>
  );
}

/**
 * Takes the icon as a component, not an element, so that its size is set here.
 */
export function Notice({ Icon, title, body }: { Icon: Drawing; title: string; body: string }) {
  return (
    <Surface
      variant="subdued"
      radius="lg"
      direction="row"
      padding={stacks.spacing_100}
      gap={stacks.spacing_75}
    >
      <Icon width={22} height={22} />
      <Column gap={stacks.spacing_25}>
        <Typography type="body.bold">{title}</Typography>
        <Typography type="body.md" color="tokens.text.subdued">
          {body}
        </Typography>
      </Column>
    </Surface>
  );
}
