/*
 * Checks that a production build opens no developer route and sends no developer sign-in request.
 * The route list comes from the files in the routes folder, so a new route is covered without a
 * change here.
 */
import { readdirSync } from 'node:fs';
import path from 'node:path';

import { navigate, renderApp } from '@qvo/testing/renderApp';

// Jest moves this call above the imports, so the app's modules already see the mocked values when
// they load.
jest.mock('@qvo/config/environment', () => ({ IS_PRODUCTION: true, ENABLE_DEV_MENU: false }));

/**
 * Skips names with a leading underscore and maps the index file to the folder itself: "index.tsx"
 * becomes "/dev/index" and then "/dev".
 */
const devRoutes = readdirSync(path.join(__dirname, '../../routes/dev'))
  .filter((file) => !file.startsWith('_'))
  .map((file) => `/dev/${path.parse(file).name}`.replace('/index', ''));

it('signs nobody in from a developer link in a production build', async () => {
  const app = await renderApp({ url: '/dev/dev-auth?phoneNumber=2125550100' });

  expect(app.getPath()).toBe('/welcome');
  expect(app.sent('/developer/auth-token')).toEqual([]);
});

it('leads every developer route home in a production build', async () => {
  const app = await renderApp({ phone: '9195550130' });
  // Guards against an empty list, with which the loop below would pass without checking anything.
  expect(devRoutes).toContain('/dev');

  for (const route of devRoutes) {
    await navigate(route);
    // The route stands on both sides just so that a failure names it.
    expect({ route, stack: app.getStack() }).toEqual({ route, stack: ['/'] });
  }
});
