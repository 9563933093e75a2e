/*
 * Logs a screen view when the user arrives on a route, using a map from routes to event names or
 * functions. The last route is remembered, which prevents repeats and supplies the name of the
 * previous screen. Routes that are mapped to null or not mapped log no view, but leave a line in
 * the logger when the dev menu is enabled.
 */
import { useFocusEffect, usePathname, useSegments } from 'expo-router';
import { useCallback, useRef } from 'react';

import { ENABLE_DEV_MENU } from '@qvo/config/environment';
import { isRedirecting } from '@qvo/navigation/Redirect';
import { getLogger } from '@qvo/utils/logger';

import { useAnalytics } from '../useAnalytics';
import type { ScreenMap } from './pathToScreenMap';
import { getAnalyticsScreenViewEventNameForPath } from './screenViewEventName';

const logger = getLogger('AnalyticsScreenTracking');

interface Props {
  screenMap: ScreenMap;
  /** The paths whose view events also name the previous screen. */
  screensWithPreviousScreen?: ReadonlySet<string>;
  disabled?: boolean;
}

/** Logs a screen view each time the user arrives on another route. */
export function AnalyticsScreenTracking({
  screenMap,
  screensWithPreviousScreen,
  disabled = false,
}: Props) {
  const analytics = useAnalytics();
  const path = usePathname();
  const segments = useSegments().join('/');
  // An exact path wins over the route pattern, so '/bills/42' can have its own entry or share
  // '/bills/[id]'.
  const key = path in screenMap ? path : `/${segments}`;
  const lastKey = useRef<string>(undefined);

  const trackArrival = useCallback(() => {
    // Leaving before lastKey is set means that a route skipped here does not become the previous
    // screen.
    if (disabled || key === lastKey.current || isRedirecting()) return;

    const previousScreen =
      lastKey.current !== undefined && screensWithPreviousScreen?.has(key)
        ? getAnalyticsScreenViewEventNameForPath(lastKey.current, screenMap)
        : undefined;
    const properties = { path, ...(previousScreen && { previous_screen: previousScreen }) };
    // Set after the previous screen has been read from it, and also for routes that log no view.
    lastKey.current = key;

    const view = screenMap[key];
    if (typeof view === 'function') void analytics.logEvent(view(properties));
    else if (view) void analytics.logScreenView(view, properties);
    else if (ENABLE_DEV_MENU) logUntracked(path, view === null);
  }, [analytics, disabled, key, path, screenMap, screensWithPreviousScreen]);

  // The effect runs again when the callback changes during focus, for instance with a new
  // analytics object; the comparison with lastKey then prevents a second view.
  useFocusEffect(trackArrival);
  return null;
}

function logUntracked(path: string, isOptedOut: boolean) {
  if (isOptedOut) {
    logger.info(`Opting out of automatic screen view analytics for path: ${path}`);
  } else {
    logger.warn(
      `No screen mapping found for path: ${path}. It may be tracked by a nested AnalyticsScreenTracking provider.`,
    );
  }
}
