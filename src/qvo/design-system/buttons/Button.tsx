/*
 * Renders the main button by combining a size, a fill type and a color look into one style list on
 * an `AnimatedPressable`. The loading, disabled and pressed flags are first reduced to a single
 * state, which then picks both the caption color and the extra container style. The bright purple
 * experiment can swap the color before the look is read, and it alone enables the pressed state.
 * While loading, a spinner takes the place of the icon and the caption.
 */
import { Text } from 'react-native';
import type { TextStyle, ViewStyle } from 'react-native';

import type { Drawing } from '@qvo/assets/icons';
import { AnimatedPressable } from '@qvo/design-system/buttons/AnimatedPressable';
import type { AnimatedPressableProps } from '@qvo/design-system/buttons/AnimatedPressable';
import { LoadingSpinner } from '@qvo/design-system/buttons/LoadingSpinner';
import { buttonLooks, toBrightPurple } from '@qvo/design-system/buttons/buttonLooks';
import type { ButtonColor, ButtonLook, ButtonType } from '@qvo/design-system/buttons/buttonLooks';
import { usePressed } from '@qvo/design-system/buttons/usePressed';
import { Box } from '@qvo/design-system/layout/Box';
import { createStyleSheet } from '@qvo/design-system/theme/styleSheet';
import { useBrightPurpleButtonsExperiment } from '@qvo/experimentation';

type ButtonSize = 'default' | 'sm' | 'md';
type ButtonState = 'loading' | 'disabled' | 'pressed' | 'resting';

export interface ButtonProps extends Omit<AnimatedPressableProps, 'children' | 'disabled'> {
  label?: string;
  /** The caption; it wins over `label`. */
  children?: string;
  loading?: boolean;
  disabled?: boolean;
  color?: ButtonColor;
  type?: ButtonType;
  size?: ButtonSize;
  Icon?: Drawing;
  /** Default `left`. */
  iconPosition?: 'left' | 'right';
  /** Follows `size` by default. */
  iconSize?: 'sm' | 'default';
}

/**
 * `md` has no entry, so without an `iconSize` its icon gets an undefined width and height and does
 * not count as small.
 */
const iconSides: Partial<Record<ButtonSize, number>> = { sm: 16, default: 24 };

/**
 * A blocked state is checked first, so it wins over the fill type. A pressed button whose look has
 * no `pressedCaption` falls through to its resting color, which is `bareCaption` for the types
 * without a colored fill.
 */
const captionColor = (look: ButtonLook, type: ButtonType | undefined, state: ButtonState) => {
  if (state === 'loading' || state === 'disabled') return look.blockedCaption;
  if (state === 'pressed' && look.pressedCaption) return look.pressedCaption;
  return type === 'outline' || type === 'minimal' ? look.bareCaption : look.caption;
};

export const stylesheet = createStyleSheet(({ colors, fontFamily, fontSize, radius, spacing }) => ({
  container: {
    base: { borderRadius: radius.full, alignItems: 'center', justifyContent: 'center' },
    variants: {
      size: {
        // These are minimum heights, so large fonts fit.
        default: { minHeight: spacing.spacing_300, width: '100%' },
        md: { minHeight: 54, width: '100%' },
        sm: {
          minHeight: spacing.spacing_275,
          paddingHorizontal: spacing.spacing_100,
          alignSelf: 'center',
        },
      },
    },
  },
  fill: {
    variants: {
      type: {
        default: {},
        outline: { backgroundColor: colors.tokens['surface.default'], borderWidth: 1 },
        minimal: {
          backgroundColor: 'transparent',
          borderColor: 'transparent',
          borderWidth: 0,
        },
        bordered: { borderColor: colors.tokens['border.default'], borderWidth: 1 },
      },
    },
  },
  iconOnly: { paddingHorizontal: 0 } satisfies ViewStyle,
  caption: {
    base: {
      fontFamily: fontFamily.abcDiatype.medium,
      fontSize: fontSize.sm,
      textAlign: 'center',
      flexShrink: 1,
      // Shows only where a caption takes several lines.
      paddingVertical: spacing.spacing_50,
    },
    variants: {
      small: { true: { fontSize: fontSize.xs } },
      bold: {
        true: {
          fontFamily: fontFamily.abcDiatype.bold,
          lineHeight: 22,
          letterSpacing: -0.16,
        },
      },
    },
  },
  besideIcon: { padding: spacing.spacing_75 } satisfies TextStyle,
}));

