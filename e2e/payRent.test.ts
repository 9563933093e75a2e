/*
 * Covers paying rent by card: once through a bank challenge interrupted by a long absence, and
 * once after a refused card has been replaced. Both journeys use the same flag profile and end by
 * comparing the successful charges on the server with the single amount shown on screen. The
 * second also moves the later payment and follows it through the bill's records.
 */
import assert from 'node:assert/strict';

import { journey, type Phone } from './browser';

const options = { profile: 'template payments' };

async function signIn(phone: Phone, number: string) {
  await phone.open();
  await phone.signIn(number);
}

/** The amounts that the server has collected, in cents. */
const chargesOf = (phone: Phone, number: string) =>
  phone
    .person(number)
    .payments.flatMap(({ transactions }) => transactions)
    .filter(({ transactionStatus }) => transactionStatus === 'SUCCESS')
    .map(({ amountCents }) => amountCents);

journey(
  'a renter pays the first payment once, with four minutes in the bank’s app',
  async (phone) => {
    const { page, see, press, tap } = phone;
    await signIn(phone, '3125550117');

    await see('Make your $1,010.00 payment to use Orva this month');
    // The name holds the amount and due date, so the pattern fixes only its start and its end.
    await press(/^Make payment, .* Mar 31$/);
    await page.waitForURL(/review-payments/);
    await press('Continue');
    await press('Pay $1,010.00');

    // The challenge sits in an iframe, which the phone's own text helpers do not search.
    const approve = page.frameLocator('iframe').getByText('Approve', { exact: true });
    await approve.waitFor();
    // The time passes with the challenge open, so a refetch that rebuilt the page would lose the
    // iframe and the payment with it.
    await phone.leaveForFourMinutes();
    await approve.click();

    await see('You made a payment of $1,010.00 from your Visa debit card ending in 3155.');
    await press('Done');
    await see('$2,000 rent is on its way to your property');
    await tap('Activity');
    await page.getByText('1st payment', { exact: true }).first().click();
    await see('Bill payment fee');
    await see('$1,010.00');

    // 1010_00 is $1,010.00 in cents. One entry means the return from the absence did not charge
    // again.
    assert.deepEqual(chargesOf(phone, '3125550117'), [1010_00]);
  },
  options,
);

journey(
  'a renter whose card was refused pays with a new one and moves the second payment',
  async (phone) => {
    const { see, press, tap, byTestId } = phone;
    await signIn(phone, '3125550102');

    await see('There was an issue with your debit card');
    await tap('Change card');
    await byTestId('card-input').fill('4000 0566 5566 5556 12/40 123');
    await press('Add card');
    await see('We successfully added your Visa debit card ending in 5556.');
    await press('Done');
    await press('Pay $1,010.00');
    await see('Payment success');
    await press('Done');

    await see('Rent submitted');
    await tap('Wed, Apr 15');
    await tap('Reschedule');
    await tap('21');
    // Starts listening before the press, since a quick answer could otherwise be missed. Awaiting
    // it afterwards ensures the server has handled the change before its records are read.
    const rescheduled = phone.page.waitForResponse(/payment\/reschedule\?/);
    await press('Save');
    await rescheduled;

    const { bills, payments } = phone.person('3125550102');
    // The payment that has a transaction identifies the bill just paid; its id then ties together
    // the bill and the installment still to come.
    const { billTransactionId } = payments.find(({ transactions }) => transactions.length > 0)!;
    const isOfBill = (record: { billTransactionId: string }) =>
      record.billTransactionId === billTransactionId;
    assert.equal(Object.values(bills).find(isOfBill)?.serviceIssueCode, 'NO_ISSUE');
    // A repayment that is not found gives an empty string, which fails the match instead of
    // passing unnoticed.
    assert.match(
      payments.filter(isOfBill).find(({ category }) => category === 'REPAYMENT')?.dueDate ?? '',
      /-21$/,
    );
    // Only successful transactions count, so a refused attempt would not appear, and moving the
    // second payment must not have charged it.
    assert.deepEqual(chargesOf(phone, '3125550102'), [1010_00]);
  },
  options,
);
