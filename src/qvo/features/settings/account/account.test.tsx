/*
 * Drives the contact settings through the whole rendered app: tests tap, type and navigate, then
 * check the screen, the requests sent or the stored reminders. The app talks to a sandbox whose
 * outbox holds the messages it would send, which is where the tests get links and codes. The phone
 * passed to renderApp decides which account is signed in. Failures and slow answers are switched
 * on for a single path.
 */
import { fireEvent, screen } from '@testing-library/react-native';

import { enter, navigate, press, renderApp, tap, wait } from '@qvo/testing/renderApp';
import { slowly } from '@qvo/testing/server';
import {
  USER_NEEDS_TO_VERIFY_EMAIL_TIMESTAMP as EMAIL_KEY,
  USER_NEEDS_TO_VERIFY_PHONE_TIMESTAMP as PHONE_KEY,
} from '@qvo/utils/storage/persistKeys';
import { persistentStorage } from '@qvo/utils/storage/persistentStorage';
import { DateTime } from '@qvo/utils/dates';

/**
 * Signs in a customer whose email is verified, which a phone change requires; the next number
 * belongs to one whose email is not.
 */
const VERIFIED = '8085550100';
const UNVERIFIED = '8085550101';
const now = '2026-03-02T15:00:00Z';

/**
 * Produces a time in the text format of the stored reminders, counted back from the fixed clock
 * above, so the results do not depend on when the tests run.
 */
const hoursAgo = (hours: number) =>
  DateTime.fromISO(now).minus({ hours }).toFormat('yyyy-MM-dd HH:mm:ss');

async function enterCode(code: string) {
  // The pattern matches boxes that are empty or hold a single digit, so the first box is found on
  // a fresh screen and also after a failed attempt. The whole code is put into that one box, as a
  // paste would do.
  fireEvent.changeText(screen.getAllByDisplayValue(/^\d?$/)[0]!, code);
  await wait();
}

// Puts the real setItem back; otherwise the failing storage of one test would carry over into the
// next.
afterEach(() => jest.restoreAllMocks());

it('changes the email, with a toast each time and a reminder to verify it', async () => {
  const app = await renderApp({ phone: VERIFIED });
  await navigate('/settings/account');
  expect(screen.getByRole('button', { name: 'Change, Phone number' })).toBeTruthy();
  fireEvent.press(screen.getByRole('button', { name: 'Change, Email address' }));
  await wait();
  // The mistyped ending is caught by the form, so this attempt sends nothing. The count of two
  // requests at the end relies on that.
  await enter('update-email-input', 'ann@mail.con');
  await press('update-email-button');
  expect(screen.getByText('This looks like an invalid email address')).toBeTruthy();

  // Runs twice because the second save returns with the same emailUpdated param as the first, and
  // the toast still has to appear again and vanish again.
  for (const email of ['one@example.com', 'two@example.com']) {
    await enter('update-email-input', email);
    await press('update-email-button');
    expect(screen.getByText('Email address updated')).toBeTruthy();
    expect(screen.getByText(`Email sent to ${email}`)).toBeTruthy();
    await wait(3_000);
    expect(screen.queryByText('Email address updated')).toBeNull();
    await press('change-email-button');
  }
  expect(app.sent('/account/email/update')).toHaveLength(2);
});

it('asks for a verified email before a phone change, and pauses the links after sending', async () => {
  const app = await renderApp({ phone: UNVERIFIED });
  await navigate('/settings/account');
  await press('change-phone-button-email-resend');
  // The press may only open the sheet that asks for verification; the request for a phone change
  // must not go out.
  expect(app.sent('/account/phone/email/verify')).toHaveLength(0);

  await press('email-verification-required-modal-primary-button');
  expect(app.sent('/account/email/start-verification')).toHaveLength(1);
  // The link is gone right after sending and has to be back once 30 seconds have passed.
  expect(screen.queryByTestId('verify-email-button')).toBeNull();
  await wait(30_000);
  expect(screen.getByTestId('verify-email-button')).toBeTruthy();
});

