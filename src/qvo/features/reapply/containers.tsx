/*
 * Binds shared property and rent portal screens to the routes of the current flow.
 * `useReapplyScreens` supplies the targets and `useReapplyAnalyticsFlow` the analytics label, so
 * one set of components serves both reapply and step-up. The prefills check leads to the search,
 * the unit selection or the address confirmation, depending on how much is known. From the search,
 * a property that is not listed goes on to manual address entry and the portal question.
 */
import { P2PIntroPage } from '@qvo/features/landlord/P2PIntroPage';
import { BillConnectConfirmAddressScreen } from '@qvo/features/property/BillConnectConfirmAddressScreen';
import { BillConnectOrvaVozezareAddressEntryScreen } from '@qvo/features/property/BillConnectOrvaVozezareAddressEntryScreen';
import { BillConnectPropertySearchScreen } from '@qvo/features/property/BillConnectPropertySearchScreen';
import { BillConnectUnitSelectionScreen } from '@qvo/features/property/BillConnectUnitSelectionScreen';
import { OrvaVozezarePortalQuestionPage } from '@qvo/features/property/OrvaVozezarePortalQuestionPage';
import {
  prefillsCheckEvents,
  PrefillsCheckPageContainer,
} from '@qvo/features/property/PrefillsCheckPageContainer';
import { reviewAccount } from '@qvo/features/property/reviewAccount';
import { BillConnectOrvaVozezareHowItWorksScreen } from '@qvo/features/rentPortal/BillConnectOrvaVozezareHowItWorksScreen';
import { BillConnectOrvaVozezareIntroScreen } from '@qvo/features/rentPortal/BillConnectOrvaVozezareIntroScreen';
import { useOnboardingNavigation } from '@qvo/navigation/onboarding/onboardingNavigation';
import { useReapplyScreens } from '@qvo/navigation/onboarding/useReapplyScreens';
import { OnboardingStepStep } from '@qvo/providers/api/codegen/schemas/onboardingStepStep';
import { ProductConnectionCategoryType } from '@qvo/providers/api/codegen/schemas/productConnectionCategoryType';
import { useProduct } from '@qvo/providers/product/ProductProvider';

import { useReapplyAnalyticsFlow } from './useReapplyAnalyticsFlow';

// The shared property screens, wired to the reapply or step-up routes.

export function OnboardingPrefillsCheckScreen() {
  // The default applies only when the product has no category. A category that is set, even
  // another than splitting the rent, is passed on as it is.
  const { categoryType = ProductConnectionCategoryType.SPLIT_RENT } = useProduct();
  const screens = useReapplyScreens();
  return (
    <PrefillsCheckPageContainer
      {...prefillsCheckEvents}
      categoryType={categoryType}
      nextNoPrefillsDataScreen={screens.PROPERTY_SEARCH}
      nextPropertyOnlyPrefillsDataScreen={screens.UNIT_SELECTION}
      nextCompletePrefillsDataScreen={screens.CONFIRM_ADDRESS}
    />
  );
}

/**
 * Three ways lead on from here: unit selection, the portal intro, or address entry for a property
 * that is not listed.
 */
export function ReapplyPropertySearchScreen() {
  const screens = useReapplyScreens();
  return (
    <BillConnectPropertySearchScreen
      analyticsFlow={useReapplyAnalyticsFlow()}
      hrefPropertyNotListed={screens.ORVA_VOZEZARE_ADDRESS_ENTRY}
      nextOrvaVozezareIntroScreen={screens.ORVA_VOZEZARE_INTRO}
      nextUnitSelectionScreen={screens.UNIT_SELECTION}
    />
  );
}

/**
 * The search is passed as the previous screen, so that going back stays within the current flow's
 * routes.
 */
export function ReapplyUnitSelectionScreen() {
  const screens = useReapplyScreens();
  return (
    <BillConnectUnitSelectionScreen
      analyticsFlow={useReapplyAnalyticsFlow()}
      prevPropertySearchScreen={screens.PROPERTY_SEARCH}
      nextConfirmAddressScreen={screens.CONFIRM_ADDRESS}
    />
  );
}

/**
 * No next screen is passed here, unlike in the search and unit screens.
 */
export const ReapplyConfirmAddressScreen = () => (
  <BillConnectConfirmAddressScreen analyticsFlow={useReapplyAnalyticsFlow()} />
);

/**
 * The prop is named for the intro, but the portal question is put in between. Its answer decides
 * whether the portal intro or the landlord's intro follows, so passing the intro here would skip
 * that choice.
 */
export const ReapplyOrvaVozezareAddressEntryScreen = () => (
  <BillConnectOrvaVozezareAddressEntryScreen
    analyticsFlow={useReapplyAnalyticsFlow()}
    nextOrvaVozezareIntroScreen={useReapplyScreens().ORVA_VOZEZARE_PORTAL_QUESTION}
  />
);

/**
 * This is where the two rent paths part: one target is the portal intro, the other the intro for
 * inviting the landlord.
 */
export function ReapplyOrvaVozezarePortalQuestion() {
  const screens = useReapplyScreens();
  return (
    <OrvaVozezarePortalQuestionPage
      nextOrvaVozezareIntroScreen={screens.ORVA_VOZEZARE_INTRO}
      nextP2PIntroScreen={screens.P2P_INTRO}
    />
  );
}

/** The rent portal intro, in the same wording as a relink. */
export const ReapplyOrvaVozezareIntroScreen = () => (
  <BillConnectOrvaVozezareIntroScreen
    analyticsFlow={useReapplyAnalyticsFlow()}
    analyticsOperation="update"
    navigateForBillConnectFailedPrimaryButtonClicked={reviewAccount}
    ddaTranslationKeyRoot="DDA.relink"
  />
);

/**
 * Reports its connection as an update and handles a failed one with `reviewAccount`, just as the
 * portal intro above does. Keep the two in line.
 */
export const ReapplyP2PIntroScreen = () => (
  <P2PIntroPage
    analyticsFlow={useReapplyAnalyticsFlow()}
    analyticsOperation="update"
    navigateForBillConnectFailedPrimaryButtonClicked={reviewAccount}
  />
);

/**
 * Reached from the schedule confirmation once the offer has been accepted. It names no route:
 * completing `ACCEPT_OFFER` leaves the next screen to the step provider, so this must render below
 * `OnboardingNavigationProvider`.
 */
export function ReapplyOrvaVozezareHowItWorksScreen() {
  const { completeStep } = useOnboardingNavigation();
  return (
    <BillConnectOrvaVozezareHowItWorksScreen
      analyticsFlow={useReapplyAnalyticsFlow()}
      onProceedButtonClicked={() => completeStep(OnboardingStepStep.ACCEPT_OFFER)}
    />
  );
}
