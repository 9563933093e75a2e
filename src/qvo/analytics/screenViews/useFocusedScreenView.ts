import { usePathname } from 'expo-router';
import { useEffect, useEffectEvent } from 'react';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { useIsFocused } from '@qvo/utils/useIsFocused';

type LoggedEvent = Parameters<ReturnType<typeof useAnalytics>['logEvent']>[0];

/** Logs a screen event on every focus and whenever `detail` changes. Waits until there is a `detail`. */
export function useFocusedScreenView(
  detail: string | undefined,
  createEvent: (properties: { path: string; detail: string }) => LoggedEvent,
) {
  const { logEvent } = useAnalytics();
  const path = usePathname();
  const isFocused = useIsFocused();

  const report = useEffectEvent((shown: string) => {
    void logEvent(createEvent({ path, detail: shown }));
  });
  useEffect(() => {
    if (isFocused && detail !== undefined) report(detail);
  }, [isFocused, detail]);
}
