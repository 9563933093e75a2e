/*
 * Pays one of a customer's two bills from the hub and checks, on screen and on the server, that
 * the money went to that bill and left the other untouched.
 */
import assert from 'node:assert/strict';

import { journey } from './browser';

const CUSTOMER = '5125550110';

journey('a customer with two bills pays the second one from the hub', async (phone) => {
  const { open, signIn, see, tap, byTestId, person, sent } = phone;
  // Looks the payment up afresh on each call, so the checks after paying see the server's current
  // record.
  const firstPayment = (bill: string) => {
    const row = person(CUSTOMER).payments.find(
      ({ billerAccountPublicId, category, dueDate }) =>
        billerAccountPublicId === bill && category === 'DOWN_PAYMENT' && dueDate === '2026-03-31',
    );
    assert.ok(row);
    return row;
  };
  const cardOf = (bill: string) => byTestId(`payment-card-${firstPayment(bill).id}`);

  await open();
  await signIn(CUSTOMER);
  await see('Connected bills');
  await cardOf('ba_phone').getByText('Pay now').click();
  await see('Review payments');
  await tap('Continue');
  await tap('Pay $60.60');
  await see('Payment success');
  await tap('Done');

  await cardOf('ba_phone').getByText('Paid', { exact: true }).waitFor();
  await cardOf('ba_electric').getByText('Pay now').waitFor();
  assert.equal(sent('/pay-now').length, 1);
  // The button's $60.60 in cents.
  assert.equal(firstPayment('ba_phone').totalAmountPaidCents, 6_060);
  assert.deepEqual(firstPayment('ba_electric').transactions, []);
});
