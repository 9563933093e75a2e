/*
 * Runs the Jest files matching `faults.test` with `ALL_FAULTS` set, and passes on extra arguments
 * and the exit status.
 */
import { spawnSync } from 'node:child_process';
import path from 'node:path';

import { ensureInstalled, root } from './lib/install.mjs';

await ensureInstalled();
const { status } = spawnSync(
  path.join(root, 'node_modules/.bin/jest'),
  ['faults.test', ...process.argv.slice(2)],
  { cwd: root, env: { ...process.env, ALL_FAULTS: 'true' }, stdio: 'inherit' },
);
process.exit(status ?? 1);
