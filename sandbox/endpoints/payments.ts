import {
  activity,
  allPayments,
  billOf,
  currentMonth,
  findBill,
  offerOf,
  owedFees,
  planMonth,
  replan,
  rowsOf,
} from '../billing';
import { addDays, dayInMonth, dayOf, firstOfMonth, isPlainDate } from '../calendar';
import { charge, chosenCard, closeChallenge } from '../charges';
import { ApiError } from '../errors';
import { householdPayments } from '../householdBills';
import { connectionOfBiller, type BillerAccount, type Person } from '../state';
import type { Payment } from '../types';
import { cents, text, type CustomerCall, type Handlers } from '../wire';
import { billerAccount } from './billers';

const FIRST_PAYMENTS = ['DOWN_PAYMENT', 'ADDITIONAL_DOWN_PAYMENT'];

const isOpen = (payment: Payment): boolean => payment.status !== 'COMPLETE';

/** The schedule that the account's offer would give, also before it is accepted. */
function previewSchedule(call: CustomerCall, account: BillerAccount): Payment[] {
  const offer = offerOf(call.person, account);
  if (!offer) return [];
  const override = Number(call.query('overrideEstimatedBillAmountCent'));
  const bill = billOf(call.person, account, currentMonth(call.now()), call.now());
  const rows = planMonth(
    call.person,
    account,
    offer,
    bill,
    override || offer.estimatedBillAmountCent,
  );
  const repaymentDate = call.query('estimatedRepaymentDate');
  return rows.map((row) =>
    row.category === 'REPAYMENT' && isPlainDate(repaymentDate)
      ? { ...row, dueDate: repaymentDate }
      : row,
  );
}

function paymentStatus(call: CustomerCall): Payment[] {
  const { person, query, now } = call;
  const account = billerAccount(call);
  if (query('product') === 'MULTI_BILL') return householdPayments(call);
  const isPreview =
    query('generalizedSchedule') === 'true' ||
    connectionOfBiller(person, account.id)?.status === 'PENDING';
  if (isPreview) return previewSchedule(call, account);
  if (query('isActivity') === 'true') return activity(person, account, now());
  const asked = query('overrideBpMonth');
  const month = isPlainDate(asked) ? firstOfMonth(asked) : currentMonth(now());
  const bill = billOf(person, account, month, now());
  return person.payments.filter((row) => row.billTransactionId === bill.billTransactionId);
}

const openRows = (person: Person): Payment[] =>
  person.payments.filter((row) => isOpen(row) && row.category !== 'MMF');

/** What fell due before today and is not paid. */
const pastDue = ({ person, now }: CustomerCall): Payment[] => {
  for (const account of Object.values(person.billerAccounts)) allPayments(person, account, now());
  return openRows(person).filter((row) => row.dueDate < dayOf(now()));
};

const owed = (row: Payment): number => row.totalAmountCents - row.totalAmountPaidCents;

const chargeRequest = ({ body }: CustomerCall, amount: number) => ({
  amount,
  paymentMethodId: body.paymentMethodId,
  stripe3dsAuthId: body.stripe3dsAuthId,
});

const desk = ({ state, person, origin, now }: CustomerCall) => ({
  state,
  person,
  origin,
  now: now(),
});

/** Charges rows in their order with one amount; stops at the first that cannot be paid. */
const chargeThrough = (call: CustomerCall, rows: Payment[], amount: number): void => {
  let left = amount;
  for (const row of rows) {
    const part = Math.min(left, owed(row));
    if (part <= 0) return;
    charge(desk(call), row, chargeRequest(call, part));
    left -= part;
  }
};

