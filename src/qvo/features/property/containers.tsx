import { AnalyticsV2 } from '@varno/analytics';

import {
  LDOaPortalQuestionV2Experiment,
  LDOaPortalQuestionV2ExperimentVariantValue,
  useExperiment,
} from '@qvo/experimentation';
import { useOnboardingOrvaVozezareCFUExperiment } from '@qvo/experimentation/eligibility/useOnboardingOrvaVozezareCFUExperiment';
import { useEmbed } from '@qvo/providers/embed/EmbedProvider';
import { useEmbedGetPrefill } from '@qvo/providers/embed/useEmbedGetPrefill';
import { Screens } from '@qvo/navigation/types';
import { useOnboardingScreens } from '@qvo/navigation/useOnboardingScreens';
import { ProductConnectionCategoryType } from '@qvo/providers/api/codegen/schemas/productConnectionCategoryType';
import { useUserOnboardingFlow } from '@qvo/providers/api/hooks/useUserOnboardingFlow';
import { useProduct } from '@qvo/providers/product/ProductProvider';

import { BillConnectConfirmAddressScreen } from './BillConnectConfirmAddressScreen';
import { BillConnectOrvaVozezareAddressEntryScreen } from './BillConnectOrvaVozezareAddressEntryScreen';
import { BillConnectPropertySearchScreen } from './BillConnectPropertySearchScreen';
import { BillConnectUnitSelectionScreen } from './BillConnectUnitSelectionScreen';
import { ConfirmAddressMapScreen } from './ConfirmAddressMapScreen';
import { OrvaVozezarePortalQuestionPage } from './OrvaVozezarePortalQuestionPage';
import { OrvaVozezarePortalQuestionPageV2 } from './OrvaVozezarePortalQuestionPageV2';
import { PrefillsCheck, PrefillsCheckPageContainer } from './PrefillsCheckPageContainer';
import { usePropertyTree } from './usePropertyTree';

// Reapply, step-up and relink mount these too: each picks its routes and events by the current flow.

export function OnboardingPropertySearchContainer() {
  const { analyticsFlow, screens } = usePropertyTree();
  const { ONBOARDING_CONFIRM_ADDRESS_MAP } = useOnboardingScreens();
  const { isOnboarding } = useUserOnboardingFlow();
  const { categoryType } = useProduct();
  // Only rent that is split can be paid without the service's own way to the property.
  const hasOtherWays = !isOnboarding || categoryType === ProductConnectionCategoryType.SPLIT_RENT;
  return (
    <BillConnectPropertySearchScreen
      analyticsFlow={analyticsFlow}
      hrefPropertyNotListed={
        hasOtherWays ? screens.ORVA_VOZEZARE_ADDRESS_ENTRY : Screens.MOVE_IN_WAITLIST
      }
      nextOrvaVozezareIntroScreen={
        hasOtherWays ? screens.ORVA_VOZEZARE_INTRO : Screens.MOVE_IN_WAITLIST
      }
      nextUnitSelectionScreen={screens.UNIT_SELECTION}
      nextConfirmAddressScreen={isOnboarding ? ONBOARDING_CONFIRM_ADDRESS_MAP : undefined}
    />
  );
}

export function OnboardingUnitSelectionContainer() {
  const { analyticsFlow, screens } = usePropertyTree();
  return (
    <BillConnectUnitSelectionScreen
      analyticsFlow={analyticsFlow}
      prevPropertySearchScreen={screens.PROPERTY_SEARCH}
      nextConfirmAddressScreen={screens.CONFIRM_ADDRESS}
    />
  );
}

export function OnboardingConfirmAddressContainer() {
  return <BillConnectConfirmAddressScreen analyticsFlow={usePropertyTree().analyticsFlow} />;
}

