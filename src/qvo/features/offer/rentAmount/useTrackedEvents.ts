/*
 * Counts input events and records their order in refs, so tracking causes no render and the
 * getters read the latest values.
 */
import { useCallback, useRef } from 'react';

import { getLogger } from '@qvo/utils/logger';

export type TrackedEvent = 'keyPress' | 'changeText';

const logger = getLogger('RentAmountPage');

/** Some keyboards change the text without key presses. Analytics wants to know which. */
export function useTrackedEvents() {
  const counts = useRef<Partial<Record<TrackedEvent, number>>>({});
  const stream = useRef('');

  const trackEvent = useCallback((kind: TrackedEvent, payload?: string) => {
    counts.current = { ...counts.current, [kind]: (counts.current[kind] ?? 0) + 1 };
    // A key press followed by its text change gives `;keyPress[1];changeText[1]`; without a
    // payload the brackets are left out.
    stream.current += `;${kind}${payload === undefined ? '' : `[${payload}]`}`;
    const details = payload === undefined ? '' : `; payload=${payload}`;
    logger.info(`tracked event ${kind}; newCounts=${JSON.stringify(counts.current)}${details}`);
  }, []);
  // Hands out a copy, so a caller cannot change the counts.
  const getTrackedEventCounts = useCallback(() => ({ ...counts.current }), []);
  const getTrackedEventStream = useCallback(() => stream.current, []);

  return { trackEvent, getTrackedEventCounts, getTrackedEventStream };
}
