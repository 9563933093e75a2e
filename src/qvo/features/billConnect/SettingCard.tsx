/*
 * Draws a card that presents one setting as a row of icon, label and value, with optional content
 * under the row and an optional banner at the end. The row is built once and then placed in a
 * pressable or in a plain box, depending on whether a press handler was passed. A companion
 * component renders text meant for the value slot, plain or styled as a link. Both take spacing
 * and icon colours from the theme, which is read once when the module loads.
 */
import type { ReactNode } from 'react';

import { ChevronRightIcon } from '@qvo/assets/icons';
import type { Drawing } from '@qvo/assets/icons/drawing';
import { AnimatedPressable } from '@qvo/design-system/buttons/AnimatedPressable';
import { StackCard } from '@qvo/design-system/cards/StackCard';
import { Box } from '@qvo/design-system/layout/Box';
import { Column, Columns } from '@qvo/design-system/layout/Columns';
import { Stack } from '@qvo/design-system/layout/Stack';
import { NudgeBanner, NudgeBannerGraphic } from '@qvo/design-system/pickers/NudgeBanner';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';

const { colors, spacing } = getTheme();
const { stacks } = spacing;

interface Props {
  Icon: Drawing;
  label: string;
  /** Shown at the end of the row. */
  value?: ReactNode;
  /** Shown under the row. */
  children?: ReactNode;
  /** A banner that closes the card. */
  note?: string;
  /**
   * With a handler the whole row, value included, becomes one button. Leave it out when the value
   * brings its own press target, such as a link button.
   */
  onPress?: () => void;
  testID: string;
  tileTestID?: string;
  /**
   * Lands on the pressable or on the plain box, so a test finds the row in both cases.
   */
  rowTestID?: string;
  noteTestID?: string;
}

/** A card for one setting of a bill: its name, its value and an optional explanation. */
export function SettingCard({
  Icon,
  label,
  value,
  children,
  note,
  onPress,
  testID,
  tileTestID,
  rowTestID,
  noteTestID,
}: Props) {
  const row = (
    <Columns space={stacks.spacing_50} alignY="center">
      <Icon width={24} height={24} color={colors.tokens['icon.primary']} />
      <Column>
        <Typography type="label">{label}</Typography>
      </Column>
      {value}
    </Columns>
  );

  // The note is tested for truthiness, so an empty string draws no banner, just like undefined.
  return (
    <StackCard testID={testID}>
      <StackCard.Tile>
        <Stack space={stacks.spacing_100} paddingX={stacks.spacing_25} testID={tileTestID}>
          {onPress ? (
            <AnimatedPressable
              accessibilityRole="button"
              hitSlop={spacing.spacing_100}
              onPress={onPress}
              testID={rowTestID}
            >
              {row}
            </AnimatedPressable>
          ) : (
            <Box testID={rowTestID}>{row}</Box>
          )}
          {children}
        </Stack>
      </StackCard.Tile>
      {note ? (
        <NudgeBanner graphic={NudgeBannerGraphic.NONE} nested testID={noteTestID}>
          {note}
        </NudgeBanner>
      ) : null}
    </StackCard>
  );
}

interface SettingValueProps {
  children?: string;
  /** Draws it as a link with a chevron. */
  isLink?: boolean;
  testID?: string;
}

/**
 * The link look is only visual: nothing here handles a press, so a row that shows it needs its own
 * onPress.
 */
export const SettingValue = ({ children, isLink = false, testID }: SettingValueProps) => (
  <Columns space={stacks.spacing_25} alignY="center">
    <Typography
      type="label"
      color={isLink ? 'tokens.text.link.inline' : 'tokens.text.default'}
      testID={testID}
    >
      {children}
    </Typography>
    {isLink ? (
      <ChevronRightIcon width={20} height={20} color={colors.tokens['icon.brand']} />
    ) : null}
  </Columns>
);
