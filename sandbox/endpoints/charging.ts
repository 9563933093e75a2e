/*
 * Takes the customer's payments: a single payment, a bill paid now, the outstanding balance,
 * membership fees and installments. `chargeWithFees` serves the first two and may hand a card
 * challenge back to the caller; the rest go through `chargeWithoutChallenge`, which turns a
 * challenge into an error. Both end in `chargeRow`. What is owed is read from the payment rows
 * again after each charge, so the handlers rely on the rows being updated in place.
 * `person.chargeFault` holds one planned failure, set by the switch at the end and used up by
 * `takeFault`.
 */
import {
  allPayments,
  billOn,
  defaultCard,
  findBill,
  isClosed,
  isLent,
  movedTo,
  openRows,
  owedFees,
  rowsOf,
  startFulfilment,
} from '../billing';
import { dayOf, isPlainDate } from '../calendar';
import {
  awaitsFirstPayment,
  charge,
  chosenCard,
  closeChallenge,
  dropBill,
  hasLeft,
  isFirstPayment,
  openChallenge,
  owed,
  pricedFor,
  pricedForCard,
  receive,
  challengeRefusal,
  type ChargeReply,
} from '../charges';
import { ApiError } from '../errors';
import { postRent } from '../postRent';
import type { Person } from '../state';
import { chargeOutcome } from '../testCards';
import type { Payment, ProductConnection } from '../types';
import { cents, type CustomerCall, type Handlers } from '../wire';
import { personNamed, type Switch } from './admin';
import { billerAccount } from './billers';

type Status = ProductConnection['status'];

/**
 * These are lifted by paying the whole outstanding balance. DEACTIVATED is not among them, because
 * it is lifted by paying the fees.
 */
const BEHIND_ON_PAYMENTS: Status[] = ['DELINQUENT', 'SUSPENDED', 'ROLLOVER'];

const isOpen = (payment: Payment): boolean => payment.status !== 'COMPLETE';
const sumOwed = (rows: Payment[]): number => rows.reduce((sum, row) => sum + owed(row), 0);

/** What was lent, fell due before today and is not paid. Whoever has left owes the rest at once. */
const outstanding = ({ person, now }: CustomerCall): Payment[] => {
  // The result is not used. The call is made for its effect on the person, before `openRows` reads
  // the rows.
  for (const account of Object.values(person.billerAccounts)) allPayments(person, account, now());
  return openRows(person).filter((row) => {
    const bill = findBill(person, row.billTransactionId);
    return bill && isLent(bill) && (row.dueDate < dayOf(now()) || hasLeft(person, row));
  });
};

/**
 * The clock is read once here, so one charge works with a single time. The challenge id comes from
 * the body, which lets a repeated request finish a charge that was challenged before.
 */
const chargeRow = (call: CustomerCall, row: Payment | undefined, amount: number): ChargeReply =>
  charge({ ...call, now: call.now() }, row, {
    amount,
    paymentMethodId: call.body.paymentMethodId,
    stripe3dsAuthId: call.body.stripe3dsAuthId,
  });

/**
 * Meant for runs over several rows, where a challenge halfway could not be answered in the reply.
 */
function chargeWithoutChallenge(call: CustomerCall, row: Payment, amount = owed(row)): void {
  if (chargeRow(call, row, amount).stripe3dsRequired) throw challengeRefusal();
}

/** Spreads one amount over the rows, in their order. */
function chargeThrough(call: CustomerCall, rows: Payment[], amount: number): void {
  // Checked before the first charge, so too large an amount takes nothing at all.
  if (amount > sumOwed(rows)) throw new ApiError('G20000', 'That is more than is owed.');
  let left = amount;
  for (const row of rows) {
    // With 3000 and 5000 owed and 4000 to spread, the first row gets 3000 and the second 1000.
    // Rows after that get 0 and are skipped. If a charge fails midway, the rows before it stay
    // paid.
    const part = Math.min(left, owed(row));
    if (part > 0) chargeWithoutChallenge(call, row, part);
    left -= part;
  }
}

