/*
 * Drives the rendered app as sandbox people, chosen by phone number, to check how bills are paid,
 * moved and refunded. Tests start it through renderApp, often by way of open, act with press and
 * tap, and judge by the screen, the path and the requests sent. The answers option replaces the
 * reply of single endpoints, while app.flip makes a matching request fail a set number of times.
 * Payment ids join the category, the bill and a due date, so a test can name a payment before it
 * is on the screen.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { Settings } from 'luxon';

import type { PaymentStatusFull } from '@qvo/providers/api/codegen/models';
import { OrvaError } from '@qvo/providers/api/errors';
import {
  enter,
  navigate,
  press,
  pressHardwareBack,
  renderApp,
  setAppState,
  tap,
  wait,
} from '@qvo/testing/renderApp';

import { recordCharge } from '../../../../sandbox/charges';
import { payRows } from '../../../../sandbox/people/builders';
import { activeBill } from '../../../../sandbox/people/householdBills';
import type { Person } from '../../../../sandbox/state';

/** Her second bill, internet, has autopay off. */
const HANA = '6175550106';
/** His second bill, electricity, is paid from the bank account. */
const CAL = '6175550101';
/**
 * The star takes the place of the account id, so one entry answers for whichever bill a test
 * opens.
 */
const STATUS = 'GET /payment/*/status';
const FIRST_PAYMENT = 'down_payment_ba_internet_2026-03-31';
/**
 * Both pages get the same payment, but the details page reads it from paymentStatusId and the
 * review page from paymentPublicId.
 */
const DETAILS = `/payments/bills/payment-details?billerAccountPublicId=ba_internet&paymentStatusId=${FIRST_PAYMENT}`;
const REVIEW = `/payments/bills/review-payments?billerAccountPublicId=ba_internet&paymentPublicId=${FIRST_PAYMENT}`;
const CONFIRM = 'confirm-payment-schedule-button';

/**
 * A refusal with a code, in contrast to the plain Error used below for a request whose outcome is
 * unknown.
 */
const refusal = new OrvaError({ code: 'G20000', message: 'No' });

/**
 * The app is already running when the page opens. Tests that start on a page directly pass url to
 * renderApp instead.
 */
async function open(path: string, options: Parameters<typeof renderApp>[0]) {
  const app = await renderApp(options);
  await navigate(path);
  return app;
}

