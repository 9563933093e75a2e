/*
 * Shows the categories as a row of pills that scrolls sideways, with the selected one highlighted.
 * The selection belongs to the parent: a press only reports the category, and the highlight moves
 * once the parent passes a new value back.
 */
import { ScrollView } from 'react-native';

import { AnimatedPressable } from '@qvo/design-system/buttons/AnimatedPressable';
import { Box } from '@qvo/design-system/layout/Box';
import { Stack } from '@qvo/design-system/layout/Stack';
import { Typography } from '@qvo/design-system/theme/Typography';

import { getPillCategories, ProviderCategory } from './providerCategories';
import { useCategoryName } from './useCategoryName';

interface Props {
  /**
   * May include waitlist-only categories, which get no pill: MORTGAGE and UTILITIES give the pills
   * ALL and UTILITIES.
   */
  categories: readonly ProviderCategory[];
  selected: ProviderCategory;
  /**
   * Also called for the pill that is already selected, as nothing here filters out a repeated
   * press.
   */
  onPress: (category: ProviderCategory) => void;
}

export function FilterPills({ categories, selected, onPress }: Props) {
  const getName = useCategoryName();
  return (
    <Box>
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
      >
        <Stack horizontal space={2}>
          {getPillCategories(categories, getName).map((category) => {
            // Drives the accessibility state, the background and the text colour together, so that
            // screen readers and the eye get the same answer.
            const isSelected = category === selected;
            return (
              <AnimatedPressable
                key={category}
                accessibilityRole="button"
                accessibilityState={{ selected: isSelected }}
                onPress={() => onPress(category)}
                testID={`filter-pill-${category.toLowerCase()}`}
              >
                <Box
                  paddingX={4}
                  paddingY={2}
                  radius="full"
                  background={isSelected ? 'tokens.action.primary' : 'tokens.action.secondary'}
                >
                  <Typography
                    type="button.sm"
                    color={isSelected ? 'tokens.text.onDark' : 'tokens.text.link'}
                  >
                    {getName(category)}
                  </Typography>
                </Box>
              </AnimatedPressable>
            );
          })}
        </Stack>
      </ScrollView>
    </Box>
  );
}
