/*
 * Builds the header options that the layouts in this folder spread into their stacks and screens.
 */
import { getTheme } from '@qvo/design-system/theme/theme';
import { renderCloseHeader } from '@qvo/navigation/headers/renderCloseHeader';
import { renderDefaultBackHeader } from '@qvo/navigation/headers/renderDefaultBackHeader';
import { COMMON_DEFAULT_SCREEN_OPTIONS, type ScreenOptions } from '@qvo/navigation/screenOptions';

const { tokens } = getTheme().colors;

/** An untitled header with a back button, in the color of the page below it. */
export const backHeaderOn = (background: keyof typeof tokens): ScreenOptions => ({
  ...COMMON_DEFAULT_SCREEN_OPTIONS,
  title: '',
  // Wrapped in a function so that the navigator's header props don't reach the renderer.
  headerLeft: () => renderDefaultBackHeader(),
  headerStyle: { backgroundColor: tokens[background] },
  contentStyle: { backgroundColor: tokens[background] },
});

/**
 * Sets headerLeft alone, so it has to be spread after backHeaderOn, whose button it replaces and
 * whose colors it keeps.
 */
export const CLOSE_HEADER: ScreenOptions = { headerLeft: () => renderCloseHeader() };
export const NO_HEADER: ScreenOptions = { headerShown: false };
