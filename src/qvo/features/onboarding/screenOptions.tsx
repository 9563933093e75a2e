import { renderHomeButton, renderOwnProductButton } from '@qvo/navigation/headers/OwnProductButton';
import { renderDefaultBackHeader } from '@qvo/navigation/headers/renderDefaultBackHeader';
import { renderOrvaLogoHeader } from '@qvo/navigation/headers/renderOrvaLogoHeader';
import {
  BACK_DISABLED_SCREEN_OPTIONS,
  BASE_WEB_ONBOARDING_CONTENT_STYLE,
  NO_HEADER_SCREEN_OPTIONS,
  purpleBrandScreenOptions,
  type ScreenOptions,
} from '@qvo/navigation/screenOptions';
import { getTheme } from '@qvo/design-system/theme/theme';

const { tokens } = getTheme().colors;

/** Option sets shared by both onboarding flows. */
export const BACK_DISABLED = BACK_DISABLED_SCREEN_OPTIONS;
export const NO_HEADER: ScreenOptions = {
  ...NO_HEADER_SCREEN_OPTIONS,
  headerRight: renderOwnProductButton,
};
/** No way back to the step before, but a customer can leave for home. */
export const ONLY_HOME: ScreenOptions = { ...BACK_DISABLED, headerLeft: renderHomeButton };
export const BRAND = purpleBrandScreenOptions;
export const HIDDEN: ScreenOptions = { headerShown: false };
export const LOGO: ScreenOptions = { headerTitle: renderOrvaLogoHeader() };
export const BRAND_WITH_BACK: ScreenOptions = { ...BRAND, headerLeft: renderDefaultBackHeader };

export const lighterBackground = { backgroundColor: tokens['background.lighter'] };
export const brandBackground = { backgroundColor: tokens['background.brand'] };

/** For route groups that use the parent stack's header. */
export const GROUP_STACK: ScreenOptions = {
  headerShown: false,
  contentStyle: { ...BASE_WEB_ONBOARDING_CONTENT_STYLE, ...lighterBackground },
};
