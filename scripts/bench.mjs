import { mkdirSync, readdirSync, readFileSync, rmSync, statSync, writeFileSync } from 'node:fs';
import path from 'node:path';
import { setTimeout as sleep } from 'node:timers/promises';

import { eachMapping, TraceMap } from '@jridgewell/trace-mapping';
import { chromium } from 'playwright-core';

import { expoEnv, startBackend } from './lib/backend.mjs';
import { ensureInstalled, findChromium, root } from './lib/install.mjs';
import { start, stopAll, stopOnSignals } from './lib/processes.mjs';
import { serveWeb } from './lib/web.mjs';

const out = path.join(root, '.cache/bench');
const expo = path.join(root, 'node_modules/.bin/expo');
const RUNS = 7;
const ONLY_LOCAL_HOSTS = '--host-resolver-rules=MAP * ~NOTFOUND, EXCLUDE 127.0.0.1';
/** The machine code that the engine makes of busy functions is no memory that the app holds. */
const NO_MACHINE_CODE = '--js-flags=--no-sparkplug --no-maglev --no-turbofan';

async function build(name, cwd, args, env) {
  const entry = start(name, expo, ['export', ...args], { cwd, env: { ...expoEnv, ...env } });
  if ((await entry.ended) !== 0) throw new Error(`${name} failed.\n${entry.log}`);
}

