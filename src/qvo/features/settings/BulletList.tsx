/*
 * Renders strings as evenly spaced rows in the given order; counting starts at zero, so with the
 * test id "tips" the second row is "tips-1".
 */
import { ListItem } from '@qvo/design-system/cards/BulletListItem';
import { Stack } from '@qvo/design-system/layout/Stack';

/** Bullet rows whose test ids are `testID` and their position. */
export function BulletList({ items, testID }: { items: readonly string[]; testID: string }) {
  return (
    <Stack space={2}>
      {items.map((text, index) => (
        <ListItem
          key={index}
          text={text}
          align="top"
          space={2}
          paddingX={2}
          testID={`${testID}-${index}`}
        />
      ))}
    </Stack>
  );
}
