import type { ReactNode } from 'react';

import type { Drawing } from '@qvo/assets/icons';
import { AnimatedPressable } from '@qvo/design-system/buttons/AnimatedPressable';
import { Surface } from '@qvo/design-system/cards/Surface';
import { Stack } from '@qvo/design-system/layout/Stack';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';

const { spacing } = getTheme();

interface Props {
  Icon: Drawing;
  title: string;
  /** Right after the title, such as an info button. */
  accessory?: ReactNode;
  /** The value area on the right. */
  children?: ReactNode;
  /** Makes the whole row a button. */
  onPress?: () => void;
  testID: string;
}

/** An outlined row of the rent and bill schedule pages. */
export function SummaryRow({ Icon, title, accessory, children, onPress, testID }: Props) {
  const card = (
    <Surface
      variant="outlined"
      radius="xl"
      direction="row"
      alignY="center"
      gap={3}
      paddingX={4}
      paddingY={2}
      style={{ minHeight: spacing.spacing_350 }}
      testID={onPress ? undefined : testID}
    >
      <Icon width={24} height={24} />
      <Stack horizontal space={2} align="center" sizing="fluid">
        <Typography type="label" style={{ flexShrink: 1 }}>
          {title}
        </Typography>
        {accessory}
      </Stack>
      <Stack horizontal space={1} align="center">
        {children}
      </Stack>
    </Surface>
  );
  if (!onPress) return card;
  return (
    <AnimatedPressable accessibilityRole="button" onPress={onPress} testID={testID}>
      {card}
    </AnimatedPressable>
  );
}
