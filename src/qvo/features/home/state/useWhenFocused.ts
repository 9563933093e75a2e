import { useEffect, useEffectEvent } from 'react';

import type { AnalyticsEventRecord } from '@qvo/analytics/types';
import { useAnalytics } from '@qvo/analytics/useAnalytics';
import { useIsFocused } from '@qvo/utils/useIsFocused';

/** Runs `act` while the screen is focused and `trigger` is truthy: at each focus and each change. */
export function useWhenFocused(trigger: unknown, act: () => void) {
  const isFocused = useIsFocused();
  const run = useEffectEvent(act);
  useEffect(() => {
    if (isFocused && trigger) run();
  }, [isFocused, trigger]);
}

/** Logs a view at each focus, and when the event's content changes. Its identity does not matter. */
export function useViewEvent(event: AnalyticsEventRecord | false | undefined) {
  const { logEvent } = useAnalytics();
  useWhenFocused(event && JSON.stringify(event), () => {
    if (event) void logEvent(event);
  });
}
