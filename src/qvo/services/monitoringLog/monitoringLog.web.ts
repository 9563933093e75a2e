import { localBackend } from '@qvo/config/localBackend';

import type { MonitoringLog } from './contract';
import * as buffered from './monitoringLog.native';

const isLocalRun = Boolean(localBackend.sandbox);

/** A local run has no monitoring service, so the lines go to the console. */
const printLine: MonitoringLog = (level, line, context, error) => {
  // eslint-disable-next-line no-console
  console[level](...[line, context, error].filter(Boolean));
};

export const logToDatadog: MonitoringLog = isLocalRun ? printLine : buffered.logToDatadog;
export const setMonitoringLog = buffered.setMonitoringLog;
