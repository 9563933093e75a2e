import assert from 'node:assert/strict';
import { after, test } from 'node:test';
import { chromium, type Browser, type BrowserContext, type Page } from 'playwright-core';

import { createSandbox, type Sandbox } from '../sandbox/createSandbox';
import { emulatorIdentity, PROJECT_ID } from '../sandbox/identity';
import { ROOT } from '../sandbox/wire';

const appUrl = process.env.APP_URL ?? 'http://127.0.0.1:8081';
const sandboxUrl = process.env.SANDBOX_URL ?? 'http://127.0.0.1:4010';
const identityHost = process.env.IDENTITY_EMULATOR_HOST ?? '127.0.0.1:9099';

const FOUR_MINUTES_MS = 4 * 60_000;

const quiet = [
  '--disable-quic',
  '--no-first-run',
  '--disable-background-networking',
  '--disable-component-update',
  '--disable-sync',
];

export function launchBrowser(): Promise<Browser> {
  return chromium.launch({ executablePath: process.env.CHROMIUM_PATH, args: quiet });
}

export interface PhoneOptions {
  /** The time on the phone and on the server when the journey starts. */
  now?: string;
  /** One of the sandbox's flag profiles. */
  profile?: string;
  flags?: Record<string, unknown>;
  experiments?: Record<string, string>;
  viewport?: { width: number; height: number };
}

/** Each phone talks to a sandbox of its own, so journeys share no state and can inspect it. */
async function connect(context: BrowserContext, sandbox: Sandbox) {
  await context.route(
    (url) => !['127.0.0.1', 'localhost'].includes(url.hostname),
    (route) => route.abort(),
  );
  await context.route(`${sandboxUrl}/**`, async (route) => {
    const request = route.request();
    const response = await sandbox.app.request(request.url(), {
      method: request.method(),
      headers: { origin: appUrl, ...request.headers() },
      body: request.postData(),
    });
    await route.fulfill({
      status: response.status,
      headers: Object.fromEntries(response.headers),
      body: Buffer.from(await response.arrayBuffer()),
    });
  });
}

async function readCode(sessionInfo: string): Promise<string> {
  const url = `http://${identityHost}/emulator/v1/projects/${PROJECT_ID}/verificationCodes`;
  const { verificationCodes } = (await (await fetch(url)).json()) as {
    verificationCodes: { sessionInfo: string; code: string }[];
  };
  const sent = verificationCodes.find((entry) => entry.sessionInfo === sessionInfo);
  if (!sent) throw new Error('No code was sent.');
  return sent.code;
}

const setVisibility = (page: Page, state: DocumentVisibilityState) =>
  page.evaluate(`
    Object.defineProperty(document, 'visibilityState', { value: '${state}', configurable: true });
    document.dispatchEvent(new Event('visibilitychange', { bubbles: true }));
  `);

/** A phone with the app newly installed, and the server behind it. */
export async function newPhone(browser: Browser, options: PhoneOptions = {}) {
  const { now = '2026-03-02T15:00:00Z', viewport = { width: 390, height: 844 } } = options;
  let clockOffsetMs = Date.parse(now) - Date.now();
  const readClock = () => new Date(Date.now() + clockOffsetMs);
  const sandbox = createSandbox({ now: readClock, identity: emulatorIdentity(identityHost) });

  /** Flips one of the switches of the developer page. */
  const flip = async (name: string, body: object = {}) => {
    const init = { method: 'POST', body: JSON.stringify(body) };
    const response = await sandbox.app.request(`${ROOT}/admin/${name}`, init);
    assert.ok(response.ok, await response.text());
  };
  if (options.profile) await flip('flags', { profile: options.profile });
  Object.assign(sandbox.state.flags.flags, options.flags);
  Object.assign(sandbox.state.flags.experiments, options.experiments);

  const context = await browser.newContext({ viewport, timezoneId: 'America/Chicago' });
  await context.clock.setSystemTime(readClock());
  await connect(context, sandbox);
  const page = await context.newPage();
  page.setDefaultTimeout(30_000);
  const uncaughtErrors: string[] = [];
  page.on('pageerror', (error) => uncaughtErrors.push(String(error.stack ?? error)));

  // The last match is the one in front: a sheet renders after the page it covers.
  const byText = (text: string | RegExp, exact = false) =>
    page.getByText(text, { exact }).filter({ visible: true }).last();
  const byTestId = (testID: string) => page.getByTestId(testID).filter({ visible: true }).last();
  const type = async (text: string) => {
    await page.locator('input:visible').first().click();
    await page.keyboard.type(text, { delay: 30 });
  };

  return {
    page,
    sandbox,
    uncaughtErrors,
    flip,
    byTestId,
    /** Starts the app at a route, as a link does. */
    open: (path = '/') => page.goto(appUrl + path, { timeout: 120_000 }),
    see: (text: string | RegExp) => byText(text).waitFor(),
    /** Presses whatever shows exactly this text. */
    tap: (text: string | RegExp) => byText(text, true).click(),
    /** Presses the button with this accessible name. */
    press: (name: string | RegExp) =>
      page.getByRole('button', { name, exact: true }).last().click(),
    fill: (label: string, text: string) =>
      page.getByLabel(label, { exact: true }).filter({ visible: true }).last().fill(text),

    /** From the welcome page, through the phone number and its code. */
    signIn: async (number: string, start: string | null = 'Log in') => {
      if (start) await byText(start, true).click();
      await type(number);
      const sent = page.waitForResponse(
        (response) =>
          response.url().includes('sendVerificationCode') && response.request().method() === 'POST',
      );
      await byText('Send code', true).click();
      const { sessionInfo } = (await (await sent).json()) as { sessionInfo: string };
      await byText('Verify your number').waitFor();
      await type(await readCode(sessionInfo));
      await byText('Phone number verified').waitFor();
      await byText('Continue', true).click();
    },

    /** Long enough for every cached response to go stale and refetch. */
    leaveForFourMinutes: async () => {
      await setVisibility(page, 'hidden');
      clockOffsetMs += FOUR_MINUTES_MS;
      await context.clock.setSystemTime(readClock());
      await setVisibility(page, 'visible');
    },

    /** What the server holds for a ten-digit number. */
    person: (number: string) => {
      const person = Object.values(sandbox.state.people).find(({ phone }) =>
        phone.endsWith(number),
      );
      assert.ok(person, `${number} has not signed in.`);
      return person;
    },
    /** The bodies of the writes whose path ends like this. */
    sent: (pathEnd: string) =>
      sandbox.state.requests
        .filter(({ method, path }) => method === 'POST' && path.endsWith(pathEnd))
        .map(({ body }) => body),
  };
}

export type Phone = Awaited<ReturnType<typeof newPhone>>;

let sharedBrowser: Promise<Browser> | undefined;
let isClosingRegistered = false;

/** A test on a new phone. It also fails on any error that the app leaves uncaught. */
export function journey(
  name: string,
  walk: (phone: Phone) => Promise<void>,
  options?: PhoneOptions,
) {
  if (!isClosingRegistered) after(async () => (await sharedBrowser)?.close());
  isClosingRegistered = true;

  test(name, async () => {
    const phone = await newPhone(await (sharedBrowser ??= launchBrowser()), options);
    try {
      await walk(phone);
      assert.deepEqual(phone.uncaughtErrors, []);
    } catch (error) {
      const screen = await phone.page.locator('body').innerText();
      throw new Error(`${String(error)}\nAt ${phone.page.url()}:\n${screen}`, { cause: error });
    } finally {
      await phone.page.context().close();
    }
  });
}
