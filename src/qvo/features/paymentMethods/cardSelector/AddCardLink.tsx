/*
 * Draws a plus icon and a label as one pressable link.
 */
import { PlusIcon } from '@qvo/assets/icons';
import { AnimatedPressable } from '@qvo/design-system/buttons/AnimatedPressable';
import { Columns } from '@qvo/design-system/layout/Columns';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';

const { colors, spacing } = getTheme();

/**
 * It holds no rule about when a card may be added. The caller decides whether to render it, as the
 * selection sheet does by checking for a handler and for room in the wallet.
 */
export const AddCardLink = ({ label, onPress }: { label: string; onPress: () => void }) => (
  <AnimatedPressable accessibilityRole="button" testID="add-card-link" onPress={onPress}>
    <Columns space={spacing.stacks.spacing_50} paddingY={spacing.stacks.spacing_75} alignY="center">
      <PlusIcon width={20} height={20} color={colors.tokens['icon.brand']} />
      <Typography type="button" color="tokens.text.link.inline">
        {label}
      </Typography>
    </Columns>
  </AnimatedPressable>
);
