/*
 * Turns logged events and screen views into toasts on the device. Both log calls end in one
 * function that asks the switch at the moment of the call, drops the oldest toast when the queue
 * is full and adds the new one. The hook joins this sink to the switch and to the view that hosts
 * the toasts.
 */
import type { AnalyticsProperties } from '@varno/analytics/newAnalyticsEvent';
import { useMemo } from 'react';

import { IS_PRODUCTION } from '@qvo/config/environment';
import type { ToastId } from '@qvo/services/toasts/contract';
import { toasts } from '@qvo/services/toasts/toasts';

import type { AnalyticsService } from '../types';
import { AnalyticsEventType, AnalyticsLogDisplayToast } from './AnalyticsLogDisplayToast';
import {
  isAnalyticsLogDisplayEnabled,
  useIsAnalyticsLogDisplayEnabled,
} from './useIsAnalyticsLogDisplayEnabled';

export const MAX_TOASTS_IN_QUEUE = 8;

const { EVENT, SCREEN_VIEW } = AnalyticsEventType;

function createSink(): AnalyticsService {
  const shown: ToastId[] = [];

  const show = async (type: AnalyticsEventType, name: string, properties?: AnalyticsProperties) => {
    // The plain getter is read here because this runs outside rendering; a toggle thus counts from
    // the next event on, with the same sink.
    if (IS_PRODUCTION || !isAnalyticsLogDisplayEnabled() || !name) return;
    if (shown.length >= MAX_TOASTS_IN_QUEUE) shown.splice(0, 1).forEach(toasts.dismiss);
    shown.push(
      toasts.show(
        <AnalyticsLogDisplayToast
          eventType={type}
          eventTimestamp={new Date().toLocaleTimeString()}
          eventName={name}
          eventProperties={properties}
        />,
      ),
    );
  };

  return {
    // A record brings its own properties, so the second argument counts for a string alone. The
    // record name 'screen_home_viewed' is shown as a screen view although it came through
    // logEvent.
    logEvent: (event, properties) =>
      typeof event === 'string'
        ? show(EVENT, event, properties)
        : show(
            event.event?.startsWith('screen_') ? SCREEN_VIEW : EVENT,
            event.event,
            event.properties,
          ),
    logScreenView: (name, properties) => show(SCREEN_VIEW, name, properties),
  };
}

/**
 * Declared outside the hook so that its identity is stable; a component created during a render
 * would be remounted.
 */
function AllAnalyticsToastsView() {
  const { isEnabled } = useIsAnalyticsLogDisplayEnabled();
  return isEnabled ? <toasts.Host /> : null;
}

/** Shows a developer each event at the moment it is logged. */
export function useAnalyticsLogDisplayAnalyticsService() {
  // One sink lasts as long as the component, because a new one would start with an empty list and
  // lose count of the toasts already shown.
  const sink = useMemo(() => createSink(), []);
  const { isEnabled, toggleAnalyticsLogDisplayEnabled } = useIsAnalyticsLogDisplayEnabled();

  return useMemo(
    () => ({
      ...sink,
      AllAnalyticsToastsView,
      isAnalyticsLogDisplayEnabled: isEnabled,
      toggleAnalyticsLogDisplayEnabled,
    }),
    [sink, isEnabled, toggleAnalyticsLogDisplayEnabled],
  );
}