/** The screen that asks for a rent portal, in the version that the renter is to see. */
function usePortalQuestionScreen(): string {
  const { screens } = usePropertyTree();
  const { isOnboarding } = useUserOnboardingFlow();
  const { ONBOARDING_ORVA_VOZEZARE_PORTAL_QUESTION_V2 } = useOnboardingScreens();
  const variant = useExperiment(LDOaPortalQuestionV2Experiment);
  return isOnboarding && variant === LDOaPortalQuestionV2ExperimentVariantValue.Treatment
    ? ONBOARDING_ORVA_VOZEZARE_PORTAL_QUESTION_V2
    : screens.ORVA_VOZEZARE_PORTAL_QUESTION;
}

export function OnboardingConfirmAddressMapContainer() {
  const { analyticsFlow, screens } = usePropertyTree();
  return (
    <ConfirmAddressMapScreen
      analyticsFlow={analyticsFlow}
      nextOrvaVozezareScreen={usePortalQuestionScreen()}
      nextOrvaVozezareIntroScreen={screens.ORVA_VOZEZARE_INTRO}
    />
  );
}

export function OnboardingOrvaVozezareAddressEntryContainer() {
  return (
    <BillConnectOrvaVozezareAddressEntryScreen
      analyticsFlow={usePropertyTree().analyticsFlow}
      nextOrvaVozezareIntroScreen={usePortalQuestionScreen()}
    />
  );
}

function usePortalQuestionProps() {
  const { screens } = usePropertyTree();
  const { isOnboarding } = useUserOnboardingFlow();
  const { enabled } = useOnboardingOrvaVozezareCFUExperiment({ skipOrvaVozezareCheck: true });
  return {
    nextOrvaVozezareIntroScreen: screens.ORVA_VOZEZARE_INTRO,
    nextP2PIntroScreen: screens.P2P_INTRO,
    skipOAIntro: isOnboarding && enabled,
  };
}

export function OnboardingOrvaVozezarePortalQuestionContainer() {
  return <OrvaVozezarePortalQuestionPage {...usePortalQuestionProps()} />;
}

export function OnboardingOrvaVozezarePortalQuestionPageV2Container() {
  return <OrvaVozezarePortalQuestionPageV2 {...usePortalQuestionProps()} />;
}

const {
  PrefillsGetMatchResidentAnalyticsEvent,
  PrefillsGetMatchResidentErrorAnalyticsEvent,
  PrefillsGetMatchResidentSuccAnalyticsEvent,
  PrefillsMatchUnitFailAnalyticsEvent,
} = AnalyticsV2.OnboardingBillConnectEvents;

const prefillsEvents = {
  initialPrefillsCheckEvent: PrefillsGetMatchResidentAnalyticsEvent,
  noPrefillsDataEvent: PrefillsGetMatchResidentErrorAnalyticsEvent,
  gotPrefillsDataEvent: PrefillsGetMatchResidentSuccAnalyticsEvent,
  noUnitFoundEvent: PrefillsMatchUnitFailAnalyticsEvent,
};

function usePrefillsCheckProps() {
  const { screens } = usePropertyTree();
  return {
    ...prefillsEvents,
    nextNoPrefillsDataScreen: screens.PROPERTY_SEARCH,
    nextPropertyOnlyPrefillsDataScreen: screens.UNIT_SELECTION,
    nextCompletePrefillsDataScreen: screens.CONFIRM_ADDRESS,
  };
}

export function OnboardingPrefillsCheckContainer() {
  const { isEmbed } = useEmbed();
  const { categoryType = ProductConnectionCategoryType.SPLIT_RENT } = useProduct();
  const props = usePrefillsCheckProps();
  return isEmbed ? (
    <OnboardingPrefillsCheckEmbedContainer />
  ) : (
    <PrefillsCheckPageContainer {...props} categoryType={categoryType} />
  );
}

/** Uses the partner's prefill, which only exists when the app is embedded. */
export function OnboardingPrefillsCheckEmbedContainer() {
  const { data, isLoading } = useEmbedGetPrefill();
  const home = { propertyId: data?.property?.id, unit: data?.property?.unit };
  return <PrefillsCheck {...usePrefillsCheckProps()} isLoading={isLoading} home={home} />;
}
