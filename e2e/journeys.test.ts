import assert from 'node:assert/strict';
import { after, afterEach, before, beforeEach, test } from 'node:test';
import type { Browser, Page } from 'playwright-core';

import { appUrl, launchBrowser, newPhone, signIn } from './browser';

let browser: Browser;
let page: Page;
let escaped: string[];

before(async () => {
  browser = await launchBrowser();
});
after(() => browser.close());

beforeEach(async () => {
  ({ page, escaped } = await newPhone(browser));
  await page.goto(appUrl);
});
afterEach(async () => {
  await page.context().close();
  assert.deepEqual(escaped, [], 'an error escaped in the page');
});

test('a new renter signs in and starts the sign-up', async () => {
  await signIn(page, '6465550123');
  await page.getByText('Create your account').waitFor();
});

test('an active renter lands at home, and the next person on the phone sees only their own data', async () => {
  await signIn(page, '2125550100');
  await page.getByTestId('tab-home').first().waitFor();
  assert.equal(new URL(page.url()).pathname, '/');

  await page.getByTestId('header-help').click();
  await page.getByText('Log out', { exact: true }).click();
  await signIn(page, '6465550124');
  await page.getByText('Create your account').waitFor();
  assert.equal(await page.getByLabel('First name (legal)', { exact: true }).inputValue(), '');
});

test('a link into the signed-in app leads a stranger to the welcome page', async () => {
  await page.goto(`${appUrl}/settings/account`);
  await page.getByText('Create account', { exact: true }).waitFor();
});