describe('the first payment of a split bill', () => {
  it('is paid for the bill that was opened, with the chosen second date', async () => {
    const app = await open(DETAILS, { phone: HANA });
    await press('bill-payment-details-primary-cta');
    expect(screen.getByTestId('payment-2-row')).toHaveTextContent(/\$30\.30April 15/);

    await press('reschedule-button');
    await press('date-picker-option-12');
    await press(CONFIRM);
    await tap('Pay $30.30');
    // The request carries the whole bill, 6,000 cents, although the button names only the first
    // payment of $30.30. Option 12 of the picker has moved the second date from April 15 to April
    // 12.
    expect(app.sent('/payment/ba_internet/pay-now')).toMatchObject([
      { rentAmount: 6_000, repaymentDate: '2026-04-12' },
    ]);
  });

  // The second date starts as April 15. With April 16 as the earliest option it is out of range,
  // so confirming opens the picker. With April 15 as the latest it is allowed but late, so the
  // warning opens. In neither case may the pay button show yet.
  it.each([
    ['must be moved when it is out of range', '2026-04-16', '2026-04-30', true],
    ['gets the warning when it is among the last days', '2026-04-01', '2026-04-15', false],
  ])('has a second date that %s', async (_, earliest, latest, isMandatory) => {
    await open(REVIEW, {
      phone: HANA,
      answers: { 'GET /payment/*/reschedule/options': { earliest, latest } },
    });
    await press(CONFIRM);
    expect(screen.queryByTestId('date-picker-scroll') !== null).toBe(isMandatory);
    expect(screen.queryByTestId('late-warning-modal') !== null).toBe(!isMandatory);
    expect(screen.queryByText('Pay $30.30')).toBeNull();
  });

  it('keeps its second date on a month’s last evening in Los Angeles', async () => {
    // Luxon's default zone is shared by all code in the process, so the old value is kept to be
    // put back.
    const { defaultZone } = Settings;
    Settings.defaultZone = 'America/Los_Angeles';
    // 05:30 UTC on April 1 is 22:30 on March 31 in Los Angeles, so month arithmetic in UTC and in
    // local time disagree at this moment. The April 30 payment must keep May 15 as its second
    // date.
    await open('/bills', { phone: '5125550110', now: '2026-04-01T05:30:00Z' });
    await press('payment-card-down_payment_ba_phone_2026-04-30-pay-now');
    expect(screen.getByTestId('payment-2-row')).toHaveTextContent(/May 15/);
    Settings.defaultZone = defaultZone;
  });

  it('is the one that shows when its month has ended on the open page', async () => {
    const app = await open(REVIEW, { phone: HANA });
    // The clock passes into April while the app is in the background, so the page can notice the
    // new month only on its return. Its link still names the March payment, yet April's must show,
    // with May 15 instead of April 15.
    setAppState('background');
    jest.setSystemTime(new Date('2026-04-01T12:00:00Z'));
    setAppState('active');
    await wait();
    expect(screen.getByTestId('payment-2-row')).toHaveTextContent(/\$30\.30May 15/);

    await press(CONFIRM);
    await tap('Pay $30.30');
    expect(app.sent('/payment/ba_internet/pay-now')).toMatchObject([{ billDueDate: '2026-04-30' }]);
  });

  it('is paid in its own month, as is the last one’s second, while the first bill lags', async () => {
    const app = await renderApp({
      phone: '6175550102',
      now: '2026-03-20T15:00:00Z',
      // Adds a second bill of $60 without autopay and pays its first payment in March, which
      // leaves the repayment open when the clock moves to April.
      prepare: (person, now) => {
        const { account } = activeBill(person, now, { id: 'ba_net', billerId: 503, cents: 6_000 });
        account.autopay = 'DISABLED';
        payRows(person, account, 1, now);
      },
    });
    jest.setSystemTime(new Date('2026-04-01T15:00:00Z'));
    await app.restart('/bills');
    await press('pay-now-REPAYMENT');
    // Drops the answer to one charge. The page must still find out that the payment went through
    // and report success.
    await app.flip('failures', { path: 'payment/charge', dropAnswer: true, times: 1 });
    await tap('Pay $30.30');
    expect(screen.getByText('Payment success')).toBeVisible();
    await tap('Done');

    // With March's repayment done, the next payment is April's first one, hence the due date of
    // April 30 in the request.
    await tap('Pay now');
    expect(screen.getByTestId('payment-2-row')).toHaveTextContent(/\$30\.30May 15/);
    await press(CONFIRM);
    await tap('Pay $30.30');
    expect(app.sent('/payment/ba_net/pay-now')).toMatchObject([{ billDueDate: '2026-04-30' }]);
  });

  it('is found among the bills tab’s payments when it belongs to another month', async () => {
    // A status query with overrideBpMonth gets no payments and any other gets the real ones, so
    // the details page can find this payment only through a read without that parameter.
    await open(DETAILS, {
      phone: HANA,
      answers: { [STATUS]: ({ query }, real) => (query.overrideBpMonth ? [] : real()) },
    });
    expect(screen.getByText('Due Tue, Mar 31st')).toBeVisible();
  });
});

describe('a bill that needs action', () => {
  const getPage = (bill: string) => `/biller/action-needed?billerAccountPublicId=${bill}`;
  const FIRST_FAILED = '6175550103';
  // Settles the first payment, which is the failed one for this person's internet bill.
  const payFirst = (person: Person, now: Date) =>
    payRows(person, person.billerAccounts.ba_internet!, 1, now);
  // Pays the first payment, then records a failed charge on the repayment. It relies on the person
  // having a card and a repayment that is not complete.
  const failSecond = (person: Person, now: Date) => {
    payFirst(person, now);
    const second = person.payments.find(
      ({ billerAccountPublicId, category, status }) =>
        billerAccountPublicId === 'ba_internet' &&
        category === 'REPAYMENT' &&
        status !== 'COMPLETE',
    );
    recordCharge(second!, person.cards[0]!, 'FAILURE', now);
  };

  // Rows without a prepare step use the person as the sandbox builds them: the first internet
  // payment has failed and the second phone payment is overdue.
  it.each([
    ['the first payment has failed', 'ba_internet', undefined, '$30.30'],
    ['the second payment has failed', 'ba_internet', failSecond, '$30.30'],
    ['the second payment is overdue', 'ba_phone', undefined, '$60.60'],
  ])('names and offers only what is due when %s', async (_, bill, prepare, due) => {
    await open(getPage(bill), { phone: FIRST_FAILED, prepare });
    expect(screen.getByTestId('action-needed-description')).toHaveTextContent(`of ${due} `, {
      exact: false,
    });
    await press('action-needed-make-payment');
    expect(screen.getByText(`Pay ${due}`)).toBeVisible();
  });

  it('offers no payment once that has been made', async () => {
    const app = await open(getPage('ba_internet'), { phone: FIRST_FAILED, prepare: payFirst });
    // Nothing is due on this bill any more, so the page drops the description and offers a way to
    // the bill instead of a payment.
    expect(screen.queryByTestId('action-needed-description')).toBeNull();
    await tap('View bill');
    expect(app.getPath()).toBe('/biller');
  });

  it('is read before anything is named or offered', async () => {
    // When the payments cannot be read, the page must not guess an amount. Pressing the button
    // shows an error and stays on the page instead of opening a payment for an unknown sum.
    const app = await open(getPage('ba_internet'), {
      phone: FIRST_FAILED,
      answers: { [STATUS]: new Error() },
    });
    await press('action-needed-make-payment');
    expect(screen.getByText('Oops, we hit a snag.')).toBeOnTheScreen();
    expect(screen.queryByTestId('action-needed-description')).toBeNull();
    expect(app.getPath()).toBe('/biller/action-needed');
  });
});

