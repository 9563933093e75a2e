/*
 * Drives the sign-up in a browser, in two journeys that share their halves: applying, then
 * accepting the offer. The identity number decides which way an application goes, and the second
 * journey adds income and bank linking between the halves. Both must apply with a rent of 2051,
 * because the amounts checked on acceptance derive from it.
 */
import assert from 'node:assert/strict';

import { journey, type Phone } from './browser';

/**
 * Returns once the identity form is sent, without waiting for a decision, so that each journey can
 * state what should follow.
 */
async function applyForRentOf(phone: Phone, dollars: string, identityNumber: string) {
  const { page, see, fill, press } = phone;
  await phone.open();
  await phone.signIn('6465550125', 'Create account');

  await see('Create your account');
  await fill('First name (legal)', 'Mara');
  await fill('Last name (legal)', 'Quill');
  await fill('Email address', 'mara@example.com');
  await press('Create account');

  await see('Search for your property');
  await fill('Search by property name or address', 'maple');
  await page.getByText('Maple Court Apartments').click();
  await see('Which unit do you live in?');
  await page.getByText('Unit 2B').click();
  await press('Continue');
  await see('120 Maple Street, Unit 2B');
  await press('Confirm address');

  await see('How much is your rent?');
  await fill('Estimated rent', dollars);
  await press('Continue');

  await fill('Date of birth', '01021990');
  await fill('Social security number', identityNumber);
  await press('Continue');
}

async function acceptTheOffer({ page, see, press, sent }: Phone) {
  await see('You’ve been approved!');
  // The rent splits into whole dollars, with the odd one in the first payment: 1,026 + 1,025 =
  // 2,051.
  await see('For your rent bill of $2,051, you’ll pay $1,026 at the beginning of each month');
  await press('Continue');

  await see('Customize your schedule');
  // Without the exact match, "20" would also find longer texts that contain it.
  await page.getByText('20', { exact: true }).click();
  await press('Continue');

  await see('Add your card');
  await page.getByTestId('card-input').fill('4000 0566 5566 5556 12/40 123');
  await press('Add card');
  await see('We successfully added your Visa debit card ending in 5556.');
  await press('Continue');

  await see('You made it to the last step!');
  // Each part with its 1% fee: 1,026 × 1.01 = 1,036.26 and 1,025 × 1.01 = 1,035.25.
  const rows = ['When rent is due', '$1,036.26*', '20th of the month', '$1,035.25*'];
  for (const text of rows) await see(text);
  await see('*Includes 1% bill payment fee');
  await page.getByText('I authorize Orva to charge my card').click();
  await page.getByText('I agree to a recurring monthly membership fee').click();
  await press('Confirm');

  await see(/^Ready to go for/);
  await press('Finish');
  await see('How did you hear about Orva?');
  await page.getByText('Reddit').click();
  await press('Submit');
  // The tab shows that home has been reached, so the address is read only after this wait.
  await page.getByRole('tab', { name: 'Home' }).waitFor();
  assert.equal(new URL(page.url()).pathname, '/');
  assert.equal(sent('/accept').length, 1);
}

journey(
  'a new renter is approved at once, accepts the schedule, and lands at home',
  async (phone) => {
    await applyForRentOf(phone, '2051', '123450001');
    await acceptTheOffer(phone);
  },
);

journey(
  'a renter whose income does not suffice links the bank, and is approved after all',
  async (phone) => {
    // The rent is the same as above; the other identity number leads to the income question.
    await applyForRentOf(phone, '2051', '123450003');
    const { see, fill, press } = phone;

    await see('What’s your annual income?');
    await fill('Annual income', '40000');
    await press('Continue to connect');
    await see('Help us understand your finances');
    await press('Connect bank');
    await press('Link accounts');
    await see('Hang tight');

    await acceptTheOffer(phone);
  },
);
