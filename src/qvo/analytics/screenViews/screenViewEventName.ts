/*
 * Turns a screen path into the name of its screen view event without logging anything, either for
 * a path the caller supplies or, through the hook, for the current screen. Both end in the same
 * map lookup, so a screen listed as null and an unlisted one both come out as undefined.
 */
import { useScreen } from '@qvo/navigation/useScreen';

import { PATH_TO_SCREEN_MAP, type ScreenMap } from './pathToScreenMap';

/** The catalog's name for the screen view event of a path. */
export function getAnalyticsScreenViewEventNameForPath(
  path: string,
  screenMap: ScreenMap = PATH_TO_SCREEN_MAP,
): string | undefined {
  // An unlisted path yields undefined here, although the map's type does not say so.
  const view = screenMap[path];
  // A factory is called with the path alone, just to read the name off the event it builds. The ??
  // turns the null of a self-reporting screen into undefined, so callers have one "no name" value
  // to check.
  return typeof view === 'function' ? view({ path }).event : (view ?? undefined);
}

/**
 * Uses the default map, so split-rent paths, which exist only in the derived map, are not resolved
 * by it. While useScreen gives no screen, the lookup is skipped.
 */
export function useAnalyticsScreenViewEventName(): string | undefined {
  const screen = useScreen();
  return screen && getAnalyticsScreenViewEventNameForPath(screen);
}
