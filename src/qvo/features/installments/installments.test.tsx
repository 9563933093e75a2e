/*
 * Tests installment payments from quote arithmetic up to whole journeys through the rendered app.
 * The first tests call the pure helpers with small fixtures. The others render the app against a
 * sandbox person, whose payment rows serve both as the starting state and as the record of what
 * was taken. Tests change the server's behavior through app.answers and the failures flip, and
 * move time forward with wait or the system clock.
 */
import { fireEvent, screen } from '@testing-library/react-native';

import type { PaymentStatusFull } from '@qvo/providers/api/codegen/models';
import {
  enter,
  leaveForFourMinutes,
  navigate,
  press,
  pressHardwareBack,
  renderApp,
  tap,
  wait,
} from '@qvo/testing/renderApp';
import { slowly } from '@qvo/testing/server';

import { markPaid } from '../../../../sandbox/billing';
import { receive } from '../../../../sandbox/charges';
import { getInstallmentQuote, getPastDueNumbers } from './charge/installmentQuote';
import { combineRepayments, readDollarsParam } from './custom/customAmount';

const CHARGE = '/payment/installment/charge';
const CTA = 'make-installment-payment-cta';
const SCREEN = '/payments/make-installment-payment';

/**
 * The total stays at 10,000 cents, split into 9500 base and 500 fee, whatever cardChargeAmount
 * says. That lets a test describe a row that is partly paid.
 */
const installment = (id: string, cardChargeAmount = 10_000): PaymentStatusFull => ({
  id,
  category: 'REPAYMENT',
  totalAmountCents: 10_000,
  cardChargeAmount,
  lineItems: [
    { lineItemType: 'BASE', amountCents: 9500 },
    { lineItemType: 'ORIGINATION_FEE', amountCents: 500 },
  ],
});
/**
 * Takes position 1 in the loan, which is why the first installment is named "2".
 */
const down: PaymentStatusFull = { category: 'DOWN_PAYMENT', status: 'COMPLETE' };
/**
 * 6000 of 10,000 paid leaves the 4000 that installment "a" charges below.
 */
const partlyPaid = { status: 'PARTIAL_PAID', totalAmountPaidCents: 6000 } as const;
const open = [{ ...installment('a', 4000), ...partlyPaid }, installment('b'), installment('c')];
/**
 * The overdue rows are the first ones of open, so 2 means "a" and "b". The totals agree with the
 * rows: 40,000 less 16,000 is 24,000, the same as 4000 + 10,000 + 10,000.
 */
const loanWith = (overdue: number) => ({
  nonMembershipPayments: [down, ...open],
  pastDuePayments: open.slice(0, overdue),
  totalAmount: 40_000,
  amountPaid: 16_000,
});

// With nothing overdue the next payment is the first open row, 4000. With two overdue it covers
// both, 4000 + 10,000 = 14,000. The full balance is 24,000 however many are overdue.
it.each([
  ['nextPayment', 0, 4000, 1],
  ['nextPayment', 2, 14_000, 2],
  ['fullBalance', 0, 24_000, 3],
  ['fullBalance', 1, 24_000, 3],
] as const)('%s with %i overdue shows %i cents and pays %i', (choice, overdue, cents, count) => {
  // Base and fee have to add up to the charge, so that no cent is lost when a partly paid row is
  // split.
  const quote = getInstallmentQuote(loanWith(overdue), choice);
  expect(quote).toMatchObject({ chargeCents: cents, numberOfInstallments: count });
  expect(quote.baseCents + quote.feeCents).toBe(cents);
});

it('names the overdue payments by their position', () => {
  const labels = [1, 2, 3].map((overdue) => getPastDueNumbers(loanWith(overdue)));
  expect(labels).toEqual(['2', '2 and 3', '2, 3 and 4']);
});

// The down payment is passed in as well, to show that it is left out. The id comes from the last
// installment, and 9500 + 9500 gives the merged base of 19,000.
it('merges the lines of the installments that a custom amount pays', () => {
  expect(combineRepayments([down, installment('b'), installment('c')])).toMatchObject({
    id: 'c',
    totalAmountCents: 20_000,
    lineItems: [{ amountCents: 19_000 }, { amountCents: 1000 }],
  });
  expect(['64.35', '-5', 'abc'].map(readDollarsParam)).toEqual([6435, undefined, undefined]);
});

