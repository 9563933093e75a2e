import { chromium } from 'playwright-core';

import { checkStartBudget } from './lib/startBudget.mjs';

const [androidFolder, webFolder] = process.argv.slice(2);
const { APP_URL: appUrl, CHROMIUM_PATH: executablePath } = process.env;

const browser = await chromium.launch({ executablePath });
const { ok } = await checkStartBudget({ browser, appUrl, androidFolder, webFolder });
await browser.close();
process.exit(ok ? 0 : 1);