/** The planned fault, if it is one of these codes. It happens once. */
function takeFault(person: Person, ...codes: string[]) {
  const fault = person.chargeFault;
  if (!fault || !codes.includes(fault.code)) return undefined;
  // Cleared before the caller acts on it, so that the next try goes through. A fault with another
  // code stays in place for the handler that asks for it.
  person.chargeFault = undefined;
  return fault;
}

/** A single unpaid fee is only encouraged. */
function enforcedFees({ state, person }: CustomerCall, row: Payment): Payment[] {
  // Fees are enforced just with a first payment and while the flag is on. Two unpaid fees are both
  // returned, while one gives an empty list.
  if (!isFirstPayment(row) || !state.flags.flags['enable-mmf-enforcement-v-2']) return [];
  const fees = owedFees(person, row.billerAccountPublicId);
  return fees.length > 1 ? fees : [];
}

/** The second payment follows the first, which is no longer taken once its month's window has closed. */
function requireOpen({ person, now }: CustomerCall, row: Payment): void {
  if (awaitsFirstPayment(person, row)) {
    throw new ApiError('G20000', 'The first payment has to be made before this one.');
  }
  const bill = findBill(person, row.billTransactionId);
  const isLoan = person.billerAccounts[row.billerAccountPublicId]?.categoryType === 'MOVE_IN';
  // A move-in payment is exempt from the monthly window, and so is a payment whose bill is not
  // found.
  if (isFirstPayment(row) && !isLoan && bill && isClosed(bill, now())) {
    throw new ApiError('G20000', 'The deadline for this month has passed.');
  }
}

/** Charges a payment, and with a first payment the enforced fees. `total` includes those fees. */
function chargeWithFees(call: CustomerCall, row: Payment | undefined, total?: number): ChargeReply {
  const { person, body, now } = call;
  if (!row) throw new ApiError('G20000', 'There is no such payment.');
  // This comes before the fees, so a payment that is not open collects nothing.
  requireOpen(call, row);
  const fees = enforcedFees(call, row);
  const payFee = (fee: Payment) =>
    receive(person, fee, chosenCard(person, body.paymentMethodId), owed(fee), now());
  // `fees[0]` is tested first so that the fault is not used up when no fees are enforced. The
  // first fee stays collected although the request fails.
  if (fees[0] && takeFault(person, 'P50030')) {
    payFee(fees[0]);
    throw new ApiError('P50030', 'Only the first membership fee was collected.');
  }
  // The row takes the chosen card's price, or today's, only once that has been paid.
  const due = pricedForCard(person, row, body.paymentMethodId);
  // With a total of 53000 and two fees of 1000, the row's part is 51000. Without a total, the row
  // is charged what it owes at the chosen card's price.
  const amount = total === undefined ? owed(due) : total - sumOwed(fees);
  const { dueDate, nextChargeDate } = due;
  // A copy priced as if it were paid today, with its own due and charge dates put back so that
  // paying early does not move them.
  const early = { ...movedTo(person, due, dayOf(now())), dueDate, nextChargeDate };
  // The amount tells which price the customer was shown: if it equals today's price, that one
  // applies, otherwise the price at the due date.
  const priced = amount === owed(early) ? early : due;
  const reply = chargeRow(call, priced, amount);
  // Neither the row's new price nor the fees are settled yet, so the request can be repeated with
  // the challenge id.
  if (reply.stripe3dsRequired) return reply;
  // What is left of it is priced for the default card again.
  Object.assign(row, pricedFor(person, priced, defaultCard(person)));
  // The fees follow the payment itself, so a card that is refused above pays none of them.
  fees.forEach(payFee);
  return reply;
}

function reactivate(person: Person, statuses: Status[]): void {
  for (const connection of person.connections) {
    if (statuses.includes(connection.status)) connection.status = 'ACTIVE';
  }
}

