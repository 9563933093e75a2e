/*
 * Builds the screen options for a sign-up's stack together with the help menu that its header
 * button opens. Both come from one call because they share a modal ref: the header gets
 * `openModal`, and the menu is attached to the ref. The caller has to render `helpMenuModal`, or
 * the button has nothing to open.
 */
import { getTheme } from '@qvo/design-system/theme/theme';
import { useModalRef } from '@qvo/design-system/sheets/useModalRef';
import { HelpCenterOption } from '@qvo/features/help/HelpCenterOption';
import { LogoutOption } from '@qvo/features/help/LogoutOption';
import { MenuModal } from '@qvo/features/help/MenuModal';
import { useCallMeMenuOption } from '@qvo/features/help/useCallMeMenuOption';
import { RestartOnboardingOption } from '@qvo/features/onboarding/RestartOnboardingOption';
import {
  BASE_WEB_ONBOARDING_CONTENT_STYLE,
  useDefaultScreenOptions,
} from '@qvo/navigation/screenOptions';
import usePreviousCompleteProductConnection from '@qvo/providers/api/hooks/usePreviousCompleteProductConnection';

import { renderDefaultBackHeader } from './renderDefaultBackHeader';
import { renderHelpHeader } from './renderHelpHeader';

const backgroundColor = getTheme().colors.tokens['background.lighter'];

/** The header of a sign-up's screens, and the help menu behind it, to be drawn beside the stack. */
export function useStandardFlowHeader({ includeWebPadding = true } = {}) {
  const hasFinishedAnotherProduct = Boolean(usePreviousCompleteProductConnection());
  const { modalRef, openModal, closeModal } = useModalRef();
  const { callMeMenuOption, callMeContainer } = useCallMeMenuOption();

  // With `includeWebPadding` false, the spread of false adds no keys, and the content style holds
  // just the background.
  const screenOptions = useDefaultScreenOptions({
    headerLeft: renderDefaultBackHeader,
    title: '',
    headerRight: renderHelpHeader({ onPress: openModal }),
    headerStyle: { backgroundColor },
    contentStyle: {
      backgroundColor,
      ...(includeWebPadding && BASE_WEB_ONBOARDING_CONTENT_STYLE),
    },
  });

  // The call-me entry may be false, which the filter drops before the menu sees it. The last entry
  // depends on history: a user who has completed another product gets logout, everyone else gets
  // the restart of the onboarding.
  const options = [
    HelpCenterOption,
    callMeMenuOption,
    hasFinishedAnotherProduct ? LogoutOption : RestartOnboardingOption,
  ].filter((option) => option !== false);

  return {
    screenOptions,
    helpMenuModal: (
      <>
        <MenuModal ref={modalRef} options={options} closeModal={closeModal} />
        {callMeContainer}
      </>
    ),
  };
}
