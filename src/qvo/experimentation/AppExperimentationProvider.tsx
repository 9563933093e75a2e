import { type ReactNode, useMemo } from 'react';

import { ExperimentationProvider } from './ExperimentationProvider';
import { newProviderAgnosticExperimentationService } from './providerAgnosticService';
import { useAmplitudeExperimentationService } from './useAmplitudeExperimentationService';

export default function AppExperimentationProvider({ children }: { children?: ReactNode }) {
  const amplitude = useAmplitudeExperimentationService();
  const service = useMemo(
    () =>
      newProviderAgnosticExperimentationService({
        providers: { amplitude, launchDarkly: amplitude },
      }),
    [amplitude],
  );
  return <ExperimentationProvider service={service}>{children}</ExperimentationProvider>;
}
