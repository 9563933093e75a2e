/*
 * Covers the ways into the app: a first sign-in, a returning renter, and a link opened while
 * signed out.
 */
import assert from 'node:assert/strict';

import { journey } from './browser';

journey('a new renter signs in and starts the sign-up', async ({ open, signIn, see }) => {
  await open();
  await signIn('6465550123');
  await see('Create your account');
});

journey(
  'an active renter lands at home, and the next person on the phone sees only their own data',
  async ({ page, open, signIn, see, tap, byTestId }) => {
    await open();
    await signIn('2125550100');
    await byTestId('tab-home').waitFor();
    assert.equal(new URL(page.url()).pathname, '/');

    await page.getByRole('tab', { name: 'Settings' }).click();
    await tap('Account');
    await tap('Log out');
    // Signing in starts from "Log in" on the welcome page, so this also shows that logging out
    // leads back there.
    await signIn('6465550124');
    await see('Create your account');
    // An empty field shows that the previous renter's name was not carried over into the new
    // sign-up.
    assert.equal(await page.getByLabel('First name (legal)', { exact: true }).inputValue(), '');
  },
);

journey('a link into the app takes a signed-out user to the welcome page', async (phone) => {
  await phone.open('/settings/account');
  await phone.see('Create account');
});