it('names and takes only the rest of a payment once a part of the balance is paid', async () => {
  await open('/payments/make-payment?isPayingOutstandingBalance=true', { phone: '6175550103' });
  await tap('Custom amount');
  // The input counts in cents, so 5000 is $50.00. Of the $60.60 owed on the phone bill, $10.60
  // then remains, and each later page must name that rest.
  await enter('custom-amount-input', '5000');
  await tap('Pay $50.00');
  await tap('Done');

  const card = 'payment-card-repayment_ba_phone_2026-03-31';
  await navigate('/bills');
  expect(screen.getByTestId(card)).toHaveTextContent(/\$10\.60Partially paid/);
  await press(`${card}-details`);
  // Anchored at both ends, so the former $60.60 can neither open nor close the breakdown.
  expect(screen.getByTestId('bill-payment-details-transaction-breakdown')).toHaveTextContent(
    /^Sun, Mar 1st \$10\.60.*\$50\.00 paid, \$10\.60 remaining$/,
  );
  await navigate('/biller/biller-settings?billerAccountPublicId=ba_phone');
  await press('remove-bill-button');
  expect(screen.getByText('You have an outstanding balance of $10.60')).toBeVisible();
  await tap('Pay balance');
  await tap('Pay $10.60');
  expect(screen.getByText(/You made a payment of \$10\.60/)).toBeVisible();
});

it('shows a past bill with its own payments only', async () => {
  await open('/multi-biller/bill-history?billerAccountPublicId=ba_internet', { phone: HANA });
  await tap('Feb 28th, 2026');
  // The second payment of February's bill falls on March 15. It must be listed here despite its
  // date, while the payments of March's bill stay out.
  expect(screen.getAllByTestId(/^payment-item-\d$/)).toHaveLength(2);
  expect(screen.getByTestId('payment-item-1')).toHaveTextContent(/Mar 15th.*\$30\.30/);
});

