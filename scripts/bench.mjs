import { mkdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import path from 'node:path';
import { setTimeout as sleep } from 'node:timers/promises';

import { chromium } from 'playwright-core';
import { require as requireTypeScript } from 'tsx/cjs/api';

import { expoEnv, startBackend } from './lib/backend.mjs';
import { findChromium, root } from './lib/install.mjs';
import { start, stopAll, stopOnSignals } from './lib/processes.mjs';
import {
  checkStartBudget,
  countModules,
  FIRST_SCREEN,
  isScreenModule,
  readModulesRun,
  report,
} from './lib/startBudget.mjs';
import { serveWeb } from './lib/web.mjs';

const out = path.join(root, '.cache/bench');
const expo = path.join(root, 'node_modules/.bin/expo');
const RUNS = 7;
/** Both are slow: what the app does while it waits then costs the same, and is not subtracted. */
const ROUND_TRIPS_MS = [500, 1500];
const RENTER = '2125550100';
const BILLS_CUSTOMER = '5125550110';
/** Home titles a payment by its date, and the phone's clock is set to March 2, 2026. */
const FIRST_PAYMENT = 'Thu, Mar 5';
const OTHER_TABS = /features\/(activity|bills|settings)\//;
const ONLY_LOCAL_HOSTS = '--host-resolver-rules=MAP * ~NOTFOUND, EXCLUDE 127.0.0.1';
/** The machine code that the engine makes of busy functions is no memory that the app holds. */
const NO_MACHINE_CODE = '--js-flags=--no-sparkplug --no-maglev --no-turbofan';

const say = (step) => process.stdout.write(`${step} ...\n`);

async function build(name, cwd, args, env) {
  say(`Building ${name}`);
  const entry = start(name, expo, ['export', ...args], { cwd, env: { ...expoEnv, ...env } });
  if ((await entry.ended) !== 0) throw new Error(`Building ${name} failed.\n${entry.log}`);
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

const median = (values) => [...values].sort((a, b) => a - b)[Math.floor(values.length / 2)];

async function readHeap(page) {
  const session = await page.context().newCDPSession(page);
  // The debugger itself holds on to whatever the page has logged.
  await session.send('Runtime.discardConsoleEntries');
  // What a finished timer or a weak reference held only goes in a later collection.
  for (let pass = 0; pass < 3; pass += 1) {
    await sleep(1_000);
    await session.send('HeapProfiler.collectGarbage');
  }
  const { usedSize } = await session.send('Runtime.getHeapUsage');
  return usedSize;
}

/** Runs in the page before the bundle. React reports every commit to this hook, also in a release. */
function countRenders() {
  window.benchRenders = 0;
  window.__REACT_DEVTOOLS_GLOBAL_HOOK__ = {
    supportsFiber: true,
    inject: () => 1,
    onCommitFiberRoot: () => (window.benchRenders += 1),
    onCommitFiberUnmount: () => {},
  };
}

async function measureFirstScreen(browser, appUrl, emptyUrl) {
  addNote(`${out}/web`, FIRST_SCREEN);
  addNote(`${out}/empty-web`, 'Ready');
  const session = await browser.newBrowserCDPSession();
  const times = { app: [], empty: [] };
  for (let run = 0; run < RUNS; run += 1) {
    times.empty.push(await timeFirstVisit(session, emptyUrl));
    times.app.push(await timeFirstVisit(session, appUrl));
  }
  const [app, empty] = [median(times.app), median(times.empty)];
  return report(
    `time to the first screen (${app} ms, empty page ${empty} ms)`,
    app / empty,
    3,
    ' times',
  );
}

/** Most starts: a signed-in renter, up to the moment when home shows the month's payments. */
async function measureSignedInStart(phone) {
  const { page, sandbox, open, see, flip } = phone;
  const timeStart = async () => {
    sandbox.state.requests.length = 0;
    const began = performance.now();
    await open();
    // Checked on every frame. A locator's wait backs off to half a second, more than a round trip.
    await page.waitForFunction((text) => document.body.innerText.includes(text), FIRST_PAYMENT);
    return performance.now() - began;
  };
  await open();
  await phone.signIn(RENTER);
  await see(FIRST_PAYMENT);

  const times = [];
  for (const ms of ROUND_TRIPS_MS) {
    await flip('delay', { ms });
    times.push(median([await timeStart(), await timeStart(), await timeStart()]));
  }
  await flip('delay', { ms: 0 });

  await page.addInitScript(countModules);
  await page.addInitScript(countRenders);
  await timeStart();
  const modules = await readModulesRun(page, `${out}/web`);
  await sleep(3_000);
  // The flag client reads these two at sign-in, and again on purpose when it refreshes.
  const requests = sandbox.state.requests
    .filter(({ path: route }) => !/\/(sticky-flags|experiment-context)$/.test(route))
    .map(
      ({ method, path: route, query, body }) =>
        `${method} ${route}${query} ${JSON.stringify(body)}`,
    );
  const rendersBefore = await page.evaluate(() => window.benchRenders);
  await sleep(10_000);
  const renders = (await page.evaluate(() => window.benchRenders)) - rendersBefore;
  writeFileSync(`${out}/signed-in.txt`, [...requests, ...modules].join('\n'));

  const roundTrips = Math.round((times[1] - times[0]) / (ROUND_TRIPS_MS[1] - ROUND_TRIPS_MS[0]));
  const ofOtherTabs = modules.filter((name) => isScreenModule(name) && OTHER_TABS.test(name));
  return [
    report('signed in: requests sent twice', requests.length - new Set(requests).size, 0),
    report('signed in: round trips in a row', roundTrips, 3),
    report('signed in: modules run', modules.length, 2200),
    report('signed in: screen modules of other tabs', ofOtherTabs.length, 0),
    report('signed in: renders of home in 10 idle seconds', renders, 0),
  ].every(Boolean);
}

const openTab = ({ page }, name) => page.getByRole('tab', { name }).click();

async function openAndReturn({ page, tap }, text) {
  const from = page.url();
  await tap(text);
  await page.waitForURL((url) => url.href !== from);
  await page.goBack();
}

/** One round through the screens of each kind of customer, by phone number. */
const rounds = {
  [RENTER]: async (phone) => {
    await openAndReturn(phone, FIRST_PAYMENT);
    await openTab(phone, 'Activity');
    await openTab(phone, 'Settings');
    await openAndReturn(phone, 'Account');
    await openTab(phone, 'Home');
  },
  [BILLS_CUSTOMER]: async (phone) => {
    await openAndReturn(phone, 'Pay now');
    await openTab(phone, 'Activity');
    await openTab(phone, 'Bills');
  },
};

async function measureHeapGrowth(phone, number) {
  const visit = async (times) => {
    for (let count = 0; count < times; count += 1) await rounds[number](phone);
  };
  await phone.open();
  await phone.signIn(number);
  await visit(3);
  const before = await readHeap(phone.page);
  await visit(10);
  const growth = ((await readHeap(phone.page)) / before - 1) * 100;
  return report(`heap growth over 10 rounds of screens (${number})`, growth, 10, '%');
}

stopOnSignals();
rmSync(out, { recursive: true, force: true });
mkdirSync(out, { recursive: true });
const results = [];
try {
  const backend = await startBackend({ wishedPorts: { identity: 9199, sandbox: 4110 } });
  const env = { ...backend.env, RELEASE_CACHE: 'true' };
  const [androidFolder, webFolder] = [`${out}/android`, `${out}/web`];
  await build('the Android bundle', root, ['-p', 'android', '-s', '--output-dir', androidFolder]);
  await build('the web app', root, ['-p', 'web', '-s', '--output-dir', webFolder], env);
  await build('the empty app', writeEmptyApp(), ['-p', 'web', '--output-dir', `${out}/empty-web`]);

  const app = await serveWeb(webFolder, 0);
  const empty = await serveWeb(`${out}/empty-web`, 0);
  const launch = (...args) =>
    chromium.launch({ executablePath: findChromium(), args: [ONLY_LOCAL_HOSTS, ...args] });
  Object.assign(process.env, backend.env, { APP_URL: app.url });
  const { newPhone } = requireTypeScript('../e2e/browser.ts', import.meta.url);

  say('Timing the first screen and the signed-in start (about a minute)');
  const browser = await launch();
  const budget = await checkStartBudget({ browser, appUrl: app.url, androidFolder, webFolder });
  writeFileSync(`${out}/modules.txt`, budget.modules.join('\n'));
  results.push(
    budget.ok,
    await measureFirstScreen(browser, app.url, empty.url),
    await measureSignedInStart(await newPhone(browser)),
  );
  await browser.close();

  say('Measuring how memory grows (about a minute)');
  const interpreter = await launch(NO_MACHINE_CODE);
  for (const number of Object.keys(rounds)) {
    results.push(await measureHeapGrowth(await newPhone(interpreter), number));
  }
  await interpreter.close();
  app.close();
  empty.close();
} catch (error) {
  process.stderr.write(`${error.stack}\n`);
  results.push(false);
}
await stopAll();
process.exit(results.every(Boolean) ? 0 : 1);
