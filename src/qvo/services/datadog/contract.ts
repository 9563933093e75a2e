import type { ComponentType, ReactNode } from 'react';

import type { MonitoringLogLevel } from '@qvo/services/monitoringLog/contract';

export interface MonitoringProviderProps {
  /** The percentage of sessions that are monitored; fixed at the first render. */
  sessionSampleRate: number;
  onInitialized: () => void;
}

/** Takes calls before it has started, too. No call fails. */
export interface DatadogService {
  /** Starts monitoring when it mounts; renders nothing. */
  Provider: ComponentType<MonitoringProviderProps>;
  startView(key: string, name: string): void;
  log(level: MonitoringLogLevel, message: string, attributes: object): void;
  /** An empty user clears it. */
  setUser(user: { id?: string }): Promise<void>;
  enableSessionReplay(replaySampleRate: number): void;
  /** Hides everything in it from session replays. */
  MaskAll: ComponentType<{ testID?: string; children?: ReactNode }>;
}