describe('a bill paid at the provider', () => {
  it('moves its second payment by the payment’s public id and refreshes the bills tab', async () => {
    const id = 'repayment_ba_bank_2026-03-31';
    const app = await open(
      `/biller/cc-oa-reschedule?billerAccountPublicId=ba_bank&paymentPublicId=${id}`,
      { phone: CAL },
    );
    // Day 28 is late enough to bring up the warning, and canceling it leads back to the picker.
    // Day 10 then goes through without a warning.
    await press('date-picker-option-28');
    await press('cc-oa-reschedule-confirm');
    expect(screen.getByText('Apr 30th')).toBeOnTheScreen();
    await press('late-warning-cancel-button');
    await press('date-picker-option-10');
    await press('cc-oa-reschedule-confirm');
    // The request names the payment with user_ before the id from the route, so passing the route
    // parameter on unchanged would fail here. A single request also shows that the canceled choice
    // was not sent.
    expect(app.requestsTo('POST /payment/reschedule')).toMatchObject([
      { query: { paymentPublicId: `user_${id}` }, body: { date: '2026-04-10' } },
    ]);
    expect(app.getPath()).toBe('/bills');
    expect(screen.getByText(/Apr(il)? 10/)).toBeOnTheScreen();
  });

  it('tells how the payments changed when the bill is well above its estimate', async () => {
    await open('/biller/cc-oa-balance-details?billerAccountPublicId=ba_bank', {
      phone: '6175550102',
    });
    // The higher bill is absorbed by the first payment, so only that line may mention an earlier
    // amount.
    expect(screen.getByText('1st payment of $106.56 (was $70.70)')).toBeVisible();
    expect(screen.queryByText(/2nd payment.*was/)).toBeNull();
    expect(screen.getByText('Bill charged')).toBeVisible();
  });

  it('no longer explains how to pay with Orva after a refund', async () => {
    await renderApp({ phone: CAL, url: '/bills' });
    await tap('Pay now');
    await tap('Pay $70.70');
    await wait(2_000);
    await tap('Done');
    await tap('Refund payment');
    await tap(/^I understand/);
    await tap('Confirm');
    await tap('Got it');
    await tap('Bluebonnet Electric');
    // Checked first, so that the missing text below is judged on a page that has loaded and not on
    // an empty one.
    expect(screen.getByText('Bill amount')).toBeVisible();
    expect(screen.queryByText(/using Orva/)).toBeNull();
  });

  it('names each payment of a plan that has no first one', async () => {
    await open('/biller/cc-oa-balance-details?billerAccountPublicId=ba_card', {
      phone: '6175550107',
    });
    // Three equal payments of $40.40, $121.20 in all. None of them is a first payment, so none may
    // be called one.
    expect(screen.getAllByText(/^Pay \$40.40 to Orva/)).toHaveLength(3);
    expect(screen.queryByText(/1st payment of/)).toBeNull();
  });

  it('leads back to the bills tab once its first payment is made', async () => {
    const app = await renderApp({ phone: CAL, url: '/bills' });
    await tap('Pay now');
    await tap('Pay $70.70');
    await wait(2_000);
    expect(screen.getByText('Payment success')).toBeVisible();
    await tap('Done');
    expect(app.getPath()).toBe('/bills');
  });

  describe('reviewing its payments', () => {
    const CARD_REVIEW = '/biller/cc-oa-review-payments?billerAccountPublicId=ba_card';
    const CTA = 'review-payments-cta';
    const PAY_NOW = '/payment/ba_card/pay-now';
    // With this flag the person's plan has no first payment, so the review page confirms the plan
    // itself instead of leading to make payment.
    const fullOrva = { phone: '6175550107', flags: { 'fe-full-orva-oct-bp': true } };

    it('never opens make payment without a first payment', async () => {
      // Without the payments the page cannot know whether there is a first one, so the button is
      // left out. Deleting the entry brings back the sandbox's own reply, and the retry then shows
      // the button.
      const app = await open(CARD_REVIEW, { phone: CAL, answers: { [STATUS]: refusal } });
      expect(screen.queryByTestId(CTA)).toBeNull();

      delete app.answers[STATUS];
      await press('not-loaded-retry');
      await press(CTA);
      // Parameters of a route are text, so the amount of $60.60 is the string 6060, in cents.
      expect(app.getParams()).toMatchObject({
        paymentId: 'down_payment_ba_card_2026-03-31',
        downpaymentDisplayAmount: '6060',
      });
    });

    it('confirms a plan without a first payment once, for this bill', async () => {
      const app = await open(CARD_REVIEW, fullOrva);
      // This press is not awaited, so the next one comes while the first is still being handled.
      // Neither that press, the hardware back button nor the last press may lead to a second
      // request, which is why exactly one is expected below.
      fireEvent.press(screen.getByTestId(CTA));
      await press(CTA);
      await pressHardwareBack();
      await press(CTA);
      expect(screen.getByText('Your Orva card is ready to use!')).toBeVisible();
      expect(app.sent(PAY_NOW)).toMatchObject([{ rentAmount: 12_000, productType: 'MULTI_BILL' }]);

      await tap('Done');
      expect(app.getPath()).toBe('/bills');
    });

    it('reports success when only the response was lost', async () => {
      const app = await open(CARD_REVIEW, fullOrva);
      // The sandbox takes the confirmation but its answer is dropped, so the app has to learn the
      // outcome in another way.
      await app.flip('failures', { path: 'pay-now', dropAnswer: true, times: 1 });
      await press(CTA);
      expect(screen.getByText('Your Orva card is ready to use!')).toBeVisible();
    });

    it.each([
      ['a challenge that cannot run', { stripe3dsRequired: true }, /technical difficulties/],
      ['a lost response', new Error(), /couldn’t confirm your payment of \$120/],
    ])('does not take %s for a success', async (_, answer, told) => {
      // Replaces the reply to the confirmation itself, so the sandbox does not carry it out. That
      // is the difference from dropAnswer above, where the plan was confirmed and success is the
      // truth.
      await open(CARD_REVIEW, { ...fullOrva, answers: { [`POST ${PAY_NOW}`]: answer } });
      await press(CTA);
      expect(screen.getByText(told)).toBeVisible();
    });

    it('does not confirm when only the account’s plan lacks a first payment', async () => {
      // Puts a copy of the first row in front, with its own id and the category of a first
      // payment; the real rows stay as they are.
      const withFirstPayment = (rows: PaymentStatusFull[]) => [
        { ...rows[0], id: 'first', category: 'DOWN_PAYMENT' },
        ...rows,
      ];
      const app = await open(CARD_REVIEW, {
        ...fullOrva,
        answers: {
          // Only the query that carries the bill's estimate gets the added row, so the two reads
          // disagree about a first payment. The one for this bill must win: the button leads to
          // make payment and no confirmation is sent.
          [STATUS]: async ({ query }, real) =>
            query.overrideEstimatedBillAmountCent ? withFirstPayment(await real()) : real(),
        },
      });
      await press(CTA);
      await wait();
      expect(app.getPath()).toBe('/payments/make-payment');
      expect(app.sent(PAY_NOW)).toEqual([]);
    });
  });
});
