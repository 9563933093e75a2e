import { usePathname, useSegments } from 'expo-router';
import { type ReactNode, useEffect, useState } from 'react';

import { datadog } from '@qvo/services/datadog/datadog';
import { setMonitoringLog } from '@qvo/services/monitoringLog/monitoringLog';

import { useDatadogFeatureFlags } from './datadogFeatureFlags';
import { DatadogMonitoring } from './DatadogMonitoring';
import { startSessionReplay } from './sessionReplay';

interface Props {
  children?: ReactNode;
}

export function OrvaDatadogProvider({ children }: Props) {
  const path = usePathname();
  const segments = useSegments().join('/');

  useEffect(() => DatadogMonitoring.startView(segments, path), [segments, path]);

  return <DatadogProviderWithDynamicConfig>{children}</DatadogProviderWithDynamicConfig>;
}

/** Starts monitoring once the flags are known, at the rate that they give at that moment. */
function DatadogProviderWithDynamicConfig({ children }: Props) {
  const { isInitialized, sampleRate, shouldEnableSessionReplay } = useDatadogFeatureFlags();
  const [heldSampleRate, holdSampleRate] = useState<number>();
  if (isInitialized && heldSampleRate === undefined) holdSampleRate(sampleRate);
  if (heldSampleRate === undefined) return children;

  const handleInitialized = () => {
    setMonitoringLog((level, ...line) => DatadogMonitoring[level](...line));
    if (shouldEnableSessionReplay) startSessionReplay();
  };

  return (
    <datadog.Provider sessionSampleRate={heldSampleRate} onInitialized={handleInitialized}>
      {children}
    </datadog.Provider>
  );
}
