/*
 * Runs every check of the project and exits with 1 if one of them fails. The backend starts first,
 * because the web build takes its settings; static checks and both builds then run side by side,
 * followed by the Jest tests. The start budget and the browser journeys come last, one after the
 * other, since they use the finished builds. Each check yields a result instead of throwing, so a
 * failure does not keep later ones from running.
 */
import { existsSync, mkdirSync, readdirSync, readFileSync, rmSync } from 'node:fs';
import path from 'node:path';

import { expoEnv, startBackend } from './lib/backend.mjs';
import { ensureInstalled, findChromium, root } from './lib/install.mjs';
import { start, stopAll, stopOnSignals } from './lib/processes.mjs';
import { serveWeb } from './lib/web.mjs';

const bin = (name) => path.join(root, 'node_modules/.bin', name);
const out = path.join(root, '.cache/test');
const print = (line) => process.stdout.write(`${line}\n`);

/** The lines of jest/failureReporter.js. */
const PROGRESS = /^(Failed: |\d+ of \d+ test files).*\n/gm;

/**
 * Runs one check to its end; a check that hangs fails at its time limit. With `reportsProgress`, its
 * progress is printed at once, and the limit starts over at each output, so that a slow machine only
 * takes longer.
 */
async function check(
  name,
  command,
  args,
  { env = {}, minutes = 30, reportsProgress = false } = {},
) {
  print(`start  ${name}`);
  const began = Date.now();
  let output = '';
  const entry = start(name, command, args, {
    cwd: root,
    env: { ...expoEnv, ...env },
    // The callback uses `limit`, which is declared further down; this works because output arrives
    // only after the current code has run through to its `await`.
    onOutput: (text) => {
      output += text;
      if (!reportsProgress) return;
      limit.refresh();
      // Printed progress is cut from the output, so a failure report does not repeat it. The
      // pattern needs the line break, so half a line stays until its rest arrives.
      output = output.replace(PROGRESS, (line) => {
        print(line.trimEnd());
        return '';
      });
    },
  });
  const limit = setTimeout(() => {
    output += `\nStopped after ${minutes} minutes${reportsProgress ? ' without any output' : ''}.`;
    // The negative id addresses the whole process group, including workers the tool has started.
    // `ended` then resolves with 1, as a killed process has no exit code.
    process.kill(-entry.child.pid, 'SIGKILL');
  }, minutes * 60_000);
  const code = await entry.ended;
  clearTimeout(limit);
  const seconds = Math.round((Date.now() - began) / 1000);
  print(`${code === 0 ? 'ok    ' : 'FAILED'} ${name} (${seconds} s)`);
  if (code !== 0) print(output.trim());
  return { ok: code === 0, output };
}

await ensureInstalled();
stopOnSignals();
const chromium = findChromium();
if (!chromium) {
  print('The end-to-end run needs Chromium or Chrome on PATH, or its path in CHROMIUM_PATH.');
  process.exit(1);
}
// Clears the last run's results, so an old Jest report cannot be counted when Jest ends without
// writing a new one.
rmSync(out, { recursive: true, force: true });
mkdirSync(out, { recursive: true });

const jestReport = path.join(out, 'jest.json');
const [androidFolder, webFolder] = [`${out}/android`, `${out}/web`];
// The same ports each time, so that the build of the last run can be used again.
const backend = await startBackend({ wishedPorts: { identity: 9199, sandbox: 4110 } });

/**
 * The results keep the order of this list, and the web app is built against the backend that is
 * already running.
 */
const results = await Promise.all([
  check('types', bin('tsc'), ['--noEmit']),
  check('lint', bin('eslint'), ['.', '--max-warnings', '0']),
  check('format', bin('prettier'), ['--check', '.', '--log-level', 'warn']),
  check('generated files', process.execPath, ['scripts/generate.mjs', '--check']),
  check('imports', bin('depcruise'), ['src', 'packages', 'sandbox', '--output-type', 'err']),
  check('unused code', bin('knip'), ['--no-progress']),
  check('Android project', process.execPath, ['scripts/check-android-project.mjs']),
  check('Android bundle', bin('expo'), [
    'export',
    '-p',
    'android',
    '-s',
    '--output-dir',
    androidFolder,
  ]),
  check('web app', bin('expo'), ['export', '-p', 'web', '-s', '--output-dir', webFolder], {
    env: { ...backend.env, RELEASE_CACHE: 'true' },
  }),
]);
results.push(
  await check('unit and screen tests', bin('jest'), ['--json', `--outputFile=${jestReport}`], {
    // Jest prints each test file as it ends.
    reportsProgress: true,
    minutes: 20,
    // Rendering makes much short-lived garbage, which a larger young heap collects less often.
    env: { NODE_OPTIONS: '--max-semi-space-size=64' },
  }),
);

/**
 * Has to wait for the web export above, whose folder it serves; port 0 takes any free port, which
 * the checks learn through `APP_URL`.
 */
const web = await serveWeb(webFolder, 0);
const env = { ...backend.env, APP_URL: web.url, CHROMIUM_PATH: chromium };
const budget = await check(
  'size of the start',
  process.execPath,
  ['scripts/check-start.mjs', androidFolder, webFolder],
  { env },
);
const journeys = await check(
  'journeys in the browser',
  process.execPath,
  [
    '--import',
    'tsx',
    '--test',
    '--test-reporter=tap',
    ...readdirSync(path.join(root, 'e2e'))
      .filter((file) => file.endsWith('.test.ts'))
      .map((file) => `e2e/${file}`),
  ],
  { env },
);
results.push(budget, journeys);
web.close();
await stopAll();

const unit = existsSync(jestReport) ? JSON.parse(readFileSync(jestReport, 'utf8')) : {};
/**
 * Reads a total from the TAP summary, where `# pass 12` gives 12; without such a line the count is
 * 0.
 */
const counted = (word) =>
  Number(journeys.output.match(new RegExp(`^# ${word} (\\d+)`, 'm'))?.[1] ?? 0);
const checks = results.filter((result) => !result.ok).length;
const passed = (unit.numPassedTests ?? 0) + counted('pass');
const failed = (unit.numFailedTests ?? 0) + counted('fail');
// A failed lint adds no failed test, so 0 tests and 1 check show as 1. Three failed tests in one
// check show as 3, not 4.
print(`\n${passed} passed, ${Math.max(failed, checks)} failed`);
// Goes by the checks alone, whatever the test counts say.
process.exit(checks ? 1 : 0);
