/*
 * Maps each button color to the styles and caption colors of its states, and swaps requested
 * colors for their bright-purple counterparts. Looks that differ little are spread from `primary`
 * or `destructive`, so a change to either base reaches the looks built on it. The table is built
 * once, when the module loads, from the tokens of the theme at that moment.
 */
import type { ViewStyle } from 'react-native';

import { getTheme } from '@qvo/design-system/theme/theme';

export type ButtonColor =
  | 'primary'
  | 'default'
  | 'secondary'
  | 'destructive'
  | 'jewelPurple'
  | 'brightPurple'
  | 'brightPurpleSecondary'
  | 'brightPurpleDestructive';

export type ButtonType = 'default' | 'outline' | 'minimal' | 'bordered';

/** How one button color looks in each state. */
export interface ButtonLook {
  container: ViewStyle;
  /**
   * A state's style may name only what differs from `container`; that of `primary` changes just
   * the background.
   */
  loading: ViewStyle;
  disabled: ViewStyle;
  /** Without it, the button dims while pressed. */
  pressed?: ViewStyle;
  caption: string;
  /** The caption of a button that is not filled. */
  bareCaption: string;
  /**
   * The caption color for a button that cannot be pressed.
   */
  blockedCaption: string;
  pressedCaption?: string;
  hasBoldCaption?: boolean;
}

const { tokens } = getTheme().colors;

/**
 * Sets no border width, so the border color shows only where another style adds a width.
 */
const filled = (color: string): ViewStyle => ({ backgroundColor: color, borderColor: color });

const outlined = (color: string): ViewStyle => ({
  backgroundColor: 'transparent',
  borderColor: color,
  borderWidth: 1,
});

const primary: ButtonLook = {
  container: filled(tokens['action.primary']),
  loading: { backgroundColor: tokens['action.primary.pressed.inactive'] },
  disabled: { backgroundColor: tokens['action.primary.disabled'] },
  caption: tokens['text.onDark'],
  bareCaption: tokens['text.link'],
  blockedCaption: tokens['text.subdued'],
};

/**
 * The spread comes first so that the keys below it win; `caption` and `blockedCaption` stay those
 * of `primary`.
 */
const destructive: ButtonLook = {
  ...primary,
  container: filled(tokens['action.critical.default']),
  loading: { backgroundColor: tokens['action.critical.pressed'] },
  disabled: { backgroundColor: tokens['action.critical.disabled'] },
  bareCaption: tokens['text.critical'],
};

/**
 * The explicit zero matters for `brightPurpleSecondary`, whose container has a 1 px border that
 * would otherwise survive when the two styles are merged.
 */
const brightPurpleLoading: ViewStyle = {
  ...filled(tokens['action.primary.inactive']),
  borderWidth: 0,
};

/**
 * The `Record` type makes the compiler demand an entry here for every member of `ButtonColor`.
 */
export const buttonLooks: Record<ButtonColor, ButtonLook> = {
  primary,
  default: primary,
  secondary: {
    container: filled(tokens['action.secondary']),
    loading: { backgroundColor: tokens['action.secondary.pressed.inactive'] },
    disabled: { backgroundColor: tokens['action.primary.disabled'] },
    caption: tokens['text.link'],
    bareCaption: tokens['text.link'],
    blockedCaption: tokens['text.subdued'],
  },
  destructive,
  jewelPurple: {
    ...primary,
    container: filled(tokens['surface.brand.dark']),
    bareCaption: tokens['base.interactive'],
  },
  brightPurple: {
    container: filled(tokens['action.primary.default']),
    loading: brightPurpleLoading,
    disabled: { backgroundColor: tokens['action.primary.default.disabled'] },
    pressed: filled(tokens['action.primary']),
    caption: tokens['text.onDark'],
    bareCaption: tokens['base.interactive'],
    blockedCaption: tokens['text.action.default.disabled'],
    pressedCaption: tokens['text.onDark'],
    hasBoldCaption: true,
  },
  brightPurpleSecondary: {
    container: outlined(tokens['action.secondary.stroke']),
    loading: brightPurpleLoading,
    disabled: outlined(tokens['text.action.default.disabled']),
    pressed: {
      backgroundColor: tokens['surface.brand'],
      borderColor: tokens['action.primary'],
      borderWidth: 1,
    },
    caption: tokens['base.interactive'],
    bareCaption: tokens['text.link'],
    blockedCaption: tokens['text.action.default.disabled'],
    pressedCaption: tokens['action.primary'],
    hasBoldCaption: true,
  },
  brightPurpleDestructive: {
    ...destructive,
    container: outlined(tokens['border.critical']),
    caption: tokens['text.critical'],
    hasBoldCaption: true,
  },
};

/** The color that the bright-purple experiment shows instead of the requested one. */
export const toBrightPurple = (
  color: ButtonColor = 'primary',
  type: ButtonType | undefined,
): ButtonColor => {
  // A button without a color lands here as well, through the parameter's default.
  if (color === 'primary' || color === 'default') return 'brightPurple';
  if (color === 'secondary') return 'brightPurpleSecondary';
  // Only the outline type is swapped; a destructive button of another type keeps its red fill.
  if (color === 'destructive' && type === 'outline') return 'brightPurpleDestructive';
  // Reached by `jewelPurple`, by the bright-purple colors themselves and by `destructive` without
  // an outline. Applying the function to its own result therefore changes nothing.
  return color;
};
