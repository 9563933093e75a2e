import { chromium, type Browser, type Page } from 'playwright-core';

export const appUrl = process.env.APP_URL ?? 'http://127.0.0.1:8081';
export const sandboxUrl = process.env.SANDBOX_URL ?? 'http://127.0.0.1:4010';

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

/** A phone with the app newly installed. Any error that the app lets escape fails the journey. */
export async function newPhone(browser: Browser): Promise<{ page: Page; escaped: string[] }> {
  const context = await browser.newContext({ viewport: { width: 390, height: 844 } });
  const page = await context.newPage();
  page.setDefaultTimeout(30_000);
  const escaped: string[] = [];
  page.on('pageerror', (error) => escaped.push(String(error.stack ?? error)));
  await context.route(
    (url) => !['127.0.0.1', 'localhost'].includes(url.hostname),
    (route) => route.abort(),
  );
  return { page, escaped };
}
