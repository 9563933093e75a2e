/*
 * Connects React to the experimentation service: hooks supply the client, the contexts and the
 * reporting, and effects pass on mounting and new contexts. The service is created once and keeps
 * its state outside React, so its progress causes no render until it reports that it is ready.
 */
import { useEffect, useState } from 'react';

import type { ExperimentationService } from '../ExperimentationService';
import {
  type LaunchDarklySwitches,
  newLaunchDarklyExperimentation,
} from './launchDarklyExperimentation';
import { useDeviceContext } from './useDeviceContext';
import { useLaunchDarklyClient } from './useLaunchDarklyClient';
import { useLDEvents } from './useLDEvents';
import { useStickyFlagExposures } from './useStickyFlagExposures';
import { useUserContextHolder } from './useUserContextHolder';

/** Changes identity once, when the client is ready, so every flag is reevaluated. */
export function useLaunchDarklyExperimentationService(
  switches: LaunchDarklySwitches,
): ExperimentationService {
  const client = useLaunchDarklyClient();
  const deviceContext = useDeviceContext();
  const { experimentContext, ...userContexts } = useUserContextHolder(switches.isContextApiEnabled);
  const stickyExposures = useStickyFlagExposures({
    isEnabled: switches.isRegisterFlagExposuresApiEnabled,
  });
  const { logVariationDetail } = useLDEvents();
  const [readyService, setReadyService] = useState<ExperimentationService>();

  // The initializer runs once, so the parts of the first render are used for good; a function
  // replaced in a later render would not reach the service.
  const [experimentation] = useState(() =>
    newLaunchDarklyExperimentation({
      client,
      switches,
      userContexts,
      stickyExposures,
      logVariationDetail,
      // The copy shares the same functions and state. Passing the service itself would return the
      // reference that callers already have, and nothing would look changed to them.
      onReady: (service) => setReadyService({ ...service }),
    }),
  );

  useEffect(() => {
    experimentation.mount();
    return experimentation.unmount;
  }, [experimentation]);
  // Runs on the first commit too, when the context may still be undefined; the start then waits
  // for a later one.
  useEffect(
    () => experimentation.setDeviceContext(deviceContext),
    [experimentation, deviceContext],
  );
  useEffect(
    () => experimentation.setExperimentContext(experimentContext),
    [experimentation, experimentContext],
  );

  return readyService ?? experimentation.service;
}
