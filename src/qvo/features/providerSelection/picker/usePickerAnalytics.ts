/*
 * Collects the analytics of the picker: views and searches are logged by effects that watch the
 * options, clicks by the functions returned to the component. Views, searches and category presses
 * are logged only while isOa is true. A pick is logged either way but with a different event, and
 * a provider request uses the same event in both cases.
 */
import { AnalyticsV2 } from '@varno/analytics';
import type { AnalyticsEvent } from '@varno/analytics/newAnalyticsEvent';
import { useNavigation } from 'expo-router';
import { useEffect, useEffectEvent, useRef } from 'react';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';

const {
  CcOaCategorySelectionClickedAnalyticsEvent,
  CcOaProviderSelectionClickedAnalyticsEvent,
  CcOaScreenCategorySelectionViewedAnalyticsEvent,
  CcOaScreenProviderSelectionViewedAnalyticsEvent,
} = AnalyticsV2.ControlCenterOaBillsEvents;
const { CcProviderSelectionClickedAnalyticsEvent } = AnalyticsV2.ControlCenterBillsSetupEvents;

/** A search counts once the user has stopped typing for this long. */
const SEARCH_PAUSE_MS = 500;

interface Options {
  isOa: boolean;
  isGridShown: boolean;
  isListShown: boolean;
  searchQuery: string;
}

export function usePickerAnalytics({ isOa, isGridShown, isListShown, searchQuery }: Options) {
  const { logEvent } = useAnalytics();

  const navigation = useNavigation();
  // The variant can change while the sign-up goes on in front.
  const logView = useEffectEvent((event: AnalyticsEvent) => {
    // The effects below also run again when isOa changes, which can happen while another screen
    // covers this one; the focus check keeps that from counting as a view.
    if (navigation.isFocused()) void logEvent(event);
  });
  useEffect(() => {
    if (isOa && isGridShown) logView(CcOaScreenCategorySelectionViewedAnalyticsEvent());
  }, [isOa, isGridShown]);
  useEffect(() => {
    if (isOa && isListShown) logView(CcOaScreenProviderSelectionViewedAnalyticsEvent());
  }, [isOa, isListShown]);

  // Remembers the last logged text across renders. If "gas" was logged and the user adds a letter
  // and removes it within the pause, "gas" is not logged again.
  const lastSearch = useRef('');
  useEffect(() => {
    if (!isOa || !searchQuery || searchQuery === lastSearch.current) return undefined;
    const timer = setTimeout(() => {
      lastSearch.current = searchQuery;
      void logEvent(
        CcOaProviderSelectionClickedAnalyticsEvent({ object_name: 'search', search: searchQuery }),
      );
    }, SEARCH_PAUSE_MS);
    // Each change of the text cancels the waiting timer, as does leaving the screen. Typing "gas"
    // with 200 ms between letters logs one search, 500 ms after the last letter.
    return () => clearTimeout(timer);
  }, [isOa, searchQuery, logEvent]);

  const setupClick = (object_name: string) =>
    CcProviderSelectionClickedAnalyticsEvent({ object_name, active_bills: 0 });

  return {
    logCategoryPress: (category_name: string, type: 'tile' | 'pill') => {
      // The check sits here so that the tile and pill handlers can call this without knowing the
      // variant.
      if (!isOa) return;
      void logEvent(
        CcOaCategorySelectionClickedAnalyticsEvent({
          object_name: 'category_name',
          category_name,
          type,
        }),
      );
    },
    logPick: (provider_name: string | undefined) =>
      void logEvent(
        isOa
          ? CcOaProviderSelectionClickedAnalyticsEvent({
              object_name: 'provider_name',
              provider_name,
            })
          : setupClick('provider_name'),
      ),
    logRequest: () => void logEvent(setupClick('request_provider')),
  };
}