// Both cases fail in the same way; only the autopay setting differs, and with it the advice in the
// message.
it.each([
  ['ENABLED', /wait for us to process the payment as scheduled on April 2nd/],
  ['DISABLED', /try the payment again, or change your card\.$/],
] as const)('with autopay %s, a failed payment is told with what comes next', async (on, told) => {
  const app = await renderApp({
    phone: '9195550120',
    prepare: (person) => {
      person.repaymentAutopay = on;
      person.cards[0]!.cardMask = '2001';
    },
  });
  await navigate(SCREEN);
  await app.flip('failures', { path: CHARGE, code: 'G20000', times: 1 });
  await press(CTA);
  expect(screen.getByText(told)).toBeVisible();
  await press('done-button');
  // The text must be gone before the second press. Otherwise the last check could pass on the
  // message left from the first attempt.
  expect(screen.queryByText(told)).toBeNull();

  await press(CTA);
  expect(screen.getByText(told)).toBeVisible();
});

// The installment is $530.40, so paying $100 leaves $430.40.
it.each([
  ['ENABLED', /remaining \$430\.40 will be automatically charged on Apr 1st/],
  ['DISABLED', /Be sure to pay the remaining \$430\.40 by Apr 1st/],
] as const)('with autopay %s, a custom amount says who pays the rest', async (on, told) => {
  await renderApp({ phone: '4155550107', prepare: (person) => (person.repaymentAutopay = on) });
  await navigate(SCREEN);
  await tap('Pay a custom amount');
  await press(CTA);
  await enter('move-in-payment-custom-amount', '100');
  await press('custom-amount-submit');
  expect(screen.getByText(told)).toBeVisible();
});

// 200_00 is $200.00 in cents, so $330.40 of the $530.40 installment stays open. Both the notice
// and the button must name that rest, not the full installment.
it('names and takes only the rest of an installment that is missed after a part of it', async () => {
  const app = await renderApp({
    phone: '4155550107',
    prepare: (person, now) => receive(person, person.payments[1]!, person.cards[0]!, 200_00, now),
  });
  // The installment is due on April 1st, so this moves the clock to the day after. The restart
  // makes the app start again under the new date.
  jest.setSystemTime(new Date('2026-04-02T15:00:00Z'));
  await app.restart();
  expect(screen.getByText(/You missed your 2nd .* of \$330\.40/)).toBeVisible();
  fireEvent.press(screen.getAllByText('Make payment')[0]!);
  await wait();
  await tap('Pay $330.40');
  expect(app.person.payments[1]).toMatchObject({ status: 'COMPLETE' });
});

// Four installments are settled and the fifth gets $300.00, which leaves $230.40 on it. Together
// with the sixth, $530.40, that makes the $760.80 on the button.
it('lets both of the last installments be paid at once after a part of one, and then offers the rent', async () => {
  const app = await renderApp({
    phone: '4155550107',
    flags: { 'move-in-step-up-to-split-rent': true },
    prepare: (person, now) => {
      const installments = person.payments.filter(({ category }) => category === 'REPAYMENT');
      installments.slice(0, 4).forEach((row) => markPaid(row, undefined, now.toISOString()));
      receive(person, installments[4]!, person.cards[0]!, 300_00, now);
    },
  });
  await tap('Make payment');
  await tap('Edit payment amount');
  await tap('Pay $760.80');
  await press('change-installments-cta');
  await tap('Pay $760.80');
  expect(app.person.payments.filter(({ status }) => status !== 'COMPLETE')).toEqual([]);
  await tap('Done');
  expect(screen.getByText('Split my rent')).toBeVisible();
});