export const chargingHandlers = {
  previewPaymentBreakdown: ({ person, query }) => {
    const { cardType, cardMask, brand } = chosenCard(person, undefined);
    // A missing or unreadable total becomes 0, and the reply then lists no methods. With 3000 in
    // funds and a total of 10000, funds pay 3000 and the card 7000; if the funds cover everything,
    // the card is left out.
    const total = Number(query('totalAmountToPay')) || 0;
    const fromFunds = Math.min(person.funds.available, total);
    const methods = [
      { method: 'ORVA_FUNDS', amount: fromFunds },
      { method: 'CARD', amount: total - fromFunds, card: { cardType, cardMask, brand } },
    ] as const;
    return { paymentMethods: methods.filter(({ amount }) => amount > 0) };
  },

  chargePaymentV3: (call) => {
    const { person, query, body } = call;
    const publicId = query('paymentPublicId');
    // A public id names the row outright. Without one, the open first payment of the given bill is
    // taken; if none is found, `chargeWithFees` refuses.
    const payment = person.payments.find((row) =>
      publicId
        ? row.userPaymentPublicId === publicId
        : row.billTransactionId === query('billTransactionId') &&
          isFirstPayment(row) &&
          isOpen(row),
    );
    return chargeWithFees(call, payment, cents(body, 'amount'));
  },
  payNowV3: (call) => {
    const { person, body, query, now } = call;
    const account = billerAccount(call);
    const named = findBill(person, query('billTransactionId') ?? '');
    const bill = named ?? billOn(person, account, body.billDueDate, now());
    const amount = cents(body, 'rentAmount');
    // For a move-in the amount is the first payment's own.
    if (account.categoryType !== 'MOVE_IN' && amount !== bill.actualBalance) {
      // The changed rent must be posted before the rows are read, because `chargeWithFees` gets no
      // total here and charges what the row owes.
      postRent(person, account, bill, amount);
    }
    if (person.hasNoDownPayment && bill.billStatus === 'SCHEDULED') {
      // Nothing is charged, but the bank may still want to see the card holder.
      if (chargeOutcome(chosenCard(person, undefined).cardMask) === 'challenge') {
        // The first request opens the challenge and stops here. The second brings the id, closes
        // the challenge and goes on to start the fulfilment.
        if (body.stripe3dsAuthId === undefined)
          return openChallenge(call.state, person, call.origin);
        closeChallenge(call.state, person, body.stripe3dsAuthId);
      }
      startFulfilment(bill, now());
      return { stripe3dsRequired: false };
    }
    const rows = rowsOf(person, bill);
    const reply = chargeWithFees(
      call,
      rows.find((row) => isFirstPayment(row) && isOpen(row)),
    );
    const repayment = rows.find((row) => row.category === 'REPAYMENT');
    // The repayment moves to the wished date only after the first payment has gone through, not
    // while a challenge is open.
    if (!reply.stripe3dsRequired && repayment && isPlainDate(body.repaymentDate)) {
      Object.assign(repayment, movedTo(person, repayment, body.repaymentDate));
    }
    return reply;
  },
  cancelPayment: ({ person, query, now }) => {
    const bill = findBill(person, query('billTransactionId') ?? '');
    const first = bill && rowsOf(person, bill).find(isFirstPayment);
    const account = person.billerAccounts[first?.billerAccountPublicId ?? ''];
    // A matching intent id is not enough: the first payment must also have some amount paid, or
    // there is nothing to give back.
    if (
      !bill ||
      !account ||
      first?.intentId !== query('intentId') ||
      !first?.totalAmountPaidCents
    ) {
      throw new ApiError('G20000', 'There is no payment to refund.');
    }
    // The page may have been open since before the rent was sent.
    if (bill.billStatus === 'COMPLETE' || bill.billStatus === 'NOT_COVERED') {
      throw new ApiError('G20000', 'This payment can no longer be refunded.');
    }
    dropBill(person, account, bill, now());
  },

  getOutstandingBalance: (call) => {
    const rows = outstanding(call);
    const ids = [...new Set(rows.map((row) => row.billerAccountPublicId))];
    return {
      totalAmount: sumOwed(rows),
      outstandingBreakdownList: ids.map((id) => ({
        billerAccountPublicId: id,
        amountBreakdownList: rows
          .filter((row) => row.billerAccountPublicId === id)
          .map((row) => ({ amountCents: owed(row) })),
      })),
    };
  },
  chargeOutstandingBalanceV3: (call) => {
    // A part pays the oldest debt first.
    const rows = outstanding(call).sort((a, b) => a.dueDate.localeCompare(b.dueDate));
    chargeThrough(call, rows, cents(call.body, 'amount'));
    // The same row objects are summed again after the charge. After a part payment something is
    // still owed and the connections keep their status.
    if (sumOwed(rows) === 0) reactivate(call.person, BEHIND_ON_PAYMENTS);
  },
  chargeOutstandingMmfs: (call) => {
    const { person, body, query } = call;
    const ids = Array.isArray(body.paymentIds) ? body.paymentIds : [];
    const fees = Object.keys(person.billerAccounts).flatMap((id) => owedFees(person, id));
    // Without ids, the fees of all accounts are charged. An id that is not among the owed fees is
    // passed over.
    const chosen =
      ids.length > 0 ? fees.filter((row) => ids.includes(row.userPaymentPublicId)) : fees;
    let paid = 0;
    try {
      // Without a fault, `slice` gets undefined as its end and keeps all the fees. With `after` 1
      // and three fees, one is charged, and the lower count leads to P50028 below.
      for (const fee of chosen.slice(0, takeFault(person, 'P50028')?.after)) {
        chargeWithoutChallenge(call, fee);
        paid += 1;
      }
    } catch (error) {
      // A refused card ends the loop but keeps the count, since the fees before it are paid.
      if (!(error instanceof ApiError)) throw error;
    }
    const isPaid = paid === chosen.length;
    // Y60007 is looked for only when all the chosen fees are paid, so it reports a failure after
    // the money was taken. An empty choice also counts as paid, 0 of 0.
    const errorCode = isPaid ? takeFault(person, 'Y60007')?.code : 'P50028';
    if (!errorCode && query('attemptReactivation') === 'true') reactivate(person, ['DEACTIVATED']);
    return { isSuccess: !errorCode, errorCode, numSuccessfulMmfCharges: paid };
  },
  chargeInstallment: (call) => {
    const { person, body } = call;
    const wanted = Number(body.numberOfInstallments);
    // Written as a negation so that NaN, from a missing or unreadable number, is refused as well.
    if (!(wanted >= 1)) throw new ApiError('G20000', 'At least one installment must be paid.');
    const rows = openRows(person)
      .filter((row) => !body.billTransactionId || row.billTransactionId === body.billTransactionId)
      .slice(0, wanted);
    const fault = takeFault(person, 'P50018');
    for (const [paid, row] of rows.entries()) {
      const amount =
        body.customAmountChargeCents === undefined
          ? owed(row)
          : cents(body, 'customAmountChargeCents');
      try {
        // `paid` counts from 0, so an `after` of 2 lets two installments through and fails the
        // third.
        if (paid === fault?.after)
          throw new ApiError(fault.code, 'The card has insufficient funds.');
        // The amount is spread over the open rows of the same bill, read anew on each turn. A
        // custom amount above one installment thus flows into the next.
        chargeThrough(
          call,
          openRows(person).filter((next) => next.billTransactionId === row.billTransactionId),
          amount,
        );
      } catch (error) {
        if (!(error instanceof ApiError)) throw error;
        const { brand: cardBrand, cardMask } = chosenCard(person, undefined);
        // The failure is a reply and not an error, because the installments before it remain
        // charged.
        return {
          successfulNumberOfCharge: paid,
          totalNumberOfCharge: rows.length,
          failedCharge: {
            totalAmountCents: amount,
            stripeErrorCode: error.code,
            card: { cardBrand, cardMask },
          },
        };
      }
    }
    return { successfulNumberOfCharge: rows.length, totalNumberOfCharge: rows.length };
  },
} satisfies Partial<Handlers>;

export const chargingSwitches: Record<string, Switch> = {
  /** P50028: fees fail after `after`. P50018: installments do. P50030 and Y60007 need no count. */
  'charge-fault': async (call) => {
    // A body without a text code clears the planned fault. A missing `after` becomes 0, which
    // makes the very first charge fail.
    const { code, after } = call.body;
    (await personNamed(call)).chargeFault =
      typeof code === 'string' ? { code, after: Number(after) || 0 } : undefined;
  },
};
