/*
 * Checks through whole app starts that web logins are cleared when there is no user and left alone
 * when there is one.
 */
import { clearCookies } from '@qvo/services/webPages/webPages';
import { closeApp, renderApp } from '@qvo/testing/renderApp';

jest.mock('@qvo/services/webPages/webPages', () => ({ clearCookies: jest.fn() }));

it('logs out of the rent portal at each start without a user, in case a sign-out was cut short', async () => {
  await renderApp({ phone: '2125550100', url: '/service-issues' });
  expect(clearCookies).not.toHaveBeenCalled();
  await closeApp();

  await renderApp();
  expect(clearCookies).toHaveBeenCalled();
});
