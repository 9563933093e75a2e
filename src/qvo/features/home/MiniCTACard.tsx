/*
 * Lays out a small card from optional parts, with the icon and text on the left and at most one
 * control on the right. A single set of press props drives both the text area and the pill, so the
 * two do the same thing and are enabled or disabled together. The card keeps no state: whether it
 * is shown, and what a press or a dismissal does, is up to the parent.
 */
import { CloseIcon, type Drawing } from '@qvo/assets/icons';
import { AnimatedPressable } from '@qvo/design-system/buttons/AnimatedPressable';
import { IconButton } from '@qvo/design-system/buttons/IconButton';
import { Surface } from '@qvo/design-system/cards/Surface';
import { Box } from '@qvo/design-system/layout/Box';
import { Column, Columns } from '@qvo/design-system/layout/Columns';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';

const { spacing } = getTheme();
const { stacks } = spacing;

interface Props {
  icon?: Drawing;
  /**
   * Spread after the default size of 44 by 44, so a width or height given here replaces it.
   */
  iconProps?: Parameters<Drawing>[0];
  borderless?: boolean;
  /** Overrides the background. */
  color?: string;
  title?: string;
  subtitle?: string;
  /** Shown in a pill, in place of the close button. */
  ctaLabel?: string;
  onPress?: () => void;
  /**
   * The card does not hide itself, so the parent has to stop rendering it in this handler.
   */
  onDismiss?: () => void;
  /**
   * False by default, so passing `onDismiss` alone shows no close button.
   */
  dissmissible?: boolean;
  testID?: string;
}

/** A compact nudge: an icon, a line or two, and a pill or a close button. */
export function MiniCTACard({
  icon: Icon,
  iconProps,
  borderless = false,
  color,
  title,
  subtitle,
  ctaLabel,
  onPress,
  onDismiss,
  dissmissible = false,
  testID,
}: Props) {
  // Without `onPress`, both areas are disabled and also lose their button role, so a screen reader
  // does not announce a button that does nothing.
  const press = {
    onPress,
    disabled: !onPress,
    accessible: Boolean(onPress),
    accessibilityRole: onPress && ('button' as const),
  };
  // With a pill the two sides are centered on each other. Otherwise they align to the top, which
  // keeps the close button level with the first line of text.
  return (
    <Surface
      variant={borderless ? 'base' : 'outlined'}
      radius={borderless ? 'lg' : 'xxl'}
      clipped
      direction="row"
      alignY={ctaLabel ? 'center' : 'top'}
      padding={stacks.spacing_100}
      gap={stacks.spacing_75}
      style={color ? { backgroundColor: color } : undefined}
      testID={testID}
    >
      <Column>
        <AnimatedPressable {...press} testID={`${testID}-pressable`}>
          <Columns alignY="center" space={stacks.spacing_75}>
            {Icon && <Icon width={44} height={44} {...iconProps} />}
            <Column>
              {title ? <Typography type="header.sm">{title}</Typography> : null}
              {subtitle ? <Typography type="body.md">{subtitle}</Typography> : null}
            </Column>
          </Columns>
        </AnimatedPressable>
      </Column>
      {ctaLabel ? (
        <AnimatedPressable {...press} testID={`${testID}-cta-button`}>
          <Box
            height={spacing.spacing_200}
            paddingX={stacks.spacing_75}
            alignY="center"
            radius="full"
            background="tokens.action.onDark"
          >
            <Typography type="body.sm" weight="medium" color="tokens.text.action">
              {ctaLabel}
            </Typography>
          </Box>
        </AnimatedPressable>
      ) : null}
      {dissmissible && !ctaLabel && (
        <IconButton
          Icon={CloseIcon}
          size="sm"
          hitSlop={spacing.spacing_100}
          accessibilityLabel="Close"
          onPress={onDismiss}
          testID={`${testID}-dismiss-button`}
        />
      )}
    </Surface>
  );
}
