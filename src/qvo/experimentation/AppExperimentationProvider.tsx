/*
 * Joins the two flag services into one and offers it to the app. Amplitude comes first, because
 * its flags decide which parts of LaunchDarkly may run; the LaunchDarkly service is created with
 * those switches, and the combined service is then built from both.
 */
import { type ReactNode, useMemo, useState } from 'react';

import { ExperimentationProvider } from './ExperimentationProvider';
import type { ExperimentationService } from './ExperimentationService';
import { AmplitudeFeatureFlag } from './featureFlags';
import type { LaunchDarklySwitches } from './launchdarkly/launchDarklyExperimentation';
import { useLaunchDarklyExperimentationService } from './launchdarkly/useLaunchDarklyExperimentationService';
import { newProviderAgnosticExperimentationService } from './providerAgnosticService';
import { useAmplitudeExperimentationService } from './useAmplitudeExperimentationService';

/** Despite "kill switch" in their names, on means enabled. */
const newLaunchDarklySwitches = (amplitude: ExperimentationService): LaunchDarklySwitches => {
  // Returns a function, not a value, so the flag is read when LaunchDarkly asks, not while the
  // switches are being built.
  const read = (flag: keyof typeof AmplitudeFeatureFlag) => () =>
    amplitude.isFeatureFlagEnabled(AmplitudeFeatureFlag[flag]);
  return {
    isEnabled: read('LaunchDarklyClientSDKKillSwitch'),
    isContextApiEnabled: read('GetAccountExperimentContextApiKillSwitch'),
    isRegisterFlagExposuresApiEnabled: read('LaunchDarklyRegisterFlagExposuresApiKillSwitch'),
    isObservabilityEnabled: read('LaunchDarklyObservability'),
    isTrackEnabled: read('LaunchDarklySendAnalyticsTracksKillSwitch'),
  };
};

export default function AppExperimentationProvider({ children }: { children?: ReactNode }) {
  const amplitude = useAmplitudeExperimentationService();
  // Built once, so the switches keep their identity across renders and go on calling the Amplitude
  // service of the first render.
  const [switches] = useState(() => newLaunchDarklySwitches(amplitude));
  const launchDarkly = useLaunchDarklyExperimentationService(switches);
  // A new combined service makes ExperimentationProvider refresh again, so it is rebuilt only when
  // one of its parts changes.
  const service = useMemo(
    () => newProviderAgnosticExperimentationService({ providers: { amplitude, launchDarkly } }),
    [amplitude, launchDarkly],
  );
  return <ExperimentationProvider service={service}>{children}</ExperimentationProvider>;
}
