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

  // The SDK starts beside the app: wrapping it later would remount every screen.
  return (
    <>
      <DatadogProviderWithDynamicConfig />
      {children}
    </>
  );
}

/** Starts monitoring once the flags are known, at the sample rate they give at that moment. */
function DatadogProviderWithDynamicConfig() {
  const { isInitialized, sampleRate, shouldEnableSessionReplay } = useDatadogFeatureFlags();
  const [heldSampleRate, holdSampleRate] = useState<number>();
  if (isInitialized && heldSampleRate === undefined) holdSampleRate(sampleRate);
  if (heldSampleRate === undefined) return null;

  const handleInitialized = () => {
    setMonitoringLog((level, ...line) => DatadogMonitoring[level](...line));
    if (shouldEnableSessionReplay) startSessionReplay();
  };

  return <datadog.Provider sessionSampleRate={heldSampleRate} onInitialized={handleInitialized} />;
}
