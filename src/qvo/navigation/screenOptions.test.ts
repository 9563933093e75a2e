/*
 * Checks how a layout's options merge with the defaults, and on which screens the progress bar
 * shows.
 */
import { getTheme } from '@qvo/design-system/theme/theme';
import { getOnboardingScreens } from '@qvo/navigation/useOnboardingScreens';

import { hasProgressBar } from './headers/hasProgressBar';
import { useDefaultScreenOptions } from './screenOptions';

// The header's own color replaces the theme's, while the body keeps the theme's color and gains
// its padding. The function can be called outside a component, as it uses no React state.
it("lays a layout's styles over the theme's", () => {
  expect(
    useDefaultScreenOptions({
      title: '',
      headerStyle: { backgroundColor: '#123456' },
      contentStyle: { paddingTop: 0 },
    }),
  ).toEqual({
    title: '',
    headerShadowVisible: false,
    headerStyle: { backgroundColor: '#123456' },
    contentStyle: { backgroundColor: getTheme().colors.tokens['background.dark'], paddingTop: 0 },
  });
});

// Without a path, the screens are looked up for '/' and the bar shows.
it.each([
  ['/onboarding/rent-amount', true],
  ['/onboarding/approved', false],
  ['/flows/split-rent/rent-amount', true],
  ['/flows/split-rent/approved', false],
  ['/relink/tech-issue', false],
  [undefined, true],
])('shows at %s how far the sign-up is: %s', (path, expected) => {
  expect(hasProgressBar(path, getOnboardingScreens(path ?? '/'))).toBe(expected);
});
