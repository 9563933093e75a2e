/*
 * Maps the task contract onto Expo's modules. A run that resolves to "success" reports Success to
 * the system, and any other result reports Failed.
 */
import { BackgroundTaskResult, unregisterTaskAsync } from 'expo-background-task';
import { defineTask } from 'expo-task-manager';

import type { BackgroundTasks } from './contract';

export const backgroundTasks: BackgroundTasks = {
  define: (name, run) =>
    defineTask(name, async () =>
      (await run()) === 'success' ? BackgroundTaskResult.Success : BackgroundTaskResult.Failed,
    ),
  unregister: (name) => unregisterTaskAsync(name),
};
