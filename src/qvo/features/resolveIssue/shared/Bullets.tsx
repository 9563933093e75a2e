/*
 * Renders each text as a top-aligned bullet. `lines` is cast without a check, so it must be an
 * array of strings, and distinct ones, since each text is also its key.
 */
import { ListItem } from '@qvo/design-system/cards/BulletListItem';
import { Stack } from '@qvo/design-system/layout/Stack';
import { getTheme } from '@qvo/design-system/theme/theme';

const { stacks } = getTheme().spacing;

/** `lines` is a list from the text catalog. */
export function Bullets({ lines, testID }: { lines: unknown; testID: string }) {
  return (
    <Stack space={stacks.spacing_75}>
      {(lines as string[]).map((line, index) => (
        <ListItem key={line} text={line} align="top" testID={`${testID}-bullet-point-${index}`} />
      ))}
    </Stack>
  );
}
