import type { Logger } from './logger';

/** Wraps a fire-and-forget SDK call so that a failure is logged instead of reaching the caller. */
export function withoutThrowing<Args extends unknown[]>(
  logger: Logger,
  name: string,
  call: (...args: Args) => unknown,
): (...args: Args) => void {
  const log = (error: unknown) => logger.error(`${name} failed`, undefined, error);
  return (...args) => {
    try {
      Promise.resolve(call(...args)).catch(log);
    } catch (error) {
      log(error);
    }
  };
}
