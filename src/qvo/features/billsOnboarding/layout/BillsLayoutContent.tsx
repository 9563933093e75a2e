/*
 * Declares the screens of the sign-up with their headers and mounts the help menus those headers
 * open. The stack's default options give a screen the home button and the onboarding menu, and the
 * table of screens overrides them one by one. The menus come from hooks, so the table is built by
 * a function on each render. Screen views are logged from here too, since this component stays
 * mounted while the customer moves between the steps.
 */
import { Stack, usePathname } from 'expo-router';

import { OrvaLogoPurple } from '@qvo/assets/icons';
import { HelpCenterOption } from '@qvo/features/help/HelpCenterOption';
import { LogoutOption } from '@qvo/features/help/LogoutOption';
import { useHelpMenu } from '@qvo/features/help/useHelpMenu';
import { RestartOnboardingOption } from '@qvo/features/onboarding/RestartOnboardingOption';
import { BRAND, HIDDEN } from '@qvo/features/onboarding/screenOptions';
import { renderHomeButton, renderOwnProductButton } from '@qvo/navigation/headers/OwnProductButton';
import { renderCloseHeader } from '@qvo/navigation/headers/renderCloseHeader';
import { renderDefaultBackHeader } from '@qvo/navigation/headers/renderDefaultBackHeader';
import { OnboardingRedirectContainer } from '@qvo/navigation/onboarding/OnboardingRedirectContainer';
import {
  primaryBrandScreenOptions,
  useDefaultScreenOptions,
  type ScreenOptions,
} from '@qvo/navigation/screenOptions';
import { useOwnProduct } from '@qvo/navigation/useOwnProduct';
import { useReturnToOwnProduct } from '@qvo/navigation/useReturnToOwnProduct';
import { OnboardingStepStep } from '@qvo/providers/api/codegen/schemas/onboardingStepStep';
import { useAuthentication } from '@qvo/providers/authentication/AuthenticationContext';
import { useEmbed } from '@qvo/providers/embed/EmbedProvider';

import { ChangeProviderButton } from '../address/ChangeProviderButton';
import { useBillsOnboardingAnalytics } from './useBillsOnboardingAnalytics';

/**
 * The steps this sign-up handles: every known one except the property confirmation. A step newly
 * added to the enum is therefore included without a change here.
 */
const STEPS = Object.values(OnboardingStepStep).filter(
  (step) => step !== OnboardingStepStep.P2P_PROPERTY_CONFIRMATION,
);

const ONBOARDING_MENU = [HelpCenterOption, RestartOnboardingOption];
const VISITOR_MENU = [HelpCenterOption];
/**
 * For pages where the sign-up cannot go on, so logging out is offered next to starting over.
 */
const EXIT_MENU = [HelpCenterOption, RestartOnboardingOption, LogoutOption];
/**
 * Leaves out the restart, because these pages come after a finished sign-up.
 */
const FINAL_MENU = [HelpCenterOption, LogoutOption];

/**
 * The pages that end the sign-up have no other way back into the app, unless the customer has
 * another product: then every page has one, next to the help button.
 */
function LeaveBillsButton() {
  const leaveBills = useReturnToOwnProduct();
  const isVisiting = Boolean(useOwnProduct());
  // useEmbed stands first in the condition and useOwnProduct is called above it, so no hook is
  // skipped. Swapping in a hook call after the || would break that.
  if (useEmbed().isEmbed || isVisiting) return null;
  return renderCloseHeader({ canGoBack: true, onClose: () => void leaveBills() });
}

/**
 * Fragments of screen options, merged by spreading in the table below. Where two fragments set the
 * same option, the later one wins.
 */
const LOGO: ScreenOptions = { headerTitle: () => <OrvaLogoPurple />, headerTitleAlign: 'center' };
const BACK: ScreenOptions = { headerLeft: renderDefaultBackHeader };
const CLOSE: ScreenOptions = { headerLeft: () => <LeaveBillsButton /> };
/**
 * Replaces the whole right side of the header, so the default help button goes and the button to
 * the customer's own product takes its place.
 */
const NO_HELP: ScreenOptions = { headerRight: renderOwnProductButton };

type Screen = readonly [name: string, options?: ScreenOptions];

/**
 * An entry without options keeps the stack's defaults: bill-confirmation has the home button on
 * the left and the onboarding menu on the right. An entry changes just what it names:
 * unable-to-continue takes CLOSE for the left side and the exit menu for the right. The names have
 * to match the route files, as expo-router looks screens up by name.
 */
const listScreens = (exitHelp: ScreenOptions, finalHelp: ScreenOptions): Screen[] => [
  ['index', HIDDEN],
  ['create-account', NO_HELP],
  ['prefilled-create-account', LOGO],
  ['resume-onboarding', { ...LOGO, ...BACK, ...BRAND }],
  ['address', { headerLeft: () => <ChangeProviderButton /> }],
  ['bill-pull', BACK],
  ['bill-confirmation'],
  ['soft-credit-check', BACK],
  ['customize-schedule', BACK],
  ['bills-approved', BRAND],
  ['bills-denied', exitHelp],
  ['add-card', BACK],
  ['payment-details'],
  ['change-card', BACK],
  ['review-and-confirm', BACK],
  ['(episodic-payment)', HIDDEN],
  ['unable-to-continue', { ...CLOSE, ...exitHelp }],
  ['bills-final-screen', { ...LOGO, ...CLOSE, ...finalHelp }],
  ['bills-final-screen-payment-complete', { ...BRAND, ...LOGO, ...CLOSE, ...finalHelp }],
  ['bill-pay-now-or-later', { ...BRAND, ...LOGO }],
  ['feature-not-available', { ...LOGO, ...CLOSE, ...NO_HELP }],
  ['estimate-bill-amount'],
  ['estimate-bill-due-date'],
  ['payment-user-feedback', LOGO],
  ['how-splitting-works', BRAND],
  ['select-provider'],
  ['request-provider', BACK],
  ['request-provider-confirmation'],
];

export function BillsLayoutContent() {
  useBillsOnboardingAnalytics(usePathname());
  const onboardingMenu = useHelpMenu(ONBOARDING_MENU, { hideEmbedSettings: true });
  const isVisitor = !useAuthentication().user;
  // Visitors can reach the unable-to-continue page through a broken link. They have no sign-up to
  // restart and no session to end, so help is all their menu holds.
  const exitMenu = useHelpMenu(isVisitor ? VISITOR_MENU : EXIT_MENU, { hideEmbedSettings: true });
  const finalMenu = useHelpMenu(FINAL_MENU, { hideEmbedSettings: true });
  // The title is blanked because expo-router would otherwise show the route name in the header.
  const screenOptions = useDefaultScreenOptions({
    ...primaryBrandScreenOptions,
    title: '',
    headerLeft: renderHomeButton,
    headerBackVisible: false,
    headerRight: onboardingMenu.headerRight,
  });
  const screens = listScreens(
    { headerRight: exitMenu.headerRight },
    { headerRight: finalMenu.headerRight },
  );

  // Each menu has two halves: the button in a screen's header options and the helpMenu element
  // mounted here beside the stack. Keep both when adding or removing a menu.
  return (
    <OnboardingRedirectContainer steps={STEPS}>
      <Stack screenOptions={screenOptions}>
        {screens.map(([name, options]) => (
          <Stack.Screen key={name} name={name} options={options} />
        ))}
      </Stack>
      {onboardingMenu.helpMenu}
      {exitMenu.helpMenu}
      {finalMenu.helpMenu}
    </OnboardingRedirectContainer>
  );
}
