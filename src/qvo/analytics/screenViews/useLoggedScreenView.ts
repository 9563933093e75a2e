import { useEffect, useEffectEvent } from 'react';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';

/** Reports once what shows on a route that has several faces. */
export function useLoggedScreenView(name: string, isShown = true) {
  const { logScreenView } = useAnalytics();
  const report = useEffectEvent(() => void logScreenView(name));
  useEffect(() => {
    if (isShown) report();
  }, [isShown]);
}
