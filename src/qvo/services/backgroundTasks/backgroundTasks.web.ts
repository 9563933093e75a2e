import type { BackgroundTasks } from './contract';

/** A closed page runs nothing. */
export const backgroundTasks: BackgroundTasks = {
  define: () => {},
  unregister: async () => {},
};
