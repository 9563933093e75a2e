/*
 * Combines the sign-up menu options, the help menu and the default screen options into one header
 * setup. The button in the header and the menu it belongs to come from the same useHelpMenu call,
 * so a caller has to use both returned parts: the options on the stack and the modal element
 * beside it.
 */
import { useHelpMenu } from '@qvo/features/help/useHelpMenu';
import { renderDefaultBackHeader } from '@qvo/navigation/headers/renderDefaultBackHeader';
import {
  BASE_WEB_ONBOARDING_CONTENT_STYLE,
  useDefaultScreenOptions,
} from '@qvo/navigation/screenOptions';

import { useSignUpMenuOptions } from './layouts/useSignUpMenuOptions';
import { lighterBackground } from './screenOptions';

/** The onboarding header and its help menu; render the menu next to the stack. */
export function useStandardFlowHeader({ includeWebPadding = true } = {}) {
  const { standard, callMeContainer } = useSignUpMenuOptions();
  const { headerRight, helpMenu } = useHelpMenu(standard);

  // With includeWebPadding false the spread adds nothing. When it is on, the padding style comes
  // second and wins over the background style for any key they share.
  const screenOptions = useDefaultScreenOptions({
    headerLeft: renderDefaultBackHeader,
    title: '',
    headerRight,
    headerStyle: lighterBackground,
    contentStyle: {
      ...lighterBackground,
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
