/*
 * Guards and frames the relink routes. The access check and the landlord's progress decide whether
 * the screens may show; after that, nested providers supply the analytics label, the onboarding
 * flow and the step list to the stack. A refusal that arrives later adds a redirect home beside
 * the screens instead of replacing them.
 */
import { Stack } from 'expo-router';

import { HelpCenterOption } from '@qvo/features/help/HelpCenterOption';
import { useHelpMenu } from '@qvo/features/help/useHelpMenu';
import { useLandlordProgress } from '@qvo/features/landlord/useLandlordProgress';
import {
  BRAND,
  lighterBackground,
  NO_HEADER,
  ONLY_HOME,
} from '@qvo/features/onboarding/screenOptions';
import { InHomeOf } from '@qvo/navigation/InHomeOf';
import { OnboardingProgressBarHeaderContainer } from '@qvo/navigation/headers/OnboardingProgressBarHeaderContainer';
import { renderDefaultBackHeader } from '@qvo/navigation/headers/renderDefaultBackHeader';
import { OnboardingNavigationProvider } from '@qvo/navigation/onboarding/OnboardingNavigationProvider';
import { buildStepList } from '@qvo/navigation/onboarding/steps';
import { Redirect } from '@qvo/navigation/Redirect';
import {
  darkScreenOptions,
  useDefaultScreenOptions,
  type ScreenOptions,
} from '@qvo/navigation/screenOptions';
import { Screens } from '@qvo/navigation/types';
import { useUpdateBillerEligibility } from '@qvo/providers/api/codegen/billers/billers';
import { PageNotLoaded } from '@qvo/providers/api/NotLoaded';
import { OnboardingStepStep } from '@qvo/providers/api/codegen/schemas/onboardingStepStep';
import { P2PConnectionStatusFlow } from '@qvo/providers/api/codegen/schemas/p2PConnectionStatusFlow';
import { ProductConnectionCategoryType } from '@qvo/providers/api/codegen/schemas/productConnectionCategoryType';
import { ProductConnectionStatus } from '@qvo/providers/api/codegen/schemas/productConnectionStatus';
import useProductConnection from '@qvo/providers/api/hooks/useProductConnection';
import {
  UserOnboardingFlow,
  UserOnboardingFlowProvider,
} from '@qvo/providers/api/hooks/useUserOnboardingFlow';
import { isBill } from '@qvo/providers/product/decideProduct';
import { useIsReadyOnce } from '@qvo/utils/useIsReadyOnce';

import { CancelRelinkOption } from './cancel/CancelRelinkOption';
import { RelinkAnalyticsFlowProvider } from './RelinkAnalyticsFlowProvider';

const { SELECT_PROPERTY, ESTIMATE_RENT, ACCEPT_OFFER } = OnboardingStepStep;

/** Routes not named here keep the default header. */
const SCREENS: Record<string, ScreenOptions> = {
  'property-search': {},
  'rent-amount': ONLY_HOME,
  'orva-anywhere-intro': BRAND,
  'p2p-intro': BRAND,
  'set-up-property': { ...BRAND, ...ONLY_HOME },
  'waiting-for-property-to-confirm': { ...BRAND, ...ONLY_HOME },
  'property-accept': { ...BRAND, ...ONLY_HOME },
  'approved-reminder': { ...BRAND, ...NO_HEADER, ...ONLY_HOME },
  '(p2p-invite-property)': darkScreenOptions,
  'tech-issue': darkScreenOptions,
  'orva-anywhere-how-it-works': { ...BRAND, ...NO_HEADER, ...ONLY_HOME },
  'orva-anywhere-di-remove-dda': { ...BRAND, ...NO_HEADER, ...ONLY_HOME },
};

/** A renter moves to a new property, which is pending beside the active one until accepted. */
export const RelinkLayout = () => (
  <InHomeOf products={[ProductConnectionCategoryType.SPLIT_RENT]}>
    <Relink />
  </InHomeOf>
);

/**
 * Runs inside InHomeOf and keeps two questions apart: whether the user is refused now, which
 * drives the redirect, and whether the user was admitted, which drives the screens. Rendering the
 * screens on isRefused alone would remove them at the moment of refusal.
 */
function Relink() {
  const isRefused = useIsRelinkRefused();
  // isRefused is false while the checks load, so admission does not wait for them.
  const wasAdmitted = useIsReadyOnce(!isRefused);
  const { isLandlordInvited, isReady, unread } = useLandlordProgress(
    P2PConnectionStatusFlow.RELINK,
  );
  // The landlord's part sits between the rent estimate and the acceptance. ACCEPT_OFFER has to be
  // in the list, as PropertyUpdatedModal completes that step to end the relink.
  const steps = buildStepList({
    beforeLandlord: [SELECT_PROPERTY, ESTIMATE_RENT],
    afterLandlord: [ACCEPT_OFFER],
    isLandlordInvited,
  });

  // The screens stay until the redirect has happened: unmounting them resets every query.
  return (
    <>
      {isRefused && <Redirect href={Screens.HOME} />}
      {wasAdmitted && isReady ? (
        <RelinkAnalyticsFlowProvider>
          <UserOnboardingFlowProvider value={UserOnboardingFlow.RELINK}>
            <OnboardingNavigationProvider steps={steps}>
              <RelinkStack />
            </OnboardingNavigationProvider>
          </UserOnboardingFlowProvider>
        </RelinkAnalyticsFlowProvider>
      ) : (
        <PageNotLoaded reads={unread} />
      )}
    </>
  );
}

/** False while the checks are loading, so the first screen shows right away. */
function useIsRelinkRefused(): boolean {
  // Only the active connection is examined; the pending property plays no part in the decision.
  const { productConnection, isLoading } = useProductConnection(ProductConnectionStatus.ACTIVE);
  // The category in the request comes from the connection, so the query is held back until there
  // is one.
  const eligibility = useUpdateBillerEligibility(
    { categoryType: productConnection?.categoryType },
    { query: { enabled: Boolean(productConnection) } },
  );
  if (isLoading || eligibility.isLoading) return false;
  // After loading, each of these refuses: no active connection, a connection that is a bill, or an
  // answer that is not eligible. If the first eligibility request fails, data is undefined and the
  // user is refused too.
  return !(productConnection && !isBill(productConnection) && eligibility.data?.eligible);
}

/**
 * The header button and the menu come from the same hook but render in different places:
 * headerRight goes into the screen options, and helpMenu stands beside the stack.
 * CancelRelinkOption in that menu is how the renter abandons the relink.
 */
function RelinkStack() {
  const { headerRight, helpMenu } = useHelpMenu([HelpCenterOption, CancelRelinkOption]);
  // These are defaults for the whole stack, and the options in SCREENS take precedence over them.
  // For example, 'property-search' has an empty entry and keeps them unchanged, while
  // 'rent-amount' applies ONLY_HOME on top.
  const screenOptions = useDefaultScreenOptions({
    title: '',
    headerLeft: renderDefaultBackHeader,
    headerRight,
    headerStyle: lighterBackground,
    contentStyle: lighterBackground,
  });

  return (
    <>
      <OnboardingProgressBarHeaderContainer />
      <Stack screenOptions={screenOptions}>
        {Object.entries(SCREENS).map(([name, options]) => (
          <Stack.Screen key={name} name={name} options={options} />
        ))}
      </Stack>
      {helpMenu}
    </>
  );
}
