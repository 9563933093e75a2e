/*
 * Holds the shared looks of the app's screens as options for the native stack. Small builders turn
 * a background color into matching header and body styles, constants apply them to the theme's
 * colors, and the functions at the end merge them with what a layout asks for.
 */
import type { NativeStackNavigationOptions } from 'expo-router';
import { StyleSheet, type ViewStyle } from 'react-native';

import { getTheme } from '@qvo/design-system/theme/theme';

import { renderFilledBackHeader } from './headers/renderDefaultBackHeader';
import { renderTextHeader } from './headers/renderTextHeader';

export type ScreenOptions = NativeStackNavigationOptions;
type HeaderStyle = ScreenOptions['headerStyle'];

/**
 * Read once when the module loads, so the constants below keep the colors of that moment.
 */
const { tokens } = getTheme().colors;

export const COMMON_DEFAULT_SCREEN_OPTIONS: ScreenOptions = { headerShadowVisible: false };

/** Header and body in one color. */
const onBackground = (backgroundColor: string) => ({
  headerStyle: { backgroundColor },
  contentStyle: { backgroundColor },
});

// The native header only supports a separator; the browser's renders any shadow.
const raisedHeader: ViewStyle = { boxShadow: '0 2px 8px rgba(0, 0, 0, 0.06)' };

/** The same, with a soft header shadow instead of the separator. */
const underRaisedHeader = (backgroundColor: string): ScreenOptions => ({
  ...COMMON_DEFAULT_SCREEN_OPTIONS,
  headerStyle: { backgroundColor, ...raisedHeader } as HeaderStyle,
  contentStyle: { backgroundColor },
});

/**
 * Turns off the swipe, the left header element and the native back button together, since each of
 * them alone could still lead back.
 */
export const BACK_DISABLED_SCREEN_OPTIONS: ScreenOptions = {
  gestureEnabled: false,
  headerLeft: () => null,
  headerBackVisible: false,
};

/** The header bar stays, with nothing in it. */
export const NO_HEADER_SCREEN_OPTIONS: ScreenOptions = {
  ...BACK_DISABLED_SCREEN_OPTIONS,
  headerRight: () => null,
  headerTitle: '',
};

export const BASE_WEB_ONBOARDING_CONTENT_STYLE: ViewStyle = { paddingTop: 0 };

export const purpleBrandScreenOptions: ScreenOptions = onBackground(tokens['background.brand']);
export const primaryBrandScreenOptions = underRaisedHeader(tokens['background.lighter']);
export const subduedScreenOptions = underRaisedHeader(tokens['surface.subdued']);

export const lighterScreenOptions = onBackground(tokens['background.lighter']);
export const darkScreenOptions = onBackground(tokens['background.dark']);

/**
 * Returns the same object on each call, so its identity stays stable between renders.
 */
export const useOrvaThemedScreenStyles = () => darkScreenOptions;
export const usePurpleBrandScreenOptions = () => purpleBrandScreenOptions;

/** A layout's default options. Its own options win, and its styles override the theme's. */
export function useDefaultScreenOptions(overrides: ScreenOptions = {}): ScreenOptions {
  const { headerStyle, contentStyle } = useOrvaThemedScreenStyles();
  // The order matters: the two merged styles come after the overrides, which would otherwise
  // replace them whole. In flatten the later style wins for each property, so an override of {
  // paddingTop: 0 } keeps the dark background. A missing override is skipped.
  return {
    ...COMMON_DEFAULT_SCREEN_OPTIONS,
    ...overrides,
    headerStyle: StyleSheet.flatten([headerStyle, overrides.headerStyle]) as HeaderStyle,
    contentStyle: StyleSheet.flatten([contentStyle, overrides.contentStyle]),
  };
}

interface SecondaryOptions {
  /** Of the texts in "headers". */
  headerTitleKey?: string;
  /**
   * Switches the background and the back button together. The title depends on its key alone.
   */
  shouldUseSecondaryOptions: boolean;
}

export function useSecondaryScreenOptions({
  headerTitleKey,
  shouldUseSecondaryOptions,
}: SecondaryOptions): ScreenOptions {
  // Spreading false or undefined adds nothing, so with neither a key nor the switch the result is
  // an empty object and the screen's other options stay in force.
  return {
    ...(headerTitleKey && { headerTitle: renderTextHeader(headerTitleKey) }),
    ...(shouldUseSecondaryOptions && {
      ...onBackground(tokens['surface.default']),
      headerLeft: renderFilledBackHeader,
    }),
  };
}
