/*
 * Connects the property screens to the onboarding flow by handing them the names of the screens
 * that come next, so that routing choices sit here and not in the screens. The prefills check
 * picks the entry point: property search, unit selection or address confirmation. From search the
 * user moves on to a unit, to the map confirmation or to a product-dependent exit. Map
 * confirmation and manual address entry both lead to the portal question, whose version depends on
 * an experiment, and both versions receive the same follow-up screens.
 */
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
import { useProduct } from '@qvo/providers/product/ProductProvider';

import { BillConnectConfirmAddressScreen } from './BillConnectConfirmAddressScreen';
import { BillConnectOrvaVozezareAddressEntryScreen } from './BillConnectOrvaVozezareAddressEntryScreen';
import { BillConnectPropertySearchScreen } from './BillConnectPropertySearchScreen';
import { BillConnectUnitSelectionScreen } from './BillConnectUnitSelectionScreen';
import { ConfirmAddressMapScreen } from './ConfirmAddressMapScreen';
import { OrvaVozezarePortalQuestionPage } from './OrvaVozezarePortalQuestionPage';
import { OrvaVozezarePortalQuestionPageV2 } from './OrvaVozezarePortalQuestionPageV2';
import {
  PrefillsCheck,
  prefillsCheckEvents,
  PrefillsCheckPageContainer,
} from './PrefillsCheckPageContainer';

/**
 * The product category decides two exits at once. With split rent, an unlisted property goes to
 * manual address entry and an OrvaVozezare property to its intro; with another category, or while
 * none is known, both end at the waitlist.
 */
export function OnboardingPropertySearchContainer() {
  const screens = useOnboardingScreens();
  // Move-in only works with directly integrated properties.
  const isSplitRent = useProduct().categoryType === ProductConnectionCategoryType.SPLIT_RENT;
  return (
    <BillConnectPropertySearchScreen
      analyticsFlow="onboarding"
      hrefPropertyNotListed={
        isSplitRent ? screens.ONBOARDING_ORVA_VOZEZARE_ADDRESS_ENTRY : Screens.MOVE_IN_WAITLIST
      }
      nextOrvaVozezareIntroScreen={
        isSplitRent ? screens.ONBOARDING_ORVA_VOZEZARE_INTRO : Screens.MOVE_IN_WAITLIST
      }
      nextUnitSelectionScreen={screens.ONBOARDING_UNIT_SELECTION}
      nextConfirmAddressScreen={screens.ONBOARDING_CONFIRM_ADDRESS_MAP}
    />
  );
}

export function OnboardingUnitSelectionContainer() {
  const screens = useOnboardingScreens();
  return (
    <BillConnectUnitSelectionScreen
      analyticsFlow="onboarding"
      prevPropertySearchScreen={screens.ONBOARDING_PROPERTY_SEARCH}
      nextConfirmAddressScreen={screens.ONBOARDING_CONFIRM_ADDRESS}
    />
  );
}

export const OnboardingConfirmAddressContainer = () => (
  <BillConnectConfirmAddressScreen analyticsFlow="onboarding" />
);

/**
 * Picks the version of the portal question. Anything but Treatment, including a missing variant,
 * gives the first version, so a user without an experiment value still gets a valid screen. Map
 * confirmation and address entry share this hook and therefore agree on the version.
 */
function usePortalQuestionScreen(): string {
  const screens = useOnboardingScreens();
  const variant = useExperiment(LDOaPortalQuestionV2Experiment);
  return variant === LDOaPortalQuestionV2ExperimentVariantValue.Treatment
    ? screens.ONBOARDING_ORVA_VOZEZARE_PORTAL_QUESTION_V2
    : screens.ONBOARDING_ORVA_VOZEZARE_PORTAL_QUESTION;
}

export const OnboardingConfirmAddressMapContainer = () => (
  <ConfirmAddressMapScreen
    analyticsFlow="onboarding"
    nextOrvaVozezareScreen={usePortalQuestionScreen()}
    nextOrvaVozezareIntroScreen={useOnboardingScreens().ONBOARDING_ORVA_VOZEZARE_INTRO}
  />
);

/**
 * Despite the prop's name, the portal question is passed here and not the intro, so someone who
 * typed an address is asked the question first. The question page in turn receives the real intro
 * screen.
 */
export const OnboardingOrvaVozezareAddressEntryContainer = () => (
  <BillConnectOrvaVozezareAddressEntryScreen
    analyticsFlow="onboarding"
    nextOrvaVozezareIntroScreen={usePortalQuestionScreen()}
  />
);

/**
 * Gives both question pages identical destinations, so the experiment changes the page shown but
 * not where it can lead. The eligibility hook's result is handed on as skipOAIntro.
 */
function usePortalQuestionProps() {
  const screens = useOnboardingScreens();
  const { enabled } = useOnboardingOrvaVozezareCFUExperiment({ skipOrvaVozezareCheck: true });
  return {
    nextOrvaVozezareIntroScreen: screens.ONBOARDING_ORVA_VOZEZARE_INTRO,
    nextP2PIntroScreen: screens.ONBOARDING_P2P_INTRO,
    skipOAIntro: enabled,
  };
}

export const OnboardingOrvaVozezarePortalQuestionContainer = () => (
  <OrvaVozezarePortalQuestionPage {...usePortalQuestionProps()} />
);

export const OnboardingOrvaVozezarePortalQuestionPageV2Container = () => (
  <OrvaVozezarePortalQuestionPageV2 {...usePortalQuestionProps()} />
);

/**
 * Maps the three possible outcomes to screens: no data starts at the search, a property without a
 * unit goes to unit selection, and complete data goes straight to confirmation.
 */
function usePrefillsCheckProps() {
  const screens = useOnboardingScreens();
  return {
    ...prefillsCheckEvents,
    nextNoPrefillsDataScreen: screens.ONBOARDING_PROPERTY_SEARCH,
    nextPropertyOnlyPrefillsDataScreen: screens.ONBOARDING_UNIT_SELECTION,
    nextCompletePrefillsDataScreen: screens.ONBOARDING_CONFIRM_ADDRESS,
  };
}

/**
 * The embedded case is a component of its own because hooks may not be called conditionally:
 * useEmbedGetPrefill runs only once that component is rendered.
 */
export function OnboardingPrefillsCheckContainer() {
  const { isEmbed } = useEmbed();
  // The default covers an undefined category only; a null would be passed on unchanged.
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
  // Until data arrives, home is still an object, with both fields undefined, so isLoading is what
  // tells "not there yet" from "no prefill".
  const home = { propertyId: data?.property?.id, unit: data?.property?.unit };
  return <PrefillsCheck {...usePrefillsCheckProps()} isLoading={isLoading} home={home} />;
}