/** A router with one page and nothing else, built by the same tools: the floor of any start. */
function writeEmptyApp() {
  const folder = path.join(out, 'empty');
  mkdirSync(path.join(folder, 'app'), { recursive: true });
  const write = (file, text) => writeFileSync(path.join(folder, file), text);
  write('package.json', JSON.stringify({ name: 'empty', main: 'expo-router/entry' }));
  write(
    'app.json',
    JSON.stringify({
      expo: { name: 'empty', slug: 'empty', platforms: ['web'], web: { output: 'single' } },
    }),
  );
  write(
    'app/index.js',
    "import { Text } from 'react-native';\nexport default () => <Text>Ready</Text>;\n",
  );
  return folder;
}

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
function countModules() {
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

/** Runs in the page before the bundle: tells by the page's title when the text was shown. */
function noteWhenShown(text) {
  const isShown = () => {
    const texts = document.createTreeWalker(document, NodeFilter.SHOW_TEXT);
    while (texts.nextNode()) {
      const { data, parentElement } = texts.currentNode;
      if (data === text && parentElement.checkVisibility({ visibilityProperty: true })) return true;
    }
    return false;
  };
  const look = () => {
    if (isShown()) document.title = `shown after ${Math.round(performance.now())} ms`;
    else requestAnimationFrame(look);
  };
  requestAnimationFrame(look);
}

function addNote(folder, text) {
  const file = path.join(folder, 'index.html');
  const script = `<script>(${noteWhenShown})(${JSON.stringify(text)});</script>`;
  writeFileSync(file, readFileSync(file, 'utf8').replace('<head>', `<head>${script}`));
}

/**
 * How long a first visit takes until the page shows its text. No debugger is attached, as it slows
 * a page down the more, the larger the page's scripts are.
 */
async function timeFirstVisit(session, url) {
  const { browserContextId } = await session.send('Target.createBrowserContext');
  const page = { url, browserContextId, width: 390, height: 844 };
  const { targetId } = await session.send('Target.createTarget', page);
  for (let tries = 0; tries < 600; tries += 1) {
    const { targetInfo } = await session.send('Target.getTargetInfo', { targetId });
    const shown = /^shown after (\d+) ms$/.exec(targetInfo.title);
    if (shown) {
      await session.send('Target.disposeBrowserContext', { browserContextId });
      return Number(shown[1]);
    }
    await sleep(50);
  }
  throw new Error(`${url} did not show its first screen within 30 seconds.`);
}

async function openFresh(browser, url, text, init) {
  const context = await browser.newContext({ viewport: { width: 390, height: 844 } });
  const page = await context.newPage();
  if (init) await page.addInitScript(init);
  await page.goto(url);
  await page.getByText(text, { exact: true }).first().waitFor();
  return { page, context };
}

const median = (values) => [...values].sort((a, b) => a - b)[Math.floor(values.length / 2)];

async function readHeap(page) {
  const session = await page.context().newCDPSession(page);
  await session.send('HeapProfiler.collectGarbage');
  const { usedSize } = await session.send('Runtime.getHeapUsage');
  return usedSize;
}

let failed = false;
function report(what, value, isWithin, limit) {
  failed ||= !isWithin;
  process.stdout.write(`${isWithin ? 'ok  ' : 'OVER'} ${what}: ${value} (${limit})\n`);
}

ensureInstalled();
stopOnSignals();
rmSync(out, { recursive: true, force: true });
mkdirSync(out, { recursive: true });
try {
  const backend = await startBackend({ wishedPorts: { identity: 9199, sandbox: 4110 } });
  // With source maps, as a release is built: without them the bytecode carries its debug data.
  await build('The Android bundle', root, [
    '-p',
    'android',
    '-s',
    '--output-dir',
    `${out}/android`,
  ]);
  await build('The web app', root, ['-p', 'web', '-s', '--output-dir', `${out}/web`], backend.env);
  const empty = writeEmptyApp();
  await build('The empty app', empty, ['-p', 'web', '--output-dir', `${out}/empty-web`]);

  const bytes = listFiles(`${out}/android`, '.hbc').reduce(
    (sum, file) => sum + statSync(file).size,
    0,
  );
  const megabytes = bytes / 1024 / 1024;
  report('Hermes bytecode', `${megabytes.toFixed(1)} MB`, megabytes <= 12, 'at most 12 MB');

  const app = await serveWeb(`${out}/web`, 0);
  const floor = await serveWeb(`${out}/empty-web`, 0);
  const launch = (...args) =>
    chromium.launch({ executablePath: findChromium(), args: [ONLY_LOCAL_HOSTS, ...args] });
  const browser = await launch();
  const FIRST_SCREEN = 'Create account';

  const names = readModuleNames(`${out}/web`);
  const counted = await openFresh(browser, app.url, FIRST_SCREEN, countModules);
  const modules = (await counted.page.evaluate(() => window.benchModules)).map(
    ([file, index]) => names[file]?.[index] ?? '?',
  );
  await counted.context.close();
  report(
    'modules run before the first screen',
    modules.length,
    modules.length <= 1500,
    'at most 1,500',
  );
  const screens = modules.filter((name) =>
    /src\/qvo\/(features|shell)\/.*(Screen|Page|PageContainer)\.tsx$/.test(name),
  );
  report('screen modules among them', screens.length, screens.length <= 3, 'at most 3');
  writeFileSync(`${out}/modules.txt`, modules.join('\n'));

  addNote(`${out}/web`, FIRST_SCREEN);
  addNote(`${out}/empty-web`, 'Ready');
  const session = await browser.newBrowserCDPSession();
  const times = { app: [], floor: [] };
  for (let run = 0; run < RUNS; run += 1) {
    times.floor.push(await timeFirstVisit(session, floor.url));
    times.app.push(await timeFirstVisit(session, app.url));
  }
  const ratio = median(times.app) / median(times.floor);
  report(
    'time to the first screen',
    `${median(times.app).toFixed(0)} ms, ${ratio.toFixed(2)} times an empty page's ${median(times.floor).toFixed(0)} ms`,
    ratio <= 1.5,
    'at most 1.5 times',
  );

  await browser.close();

  const interpreter = await launch(NO_MACHINE_CODE);
  const { page } = await openFresh(interpreter, app.url, FIRST_SCREEN);
  const visit = async (times) => {
    for (let count = 0; count < times; count += 1) {
      await page.getByText('Log in', { exact: true }).locator('visible=true').click();
      await page.getByText('Send code', { exact: true }).waitFor();
      await page.goBack();
      await page.getByText(FIRST_SCREEN, { exact: true }).locator('visible=true').waitFor();
    }
  };
  const atStart = await readHeap(page);
  await visit(2);
  const before = await readHeap(page);
  await visit(30);
  const growth = (await readHeap(page)) / before - 1;
  const asMegabytes = (value) => `${(value / 1024 / 1024).toFixed(1)} MB`;
  report(
    'script heap',
    `${asMegabytes(atStart)} after start; grows ${(growth * 100).toFixed(1)}% over 30 screens and back`,
    growth < 0.1,
    'under 10%',
  );
  await interpreter.close();
  app.close();
  floor.close();
} catch (error) {
  process.stderr.write(`${error.stack}\n`);
  failed = true;
}
await stopAll();
process.exit(failed ? 1 : 0);
