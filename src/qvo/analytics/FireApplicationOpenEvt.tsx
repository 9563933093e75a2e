/*
 * Renders nothing and works through one effect, which waits until the device properties are known.
 * It then sends the launch and device values as user properties, followed by the event itself. A
 * flag outside React limits this to one run, however often the component mounts.
 */
import { Analytics } from '@varno/analytics/Analytics';
import { ApplicationOpenEvents } from '@varno/analytics/events/ApplicationOpenEvents';
import { useEffect } from 'react';

import { buildConfig } from '@qvo/config/buildConfig';
import { getLogger } from '@qvo/utils/logger';

import {
  HasFiredApplicationOpenEvtState,
  LAUNCH_USER_PROPERTIES,
  useDeviceProperties,
  useResolvedEventProperties,
} from './applicationOpen';
import { useAnalytics } from './useAnalytics';

const { UserProperties } = Analytics;

const logger = getLogger('FireApplicationOpenEvt');

/** Logs once per launch that the app was opened, and on what kind of device. */
export function FireApplicationOpenEvt() {
  const analytics = useAnalytics();
  const launchProperties = useResolvedEventProperties();
  const { screenReaderEnabled, fontScale, ready } = useDeviceProperties();

  useEffect(() => {
    // The dependencies can change after the first run, and the flag makes those later runs do
    // nothing.
    if (!ready || HasFiredApplicationOpenEvtState.getHasFired()) return;
    HasFiredApplicationOpenEvtState.setHasFired();

    const setUserProperty = (name: string, value: unknown) => {
      // The method is missing when no provider is above, as useAnalytics then returns a service
      // without it.
      if (!analytics.setUserProperty) {
        logger.warn(
          'setUserProperty was called while the underlying Analytics Provider has not defined one!',
        );
      } else if (value !== undefined) {
        // Values that are undefined never get here, so with empty launch properties only the three
        // calls below the loop send anything.
        void analytics.setUserProperty(name, value);
      }
    };
    LAUNCH_USER_PROPERTIES.forEach((name) => setUserProperty(name, launchProperties[name]));
    setUserProperty(UserProperties.SCREEN_READER_ENABLED, screenReaderEnabled);
    setUserProperty(UserProperties.FONT_SCALE, fontScale);
    setUserProperty(UserProperties.GIT_SHA, buildConfig.GIT_SHA);

    // Takes deviceType out of the event's properties, though the loop above still offers it as a
    // user property.
    const { deviceType: _, ...properties } = launchProperties;
    void analytics.logEvent(ApplicationOpenEvents.ApplicationOpenAnalyticsEvent(properties));
  }, [analytics, fontScale, launchProperties, ready, screenReaderEnabled]);

  return null;
}
