export type MonitoringLogLevel = 'info' | 'warn' | 'error';

/** Sends one line to the monitoring log. Fire and forget. */
export type MonitoringLog = (
  level: MonitoringLogLevel,
  line: string,
  context?: object,
  error?: unknown,
) => void;
