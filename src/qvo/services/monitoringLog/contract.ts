export type MonitoringLogLevel = 'info' | 'warn' | 'error';

/** Takes one line for the monitoring log. Nobody waits for it. */
export type MonitoringLog = (
  level: MonitoringLogLevel,
  line: string,
  context?: object,
  error?: unknown,
) => void;
