/*
 * Renders a card with an icon beside a bold headline and a subdued body text. It holds no state:
 * the variant goes straight to the Surface, and the spacing is read from the theme once, when the
 * module loads.
 */
import type { Drawing } from '@qvo/assets/icons';
import { Surface } from '@qvo/design-system/cards/Surface';
import { Column, Columns } from '@qvo/design-system/layout/Columns';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';

const { stacks } = getTheme().spacing;
/**
 * Used for width and height alike, which keeps the icon's box square.
 */
const ICON_SIZE = 22;

interface Props {
  variant: 'base' | 'subdued';
  Icon: Drawing;
  headline: string;
  body: string;
}

export const InlineMessage = ({ variant, Icon, headline, body }: Props) => (
  <Surface variant={variant} radius="xl" padding={stacks.spacing_100}>
    <Columns space={stacks.spacing_75}>
      <Icon width={ICON_SIZE} height={ICON_SIZE} />
      <Column gap={stacks.spacing_25}>
        <Typography type="body.md.bold">{headline}</Typography>
        <Typography type="body.md" color="tokens.text.subdued">
          {body}
        </Typography>
      </Column>
    </Columns>
  </Surface>
);
