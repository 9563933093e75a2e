/*
 * Measures already exported Android and web bundles against the start budget in Chromium, and
 * turns the verdict into the exit status.
 */
import { chromium } from 'playwright-core';

import { checkStartBudget } from './lib/startBudget.mjs';

const [androidFolder, webFolder] = process.argv.slice(2);
const appUrl = process.env.APP_URL;

const browser = await chromium.launch({ executablePath: process.env.CHROMIUM_PATH });
const { ok } = await checkStartBudget({ browser, appUrl, androidFolder, webFolder });
await browser.close();
process.exit(ok ? 0 : 1);
