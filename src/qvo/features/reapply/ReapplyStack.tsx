/*
 * Declares the header, menu and background of the screens in both flows. Defaults go to the
 * `Stack`, and the `screens` table overrides them by route name. Three help menus each supply a
 * header button, used in the options, and a sheet, rendered beside the stack. The flow decides
 * which exit option the default menu has. The stack needs the flow and step providers above it,
 * because the decision menu resets the steps.
 */
import { Stack } from 'expo-router';

import { HelpCenterOption } from '@qvo/features/help/HelpCenterOption';
import { LogoutOption } from '@qvo/features/help/LogoutOption';
import { useHelpMenu } from '@qvo/features/help/useHelpMenu';
import {
  BRAND,
  HIDDEN,
  lighterBackground,
  NO_HEADER,
  ONLY_HOME,
} from '@qvo/features/onboarding/screenOptions';
import { OnboardingProgressBarHeaderContainer } from '@qvo/navigation/headers/OnboardingProgressBarHeaderContainer';
import { renderDefaultBackHeader } from '@qvo/navigation/headers/renderDefaultBackHeader';
import { useOnboardingNavigation } from '@qvo/navigation/onboarding/onboardingNavigation';
import { router } from '@qvo/navigation/router';
import {
  darkScreenOptions,
  useDefaultScreenOptions,
  type ScreenOptions,
} from '@qvo/navigation/screenOptions';
import { Screens } from '@qvo/navigation/types';
import { ProductConnectionStatus } from '@qvo/providers/api/codegen/schemas/productConnectionStatus';
import useProductConnection from '@qvo/providers/api/hooks/useProductConnection';
import { useUserOnboardingFlow } from '@qvo/providers/api/hooks/useUserOnboardingFlow';

import { CancelReApplyOption } from './menu/CancelReApplyOption';
import { ExitStepUpOption } from './menu/ExitStepUpOption';
import { REAPPLY_OPTION, ReapplyOption } from './menu/ReapplyOption';

/** The screens that reapply and step-up share. Routes not named here keep the default header. */
export function ReapplyStack() {
  const { isReapply } = useUserOnboardingFlow();
  const menu = useHelpMenu([HelpCenterOption, isReapply ? CancelReApplyOption : ExitStepUpOption]);
  const waitingMenu = useHelpMenu([HelpCenterOption, LogoutOption]);
  const decisionMenu = useDecisionMenu();
  const screenOptions = useDefaultScreenOptions({
    title: '',
    headerLeft: renderDefaultBackHeader,
    headerRight: menu.headerRight,
    headerStyle: lighterBackground,
    contentStyle: lighterBackground,
  });

  // In step-up these screens keep the default back button.
  const noBackInReapply = isReapply ? ONLY_HOME : {};
  const decision = { ...ONLY_HOME, headerRight: decisionMenu.headerRight };
  const bareBrand = { ...NO_HEADER, ...ONLY_HOME, ...BRAND };
  // The menu button is spread in last, so that it wins over a `headerRight` set by the shared
  // options.
  const waiting = { ...bareBrand, headerRight: waitingMenu.headerRight };
  const landlord = { ...ONLY_HOME, ...BRAND };
  // Keys are route names, and each value is merged over the defaults above. An empty object
  // changes nothing about the header.
  const screens: Record<string, ScreenOptions> = {
    'property-search': {},
    'previous-biller-check': { ...ONLY_HOME, ...HIDDEN },
    'create-account': noBackInReapply,
    'rent-amount': noBackInReapply,
    'orva-anywhere-intro': BRAND,
    'p2p-intro': BRAND,
    'iv-income-amount': decision,
    'verify-identity': decision,
    'iv-bank-link': decision,
    denied: decision,
    'docv-hang-tight': bareBrand,
    'iv-hang-tight': bareBrand,
    'docv-just-a-little-longer': waiting,
    'iv-just-a-little-longer': waiting,
    'iv-manual-review': waiting,
    approved: bareBrand,
    'set-up-property': landlord,
    'waiting-for-property-to-confirm': landlord,
    'property-accept': landlord,
    'approved-reminder': bareBrand,
    'orva-anywhere-how-it-works': bareBrand,
    'ready-to-go': bareBrand,
    'docv-resubmit': BRAND,
    'credit-check-stage': darkScreenOptions,
    '(p2p-invite-property)': darkScreenOptions,
    'tech-issue': darkScreenOptions,
  };

  return (
    <>
      <OnboardingProgressBarHeaderContainer />
      <Stack screenOptions={screenOptions}>
        {Object.entries(screens).map(([name, options]) => (
          <Stack.Screen key={name} name={name} options={options} />
        ))}
      </Stack>
      {menu.helpMenu}
      {waitingMenu.helpMenu}
      {decisionMenu.helpMenu}
    </>
  );
}

/** The menu of the verification and denial screens, where a reapply can start over. */
function useDecisionMenu() {
  // Starting over is for reapply only, so step-up gets just the help center and logout here.
  const { isReapply } = useUserOnboardingFlow();
  const { resetSteps } = useOnboardingNavigation();
  const { productConnection, isLoading } = useProductConnection(ProductConnectionStatus.PENDING);
  // While loading, `productConnection` may be undefined, and its negated flag would then read as
  // true. Checking `isLoading` keeps the option from showing briefly to somebody whose denial
  // blocks it. After loading, having no pending connection does allow a new start.
  const canStartOver = isReapply && !isLoading && !productConnection?.isOfferBlockingDenial;

  return useHelpMenu([HelpCenterOption, canStartOver && ReapplyOption, LogoutOption], {
    onOptionClose: (option) => {
      // Other options close the sheet too, and only the reapply option passes this value.
      if (option !== REAPPLY_OPTION) return;
      // Progress is cleared before navigating, so that the property search opens with fresh steps.
      // `dismissAll` then goes back to the first screen of the stack and `replace` swaps that one,
      // which leaves no denial or verification screen to go back to.
      resetSteps();
      router.dismissAll();
      router.replace(Screens.REAPPLY_PROPERTY_SEARCH);
    },
  });
}
