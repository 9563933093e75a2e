/*
 * Renders one pressable row of the settings list: an icon, a title with optional smaller text
 * below it, an optional pill, and a chevron, closed by a divider. The disabled flag runs through
 * the whole row: it blocks the press, dims the title and the default icon color, and removes both
 * the red dot and the chevron.
 */
import type { ReactNode } from 'react';

import { ChevronRightIcon, type Drawing } from '@qvo/assets/icons';
import { AnimatedPressable } from '@qvo/design-system/buttons/AnimatedPressable';
import { Box } from '@qvo/design-system/layout/Box';
import { Stack } from '@qvo/design-system/layout/Stack';
import { Divider } from '@qvo/design-system/page/Divider';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';

const { tokens } = getTheme().colors;

const ROW_HEIGHT = 50;
/**
 * Used when subText is not empty. Both heights are minimums, so a title that wraps can still make
 * the row taller.
 */
const ROW_HEIGHT_WITH_SUBTEXT = 70;
const ICON_SIZE = 24;
const DOT_SIZE = 8;

export interface SettingsListItemProps {
  testID: string;
  leftIcon: Drawing;
  leftIconColor?: string;
  displayTitle: string;
  subText?: string;
  pill?: ReactNode;
  disabled?: boolean;
  showNeedsAttentionRedDot?: boolean;
  onSettingItemClicked: () => void;
}

/**
 * The default of leftIconColor reads disabled, so disabled has to stay ahead of it in this
 * pattern; parameters are initialized from left to right. A color passed by the caller wins even
 * on a disabled row.
 */
export function SettingsListItem({
  testID,
  leftIcon: Icon,
  disabled = false,
  leftIconColor = tokens[disabled ? 'icon.brand.disabled' : 'icon.primary'],
  displayTitle,
  subText = '',
  pill,
  showNeedsAttentionRedDot = false,
  onSettingItemClicked,
}: SettingsListItemProps) {
  return (
    <AnimatedPressable
      accessibilityRole="button"
      testID={testID}
      disabled={disabled}
      onPress={onSettingItemClicked}
    >
      <Stack
        horizontal
        space={3}
        align="center"
        style={{ minHeight: subText ? ROW_HEIGHT_WITH_SUBTEXT : ROW_HEIGHT }}
      >
        <Icon width={ICON_SIZE} height={ICON_SIZE} color={leftIconColor} />
        <Stack space={0.5} sizing="fluid" paddingY={2}>
          <Typography color={disabled ? 'tokens.text.disabled' : 'tokens.text.default'}>
            {displayTitle}
          </Typography>
          {subText ? (
            <Typography type="body.md" color="tokens.text.subdued">
              {subText}
            </Typography>
          ) : null}
        </Stack>
        {pill}
        {showNeedsAttentionRedDot && !disabled && (
          <Box
            width={DOT_SIZE}
            height={DOT_SIZE}
            radius="full"
            background="tokens.surface.critical.dark"
          />
        )}
        {!disabled && (
          <ChevronRightIcon width={ICON_SIZE} height={ICON_SIZE} color={tokens['icon.primary']} />
        )}
      </Stack>
      <Box paddingLeft={9}>
        <Divider />
      </Box>
    </AnimatedPressable>
  );
}
