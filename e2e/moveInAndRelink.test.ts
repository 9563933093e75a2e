/*
 * Covers two ways a tenant ends up tied to a property. In the first, a link starts a move-in loan,
 * and the tenant pays on signing and again from home. In the second, an existing renter switches
 * to another property from the settings. Both finish by reading the connections on the server,
 * since the screens alone would not show a duplicate or a leftover.
 */
import assert from 'node:assert/strict';

import { journey } from './browser';

journey('a new tenant takes a move-in loan and pays an installment', async (phone) => {
  const { page, open, signIn, see, press, byTestId, person } = phone;
  const number = '2125550141';
  await open('/move-in?property=Maple%20Court%20Apartments&utm_term=101');
  // The name comes from the link's property parameter, with %20 decoded to spaces.
  await see('Hi, resident of Maple Court Apartments!');
  await press('Get started');
  // The link's own page leads to the phone number, so there is no "Log in" to tap.
  await signIn(number, null);

  await see('Welcome back');
  // This tenant's card always asks for the bank's challenge, which another journey covers.
  person(number).cards.forEach((card) => (card.cardMask = '5556'));
  await press('Keep going');
  await page.getByText('3 month plan').first().click();
  await byTestId('customize-loan-duration-continue-button').click();
  await press('Confirm card');
  await byTestId('review-and-pay-agreement-checkbox').click();
  await byTestId('review-and-pay-button').click();
  await see('You made a payment of $919.10');

  // The success page leads nowhere else, so the tenant opens the app again.
  await open();
  await byTestId('move-in-card').waitFor();
  await press(/^Make payment/);
  await press('Pay $928.20');
  await see('You made a payment of $928.20');

  const { connections, payments } = person(number);
  assert.deepEqual(
    connections.map(({ status }) => status),
    ['ACTIVE'],
  );
  // Lists a payment's total once per transaction, so two installments paid once each give two
  // entries, $919.10 and $928.20 in cents. A double charge would repeat a total and fail.
  assert.deepEqual(
    payments.flatMap(({ transactions, totalAmountPaidCents }) =>
      transactions.map(() => totalAmountPaidCents),
    ),
    [91_910, 92_820],
  );
});

journey('a renter changes property and stays on the property page', async (phone) => {
  const { page, open, signIn, see, tap, press, fill, person, sent } = phone;
  const number = '9195550110';
  await open();
  await signIn(number);
  await page.getByRole('tab', { name: 'Settings' }).click();
  await tap('Property');
  await tap('Change property');

  await fill('Search by property name or address', 'maple');
  await tap('Maple Court Apartments');
  await tap('Unit 2B');
  await press('Continue');
  await press('Confirm address');
  await fill('Estimated rent', '1800');
  await press('Continue');

  await see('You made it to the last step!');
  await page.getByText('I authorize Orva to charge my card').click();
  await page.getByText('I agree to a recurring monthly membership fee').click();
  await press('Confirm');
  await see('You’re all set to send rent directly to your property');
  // Refetching here brings in the new connection while the success page is still open; the page
  // must stay until "Got it" is pressed.
  await phone.leaveForFourMinutes();
  await press('Got it');
  await see('Your property is now set to 120 Maple Street 2B');
  await press('Got it');

  await see('Current property');
  await see('120 Maple Street, Unit 2B');
  assert.equal(new URL(page.url()).pathname, '/settings/property');
  assert.equal(sent('/accept').length, 1);
  // The old connection stays on record as canceled, and the new one follows it.
  assert.deepEqual(
    person(number).connections.map(({ status }) => status),
    ['CANCELED', 'ACTIVE'],
  );
});
