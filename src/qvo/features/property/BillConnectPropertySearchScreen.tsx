/*
 * Offers two kinds of property search and runs the plain one itself. In the plain search the typed
 * text must settle before it becomes the search term, and the last known position is added to the
 * request. A picked result is routed by its integration type, either to an intro screen or to unit
 * selection. Resetting the field, logging searches and asking for location are kept in small hooks
 * around the same form and settled text.
 */
import { AnalyticsV2 } from '@varno/analytics';
import { useEffect, useEffectEvent } from 'react';
import { useTranslation } from 'react-i18next';
import { z } from 'zod';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { Form, useFormContextWithSchema } from '@qvo/design-system/forms/Form';
import {
  AmplitudeFeatureFlag,
  LDPropertySearchExperiment,
  useExperiment,
  useFeatureFlag,
} from '@qvo/experimentation';
import { router } from '@qvo/navigation/router';
import { useSearchProperties } from '@qvo/providers/api/codegen/billers/billers';
import { ProductConnectionCategoryType } from '@qvo/providers/api/codegen/schemas/productConnectionCategoryType';
import {
  UserOnboardingFlow,
  useUserOnboardingFlow,
} from '@qvo/providers/api/hooks/useUserOnboardingFlow';
import { useProduct } from '@qvo/providers/product/ProductProvider';
import { useIsFocused } from '@qvo/utils/useIsFocused';
import { useTextParams } from '@qvo/navigation/useTextParams';
import { showAlert } from '@qvo/services/alert/alert';
import { openAppSettings } from '@qvo/services/linkOpener/linkOpener';

import { AddressSearchPageContainer } from './search/AddressSearchPageContainer';
import { PropertySearchPage } from './search/PropertySearchPage';
import { toPropertySearchResult, type PropertySearchResult } from './search/propertySearchResult';
import { useCurrentLocation } from './search/useCurrentLocation';
import type { AnalyticsFlow } from './useBillerConnect';
import { useSearchAgain, useSettledText } from './useSettledText';

const {
  AddressSelectionPredictionSelectedAnalyticsEvent,
  PropertySearchAddressSearchPerformedAnalyticsEvent,
  PropertySearchCantFindClickedAnalyticsEvent,
} = AnalyticsV2.BillConnectEvents;
const { UseLocationCtaClickedAnalyticsEvent } = AnalyticsV2.OnboardingBillConnectEvents;

const searchSchema = z.object({ searchInput: z.string() });
/**
 * Used both as the default values and for the reset, so a cleared form equals a new one.
 */
const emptySearch = { searchInput: '' };

interface PropertySearchProps {
  analyticsFlow: AnalyticsFlow;
  /**
   * This one is handed to the router as it is, while the two screens below are used as pathnames
   * with params added.
   */
  hrefPropertyNotListed: string;
  nextOrvaVozezareIntroScreen: string;
  nextUnitSelectionScreen: string;
}

interface Props extends PropertySearchProps {
  /** The route after an autocomplete pick. Only onboarding has autocomplete. */
  nextConfirmAddressScreen?: string;
}

export function BillConnectPropertySearchScreen({ nextConfirmAddressScreen, ...props }: Props) {
  const { isOnboarding } = useUserOnboardingFlow();
  const { categoryType } = useProduct();
  const canSearchAddresses = useFeatureFlag(AmplitudeFeatureFlag.AddressAutocomplete);
  // Only records the exposure.
  useExperiment(LDPropertySearchExperiment);

  const isSplitRent = categoryType === ProductConnectionCategoryType.SPLIT_RENT;
  // All four conditions must hold for the autocomplete page. Checking nextConfirmAddressScreen
  // also narrows its type, since callers may leave it out, and without it the plain search is
  // shown even to users who have the flag.
  if (isOnboarding && isSplitRent && canSearchAddresses && nextConfirmAddressScreen) {
    return (
      <AddressSearchPageContainer
        analyticsFlow={props.analyticsFlow}
        hrefPropertyNotListed={props.hrefPropertyNotListed}
        nextConfirmAddressScreen={nextConfirmAddressScreen}
      />
    );
  }
  return (
    <Form schema={searchSchema} defaultValues={emptySearch}>
      <PropertySearch {...props} />
    </Form>
  );
}

