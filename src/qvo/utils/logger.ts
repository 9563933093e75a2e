/*
 * Builds loggers whose four methods share one function, which prefixes the message with the
 * logger's name and then picks the output: the console under `CI`, the monitoring log otherwise.
 */
import { logToDatadog } from '@qvo/services/monitoringLog/monitoringLog';

type Level = 'debug' | 'info' | 'warn' | 'error';
type Log = (message: string, context?: object, error?: unknown) => void;
export type Logger = Record<Level, Log>;

export function getLogger(name: string): Logger {
  const logAt =
    (level: Level): Log =>
    (message, context, error) => {
      const line = name ? `[${name}] ${message}` : message;
      // Read on every call, so a logger made earlier follows a later change.
      if (process.env.CI) {
        // eslint-disable-next-line no-console
        console[level](...[line, context, error].filter(Boolean));
      } else if (level !== 'debug') {
        logToDatadog(level, line, context, error);
      }
    };

  return { debug: logAt('debug'), info: logAt('info'), warn: logAt('warn'), error: logAt('error') };
}
