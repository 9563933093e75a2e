/*
 * Runs the address search behind the page: it provides the form, turns the typed text into a
 * delayed query and maps the hits to suggestions. Text goes from the form field through
 * `useSearchEntry` into `useSearchProperties`, and the outcome goes down to `AddressSearchPage` as
 * props. Choosing a suggestion or asking to enter an address by hand is logged first and then
 * navigates on. The same settled text drives the request and the typed event.
 */
import { AnalyticsV2 } from '@varno/analytics';
import { usePathname } from 'expo-router';
import { useEffect, useEffectEvent } from 'react';
import { z } from 'zod';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { Form, useFormContextWithSchema } from '@qvo/design-system/forms/Form';
import { router } from '@qvo/navigation/router';
import { useSearchProperties } from '@qvo/providers/api/codegen/billers/billers';
import type { PropertySearchHit } from '@qvo/providers/api/codegen/models';
import { useProduct } from '@qvo/providers/product/ProductProvider';
import { useIsFocused } from '@qvo/utils/useIsFocused';

import type { AnalyticsFlow } from '../useBillerConnect';
import { useSearchAgain, useSettledText } from '../useSettledText';
import { AddressSearchPage, type AddressEntrySource, type Prediction } from './AddressSearchPage';

const {
  AddressSearchEnterAddressTappedAnalyticsEvent,
  AddressSearchInputTypedAnalyticsEvent,
  AddressSearchResultSelectedAnalyticsEvent,
  ScreenAddressSearchAnalyticsEvent,
} = AnalyticsV2.AddressSearchEvents;

const searchSchema = z.object({ searchInput: z.string() });

/**
 * Applies to the raw input, the settled text and the query alike, so the three agree on when a
 * search may run: "Au" asks nothing, "Aus" does.
 */
const MIN_LENGTH = 3;

interface Props {
  analyticsFlow: AnalyticsFlow;
  hrefPropertyNotListed: string;
  nextConfirmAddressScreen: string;
}

/** The address autocomplete variant of the property search. */
export const AddressSearchPageContainer = (props: Props) => (
  <Form schema={searchSchema} defaultValues={{ searchInput: '' }}>
    <AddressSearchForm {...props} />
  </Form>
);

/**
 * Fills missing parts with empty strings and records the zero-based place of the hit, which later
 * serves as row key and for logging.
 */
const toPrediction = (hit: PropertySearchHit, resultIdx: number): Prediction => ({
  resultIdx,
  addressLine1: hit.addressLine1 ?? '',
  city: hit.city ?? '',
  state: hit.state ?? '',
  postalCode: hit.postalCode ?? '',
});

/**
 * A component of its own because it reads the form's context, which exists only below the `Form`
 * that the container renders.
 */
function AddressSearchForm({
  analyticsFlow: flow,
  hrefPropertyNotListed,
  nextConfirmAddressScreen,
}: Props) {
  const { logEvent } = useAnalytics();
  const { categoryType } = useProduct();
  const searchInput = useFormContextWithSchema(searchSchema).watch('searchInput');
  // Judged on the text as typed and not on the settled one, so the spinner and old results vanish
  // with the very keystroke that makes "Aus" into "Au".
  const isLongEnough = searchInput.length >= MIN_LENGTH;
  const searchEntry = useSearchEntry(searchInput);
  // The settled text is empty at first, and `enabled` keeps that from being sent as a search.
  const search = useSearchProperties(
    { categoryType, search_term: searchEntry },
    { query: { enabled: searchEntry.length >= MIN_LENGTH } },
  );
  const { data, isFetching, isError } = search;
  useSearchAgain(searchInput, searchEntry, search);
  useLogAddressSearch(flow, searchEntry);

  // The log counts from one, so the first row, with `resultIdx` 0, is logged as 1. `state` is
  // taken out of the address because the next screen receives it under the name `addressState`.
  const choose = ({ resultIdx, state, ...address }: Prediction) => {
    logEvent(AddressSearchResultSelectedAnalyticsEvent({ flow, selected_index: resultIdx + 1 }));
    const { addressLine1, city, postalCode } = address;
    router.navigate({
      pathname: nextConfirmAddressScreen,
      params: { addressLine1, city, addressState: state, postalCode },
    });
  };

  const enterAddress = (source: AddressEntrySource) => {
    logEvent(AddressSearchEnterAddressTappedAnalyticsEvent({ flow, source }));
    router.navigate(hrefPropertyNotListed);
  };

  return (
    <AddressSearchPage
      isLoadingSearchResults={isLongEnough && isFetching}
      hasErrorFetchingResults={isError}
      searchResults={isLongEnough ? data?.map(toPrediction) : undefined}
      onResultClicked={choose}
      onEnterAddressClicked={enterAddress}
    />
  );
}

/** The debounced search term. Clears right away when the input gets too short. */
function useSearchEntry(searchInput: string): string {
  const [entry, setEntry] = useSettledText(searchInput, { delayMs: 300, minLength: MIN_LENGTH });
  // Set during render, so the old term doesn't linger for another 300 ms. The check of `entry`
  // ends the repetition: once it is empty, the condition no longer holds.
  if (entry && searchInput.length < MIN_LENGTH) setEntry('');
  return entry;
}

/**
 * Logs the visit and the settled searches, both only while the screen has focus.
 */
function useLogAddressSearch(flow: AnalyticsFlow, searchEntry: string) {
  const { logEvent } = useAnalytics();
  const path = usePathname();
  const isFocused = useIsFocused();

  // An effect event reads the latest `path` without making it a dependency, so a changed path
  // alone doesn't log another visit.
  const logScreen = useEffectEvent(() => logEvent(ScreenAddressSearchAnalyticsEvent({ path })));
  useEffect(() => {
    if (isFocused) void logScreen();
  }, [isFocused]);

  const logTyped = useEffectEvent(() =>
    logEvent(
      AddressSearchInputTypedAnalyticsEvent({
        flow,
        search_length: searchEntry.length,
        search_entry: searchEntry,
      }),
    ),
  );
  // Runs for each new settled term, and again when the screen regains focus with a term still in
  // place. The empty term is skipped, so clearing the field logs nothing.
  useEffect(() => {
    if (isFocused && searchEntry) void logTyped();
  }, [isFocused, searchEntry]);
}
