import { Stack } from '@qvo/design-system/layout/Stack';
import { Typography, type TypographyProps } from '@qvo/design-system/theme/Typography';

const PARAGRAPH_BREAK = /\n{2,}/;
const AMOUNT = /(\$\d{1,3}(?:,\d{3})*(?:\.\d{1,2})?)/;

/** The paragraphs of a text, with every dollar amount in bold. */
export function formatMoneyBold(text: string, typography: TypographyProps = {}) {
  if (!text) return null;
  return (
    <Stack space={2}>
      {text.split(PARAGRAPH_BREAK).map((paragraph, index) => (
        <Typography key={index} {...typography}>
          {paragraph.split(AMOUNT).map((piece, position) =>
            // The split puts the amounts at the odd indices.
            position % 2 === 0 ? (
              piece
            ) : (
              <Typography key={position} {...typography} weight="bold">
                {piece}
              </Typography>
            ),
          )}
        </Typography>
      ))}
    </Stack>
  );
}