it('changes the phone number by link and code, even when the reminder cannot be stored', async () => {
  const app = await renderApp({ phone: VERIFIED });
  const { outbox } = app.sandbox.state;
  await navigate('/settings/account');
  await press('change-phone-button-email-resend');
  await tap('Done');
  await navigate(`/${outbox[0]?.link}`);

  // Set after the link has been opened, so it hits the reminder that is written when the code is
  // sent. Moving on to the code screen must not depend on that write.
  jest.spyOn(persistentStorage, 'setItem').mockRejectedValue(new Error('The storage is full.'));
  await enter('update-phone-input', '+1 808 555 0177');
  await press('update-phone-button');
  // The number was typed with a country code and spaces, but goes out in the displayed form.
  expect(app.sent('/account/phone/sms/verify')).toMatchObject([{ phone: '(808) 555-0177' }]);

  await enterCode('000000');
  await tap('Got it');
  // The text message begins with the code, so its first six characters are what the user would
  // type. The wrong code before it shows that the same screen accepts another try.
  await enterCode(outbox[0]?.text?.slice(0, 6) ?? '');
  expect(screen.getByText('Your phone number has been changed.')).toBeTruthy();
  await tap('Done');
  // The first step back leads to the number form, the second to the account screen, which must
  // have reloaded to show the new number.
  await press('header-back-button');
  await press('header-back-button');
  expect(screen.getByText('(808) 555-0177')).toBeTruthy();
});

it('reports a change of phone number or email as made when only its response is lost', async () => {
  const app = await renderApp({ phone: VERIFIED });
  const { outbox } = app.sandbox.state;
  await navigate('/settings/account');
  await press('change-phone-button-email-resend');
  await tap('Done');
  await navigate(`/${outbox[0]?.link}`);
  await enter('update-phone-input', '8085550177');
  await press('update-phone-button');

  // Drops two responses, one for each code entered below. After the wrong code the read-back finds
  // the old number, so neither success nor "invalid code" may be claimed. After the right one it
  // finds the new number, which counts as success.
  await app.flip('failures', { path: 'phone/verify', dropAnswer: true, times: 2 });
  await enterCode('000000');
  expect(screen.queryByText('Your phone number has been changed.')).toBeNull();
  expect(screen.queryByText(/The code you entered is invalid/)).toBeNull();
  await tap('Got it');
  await enterCode(outbox[0]?.text?.slice(0, 6) ?? '');
  expect(screen.getByText('Your phone number has been changed.')).toBeTruthy();
  await tap('Done');

  await navigate('/settings/update-account?type=email');
  await app.flip('failures', { path: 'email/update', dropAnswer: true, times: 1 });
  await enter('update-email-input', 'new@example.com');
  await press('update-email-button');
  expect(screen.getByText('Email address updated')).toBeTruthy();
});

// Brackets the age limit of a reminder: 23 hours is kept and 25 hours is dropped. Text that is not
// a time is treated like an expired reminder.
it.each([
  [hoursAgo(23), true],
  [hoursAgo(25), false],
  ['yesterday', false],
])('keeps the reminder of a phone change from %s: %s', async (time, isKept) => {
  await renderApp({ phone: VERIFIED, now, storage: { [PHONE_KEY]: time } });
  await navigate('/settings/account');
  expect(screen.queryByText('Confirm updated phone number') !== null).toBe(isKept);
  // The change link is hidden exactly as long as the reminder is kept, hence the same flag for a
  // missing button.
  expect(screen.queryByTestId('change-phone-button-email-resend') === null).toBe(isKept);
  // A dropped reminder must also be deleted from storage, not just ignored on the screen.
  expect(await persistentStorage.getItem(PHONE_KEY)).toBe(isKept ? time : null);
});

it('logs out at once for the eye, and leaves no reminder for the next user', async () => {
  await renderApp({
    answers: { 'POST /account/auth/signout': slowly(3_000) },
    phone: VERIFIED,
    now,
    storage: { [EMAIL_KEY]: hoursAgo(1), [PHONE_KEY]: hoursAgo(1) },
  });
  await navigate('/settings/account');
  await tap('Log out');
  // Checked while the slowed sign-out request is still unanswered, so the loading sheet cannot be
  // waiting for the server.
  expect(screen.getByTestId('app-loading-modal')).toBeVisible();
  // Longer than the three seconds of the slowed answer, so the sign-out has finished before the
  // storage is read.
  await wait(5_000);
  expect(
    await Promise.all([EMAIL_KEY, PHONE_KEY].map((key) => persistentStorage.getItem(key))),
  ).toEqual([null, null]);
});
