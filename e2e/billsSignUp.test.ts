/*
 * Takes a new customer from the bills landing page to a first paid installment, once for each of
 * two start dates. The two helpers must run in order on the same phone: the first signs in,
 * creates the account and connects a biller, and the second accepts the offer, sets the schedule
 * and adds a card. The journey then pays from the hub and reads the server's records.
 */
import assert from 'node:assert/strict';

import { journey, type Phone } from './browser';

const NUMBER = '7025559001';

async function connectInternetBill({ open, signIn, see, fill, tap, press, byTestId }: Phone) {
  await open('/bills-signup');
  await press('Split my bill');
  // The sign-up has already led to the phone number, so null skips the tap on "Log in".
  await signIn(NUMBER, null);

  await see('Create your account');
  await fill('First name (legal)', 'Mara');
  await fill('Last name (legal)', 'Quill');
  await fill('Email address', 'mara@example.com');
  await press('Create account');

  await tap('Internet, Phone & TV');
  await press('Lark Internet');

  await see('What is your home address?');
  await fill('Address', '1 Main St');
  await fill('City', 'Anchorage');
  await fill('Zip code', '99501');
  await byTestId('state-input').click();
  // A trial click waits for the sheet to stop moving.
  await byTestId('state-select-modal').hover({ trial: true });
  await tap('Alaska');
  await press('Save');
  await press('Continue');
}

async function acceptTheOffer({ page, see, fill, press, byTestId }: Phone) {
  // Exact text keeps '5' from matching 15 or 25. More than one visible match is possible, so
  // callers choose with first() or last().
  const day = (number: string) => page.getByText(number, { exact: true }).filter({ visible: true });

  await see('How much is your bill?');
  // The 80 dollars are split in two, which is where the $40.00 payment and the 4,000 cents checked
  // later come from.
  await byTestId('estimate-bill-amount-input').fill('80');
  await press('Continue');
  await see('When is your bill due?');
  await day('5').first().click();
  await press('Continue');

  await fill('Date of birth', '01021990');
  await fill('Social security number', '123450001');
  await press('Continue');
  await see('You’ve been approved!');
  await press('Continue');
  await see('How splitting works');
  await press('Continue');

  await see('Set up your payment schedule');
  await day('20').last().click();
  await press('Confirm payment schedule');

  // One field takes the number, expiry and security code in a single string; its last four digits
  // return in the success message.
  await page.getByTestId('card-input').fill('4000 0566 5566 5556 12/40 123');
  await press('Add card');
  await see('We successfully added your Visa debit card ending in 5556.');
  await press('Continue');

  // Repeats the two days picked above: the 5th as the bill's due day and the 20th as the
  // customer's own.
  await see('you will be charged these amounts on the 5th and 20th');
  await press('Confirm');
  await see('You’re almost done!');
  await byTestId('header-close-button').click();
}

// From the 26th on, the bill's next 5th is in the month after.
for (const now of ['2026-03-02T15:00:00Z', '2026-03-26T15:00:00Z']) {
  // At 15:00 UTC it is morning of the same day in Chicago, the phone's time zone, so the date in
  // the title is also the phone's date.
  journey(
    `on ${now.slice(0, 10)}, a new bills customer connects an internet bill, accepts, and makes the first payment`,
    async (phone) => {
      const { page, see, press } = phone;
      await connectInternetBill(phone);
      await acceptTheOffer(phone);

      await see('Make your 1st payment to unlock card');
      await page.getByRole('button', { name: 'Pay now' }).first().click();
      await see('Confirm your total bill amount');
      await press('Continue');
      await press('Pay $40.00');
      await press('Done');
      await press('View card details');
      await page.waitForURL('**/bills');

      const { connections, payments } = phone.person(NUMBER);
      assert.deepEqual(
        connections.map(({ categoryType, status }) => [categoryType, status]),
        [['TELECOM', 'ACTIVE']],
      );
      // Flattens the transactions of all payments, so a second charge on any installment would add
      // an entry and fail.
      assert.deepEqual(
        payments.flatMap(({ transactions }) => transactions).map(({ amountCents }) => amountCents),
        [4_000],
      );
      assert.equal(phone.sent('/accept').length, 1);
    },
    { now },
  );
}
