/*
 * Builds sandbox people for choosing, switching and paying payment plans, for membership fees, and
 * for move-in loans with installments behind or ahead. Rent seeds go through renter or
 * portalRenter and then adjust autopay, fees or agreements. Loan seeds go through moveInLoan,
 * which lays out the due dates around today and hands back the installments, so that payInPart can
 * turn one of them into a partly paid row. Flags on the person are set before the account is
 * built.
 */
import { billOf, currentMonth, markPaid, rowsOf } from '../billing';
import { dayOf, firstOfMonth } from '../calendar';
import type { Person } from '../state';
import type { Payment } from '../types';
import {
  accountOf,
  activate,
  addCard,
  borrower,
  maple,
  numbersIn,
  oweFees,
  payRows,
  portalRenter,
  RENT,
  renter,
  reopen,
  type Subject,
} from './builders';

const number = numbersIn(415);

function payByHand(person: Person, now: Date, owedFees: number) {
  const account = renter(person, now);
  account.autopay = 'DISABLED';
  oweFees(person, account, owedFees, now);
}

/** A loan over six installments of which `overdue` have fallen due. Returns the installments. */
function moveInLoan(person: Person, now: Date, overdue: number) {
  const connection = borrower(person, '6M');
  // Reuses a card the person already has, so a second one is not added just to pay the first row.
  const card = person.cards[0] ?? addCard(person, '5556', 1);

  const account = accountOf(person, connection);
  account.startMonth = currentMonth(now);
  const bill = billOf(person, account, account.startMonth, now);
  bill.billStatus = 'COMPLETE';
  const rows = rowsOf(person, bill);
  rows.forEach((row, index) => {
    // The first row falls `overdue` months back and the others follow monthly. With 3 overdue in
    // May, row 0 is due on February 1, rows 1 to 3 on March, April and May 1, and row 4 on June 1.
    // With 0, row 0 is due on May 1 and the installments start in June.
    row.dueDate = firstOfMonth(dayOf(now), index - overdue);
    row.nextChargeDate = row.dueDate;
    row.availableActions = ['PAY_NOW'];
    // Only the first row is paid, at 15:00 UTC on its due date, so the date must have been moved
    // before this.
    if (index === 0) markPaid(row, card, `${row.dueDate}T15:00:00.000Z`);
  });
  // Leaves out the paid first row, so index 0 of the result is the first installment.
  return rows.slice(1);
}

function payInPart(row: Payment | undefined) {
  // Callers pick the row by index, which gives undefined when the loan has fewer rows.
  if (!row) return;
  reopen(row, 20_000);
  const completionDate = `${row.dueDate}T15:00:00.000Z`;
  // The charge takes its amount from the row after reopen has set it, so the history and the paid
  // total agree.
  row.transactions.push({
    dtCreated: completionDate,
    completionDate,
    transactionStatus: 'SUCCESS',
    transactionType: 'CHARGE',
    amountCents: row.totalAmountPaidCents,
  });
}

function withoutDownPayment(person: Person, now: Date) {
  // Set before renter, so that whatever renter builds can already take the flag into account.
  person.hasNoDownPayment = true;
  renter(person, now);
}

export const paymentPlans: Subject = {
  title: 'Payment plans and fees (flag profile “payment plans”)',
  people: [
    {
      phone: number(100),
      name: 'Pia Lund',
      shows: 'First payment open; a switch to one payment needs a new autopay authorization',
      build: (person, now) => {
        renter(person, now);
        // The existing authorizations go first, because a push alone would leave an older one
        // beside version 2. Exactly one remains, while agreements of other types are kept.
        person.agreements = person.agreements.filter(
          ({ type }) => type !== 'AUTOPAY_AUTHORIZATION',
        );
        person.agreements.push({ type: 'AUTOPAY_AUTHORIZATION', version: 2 });
      },
    },
    {
      phone: number(101),
      name: 'Ray Okafor',
      shows: 'Autopay off, one unpaid membership fee: is reminded after paying the rent',
      build: (person, now) => payByHand(person, now, 1),
    },
    {
      phone: number(102),
      name: 'Sue Tran',
      shows: 'Three unpaid membership fees, which come with the first payment',
      build: (person, now) => payByHand(person, now, 3),
    },
    {
      phone: number(103),
      name: 'Tom Weiss',
      shows: 'Rent portal with a virtual card, autopay off',
      build: (person, now) => {
        portalRenter(person, now).autopay = 'DISABLED';
      },
    },
    {
      phone: number(104),
      name: 'Una Patel',
      shows: 'No first payment: confirms the schedule (needs “payment plans”)',
      build: withoutDownPayment,
    },
    {
      phone: number(105),
      name: 'Val Moreno',
      shows: 'No credit line: one payment, with the waitlist for two',
      // The last argument makes this a renter who pays in one payment instead of two.
      build: (person, now) => activate(person, maple(person), RENT, now, true),
    },
    {
      phone: number(106),
      name: 'Wes Abbott',
      shows: 'Move-in loan with three overdue installments, the first partly paid',
      build: (person, now) => payInPart(moveInLoan(person, now, 3)[0]),
    },
    {
      phone: number(107),
      name: 'Xia Long',
      shows: 'Move-in loan with six installments ahead',
      build: (person, now) => moveInLoan(person, now, 0),
    },
    {
      phone: number(108),
      name: 'Yael Roth',
      shows: 'Second payment with interest, which a day before the 10th saves',
      build: (person, now) => {
        // The flag comes before renter, and the first row is then paid, which leaves the second
        // payment as the next one due.
        person.paysInterest = true;
        payRows(person, renter(person, now), 1, now);
      },
    },
    {
      phone: number(109),
      name: 'Zed Carver',
      shows: 'No first payment, and a card with a 3-D Secure challenge (needs “payment plans”)',
      build: (person, now) => {
        addCard(person, '3220', 1);
        withoutDownPayment(person, now);
      },
    },
    {
      phone: number(110),
      name: 'Amy Doyle',
      shows: 'Move-in loan with three overdue installments, the second partly paid',
      // Index 1 is the installment due last month: with three overdue, one older installment stays
      // fully open before it and a newer one after it.
      build: (person, now) => payInPart(moveInLoan(person, now, 3)[1]),
    },
  ],
  startLinks: [
    { label: 'Pay now', link: 'payments/handle-pay-now-deeplink' },
    { label: 'Pay the membership fee', link: 'payments/handle-make-payment-mmf-deeplink' },
    { label: 'Choose which membership fees to pay', link: 'payments/mmf-payment-select' },
    { label: 'Choose the payment plan', link: 'payments/payment-plan-selection' },
  ],
  buttons: [
    [
      'Refuse the next reschedule',
      'failures',
      { path: '/payment/reschedule', code: 'G20000', times: 1 },
    ],
    ['Fail the next status request', 'failures', { path: '/status', times: 1 }],
    [
      'Lose the response of the next installment charge',
      'failures',
      { path: '/payment/installment/charge', dropAnswer: true, times: 1 },
    ],
  ],
};
