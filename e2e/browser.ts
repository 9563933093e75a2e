import { chromium, type Browser, type Page } from 'playwright-core';

export const appUrl = process.env.APP_URL ?? 'http://127.0.0.1:8081';
const identityUrl = `http://${process.env.IDENTITY_EMULATOR_HOST ?? '127.0.0.1:9099'}`;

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

/** A phone with the app newly installed. What the app lets escape is collected. */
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

/** The code that the identity service has last sent to a number. */
async function readCode(phone: string): Promise<string> {
  const response = await fetch(`${identityUrl}/emulator/v1/projects/demo-orva/verificationCodes`);
  const { verificationCodes } = (await response.json()) as {
    verificationCodes: { phoneNumber: string; code: string }[];
  };
  const sent = verificationCodes.filter(({ phoneNumber }) => phoneNumber === `+1${phone}`).at(-1);
  if (!sent) throw new Error('No code was sent.');
  return sent.code;
}

/** From the welcome page through the phone number and its code to where the account belongs. */
export async function signIn(page: Page, phone: string, start = 'Log in') {
  await page.getByText(start, { exact: true }).click();
  await page.locator('input:visible').first().click();
  await page.keyboard.type(phone);
  await page.getByText('Send code', { exact: true }).click();
  await page.getByText('Verify your number').waitFor();
  await page.locator('input:visible').first().click();
  await page.keyboard.type(await readCode(phone), { delay: 30 });
  await page.getByText('Phone number verified').waitFor();
  await page.getByText('Continue', { exact: true }).click();
}
