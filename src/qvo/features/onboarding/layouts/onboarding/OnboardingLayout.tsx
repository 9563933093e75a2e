/*
 * Assembles the client-driven onboarding stack: access gate, providers, header and the options of
 * each screen. The gate compares the user's flow with a list that depends on the product and the
 * current route. Inside it the prefills, navigation and incentives providers wrap the stack, so
 * nested layouts can read their contexts. Three help menus are created here; their buttons go into
 * screen headers, while the menus themselves are rendered next to the providers.
 */
import { Stack, useSegments } from 'expo-router';
import type { ReactNode } from 'react';

import { MobileWebStickyFooterProvider } from '@qvo/design-system/page/MobileWebStickyFooter';
import { AmplitudeFeatureFlag, useFeatureFlag } from '@qvo/experimentation';
import { useHelpMenu } from '@qvo/features/help/useHelpMenu';
import { ForceRedirectContainer } from '@qvo/navigation/ForceRedirectContainer';
import { OnboardingProgressBarHeaderContainer } from '@qvo/navigation/headers/OnboardingProgressBarHeaderContainer';
import { renderOwnProductButton } from '@qvo/navigation/headers/OwnProductButton';
import { renderDefaultBackHeader } from '@qvo/navigation/headers/renderDefaultBackHeader';
import { OnboardingNavigationProvider } from '@qvo/navigation/onboarding/OnboardingNavigationProvider';
import {
  darkScreenOptions,
  useDefaultScreenOptions,
  type ScreenOptions,
} from '@qvo/navigation/screenOptions';
import { NavigationFlow } from '@qvo/navigation/types';
import { ProductConnectionCategoryType } from '@qvo/providers/api/codegen/schemas/productConnectionCategoryType';
import {
  UserOnboardingFlow,
  UserOnboardingFlowProvider,
} from '@qvo/providers/api/hooks/useUserOnboardingFlow';
import { useProduct } from '@qvo/providers/product/ProductProvider';
import { isMultiBillCategoryType } from '@qvo/utils/payments/bills';
import OnboardingPrefillsProvider from '@qvo/navigation/onboarding/OnboardingPrefillsProvider';

import { IncentivesRegistrationProvider } from '../IncentivesRegistrationProvider';
import {
  BACK_DISABLED,
  BRAND,
  BRAND_WITH_BACK,
  HIDDEN,
  lighterBackground,
  LOGO,
  NO_HEADER,
} from '../../screenOptions';
import { useSignUpMenuOptions } from '../useSignUpMenuOptions';

const FLOWS = [
  NavigationFlow.ONBOARDING,
  NavigationFlow.RESUME_ONBOARDING,
  NavigationFlow.DENIED,
  NavigationFlow.VERIFICATION,
  NavigationFlow.WAITLIST,
  NavigationFlow.FROZEN_CREDIT,
  NavigationFlow.PREVIOUS_BILLER_CHECK,
];

/** Household bills have these steps in a sign-up of their own. */
const STEPS_WITHOUT_BILLS = [
  '(create-account)',
  '(quick-start)',
  '(biller-connect)',
  '(rent-amount)',
  'resume-onboarding',
];
/**
 * Five of the seven flows remain once ONBOARDING and RESUME_ONBOARDING are taken out.
 */
const FLOWS_OF_BILLS = FLOWS.filter(
  (flow) => flow !== NavigationFlow.ONBOARDING && flow !== NavigationFlow.RESUME_ONBOARDING,
);

/**
 * Picks the flows for the current route, and follows navigation because useSegments updates with
 * it. In a multi-bill category, onboarding/(quick-start) gets the shorter list, while
 * onboarding/denied keeps the full one.
 */
function useAllowedFlows() {
  const isInBills = isMultiBillCategoryType(useProduct().categoryType);
  // Expo Router keeps group names in their parentheses here, which is why the step list above
  // spells them that way. The default covers a route with a single segment.
  const [area, step = '']: string[] = useSegments();
  const isAstray = isInBills && area === 'onboarding' && STEPS_WITHOUT_BILLS.includes(step);
  return isAstray ? FLOWS_OF_BILLS : FLOWS;
}

/**
 * A route name with its optional overrides. A screen without options takes the stack's defaults
 * unchanged.
 */
type Screen = readonly [name: string, options?: ScreenOptions];

/**
 * Names have to match the route files and groups under this layout. Where several option sets are
 * spread together, a later one wins for any key they share, so their order matters.
 */
const introductionAndCreditCheck: readonly Screen[] = [
  ['(create-account)', BACK_DISABLED],
  ['(rent-amount)', BACK_DISABLED],
  ['(quick-start)'],
  ['(biller-connect)'],
  ['(p2p-invite-property)'],
  ['(schedule)'],
  ['(payment-method)'],
  ['(orva-anywhere)', HIDDEN],
  ['p2p-intro', BRAND_WITH_BACK],
  ['set-up-property', { ...BRAND, ...BACK_DISABLED }],
  ['waiting-for-property-to-confirm', { ...BRAND, ...BACK_DISABLED }],
  ['(credit-check)', HIDDEN],
  ['cfu-congrats', BRAND],
  ['cfu-confirm-identity'],
  ['orva-anywhere-how-it-works', { ...HIDDEN, ...NO_HEADER, ...BRAND }],
  ['orva-anywhere-intro', BRAND_WITH_BACK],
  ['orva-anywhere-dda-add-bank', { ...HIDDEN, ...NO_HEADER, ...BRAND }],
  ['how-did-you-hear-about-us', { ...HIDDEN, ...BACK_DISABLED }],
  ['ready-to-go', { ...NO_HEADER, ...BRAND }],
];

