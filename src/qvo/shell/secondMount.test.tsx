/*
 * Exercises the whole app when it is mounted a second time in the same session, and checks where
 * links lead and whether failed reads recover. The tests drive it through renderApp and compare
 * the resulting paths and stack.
 */
import { screen } from '@testing-library/react-native';

import { navigate, press, pressHardwareBack, renderApp, wait } from '@qvo/testing/renderApp';

const RENTER = '2125550100';
const BILLS_RENTER = '6175550106';

it.each([
  ['a link', RENTER, '/refer-a-friend', '/refer-a-friend'],
  ['a link to the bills', BILLS_RENTER, '/bills', '/bills'],
  ['no link', RENTER, '/', '/settings/account'],
])('opens what the user came for when %s mounts the app again', async (_, phone, link, page) => {
  const app = await renderApp({ phone });
  // Leaves the app on an inner page first, so the last row can show that a remount without a link
  // returns there.
  await navigate('/settings/account');
  await app.remount(link);

  expect(app.getPath()).toBe(page);
});

it('opens the bill that a link names from the home of the rent, which the bills replace', async () => {
  const app = await renderApp({ phone: BILLS_RENTER });
  await press('tab-settings');
  await press('settings-home-SPLIT_RENT');
  await wait(2_000);
  await app.openLink('orva://biller/action-needed?billerAccountPublicId=ba_internet');
  await wait(3_000);

  // The bills take the place of the rent home beneath the opened bill, so Back lands on them.
  expect(app.getStack()).toEqual(['/bills', '/biller/action-needed']);
  expect(app.getParams().billerAccountPublicId).toBe('ba_internet');
  await pressHardwareBack();
  expect(app.getStack()).toEqual(['/bills']);
});

it('still repeats a failed read', async () => {
  const app = await renderApp({ phone: '2125550100' });
  await app.remount();
  app.setLine(() => Promise.reject(new TypeError('Network request failed')));
  await navigate('/settings/rent-reporting');
  screen.getByText('We couldn’t load this.');
  // Requests go through again from here, and the error must vanish by waiting alone, with no
  // press.
  app.setLine((_, send) => send());
  await wait(5_000);

  expect(screen.queryByText('We couldn’t load this.')).toBeNull();
});
