/*
 * Passes view starts, log lines and user changes on to Datadog, with one builder behind the three
 * log levels.
 */
import { datadog } from '@qvo/services/datadog/datadog';
import type { MonitoringLogLevel } from '@qvo/services/monitoringLog/contract';

import type { AnalyticsUserChange } from '../types';

const MAX_STACK_LENGTH = 500;

const describeError = (error: unknown) =>
  error instanceof Error
    ? {
        errorMessage: error.message,
        ...(error.stack && { errorStack: error.stack.slice(0, MAX_STACK_LENGTH) }),
        errorName: error.name,
      }
    : { errorMessage: String(error) };

/**
 * Error details are spread last, so the error's own name replaces an errorName in the context.
 */
const logAt = (level: MonitoringLogLevel) => (message: string, context?: object, error?: unknown) =>
  datadog.log(level, message, { ...context, ...(error ? describeError(error) : {}) });

export const DatadogMonitoring = {
  startView: datadog.startView,
  info: logAt('info'),
  warn: logAt('warn'),
  error: logAt('error'),
  // Of the user just the id is passed on; without a user an empty object is sent.
  onUserChanged: ({ user }: AnalyticsUserChange) => datadog.setUser(user ? { id: user.id } : {}),
};