const offerAndEnd: readonly Screen[] = [
  ['tech-issue', darkScreenOptions],
  ['approved', { ...NO_HEADER, ...BRAND }],
  ['approved-reminder', { ...NO_HEADER, ...BRAND }],
  ['resume-onboarding', { ...BACK_DISABLED, ...BRAND, ...LOGO }],
  ['property-accept', { ...BRAND, ...BACK_DISABLED }],
  ['(accept-offer)'],
  ['waitlist'],
  ['orva-anywhere-portal-question-v2', BRAND],
];

/** Client-driven onboarding. */
export function OnboardingLayout() {
  const isMoveInV2 = useFeatureFlag(AmplitudeFeatureFlag.MoveInV2);
  const menuOptions = useSignUpMenuOptions();
  const menu = useHelpMenu(menuOptions.standard);
  const deniedMenu = useHelpMenu(menuOptions.denied);
  const threeDSecureMenu = useHelpMenu(menuOptions.threeDSecure);
  const { screenOptions, hasProgressBar } = useHeader(menu.headerRight);

  // Put together during render because some entries depend on the move-in flag or on a menu button
  // from the hooks above. The denied and three-d-secure-webview entries set their own headerRight,
  // which replaces the stack's default button on those screens.
  const screens: readonly Screen[] = [
    ...introductionAndCreditCheck,
    ['payment-check', isMoveInV2 ? HIDDEN : { ...BACK_DISABLED, ...BRAND, ...LOGO }],
    ['customize-loan-duration'],
    ['review-and-pay'],
    ['payment-success', BRAND],
    ['denied', { ...BACK_DISABLED, headerRight: deniedMenu.headerRight }],
    ...offerAndEnd,
    ['three-d-secure-webview', { title: '', headerRight: threeDSecureMenu.headerRight }],
  ];

  // Every headerRight used above belongs to a helpMenu from the same useHelpMenu call, so a menu
  // added to a header also needs its element rendered here. The progress bar sits above the stack
  // and inside the navigation provider.
  return (
    <OnboardingGate>
      <OnboardingPrefillsProvider>
        <OnboardingNavigationProvider>
          <IncentivesRegistrationProvider>
            {hasProgressBar && <OnboardingProgressBarHeaderContainer />}
            <Stack screenOptions={screenOptions}>
              {screens.map(([name, options]) => (
                <Stack.Screen key={name} name={name} options={options} />
              ))}
            </Stack>
          </IncentivesRegistrationProvider>
        </OnboardingNavigationProvider>
      </OnboardingPrefillsProvider>
      {menuOptions.callMeContainer}
      {menu.helpMenu}
      {deniedMenu.helpMenu}
      {threeDSecureMenu.helpMenu}
    </OnboardingGate>
  );
}

/**
 * The hook call inside the prop still runs unconditionally on each render of this component, as
 * the rules of hooks require. The flow provider lies within the redirect container, so its value
 * reaches only the gated children.
 */
const OnboardingGate = ({ children }: { children: ReactNode }) => (
  <MobileWebStickyFooterProvider>
    <ForceRedirectContainer ifUserShouldNotBeIn={useAllowedFlows()}>
      <UserOnboardingFlowProvider value={UserOnboardingFlow.ONBOARDING}>
        {children}
      </UserOnboardingFlowProvider>
    </ForceRedirectContainer>
  </MobileWebStickyFooterProvider>
);

/** Split rent and move-in v2 show a progress bar; move-in v1 shows the logo. */
function useHeader(helpButton: ScreenOptions['headerRight']) {
  const isMoveInV2 = useFeatureFlag(AmplitudeFeatureFlag.MoveInV2);
  const isSplitRent = useProduct().categoryType === ProductConnectionCategoryType.SPLIT_RENT;
  // The flag is enough by itself, whatever the category, so split rent keeps its progress bar with
  // the flag off too.
  const hasProgressBar = isSplitRent || isMoveInV2;

  // Spreading false adds nothing, so each conditional line contributes only when its test holds.
  // Split rent gets the help button and no centred title; move-in with the flag on gets the help
  // button and a centred title; move-in with it off gets the own-product button, the logo and a
  // centred title. LOGO comes after the empty title so that its keys take precedence.
  const screenOptions = useDefaultScreenOptions({
    headerLeft: renderDefaultBackHeader,
    title: '',
    headerRight: hasProgressBar ? helpButton : renderOwnProductButton,
    ...(!hasProgressBar && LOGO),
    ...(!isSplitRent && { headerTitleAlign: 'center' }),
    headerStyle: lighterBackground,
    contentStyle: lighterBackground,
  });
  return { screenOptions, hasProgressBar };
}
