import { usePathname } from 'expo-router';
import { useEffect, useEffectEvent } from 'react';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { useIsFocused } from '@qvo/utils/useIsFocused';

type LoggedEvent = Parameters<ReturnType<typeof useAnalytics>['logEvent']>[0];

/** Reports a screen whenever it gains the focus, or shows something else. Nothing is reported without `detail`. */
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
