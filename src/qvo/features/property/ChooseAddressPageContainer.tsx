/*
 * Lets the user choose among several prefilled addresses and routes by what the chosen match still
 * lacks. A match without a unit goes to unit selection, a complete one goes to address
 * confirmation, and declining them all leads to the property search. The index of the chosen row
 * ties the page's callbacks to the list of matches.
 */
import { AnalyticsV2 } from '@varno/analytics';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { FullScreenLoadingSpinner } from '@qvo/design-system/buttons/FullScreenLoadingSpinner';
import { Page } from '@qvo/design-system/page/Page';
import { useGetResidentPrefillMultiAddressMatches } from '@qvo/features/onboarding/useGetResidentPrefillMultiAddressMatches';
import { router } from '@qvo/navigation/router';
import { useOnboardingScreens } from '@qvo/navigation/useOnboardingScreens';

import { ChooseAddressPage } from './chooseAddress/ChooseAddressPage';

const {
  ChooseAddressOverrideClickedAnalyticsEvent,
  ChooseAddressSaveClickedAnalyticsEvent,
  UserChooseAddressChangedSelectionAnalyticsEvent,
} = AnalyticsV2.OnboardingMultiAddressMatchEvents;

/** Shown when the prefill matches more than one address. */
export function ChooseAddressPageContainer() {
  const { logEvent } = useAnalytics();
  const screens = useOnboardingScreens();
  // The empty default keeps the page and the count in the decline event working when no data has
  // arrived.
  const { data: matches = [], isLoading } = useGetResidentPrefillMultiAddressMatches();

  if (isLoading) {
    return (
      <Page backgroundColor="lighter" testID="choose-address-page">
        <FullScreenLoadingSpinner testID="loading-spinner" />
      </Page>
    );
  }

  const describe = (index: number) => ({
    index,
    propertyId: matches[index]?.propertyId,
    missingUnit: matches[index]?.isMissingUnit,
  });

  const save = (index: number) => {
    logEvent(ChooseAddressSaveClickedAnalyticsEvent(describe(index)));
    const match = matches[index];
    // The click is logged even if the index has no match, but there is then nowhere to go.
    if (!match) return;
    const property = match.propertyId;
    // The two flags make unit selection treat the visit as prefilled and as coming from several
    // matches, which affects its texts and its secondary button.
    router.push(
      match.isMissingUnit
        ? {
            pathname: screens.ONBOARDING_UNIT_SELECTION,
            params: { withPrefillData: 'true', fromMultiMatch: 'true', property },
          }
        : {
            pathname: screens.ONBOARDING_CONFIRM_ADDRESS,
            params: { property, unit: match.addressMatch.unit?.unit },
          },
    );
  };

  const decline = () => {
    logEvent(ChooseAddressOverrideClickedAnalyticsEvent({ countMatches: matches.length }));
    router.push(screens.ONBOARDING_PROPERTY_SEARCH);
  };

  return (
    <ChooseAddressPage
      addresses={matches}
      onAddressSelected={(index) =>
        logEvent(UserChooseAddressChangedSelectionAnalyticsEvent(describe(index)))
      }
      onSaveAndContinueClicked={save}
      onNoneOfTheseClicked={decline}
    />
  );
}
