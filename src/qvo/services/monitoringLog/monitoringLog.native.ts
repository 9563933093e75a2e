import type { MonitoringLog } from './contract';

const MAX_WAITING_LINES = 200;

let monitoringLog: MonitoringLog | null = null;
let waiting: Parameters<MonitoringLog>[] = [];

export const logToDatadog: MonitoringLog = (...line) => {
  if (monitoringLog) {
    monitoringLog(...line);
    return;
  }
  waiting.push(line);
  if (waiting.length > MAX_WAITING_LINES) waiting.shift();
};

/** The monitoring service starts after the first screen; the lines logged until then go to it now. */
export function setMonitoringLog(log: MonitoringLog): void {
  monitoringLog = log;
  const lines = waiting;
  waiting = [];
  lines.forEach((line) => log(...line));
}
