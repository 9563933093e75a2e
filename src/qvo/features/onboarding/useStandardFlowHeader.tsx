import { getTheme } from '@qvo/design-system/theme/theme';
import { HelpCenterOption } from '@qvo/features/help/HelpCenterOption';
import { LogoutOption } from '@qvo/features/help/LogoutOption';
import { useCallMeMenuOption } from '@qvo/features/help/useCallMeMenuOption';
import { useHelpMenu } from '@qvo/features/help/useHelpMenu';
import { renderDefaultBackHeader } from '@qvo/navigation/headers/renderDefaultBackHeader';
import {
  BASE_WEB_ONBOARDING_CONTENT_STYLE,
  useDefaultScreenOptions,
} from '@qvo/navigation/screenOptions';
import usePreviousCompleteProductConnection from '@qvo/providers/api/hooks/usePreviousCompleteProductConnection';

import { RestartOnboardingOption } from './RestartOnboardingOption';

const backgroundColor = getTheme().colors.tokens['background.lighter'];

/** The header of a sign-up's screens, and the help menu behind it, to be drawn beside the stack. */
export function useStandardFlowHeader({ includeWebPadding = true } = {}) {
  const hasFinishedAnotherProduct = Boolean(usePreviousCompleteProductConnection());
  const { callMeMenuOption, callMeContainer } = useCallMeMenuOption();
  const { headerRight, helpMenu } = useHelpMenu([
    HelpCenterOption,
    callMeMenuOption,
    hasFinishedAnotherProduct ? LogoutOption : RestartOnboardingOption,
  ]);

  const screenOptions = useDefaultScreenOptions({
    headerLeft: renderDefaultBackHeader,
    title: '',
    headerRight,
    headerStyle: { backgroundColor },
    contentStyle: {
      backgroundColor,
      ...(includeWebPadding && BASE_WEB_ONBOARDING_CONTENT_STYLE),
    },
  });

  return {
    screenOptions,
    helpMenuModal: (
      <>
        {helpMenu}
        {callMeContainer}
      </>
    ),
  };
}
