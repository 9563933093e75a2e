export type TaskResult = 'success' | 'failure';

/** Work that the system may run while the app is not in use. */
export interface BackgroundTasks {
  define(name: string, run: () => Promise<TaskResult>): void;
  /** Fails for a task that was never registered. */
  unregister(name: string): Promise<void>;
}
