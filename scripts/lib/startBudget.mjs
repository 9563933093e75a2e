// The limits of the start that do not depend on the machine, for the tests and the benchmark.
import { readdirSync, readFileSync, statSync } from 'node:fs';
import path from 'node:path';

import { eachMapping, TraceMap } from '@jridgewell/trace-mapping';

export const FIRST_SCREEN = 'Create account';

const listFiles = (folder, ending) =>
  readdirSync(folder, { recursive: true })
    .filter((file) => file.endsWith(ending))
    .map((file) => path.join(folder, file));

/** The source file of each module, in the order in which the bundle defines them. */
function readModuleNames(folder) {
  const names = {};
  for (const file of listFiles(folder, '.js')) {
    const lines = readFileSync(file, 'utf8').split('\n');
    const map = listFiles(folder, '.js.map').find((each) => each === `${file}.map`);
    if (!map) continue;
    const firstSource = new Map();
    eachMapping(new TraceMap(readFileSync(map, 'utf8')), ({ generatedLine, source }) => {
      if (source && !firstSource.has(generatedLine)) firstSource.set(generatedLine, source);
    });
    names[path.basename(file)] = lines.flatMap((line, index) =>
      line.startsWith('__d(') ? [firstSource.get(index + 1) ?? '?'] : [],
    );
  }
  return names;
}

/** Runs in the page before the bundle: notes which modules are evaluated. */
export function countModules() {
  const run = [];
  const defined = {};
  let define;
  window.benchModules = run;
  Object.defineProperty(window, '__d', {
    configurable: true,
    get: () => define,
    set: (original) => {
      define = (factory, ...rest) => {
        const file = document.currentScript?.src.split('/').pop().split('?')[0] ?? '';
        const index = defined[file] ?? 0;
        defined[file] = index + 1;
        return original(
          (...args) => {
            run.push([file, index]);
            return factory(...args);
          },
          ...rest,
        );
      };
    },
  });
}

/** The source files that have run on a page opened with `countModules`. */
export async function readModulesRun(page, webFolder) {
  const names = readModuleNames(webFolder);
  const run = await page.evaluate(() => window.benchModules);
  return run.map(([file, index]) => names[file]?.[index] ?? '?');
}

export const isScreenModule = (name) =>
  /src\/qvo\/(features|shell)\/.*(Screen|Page|PageContainer)\.tsx$/.test(name);

/** Prints a figure and returns whether it is within its limit. */
export function report(what, value, limit, unit = '') {
  const isWithin = value <= limit;
  const shown = Number(value.toFixed(2));
  process.stdout.write(
    `${isWithin ? 'ok    ' : 'OVER  '} ${what}: ${shown}${unit} (at most ${limit}${unit})\n`,
  );
  return isWithin;
}

/** Both builds need source maps; without them the bytecode also carries its debug data. */
export async function checkStartBudget({ browser, appUrl, androidFolder, webFolder }) {
  const bytes = listFiles(androidFolder, '.hbc').reduce(
    (sum, file) => sum + statSync(file).size,
    0,
  );

  const context = await browser.newContext({ viewport: { width: 390, height: 844 } });
  const page = await context.newPage();
  await page.addInitScript(countModules);
  await page.goto(appUrl);
  await page.getByText(FIRST_SCREEN, { exact: true }).first().waitFor();
  const modules = await readModulesRun(page, webFolder);
  await context.close();

  const screenModules = modules.filter(isScreenModule);
  if (bytes === 0 || screenModules.length === 0) {
    throw new Error('Nothing to measure: a build is empty or has no source maps.');
  }
  const results = [
    report('Hermes bytecode', bytes / 1024 / 1024, 12, ' MB'),
    report('modules run before the first screen', modules.length, 1500),
    report('screen modules among them', screenModules.length, 3),
  ];
  return { ok: results.every(Boolean), modules };
}
