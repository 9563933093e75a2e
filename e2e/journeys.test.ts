import assert from 'node:assert/strict';
import { after, before, test } from 'node:test';

import type { Browser } from 'playwright-core';

import { appUrl, launchBrowser, newPhone } from './browser';

let browser: Browser;
before(async () => {
  browser = await launchBrowser();
});
after(() => browser.close());

test('the app opens', async () => {
  const { page, escaped } = await newPhone(browser);
  await page.goto(appUrl);
  await page.getByText('This screen is still to come').waitFor();
  assert.deepEqual(escaped, []);
});
