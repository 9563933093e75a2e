/*
 * Answers the requests about a household's bills: status cards, one bill's details, breakdown and
 * history, and the first estimate of a new bill. A bill is reached either through `billAsked`, by
 * account and `billPayDate`, or through `findBill`, by transaction id. The status cards are built
 * by `multiBillStatus`, which leaves the choice of the overall status to `generalStatus`. An
 * estimate is written to the offer and the account first, and the account is replanned last.
 */
import type { MultiBillStatus } from '@qvo/providers/api/codegen/models';

import { billOn, currentBill, findBill, offerOf, replan, rowsOf } from '../billing';
import { ApiError } from '../errors';
import { householdAccounts } from '../householdBills';
import { moveInCosts } from '../moveIn';
import { householdBillers } from '../places';
import { advanceBillPull } from '../providerLogin';
import { connectionOfBiller, stepsOf, type BillerAccount, type Person } from '../state';
import type { Bill } from '../types';
import { cents, type CustomerCall, type Handlers } from '../wire';
import { billerAccount } from './billers';
import { takeFirstEstimate } from './billsSignUp';

const billAsked = (call: CustomerCall): Bill =>
  billOn(call.person, billerAccount(call), call.query('billPayDate'), call.now());

/**
 * Amounts are whole cents: 123456 becomes "$1,234.56". The two-digit minimum keeps 6500 as
 * "$65.00" and not "$65".
 */
const money = (amount: number): string =>
  `$${(amount / 100).toLocaleString('en-US', { minimumFractionDigits: 2 })}`;

/**
 * In cents, so $65.00 of the rent is shown as water and trash.
 */
const UTILITIES_IN_RENT = 6_500;

type GeneralStatus = MultiBillStatus['billStatusGeneral'];

/**
 * The order of the checks decides the answer: first the bill pull, then the connection, and last
 * the bill's own status. An account without an active connection is therefore AVAILABLE once its
 * bill is pulled, whatever that bill's status is.
 */
const generalStatus = (person: Person, account: BillerAccount, bill: Bill): GeneralStatus => {
  if (!advanceBillPull(account)) return 'NOT_AVAILABLE';
  if (!account.billPulled) return 'IN_PROGRESS';
  if (connectionOfBiller(person, account.id)?.status !== 'ACTIVE') return 'AVAILABLE';
  const isRefunded = rowsOf(person, bill).some(({ category }) => category === 'REFUND');
  // Typing this as a full `Record` makes the compiler ask for an entry when a bill status is
  // added, so none can fall through as undefined.
  const statuses: Record<Bill['billStatus'], GeneralStatus> = {
    SCHEDULED: 'AVAILABLE',
    PROCESSING: 'SUBMITTED',
    COMPLETE: 'COMPLETE',
    SERVICE_ISSUE: 'AVAILABLE',
    // The bill is there, but its card stays locked.
    NOT_COVERED: isRefunded ? 'AVAILABLE' : 'NOT_AVAILABLE',
  };
  return statuses[bill.billStatus];
};

function multiBillStatus({ person, now }: CustomerCall, account: BillerAccount): MultiBillStatus {
  const connection = connectionOfBiller(person, account.id);
  const biller = householdBillers.find((entry) => entry.billerId === account.billerId);
  const bill = currentBill(person, account, now());
  // `??` keeps a posted amount of 0. The biller's typical bill is used when nothing was posted.
  const posted = account.postedCents ?? biller?.typicalBillCents ?? 0;
  const actualBalance = connection?.status === 'PENDING' ? posted : bill.actualBalance;
  // `generalStatus` calls `advanceBillPull` on the account before `billPulled` is read further
  // down, so both fields reflect the same state. Until the bill is pulled the actual balance is 0,
  // while a missing or zero estimate still falls back to the balance worked out above.
  return {
    billerAccountPublicId: account.id,
    billerName: connection?.billerConnection?.billerName,
    billerId: account.billerId,
    aggregateId: biller?.aggregateId,
    serviceType: biller?.serviceType,
    billStatusGeneral: generalStatus(person, account, bill),
    serviceIssueCode: bill.serviceIssueCode,
    orvaVozezarePayType: bill.orvaVozezarePayType,
    billerType: bill.billerType,
    actualBalance: account.billPulled ? actualBalance : 0,
    estimatedBalance: bill.estimatedBalance || actualBalance,
    billDueDate: bill.billDueDate,
    bpStartDate: bill.bpStartDate,
    bpEndDate: bill.bpEndDate,
    billTransactionId: bill.billTransactionId,
    autopayStatus: { status: account.autopay },
  };
}

