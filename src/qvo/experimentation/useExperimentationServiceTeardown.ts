import { useEffect } from 'react';

import { teardownLaunchDarklyClient } from './launchdarkly/useLaunchDarklyClient';

let mountedLayouts = 0;

/** Closes the LaunchDarkly client when the last layout that uses it unmounts. */
export function useExperimentationServiceTeardown(): void {
  useEffect(() => {
    mountedLayouts++;
    return () => {
      mountedLayouts--;
      if (mountedLayouts === 0) teardownLaunchDarklyClient().catch(() => {});
    };
  }, []);
}
