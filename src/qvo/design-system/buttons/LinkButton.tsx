/*
 * Renders a text button with optional icons on either side of an underlined caption. The color,
 * the blocked flag and the bright purple experiment together decide the caption's color, and the
 * underline takes the same one. Under the experiment the `default` and `primary` colors lose the
 * underline and show a press by changing color instead of fading. While loading, a spinner
 * replaces the whole row.
 */
import type { ReactElement } from 'react';
import { View } from 'react-native';

import { AnimatedPressable } from '@qvo/design-system/buttons/AnimatedPressable';
import type { AnimatedPressableProps } from '@qvo/design-system/buttons/AnimatedPressable';
import { LoadingSpinner } from '@qvo/design-system/buttons/LoadingSpinner';
import { Underline } from '@qvo/design-system/buttons/Underline';
import type { UnderlineProps } from '@qvo/design-system/buttons/Underline';
import { usePressed } from '@qvo/design-system/buttons/usePressed';
import { Box } from '@qvo/design-system/layout/Box';
import { createStyleSheet } from '@qvo/design-system/theme/styleSheet';
import { getColor } from '@qvo/design-system/theme/themeOptions';
import type { ColorPath } from '@qvo/design-system/theme/themeOptions';
import { Typography } from '@qvo/design-system/theme/Typography';
import { useBrightPurpleButtonsExperiment } from '@qvo/experimentation';

type LinkButtonColor = 'default' | 'primary' | 'secondary' | 'destructive' | 'jewelPurple';

export interface LinkButtonProps extends Omit<AnimatedPressableProps, 'children' | 'disabled'> {
  label?: string;
  /** The caption; it wins over `label`. */
  children?: string;
  /** What the button changes, for screen readers, where its caption does not say it. */
  subject?: string;
  loading?: boolean;
  disabled?: boolean;
  color?: LinkButtonColor;
  size?: 'default' | 'sm' | 'smWithoutPadding' | 'md';
  leftIcon?: ReactElement;
  rightIcon?: ReactElement;
  dashStyle?: UnderlineProps['dashStyle'];
}

/**
 * There is no pressed color here, because these captions show a press through the fade of
 * `AnimatedPressable`.
 */
interface CaptionColors {
  resting: ColorPath;
  blocked: ColorPath;
}

const captionColors: Record<LinkButtonColor, CaptionColors> = {
  default: { resting: 'tokens.text.link', blocked: 'tokens.text.subdued' },
  primary: { resting: 'tokens.text.action', blocked: 'tokens.text.subdued' },
  secondary: { resting: 'tokens.text.subdued', blocked: 'tokens.text.subdued' },
  destructive: { resting: 'tokens.text.critical', blocked: 'tokens.text.criticalDisabled' },
  jewelPurple: { resting: 'tokens.text.link.inline', blocked: 'tokens.text.subdued' },
};

/**
 * Replaces the table above for `default` and `primary` while the experiment is on. Both then look
 * the same.
 */
const brightPurpleColors = {
  resting: 'tokens.text.action.onLight',
  pressed: 'tokens.text.action',
  blocked: 'tokens.text.action.default.disabled',
} as const;

const styles = createStyleSheet(({ spacing }) => ({
  container: {
    base: { alignItems: 'center', justifyContent: 'center' },
    variants: {
      size: {
        default: { minHeight: spacing.spacing_300 },
        sm: { minHeight: spacing.spacing_200, paddingHorizontal: spacing.spacing_100 },
        smWithoutPadding: { minHeight: spacing.spacing_200 },
        md: {},
      },
    },
  },
  caption: { flexShrink: 1 },
  icon: { transform: [{ translateY: 4 }] },
  // Takes no space, so the caption alone is centered.
  underline: { position: 'absolute', left: 0, right: 0, bottom: -3 },
}));

/** A secondary action, rendered as an underlined caption. */
export const LinkButton = ({
  label,
  children,
  subject,
  loading = false,
  disabled = false,
  color = 'default',
  size = 'default',
  leftIcon,
  rightIcon,
  dashStyle = 'solid',
  style,
  accessibilityState,
  ...props
}: LinkButtonProps) => {
  const { isBrightPurpleEnabled } = useBrightPurpleButtonsExperiment();
  const { isPressed, pressHandlers } = usePressed(props);

  // The other colors keep their usual look even with the experiment on.
  const isBrightPurple = isBrightPurpleEnabled && (color === 'default' || color === 'primary');
  const isBlocked = loading || disabled;
  const isSmall = size === 'sm' || size === 'smWithoutPadding';
  const caption = children ?? label;

  // The pressed color is used only while the button can be pressed, so one that becomes blocked
  // during a press turns to `blocked` at once. For example, a disabled `destructive` button gets
  // `tokens.text.criticalDisabled`. A color name without an entry falls back to `default`.
  const textColor = ((): ColorPath => {
    if (isBrightPurple && !isBlocked) return brightPurpleColors[isPressed ? 'pressed' : 'resting'];
    const colors = isBrightPurple
      ? brightPurpleColors
      : (captionColors[color] ?? captionColors.default);
    return colors[isBlocked ? 'blocked' : 'resting'];
  })();
  // Applies to the `default` and `md` sizes only; the two small sizes use `button.sm` with or
  // without the experiment.
  const textType = isBrightPurple ? 'button.bold' : 'button';

  // With the caption `Edit` and the subject `Address`, a screen reader gets `Edit, Address`.
  // Without a subject the label is set only while loading, when the spinner hides the caption. A
  // label in `props` wins over both. The press handlers follow the spread props, and
  // `pressOpacity: 1` goes with them so that the color change is not doubled by a fade.
  return (
    <AnimatedPressable
      accessibilityRole="button"
      accessibilityLabel={subject ? `${caption}, ${subject}` : loading ? caption : undefined}
      {...props}
      {...(isBrightPurple && !isBlocked && { ...pressHandlers, pressOpacity: 1 })}
      accessibilityState={{ busy: loading, ...accessibilityState }}
      disabled={isBlocked}
      style={[styles.resolve('container', { size }), style]}
    >
      {loading ? (
        <LoadingSpinner size="xs" color="light" />
      ) : (
        <Box direction="row" alignY="center" gap={2}>
          {leftIcon && <View style={styles.icon}>{leftIcon}</View>}
          <View style={styles.caption}>
            <Typography type={isSmall ? 'button.sm' : textType} color={textColor} align="center">
              {caption}
            </Typography>
            {!isBrightPurple && (
              <View style={styles.underline}>
                <Underline
                  color={getColor(textColor)}
                  strokeWidth={dashStyle === 'dotted' ? 2 : 1}
                  dashStyle={dashStyle}
                />
              </View>
            )}
          </View>
          {rightIcon && <View style={styles.icon}>{rightIcon}</View>}
        </Box>
      )}
    </AnimatedPressable>
  );
};