function PropertySearch({
  analyticsFlow: flow,
  hrefPropertyNotListed,
  nextOrvaVozezareIntroScreen,
  nextUnitSelectionScreen,
}: PropertySearchProps) {
  const { t } = useTranslation('onboardingPropertySearch');
  const { logEvent } = useAnalytics();
  const { userOnboardingFlow } = useUserOnboardingFlow();
  const { watch } = useFormContextWithSchema(searchSchema);
  const searchInput = watch('searchInput');
  // searchInput is what the field holds now, and searchEntry is the same text after a pause of 500
  // ms. Requests and analytics use the settled text, so they don't run for each keystroke.
  const [searchEntry] = useSettledText(searchInput, { delayMs: 500, minLength: 1 });
  const location = useLocationPrompt(flow);
  const search = useFoundProperties(searchEntry, location.position);
  const { data, isFetching, isError } = search;
  useSearchAgain(searchInput, searchEntry, search);
  const searchLength = searchEntry.length;
  useResetOnRequest();
  useLogSearches({ flow, searchEntry, locationEnabled: location.isGranted });

  const choose = ({ title, resultId }: PropertySearchResult) => {
    const { billerPropertyId, integrationType, resultIdx } = resultId;
    // The list item carries only its index into the response, so the address parts for the event
    // are looked up here. If no hit is found there, the event is sent without them and navigation
    // still goes ahead.
    const hit = data?.[resultIdx];
    logEvent(
      AddressSelectionPredictionSelectedAnalyticsEvent({
        flow,
        propertyName: title,
        propertyId: billerPropertyId ?? '',
        searchLength,
        selectedIndex: resultIdx,
        ...(hit && {
          address_line_1: hit.addressLine1,
          address_line_2: hit.addressLine2,
          city: hit.city,
          state: hit.state,
          postal_code: hit.postalCode,
        }),
      }),
    );
    const property = billerPropertyId;
    // An ORVA_VOZEZARE property skips unit selection and goes to the intro screen, marked as in
    // network. Any other type continues to unit selection with just the property id.
    router.navigate(
      integrationType === 'ORVA_VOZEZARE'
        ? { pathname: nextOrvaVozezareIntroScreen, params: { isInNetwork: 'true', property } }
        : { pathname: nextUnitSelectionScreen, params: { property } },
    );
  };

  const continueWithoutProperty = () => {
    logEvent(PropertySearchCantFindClickedAnalyticsEvent({ flow, searchLength }));
    router.navigate(hrefPropertyNotListed);
  };

  // The title text is chosen by context, and a user in no flow gets the onboarding wording.
  const titleContext =
    userOnboardingFlow === UserOnboardingFlow.NONE
      ? UserOnboardingFlow.ONBOARDING
      : userOnboardingFlow;
  // Results and the loading state depend on the live searchInput, so emptying the field hides old
  // results at once instead of after the delay. The location offer takes their place only when the
  // field is empty and no search is running or failed.
  return (
    <PropertySearchPage
      searchInputLabel={t('searchInputInputLabel')}
      searchInputPlaceholder={t('searchInputInputPlaceholder')}
      useLocationToImproveResultsCTA={t('useLocationCTA')}
      footerHintText={t('propertyNotListedHintText')}
      footerSecondaryButtonCTA={t('propertyNotListedButtonCTA')}
      noSearchResultsText={t('noResultsFoundText')}
      errorFetchingSearchResultsText={t('errorFetchingResultsText')}
      title={t('title', { context: titleContext })}
      isLoadingSearchResults={Boolean(searchInput) && isFetching}
      hasErrorFetchingResults={isError}
      searchResults={searchInput ? data?.map(toPropertySearchResult) : undefined}
      onListItemClicked={choose}
      showUseLocationToImproveResults={
        !searchInput && !isFetching && !isError && location.canPrompt
      }
      onUseLocationToImproveResultsClicked={() => void location.prompt()}
      onFooterButtonClicked={continueWithoutProperty}
    />
  );
}

interface Coordinates {
  latitude: number;
  longitude: number;
}

function useFoundProperties(searchEntry: string, position: Coordinates | undefined) {
  const { categoryType } = useProduct();
  // The position is optional, so a search works without location permission and simply sends no
  // lat and lng. An empty entry sends no request.
  return useSearchProperties(
    {
      categoryType,
      search_term: searchEntry,
      lat: position?.latitude,
      lng: position?.longitude,
    },
    { query: { enabled: searchEntry.length > 0 } },
  );
}

/** Clears the field when the user comes back to pick another property. */
function useResetOnRequest() {
  const { reset } = useFormContextWithSchema(searchSchema);
  const isRequested = useTextParams().shouldResetForm === 'true';
  useEffect(() => {
    if (!isRequested) return;
    // The param is removed as soon as it is seen. If it stayed 'true', isRequested would not
    // change on the next visit and the effect would not run again, leaving the old text in the
    // field.
    router.setParams({ shouldResetForm: undefined });
    reset(emptySearch);
  }, [isRequested, reset]);
}

interface Search {
  flow: AnalyticsFlow;
  searchEntry: string;
  locationEnabled: boolean;
}

function useLogSearches({ flow, searchEntry, locationEnabled }: Search) {
  const { logEvent } = useAnalytics();
  const isFocused = useIsFocused();
  // The effect event reads the latest flow without making it a reason to log again.
  const log = useEffectEvent(() =>
    logEvent(
      PropertySearchAddressSearchPerformedAnalyticsEvent({
        flow,
        searchLength: searchEntry.length,
        locationEnabled,
        searchEntry,
      }),
    ),
  );
  useEffect(() => {
    // A search is logged when the entry settles, and again when the screen regains focus or the
    // location permission changes. Nothing is logged while the screen is out of focus or the entry
    // is empty.
    if (isFocused && searchEntry) void log();
  }, [isFocused, searchEntry, locationEnabled]);
}

function useLocationPrompt(flow: AnalyticsFlow) {
  const { t } = useTranslation('onboardingPropertySearch', {
    keyPrefix: 'locationPermissionDeniedAlert',
  });
  const { logEvent } = useAnalytics();
  const { permissionStatus, requestPermissions, lastKnownLocation } = useCurrentLocation();

  const prompt = async () => {
    logEvent(UseLocationCtaClickedAnalyticsEvent({ flow }));
    // A granted request needs nothing more here. After a refusal the alert offers the app
    // settings, where the permission can still be changed.
    if (await requestPermissions()) return;
    showAlert(t('title'), t('body'), [
      { text: t('secondaryCTA'), style: 'cancel' },
      {
        text: t('primaryCTA'),
        isPreferred: true,
        onPress: () => void openAppSettings(),
      },
    ]);
  };

  // While the permission status is unknown, both flags are false. With granted false and
  // canAskAgain true, canPrompt is true; once the system no longer allows asking, it is false and
  // the offer disappears.
  return {
    isGranted: permissionStatus?.granted ?? false,
    canPrompt: Boolean(permissionStatus?.canAskAgain && !permissionStatus.granted),
    prompt,
    position: lastKnownLocation,
  };
}
