/*
 * Draws one category of the grid as a pressable tile with a round icon above the translated name.
 * The icon and its background come from a fixed table, the name from the shared translation hook.
 * The tile holds no state and leaves the meaning of a press to its parent.
 */
import {
  MultibillAllIcon,
  MultibillAutoIcon,
  MultibillChildcareIcon,
  MultibillIncomeTaxIcon,
  MultibillInternetIcon,
  MultibillMortgageIcon,
  MultibillUtilitiesIcon,
  type Drawing,
} from '@qvo/assets/icons';
import { AnimatedPressable } from '@qvo/design-system/buttons/AnimatedPressable';
import { Box } from '@qvo/design-system/layout/Box';
import { Stack } from '@qvo/design-system/layout/Stack';
import { createStyleSheet } from '@qvo/design-system/theme/styleSheet';
import { Typography } from '@qvo/design-system/theme/Typography';

import { ProviderCategory } from './providerCategories';
import { useCategoryName } from './useCategoryName';

/**
 * Record makes the compiler ask for an entry per category, so a value added to the generated
 * categories fails the type check until it gets an icon and a colour here.
 */
const LOOKS: Record<ProviderCategory, { Icon: Drawing; backgroundColor: string }> = {
  ALL: { Icon: MultibillAllIcon, backgroundColor: '#E5E3F8' },
  UTILITIES: { Icon: MultibillUtilitiesIcon, backgroundColor: '#F7F3CC' },
  INTERNET_PHONE_TV: { Icon: MultibillInternetIcon, backgroundColor: '#DBEAFE' },
  AUTO: { Icon: MultibillAutoIcon, backgroundColor: '#DBEAF1' },
  CHILDCARE: { Icon: MultibillChildcareIcon, backgroundColor: '#D0F0EC' },
  INCOME_TAX: { Icon: MultibillIncomeTaxIcon, backgroundColor: '#EDE0E3' },
  MORTGAGE: { Icon: MultibillMortgageIcon, backgroundColor: '#E8EDD0' },
};

interface Props {
  /**
   * Selects the look and the name, and ends the test ID in lower case: INCOME_TAX gives
   * category-card-income_tax.
   */
  category: ProviderCategory;
  onPress: () => void;
}

export function CategoryTile({ category, onPress }: Props) {
  const getName = useCategoryName();
  // A category without an entry would throw here, at the destructuring. getTileCategories prevents
  // that for the grid by dropping values that ProviderCategory does not know.
  const { Icon, backgroundColor } = LOOKS[category];

  return (
    <AnimatedPressable
      accessibilityRole="button"
      onPress={onPress}
      testID={`category-card-${category.toLowerCase()}`}
    >
      <Stack space={3} padding={4} radius="lg" border="tokens.border.subdued" style={styles.tile}>
        <Box
          width={40}
          height={40}
          radius="full"
          alignX="center"
          alignY="center"
          style={{ backgroundColor }}
        >
          <Icon width={24} height={24} />
        </Box>
        <Typography type="body.md.bold">{getName(category)}</Typography>
      </Stack>
    </AnimatedPressable>
  );
}

// Tall enough for a name on two lines, so that the tiles of a row match.
const styles = createStyleSheet(({ spacing }) => ({ tile: { minHeight: spacing.spacing_725 } }));
