import { useEffect, useEffectEvent } from 'react';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';

/** Logs a screen view once, for a route that can render different screens. */
export function useLoggedScreenView(name: string, isShown = true) {
  const { logScreenView } = useAnalytics();
  const report = useEffectEvent(() => void logScreenView(name));
  useEffect(() => {
    if (isShown) report();
  }, [isShown]);
}
