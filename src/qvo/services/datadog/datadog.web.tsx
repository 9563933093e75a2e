/*
 * Records monitoring calls in place of Datadog. Provider reports that it has started as soon as it
 * mounts, and MaskAll is a plain View that hides nothing.
 */
import { useEffect } from 'react';
import { View } from 'react-native';

import { recordCall } from '@qvo/analytics/recorder';

import type { DatadogService, MonitoringProviderProps } from './contract';

const record =
  (call: string) =>
  (...args: unknown[]) =>
    recordCall('datadog', call, ...args);

function Provider({ sessionSampleRate, onInitialized }: MonitoringProviderProps) {
  // Runs after the render, so onInitialized may set state in a parent.
  useEffect(() => {
    recordCall('datadog', 'start', sessionSampleRate);
    onInitialized();
    // Like the real service, it starts once.
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, []);
  return null;
}

export const datadog: DatadogService = {
  Provider,
  startView: record('startView'),
  log: record('log'),
  // Async because the contract promises a Promise here, unlike for the recorded calls around it.
  setUser: async (user) => recordCall('datadog', 'setUser', user),
  enableSessionReplay: record('enableSessionReplay'),
  MaskAll: View,
};
