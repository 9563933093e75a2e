import { screen } from '@testing-library/react-native';

import { navigate, renderApp, wait } from '@qvo/testing/renderApp';

it.each([
  ['a link', '/refer-a-friend', '/refer-a-friend'],
  ['no link', '/', '/settings/account'],
])('opens what the user came for when %s mounts the app again', async (_, link, page) => {
  const app = await renderApp({ phone: '2125550100' });
  await navigate('/settings/account');
  await app.remount(link);

  expect(app.getPath()).toBe(page);
});

it('still repeats a failed read', async () => {
  const app = await renderApp({ phone: '2125550100' });
  await app.remount();
  app.setLine(() => Promise.reject(new TypeError('Network request failed')));
  await navigate('/settings/rent-reporting');
  screen.getByText('We couldn’t load this.');
  app.setLine((_, send) => send());
  await wait(5_000);

  expect(screen.queryByText('We couldn’t load this.')).toBeNull();
});