export const paymentHandlers = {
  paymentStatus: paymentStatus,
  paymentStatusComparisonV2: (call) => {
    const row = paymentStatus(call).find(
      (entry) =>
        entry.userPaymentPublicId === call.query('userPaymentPublicId') ||
        (call.query('paymentCategoryType') === 'DOWN_PAYMENT' && entry.category === 'DOWN_PAYMENT'),
    );
    const total = row?.totalAmountCents ?? 0;
    return {
      paymentStatus: { totalAmountCents: total },
      changes: { totalAmountCents: { projected: total }, changedLineItems: [] },
    };
  },
  getAvailableActions: () => ({ availableActions: [] }),
  getPartialPaymentEligibility: () => ({ isEligible: true }),
  previewPaymentBreakdown: ({ person, query }) => {
    const card = chosenCard(person, undefined);
    return {
      paymentMethods: [
        {
          method: 'CARD',
          amount: Number(query('totalAmountToPay')) || 0,
          card: { cardType: card.cardType, cardMask: card.cardMask, brand: card.brand },
        },
      ],
    };
  },

  chargePaymentV3: (call) => {
    const { person, query, body } = call;
    const publicId = query('paymentPublicId');
    const payment = person.payments.find((row) =>
      publicId
        ? row.userPaymentPublicId === publicId
        : row.billTransactionId === query('billTransactionId') &&
          FIRST_PAYMENTS.includes(row.category) &&
          isOpen(row),
    );
    return charge(desk(call), payment, chargeRequest(call, cents(body, 'amount')));
  },
  payNowV3: (call) => {
    const { person, body, now } = call;
    const account = billerAccount(call);
    const month = isPlainDate(body.billDueDate)
      ? firstOfMonth(body.billDueDate)
      : currentMonth(now());
    const bill = billOf(person, account, month, now());
    const amount = cents(body, 'rentAmount');
    // For a move-in the amount is the first payment's own.
    if (account.categoryType !== 'MOVE_IN' && amount !== bill.actualBalance) {
      replan(person, account, now(), amount);
    }
    const payment = rowsOf(person, bill).find(isOpen);
    const reply = charge(desk(call), payment, chargeRequest(call, payment ? owed(payment) : 0));
    const repayment = rowsOf(person, bill).find((row) => row.category === 'REPAYMENT');
    if (!reply.stripe3dsRequired && repayment && isPlainDate(body.repaymentDate)) {
      repayment.dueDate = body.repaymentDate.slice(0, 10);
      repayment.nextChargeDate = repayment.dueDate;
    }
    return reply;
  },
  completeAuth: ({ state, person, body }) => {
    closeChallenge(state, person, body.stripe3dsAuthId);
  },
  cancelPayment: ({ person, query, now }) => {
    const bill = findBill(person, query('billTransactionId') ?? '');
    const first = bill && rowsOf(person, bill).find((row) => FIRST_PAYMENTS.includes(row.category));
    if (!first || first.intentId !== query('intentId') || first.totalAmountPaidCents === 0) {
      throw new ApiError('G20000', 'There is no payment to refund.');
    }
    const charged = first.transactions.at(-1);
    if (charged) {
      first.transactions.push({
        ...charged,
        dtCreated: now().toISOString(),
        transactionType: 'REFUND',
      });
    }
    Object.assign(first, {
      status: 'SCHEDULED',
      totalAmountPaidCents: 0,
      completionDate: undefined,
      nextChargeDate: first.dueDate,
      availableActions: ['PAY_NOW', 'RESCHEDULE'],
    });
    first.displayItems.iconStatus = 'CALENDAR';
    bill.billStatus = 'SCHEDULED';
  },

  getOutstandingBalance: (call) => {
    const rows = pastDue(call);
    const ids = [...new Set(rows.map((row) => row.billerAccountPublicId))];
    return {
      totalAmount: rows.reduce((sum, row) => sum + owed(row), 0),
      outstandingBreakdownList: ids.map((id) => ({
        billerAccountPublicId: id,
        amountBreakdownList: rows
          .filter((row) => row.billerAccountPublicId === id)
          .map((row) => ({ amountCents: owed(row) })),
      })),
    };
  },
  chargeOutstandingBalanceV3: (call) => {
    const rows = pastDue(call);
    if (rows.length === 0) throw new ApiError('G20000', 'Nothing is owed.');
    chargeThrough(call, rows, cents(call.body, 'amount'));
  },
  chargeOutstandingMmfs: (call) => {
    const { person, body, query } = call;
    const isReactivation = query('attemptReactivation') === 'true';
    const ids = Array.isArray(body.paymentIds) ? body.paymentIds : [];
    const fees = Object.keys(person.billerAccounts).flatMap((id) => owedFees(person, id));
    const chosen = ids.length > 0 ? fees.filter((row) => ids.includes(row.id)) : fees;
    let paid = 0;
    try {
      for (const fee of chosen) {
        if (charge(desk(call), fee, { amount: owed(fee) }).stripe3dsRequired) break;
        paid += 1;
      }
    } catch (error) {
      if (!(error instanceof ApiError)) throw error;
    }
    const isSuccess = paid === chosen.length;
    if (isSuccess && isReactivation) {
      person.connections
        .filter((connection) => connection.status === 'DEACTIVATED')
        .forEach((connection) => (connection.status = 'ACTIVE'));
    }
    return {
      isSuccess,
      errorCode: isSuccess ? undefined : 'P50028',
      numSuccessfulMmfCharges: paid,
    };
  },
  chargeInstallment: (call) => {
    const { person, body } = call;
    const wanted = Math.max(1, Number(body.numberOfInstallments) || 1);
    const rows = openRows(person)
      .filter((row) => !body.billTransactionId || row.billTransactionId === body.billTransactionId)
      .slice(0, wanted);
    let paid = 0;
    for (const row of rows) {
      const amount =
        body.customAmountChargeCents === undefined
          ? owed(row)
          : cents(body, 'customAmountChargeCents');
      try {
        charge(desk(call), row, { amount });
        paid += 1;
      } catch (error) {
        if (!(error instanceof ApiError)) throw error;
        const { brand: cardBrand, cardMask } = chosenCard(person, undefined);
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
    return { successfulNumberOfCharge: paid, totalNumberOfCharge: rows.length };
  },

  getRescheduleOptions: (call) => {
    const due = call.query('currentDueDate');
    const month = firstOfMonth(isPlainDate(due) ? due : firstOfMonth(currentMonth(call.now()), 1));
    const isFirst = FIRST_PAYMENTS.includes(call.query('paymentType') ?? '');
    const tomorrow = addDays(dayOf(call.now()), 1);
    const opens = isFirst ? tomorrow : dayInMonth(month, 8);
    const earliest = opens < tomorrow ? tomorrow : opens;
    const closes = dayInMonth(month, isFirst ? 31 : 25);
    const latest = closes < earliest ? earliest : closes;
    return {
      earliest,
      latest,
      earliestDay: Number(earliest.slice(8)),
      latestDay: Number(latest.slice(8)),
    };
  },
  suggestedPaymentDate: ({ query }) => {
    const date = query('date');
    if (!isPlainDate(date)) throw new ApiError('G20000', 'There is no such date.');
    const weekday = new Date(`${date.slice(0, 10)}T00:00:00Z`).getUTCDay();
    const daysToMonday = weekday === 6 ? 2 : weekday === 0 ? 1 : 0;
    return {
      suggestedDate: addDays(date, daysToMonday),
      reason: daysToMonday > 0 ? 'WEEKEND' : 'NO_CHANGE',
    };
  },
  reschedulePayment: ({ person, query, body }) => {
    const date = text(body, 'date');
    if (!isPlainDate(date)) throw new ApiError('G20000', 'There is no such date.');
    const publicId = query('paymentPublicId');
    const payment = openRows(person).find((row) =>
      publicId ? row.userPaymentPublicId === publicId : row.category === query('paymentType'),
    );
    if (!payment) throw new ApiError('G20000', 'There is no such payment.', 404);
    payment.dueDate = date.slice(0, 10);
    payment.nextChargeDate = payment.dueDate;
    return { paymentDetailId: payment.id };
  },
} satisfies Partial<Handlers>;