describe('with three overdue installments', () => {
  // Opens the loan screen and returns the app with a charged function. It compares the paid total
  // of the rows now with the total at opening, so payments seeded beforehand do not count. The
  // rows are read again at each call, so the result follows the sandbox person.
  async function openLoan(options: Parameters<typeof renderApp>[0] = {}) {
    const app = await renderApp({ phone: '4155550106', ...options });
    await navigate(SCREEN);
    const paid = () => app.person.payments.reduce((sum, row) => sum + row.totalAmountPaidCents, 0);
    const paidBefore = paid();
    return { ...app, charged: () => paid() - paidBefore };
  }

  // The first press is fired without waiting, so the second one lands while the charge may still
  // be under way. One request and one amount show that the double press did not pay twice.
  it.each([
    ['Overdue payments: 2, 3 and 4', 'Pay $1,391.20', 139_120],
    ['Total left to pay', 'Pay $2,982.40', 298_240],
  ])('"%s" takes what the button shows, once', async (choice, label, cents) => {
    const app = await openLoan();
    await tap(choice);
    fireEvent.press(screen.getByText(label));
    await press(CTA);
    expect([app.sent(CHARGE).length, app.charged()]).toEqual([1, cents]);
    await press('installment-payment-success-modal-dismiss-button');
    expect(app.getPath()).toBe('/');
  });

  // The fault strikes after one charge, so the $330.40 left on the first overdue row is taken and
  // the other two are not. $1,391.20 less $330.40 is the $1,060.80 still due.
  it('names what was taken when the card fails after a partly paid installment', async () => {
    const app = await openLoan();
    app.person.chargeFault = { code: 'P50018', after: 1 };
    await press(CTA);
    expect(app.charged()).toBe(33_040);
    expect(screen.getByText(/We charged \$330\.40/)).toBeOnTheScreen();
    expect(screen.getByText(/\$1,060\.80 is still due/)).toBeOnTheScreen();
  });

  // The address gives 53040 as the installment amount, yet the first option must say $330.40. This
  // shows that prices come from the open rows, not from the count times that parameter.
  it('prices each number of installments at what the rows still owe', async () => {
    await openLoan();
    await navigate('/payments/change-installments?installmentAmount=53040');
    const option = (count: number) => screen.getByTestId(`change-installments-option-${count}`);
    expect(option(1)).toHaveTextContent(/Pay \$330\.40/);
    expect(option(6)).toHaveTextContent('Pay $2,982.40Remaining balance');
  });

  // Two installments still leave one of the three overdue, so there is no hint. Five cover all
  // three and two more, and the hint names the due day of the sixth.
  it('speaks of paying ahead only once nothing overdue is left, and names the next day', async () => {
    await openLoan();
    await navigate('/payments/change-installments?installmentAmount=53040');
    await press('change-installments-option-2');
    expect(screen.queryByTestId('change-installments-hint')).toBeNull();
    await press('change-installments-option-5');
    expect(screen.getByTestId('change-installments-hint')).toHaveTextContent(/until Jun 1st/);
  });

  // The answer takes three seconds. Until it arrives, the hardware button must not leave the
  // screen and the header must show no back button. Once the failure is dismissed, going back
  // works again.
  it('offers no way back until the charge has ended', async () => {
    const app = await openLoan({ answers: { [`POST ${CHARGE}`]: slowly(3000) } });
    await app.flip('failures', { path: CHARGE, code: 'P50018', times: 1 });
    await press(CTA);
    await pressHardwareBack();
    expect([app.getPath(), screen.queryByTestId('header-back-button')]).toEqual([SCREEN, null]);

    await wait(3000);
    await press('done-button');
    await press('header-back-button');
    expect(app.getPath()).toBe('/');
  });

  // The two waits add up to 91 seconds, just past the 90-second answer, so the charge ends after
  // the screen was left. The notice must appear on whichever screen is open by then.
  it.each([SCREEN, '/'])(
    'tells of a charge that ends after its screen was left and %s opened',
    async (path) => {
      const app = await openLoan({ answers: { [`POST ${CHARGE}`]: slowly(90_000) } });
      await press(CTA);
      await wait(61_000);
      await pressHardwareBack();
      await navigate(path);
      await wait(30_000);
      expect(screen.getByText(/You made a payment of \$1,391\.20/)).toBeOnTheScreen();
      expect(app.charged()).toBe(139_120);
    },
  );

  // Fails only the status reads that carry overrideBpMonth and lets the others through. After the
  // answer is removed, the first press must load the payments and send no charge, because no
  // amount had been shown to agree to.
  it('only reads again while the payments are missing', async () => {
    const app = await openLoan({
      answers: {
        'GET /payment/*/status': ({ query }, real) =>
          query.overrideBpMonth ? new Error() : real(),
      },
    });
    delete app.answers['GET /payment/*/status'];
    await press(CTA);
    expect(app.sent(CHARGE)).toEqual([]);
    expect(screen.getByText('Pay $1,391.20')).toBeOnTheScreen();
  });

  // The charge reaches the sandbox but its answer is dropped, and the failing status reads keep
  // the app from finding out. Pressing again after the reads recover must lead home, with the
  // total still at one payment.
  it('leads home instead of offering the charge again when its outcome is unknown', async () => {
    const app = await openLoan();
    await app.flip('failures', { path: CHARGE, dropAnswer: true, times: 1 });
    app.answers['GET /payment/*/status'] = new Error();
    await press(CTA);
    expect(screen.getByText(/couldn’t confirm your payment of \$1,391\.20/)).toBeOnTheScreen();
    delete app.answers['GET /payment/*/status'];
    await pressHardwareBack();
    await press(CTA);
    await press('done-button');
    expect([app.getPath(), app.charged()]).toEqual(['/', 139_120]);
  });

  // The rows on the reopened screen may still show the three installments as unpaid, although the
  // money was taken. The next press must refresh them without charging: the total stays at
  // $1,391.20 and nothing is marked overdue.
  it('does not charge the same choice again from rows that could not be refreshed', async () => {
    const app = await openLoan();
    await app.flip('failures', { path: CHARGE, dropAnswer: true, times: 1 });
    app.answers['GET /payment/*/status'] = new Error();
    await press(CTA);
    await press('done-button');
    await navigate({ pathname: SCREEN, params: { paymentAmount: '139120' } });

    delete app.answers['GET /payment/*/status'];
    await press(CTA);
    expect(app.charged()).toBe(139_120);
    expect(screen.queryByText('Overdue')).toBeNull();
  });

  // The screen was opened for $1,391.20, but the rows due by March 2nd are then settled behind its
  // back. ISO dates sort as text, so the plain comparison works. Collected holds what that
  // settling added, so the last check measures just the $530.40 that the button takes.
  it('takes what it shows when the overdue ones were collected in the meantime', async () => {
    const app = await openLoan();
    await navigate({ pathname: SCREEN, params: { paymentAmount: '139120' } });
    for (const row of app.person.payments) {
      if (row.dueDate > '2026-03-02') continue;
      Object.assign(row, { status: 'COMPLETE', totalAmountPaidCents: row.totalAmountCents });
    }
    await leaveForFourMinutes();
    const collected = app.charged();
    await tap('Pay $530.40');
    expect(app.charged() - collected).toBe(53_040);
  });

  // The three presses on the review button differ: the first fails to load, the second shows the
  // $1.26 fee without charging, and the third pays. The rows then record exactly the 6435 cents
  // that were typed.
  it('checks a custom amount, and charges it only once its fee is shown', async () => {
    const app = await openLoan();
    await tap('Pay a custom amount');
    await press(CTA);
    await enter('move-in-payment-custom-amount', '24.99');
    expect(screen.getByText('Minimum amount allowed is $25.')).toBeOnTheScreen();
    await enter('move-in-payment-custom-amount', '64.35');

    app.answers['GET /payment/*/status'] = new Error();
    await press('custom-amount-submit');
    await wait();
    await press('review-and-pay-cta');
    expect(screen.getByText('Oops, we hit a snag.')).toBeOnTheScreen();

    delete app.answers['GET /payment/*/status'];
    await press('review-and-pay-cta');
    expect([screen.queryAllByText('$1.26').length, app.charged()]).toEqual([1, 0]);
    await press('review-and-pay-cta');
    expect(app.charged()).toBe(6435);
  });
});
