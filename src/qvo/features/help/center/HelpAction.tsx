/*
 * Draws one tappable row with an optional icon, a title, an optional subtext and a chevron. It
 * holds no state and knows no route: what a press does is up to the caller, and `action` affects
 * the look and the accessibility texts.
 */
import { ChevronRightIcon } from '@qvo/assets/icons';
import { AnimatedPressable } from '@qvo/design-system/buttons/AnimatedPressable';
import { Surface } from '@qvo/design-system/cards/Surface';
import { Column, Columns } from '@qvo/design-system/layout/Columns';
import { Stack } from '@qvo/design-system/layout/Stack';
import { createStyleSheet } from '@qvo/design-system/theme/styleSheet';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';

import type { HelpActionContent } from '../actions/types';

const { stacks } = getTheme().spacing;
const CHEVRON_SIZE = 20;

/**
 * The fade applies to the row's contents and not to the surface around them, so a disabled warning
 * keeps its full background and border color. The text width is capped to leave room for the icon
 * and the chevron.
 */
const styles = createStyleSheet(({ colors: { tokens } }) => ({
  warning: {
    backgroundColor: tokens['surface.warning'],
    borderColor: tokens['border.warning.subdued'],
  },
  disabled: { opacity: 0.4 },
  texts: { maxWidth: 230 },
}));

interface Props {
  /**
   * Takes the content type without a path, which lets the support sheet pass rows that open no
   * screen.
   */
  action: HelpActionContent;
  /**
   * Called for disabled rows too, so a caller whose rows can be disabled has to check that before
   * acting.
   */
  onPress: () => void;
  testID: string;
}

/** One row of the help center. A disabled row still takes the press, which is logged. */
export const HelpAction = ({ action, onPress, testID }: Props) => (
  <AnimatedPressable
    onPress={onPress}
    accessibilityRole="button"
    accessibilityLabel={action.title}
    accessibilityHint={action.subtext}
    testID={testID}
  >
    <Surface
      variant="outlined"
      radius="xl"
      padding={stacks.spacing_100}
      style={action.style === 'warning' && styles.warning}
    >
      <Columns space={stacks.spacing_75} alignY="center" style={action.disabled && styles.disabled}>
        {action.icon}
        <Column>
          <Stack space={stacks.spacing_25} style={styles.texts}>
            <Typography type="label">{action.title}</Typography>
            {action.subtext ? <Typography type="body.md">{action.subtext}</Typography> : null}
          </Stack>
        </Column>
        <ChevronRightIcon width={CHEVRON_SIZE} height={CHEVRON_SIZE} />
      </Columns>
    </Surface>
  </AnimatedPressable>
);