export const Button = ({
  label,
  children,
  loading = false,
  disabled = false,
  color,
  type,
  size,
  Icon,
  iconPosition = 'left',
  iconSize,
  style,
  accessibilityState,
  ...props
}: ButtonProps) => {
  const { isBrightPurpleEnabled } = useBrightPurpleButtonsExperiment();
  const { isPressed, pressHandlers } = usePressed(props);

  // The swap needs the type as well as the color. An undefined color is still allowed here, since
  // the next line handles it.
  const shownColor = isBrightPurpleEnabled ? toBrightPurple(color, type) : color;
  // There are two fallbacks: a missing color becomes `primary`, and a color name without a look
  // also gets the primary look instead of crashing on undefined.
  const look = buttonLooks[shownColor ?? 'primary'] ?? buttonLooks.primary;
  const caption = children ?? label;
  const isBlocked = loading || disabled;
  // The order matters: a button that is both loading and disabled counts as loading, and a blocked
  // one can't count as pressed.
  const state = ((): ButtonState => {
    if (loading) return 'loading';
    if (disabled) return 'disabled';
    return isPressed && isBrightPurpleEnabled ? 'pressed' : 'resting';
  })();

  const textColor = captionColor(look, type, state);
  // An explicit `iconSize` wins over `size`: a `sm` button has a 16 px icon, but 24 px with
  // `iconSize="default"`.
  const iconSide = iconSides[iconSize ?? size ?? 'default'];
  const hasSmallIcon = iconSide === iconSides.sm;
  const icon = Icon && (
    <Icon width={iconSide} height={iconSide} color={textColor} stroke={textColor} />
  );

  // The spinner hides the caption, so while loading the label tells it to screen readers; a
  // caller's own label in `props` wins. A look with a pressed style shows the press by itself, so
  // `pressOpacity: 1` switches the fade off. In the style list later entries win: the state's
  // style overrides the look and the fill, and the caller's `style` overrides them all. The
  // resting state adds nothing.
  return (
    <AnimatedPressable
      accessibilityRole="button"
      accessibilityLabel={loading ? caption : undefined}
      {...props}
      {...(look.pressed && { ...pressHandlers, pressOpacity: 1 })}
      accessibilityState={{ busy: loading, ...accessibilityState }}
      disabled={isBlocked}
      style={[
        stylesheet.resolve('container', { size }),
        look.container,
        stylesheet.resolve('fill', { type }),
        state !== 'resting' && look[state],
        Icon && !caption && stylesheet.iconOnly,
        style,
      ]}
    >
      {loading ? (
        <LoadingSpinner size="xs" color="dark" />
      ) : (
        <Box
          direction="row"
          alignY="center"
          gap={icon && hasSmallIcon ? 2 : 0}
          paddingX={type === 'outline' || type === 'minimal' ? 0 : 4}
        >
          {iconPosition === 'left' && icon}
          {!!caption && (
            <Text
              style={[
                stylesheet.resolve('caption', {
                  small: size === 'sm',
                  bold: look.hasBoldCaption,
                }),
                { color: textColor },
                icon && !hasSmallIcon && stylesheet.besideIcon,
              ]}
            >
              {caption}
            </Text>
          )}
          {iconPosition === 'right' && icon}
        </Box>
      )}
    </AnimatedPressable>
  );
};
