/*
 * Walks one renter through the settings pages in a single session, then compares the server's
 * records with what the screens showed. The order matters: funds must be added before they can be
 * withdrawn, and cancelling comes last because it ends the membership the earlier steps rely on. A
 * second, short journey covers a login that is sent on to an email step.
 */
import assert from 'node:assert/strict';

import { journey } from './browser';

const RENTER = '8085550100';

journey(
  'a renter adds and withdraws funds, reads an agreement, turns autopay off and cancels',
  async ({ page, open, signIn, see, tap, byTestId, leaveForFourMinutes, person, sent }) => {
    const press = (testID: string) => byTestId(testID).click();
    // Goes through the Settings tab each time, so a step must first have backed out to a page that
    // shows the tab bar.
    const openSetting = async (row: string) => {
      await page.getByRole('tab', { name: 'Settings' }).click();
      await press(`settings-${row}`);
    };
    await open();
    await signIn(RENTER);

    await openSetting('payment-methods');
    await press('add-funds-button');
    await press('funds-education-cta');
    await byTestId('funds-amount-input').pressSequentially('50');
    await press('add-funds-continue');
    await press('add-funds-feedback-cta');
    // The 50 typed above is in dollars and the server counts cents, hence 5,000.
    assert.equal(person(RENTER).funds.available, 5_000);

    // No amount is typed here; the check for a balance of 0 at the end shows that the whole 50
    // dollars went back.
    await press('withdraw-funds-button');
    await press('withdraw-funds-continue');
    await press('done-button');
    await byTestId('add-funds-button').waitFor();
    await press('header-back-button');

    await openSetting('legal-agreements');
    await tap('Orva Rent Terms');
    await see('Łukasz Nguyễn');
    await press('header-back-button');
    await tap('Credit Line Agreement');
    await byTestId('agreement-pdf').waitFor();
    await press('header-back-button');
    await see('Legal agreements');
    await press('header-back-button');

    await openSetting('rent-and-payments');
    await tap('On');
    await tap('Turn off');
    await see('Turn on to resume service');
    await press('header-back-button');

    await openSetting('membership');
    await tap('Cancel account');
    // February's second payment is still open.
    await tap('Cancel membership now and pay later');
    await see('Are you sure you want to cancel your membership?');
    // The absence falls between the question and the answer, so the confirmation must survive the
    // refetch on return.
    await leaveForFourMinutes();
    await tap('Yes, cancel my membership');
    await see('Membership canceled');

    const { funds, billerAccounts, connections } = person(RENTER);
    assert.equal(funds.available, 0);
    assert.deepEqual(
      Object.values(billerAccounts).map(({ autopay }) => autopay),
      ['DISABLED'],
    );
    assert.deepEqual(
      connections.map(({ status }) => status),
      ['CANCELED'],
    );
    // Exactly one POST per path, so a repeated press or a retry after the absence would fail here.
    // The path is the assertion's message and names the culprit.
    for (const path of ['/funds/add', '/funds/withdraw', '/autopay/status', '/account/cancel']) {
      assert.equal(sent(path).length, 1, path);
    }
  },
);

journey('a login that needs an email goes on to it', async ({ open, signIn, see }) => {
  await open();
  await signIn('2125550107');
  // The address is masked on screen, so the match is on the masked text.
  await see('h•••@example.com');
});
