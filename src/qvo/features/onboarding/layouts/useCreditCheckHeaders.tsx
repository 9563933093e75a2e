/*
 * Prepares everything a credit check layout needs to draw its headers: a table of screen names
 * with options, and the menus their buttons open. The options build on each other, from standard
 * to locked to waiting, so a change to standard reaches the later ones unless they override it.
 * The caller must render menus beside its stack, because the header buttons only open modals that
 * are mounted there.
 */
import { useHelpMenu } from '@qvo/features/help/useHelpMenu';
import { renderDefaultBackHeader } from '@qvo/navigation/headers/renderDefaultBackHeader';
import {
  BASE_WEB_ONBOARDING_CONTENT_STYLE,
  COMMON_DEFAULT_SCREEN_OPTIONS,
  darkScreenOptions,
  type ScreenOptions,
} from '@qvo/navigation/screenOptions';
import { useOnboardingPrefills } from '@qvo/navigation/onboarding/OnboardingPrefillsProvider';

import { BRAND, brandBackground, lighterBackground } from '../screenOptions';
import { useSignUpMenuOptions } from './useSignUpMenuOptions';

/**
 * Takes the place of the back button: a headerLeft that renders nothing leaves the header without
 * one.
 */
const noElement = () => null;

export const CREDIT_CHECK_STACK: ScreenOptions = {
  ...COMMON_DEFAULT_SCREEN_OPTIONS,
  contentStyle: BASE_WEB_ONBOARDING_CONTENT_STYLE,
  headerShown: true,
};

/** Credit check headers and help menus, shared by both onboarding flows. */
export function useCreditCheckHeaders() {
  const { isExperienceEnabled } = useOnboardingPrefills();
  const menuOptions = useSignUpMenuOptions();
  const menu = useHelpMenu(menuOptions.standard);
  const waitingMenu = useHelpMenu(menuOptions.waiting);

  const standard: ScreenOptions = {
    contentStyle: lighterBackground,
    headerStyle: lighterBackground,
    title: '',
    headerLeft: renderDefaultBackHeader,
    headerBackVisible: false,
    headerRight: menu.headerRight,
  };
  // Closes both ways back, the swipe and the button. headerBackVisible is already false in
  // standard, so the native button does not reappear when headerLeft is empty.
  const locked: ScreenOptions = { ...standard, gestureEnabled: false, headerLeft: noElement };
  const waiting: ScreenOptions = {
    ...locked,
    contentStyle: brandBackground,
    headerStyle: brandBackground,
    headerRight: waitingMenu.headerRight,
  };

  // Later spreads win: credit-check-stage takes the dark options over the locked ones, yet keeps
  // gestureEnabled false unless the dark options set it.
  const screens: readonly (readonly [name: string, options: ScreenOptions])[] = [
    // Prefilled steps leave no screens to go back to.
    ['soft-credit-check', isExperienceEnabled ? { ...standard, headerLeft: noElement } : standard],
    ['pif-credit-check-entry', standard],
    ['docv-resubmit', { ...standard, ...BRAND }],
    ['payment-options', standard],
    ['frozen-credit', standard],
    ['cfu-intro', { ...standard, headerStyle: brandBackground }],
    ['cfu-choice', standard],
    ['cfu-unlock', standard],
    ['cfu-waiting', waiting],
    ['credit-check-stage', { ...locked, ...darkScreenOptions }],
    ['iv-income-amount', locked],
    ['verify-identity', locked],
    ['iv-bank-link', locked],
    ['docv-hang-tight', waiting],
    ['docv-just-a-little-longer', waiting],
    ['iv-hang-tight', waiting],
    ['iv-manual-review', waiting],
    ['iv-just-a-little-longer', waiting],
  ];
  return {
    screens,
    standard,
    menuOptions,
    menus: (
      <>
        {menu.helpMenu}
        {waitingMenu.helpMenu}
        {menuOptions.callMeContainer}
      </>
    ),
  };
}
