import { renderApp } from '@qvo/testing/renderApp';

jest.mock('@qvo/config/environment', () => ({ IS_PRODUCTION: true, ENABLE_DEV_MENU: false }));

it('opens no developer route in a production build', async () => {
  const app = await renderApp({ url: '/dev/dev-auth?phoneNumber=2125550100' });
  expect(app.getPath()).toBe('/welcome');
  expect(app.sent('/developer/auth-token')).toEqual([]);
});