export const billHandlers = {
  // An empty list of ids asks for all accounts. An account marked `hasNoBillYet` is left out even
  // if it is asked for by id.
  getBillStatuses: (call) => {
    const { person, list } = call;
    const asked = list('billerAccountPublicIds');
    return householdAccounts(person)
      .filter((account) => !account.hasNoBillYet)
      .filter((account) => asked.length === 0 || asked.includes(account.id))
      .map((account) => multiBillStatus(call, account));
  },
  // The fixed paths come first: the next one would take them for an account's id.
  getBillOnboardingStatuses: ({ person, list }) =>
    list('billerAccountPublicIds')
      .filter((id) => connectionOfBiller(person, id)?.status === 'PENDING')
      .map((id) => ({ billerAccount: { billerAccountPublicId: id } })),
  // An unknown bill has no pay type and gives false here, whereas the switch itself answers with a
  // 404.
  switchSelfpayEligibility: ({ person, query }) => {
    const payType = findBill(person, query('billTransactionId') ?? '')?.orvaVozezarePayType;
    return { canSwitchToVc: payType !== undefined && payType !== 'VIRTUAL_CARD' };
  },
  switchSelfpay: ({ person, query }) => {
    const bill = findBill(person, query('billTransactionId') ?? '');
    if (!bill) throw new ApiError('G20000', 'There is no such bill.', 404);
    bill.orvaVozezarePayType = 'VIRTUAL_CARD';
  },

  // Autopay is kept on the account and not on the bill, so it is added to a copy of the bill.
  getBill: (call) => ({
    ...billAsked(call),
    autopayStatus: { status: billerAccount(call).autopay },
  }),
  getBillDetails: (call) => {
    const bill = billAsked(call);
    const total = bill.actualBalance || bill.estimatedBalance;
    const amount = money(total);
    // The smaller value keeps the rent line from going negative. A total of 200000 gives $1,935.00
    // rent and $65.00 utilities; a total of 5000 gives $0.00 and $50.00.
    const utilities = Math.min(UTILITIES_IN_RENT, total);
    // `postedAt` is whichever time sorts first as text, the cut-off day at 15:00 UTC or the latest
    // pull. `sort` puts undefined last, so the cut-off is used if there is no pull time.
    return {
      bill: [
        { name: 'Rent', amount: money(total - utilities) },
        { name: 'Water and trash', amount: money(utilities) },
      ],
      revisedAmount: amount,
      totalAmount: amount,
      postedAt: [`${bill.statementCutoffDate}T15:00:00.000Z`, bill.latestBillPullTime].sort()[0],
    };
  },
  getBillBreakdown: (call) => {
    const account = billerAccount(call);
    // A move-in is broken down from its costs, its offer and its own payments. It returns before
    // `billAsked`, so it needs no `billPayDate`.
    if (account.categoryType === 'MOVE_IN') {
      const isToBePaid = stepsOf(call.person, 'MOVE_IN').SETUP_PAYMENT_METHOD === 'COMPLETE';
      const loan = call.person.payments.filter((row) => row.billerAccountPublicId === account.id);
      return moveInCosts(account, offerOf(call.person, account), isToBePaid, loan);
    }
    const bill = billAsked(call);
    const lineItems = rowsOf(call.person, bill).flatMap((row) => row.lineItems);
    return {
      totalAmount: bill.actualBalance || bill.estimatedBalance,
      lineItems: lineItems.map((item) => ({ ...item, lineItemType: 'GENERIC_BREAKDOWN' })),
    };
  },
  getBillDate: (call) => ({
    billDueDateTimeCutOff: billAsked(call).bpEndDate,
  }),
  // Bills are keyed by account id and `|`. Including the separator in the prefix keeps account
  // "a1" from picking up the bills of "a12".
  getBillHistory: ({ person, param }) => ({
    items: Object.entries(person.bills)
      .filter(
        ([key, bill]) =>
          key.startsWith(`${param('billerAccountPublicId')}|`) && bill.billStatus === 'COMPLETE',
      )
      .map(([, bill]) => ({ billPaidDate: bill.billDueDate, totalAmountCents: bill.actualBalance }))
      .sort((a, b) => b.billPaidDate.localeCompare(a.billPaidDate)),
  }),
  getSettlementResolutionDetails: ({ person, query }) => {
    const bill = findBill(person, query('billTransactionId') ?? '');
    return {
      resolveByDateTime: bill?.bpEndDate,
      totalAmountCharged: bill?.actualBalance ?? 0,
    };
  },

  submitBillEstimates: (call) => {
    const amount = cents(call.body, 'estimatedBillAmountCent');
    const account = billerAccount(call);
    const offer = offerOf(call.person, account);
    if (offer) offer.estimatedBillAmountCent = amount;
    const dueDate = call.body.estimatedBillDueDate;
    // This must come before `replan`, which is given no amount and has to find the new one on the
    // account and its offer.
    takeFirstEstimate(call.person, account, { cents: amount, dueDate });
    replan(call.person, account, call.now());
  },
} satisfies Partial<Handlers>;
