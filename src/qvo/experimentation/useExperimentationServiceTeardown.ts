import { useEffect } from 'react';

import { teardownLaunchDarklyClient } from './launchdarkly/useLaunchDarklyClient';

let mountedLayouts = 0;

/** Closes the app's flag client when the last layout that uses it goes. */
export function useExperimentationServiceTeardown(): void {
  useEffect(() => {
    mountedLayouts++;
    return () => {
      mountedLayouts--;
      if (mountedLayouts === 0) teardownLaunchDarklyClient().catch(() => {});
    };
  }, []);
}
