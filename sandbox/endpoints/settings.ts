/*
 * Reads and changes what the user controls in the settings: plan, autopay, rent reporting,
 * subscriptions and changes awaiting consent. Most handlers find the account with billerAccount
 * and work directly on it or on the person. A new rent or plan is written to the offer first, and
 * replan runs afterwards with the changed offer.
 */
import { offerOf, owedFees, replan } from '../billing';
import { ApiError } from '../errors';
import { FEES } from '../paymentRow';
import { connectionOfBiller, newId } from '../state';
import type { OnOff, Payment } from '../types';
import { text, type Handlers } from '../wire';
import { billerAccount } from './billers';

/**
 * The fee is rounded for each payment and the total adds up the rounded amounts, so it agrees with
 * the payments shown. At a fee of 0.01, two parts of 50 cents become 51 each and 102 together,
 * whereas one part of 100 becomes 101.
 */
function planOption(parts: [label: string, cents: number][]) {
  const payments = parts.map(([label, cents]) => ({
    label,
    amountCent: cents + Math.round(cents * FEES.processing),
  }));
  const totalAmountCent = payments.reduce((sum, { amountCent }) => sum + amountCent, 0);
  return { payments, totalAmountCent, billPayFeePercent: FEES.processing };
}

/**
 * Throws on any other word before the caller assigns, so a bad request leaves the old setting in
 * place.
 */
const onOff = (body: Record<string, unknown>): OnOff => {
  const status = text(body, 'status');
  if (status !== 'ENABLED' && status !== 'DISABLED') {
    throw new ApiError('G20000', 'There is no such status.');
  }
  return status;
};

const feeRecord = ({ dueDate, totalAmountCents, userPaymentPublicId }: Payment) => ({
  dueDate,
  baseAmountCents: totalAmountCents,
  userPaymentPublicId,
});

/** Membership, autopay, plan and what else the settings change. */
export const settingsHandlers = {
  requestCall: () => ({}),

  unsuspendAccount: (call) => {
    const connection = connectionOfBiller(call.person, billerAccount(call).id);
    if (connection) connection.status = 'ACTIVE';
  },
  getUnconfirmedChanges: (call) => billerAccount(call).unconfirmedChanges,
  confirmUnconfirmedChanges: (call) => {
    const { person, body, now } = call;
    const account = billerAccount(call);
    const ids = Array.isArray(body.issueIds) ? body.issueIds : [];
    const { rentAmountChange, addressChange } = account.unconfirmedChanges;
    const offer = offerOf(person, account);
    // A change is applied only when the request lists its id; otherwise it stays unconfirmed and
    // is offered again. Rent and address are handled separately, so one can be accepted without
    // the other.
    if (rentAmountChange && ids.includes(rentAmountChange.id) && offer) {
      offer.estimatedBillAmountCent = rentAmountChange.rentAmountCents;
      account.unconfirmedChanges.rentAmountChange = undefined;
      replan(person, account, now());
    }
    const biller = connectionOfBiller(person, account.id)?.billerConnection;
    if (addressChange && ids.includes(addressChange.id) && biller) {
      // The id belongs to the pending change and must not end up in the stored address.
      const { id: _, ...address } = addressChange;
      biller.billerAddress = address;
      account.unconfirmedChanges.addressChange = undefined;
    }
  },

  getPaymentPlanOptions: (call) => {
    const offer = offerOf(call.person, billerAccount(call));
    const total = offer?.estimatedBillAmountCent ?? 0;
    const line = offer?.creditLimitAmount ?? 0;
    // Credit in use means a split plan; a credit line that is not used means paying in full. With
    // a rent of 200,000 cents and a line of 80,000, the split shows 120,000 when rent is due and
    // 80,000 later, before fees.
    const isSplit = (offer?.creditUtilizationAmount ?? 0) > 0;
    return {
      isPifEligible: true,
      currentPlan: isSplit ? 'SPLIT_RENT' : line > 0 ? 'PAY_IN_FULL' : 'NO_CREDIT_LINE_PIF',
      payInFullOption: planOption([['When rent is due', total]]),
      splitRentOption: planOption([
        ['When rent is due', total - line],
        [`Day ${offer?.repaymentDay} of the month`, line],
      ]),
    };
  },
  setPaymentPlan: (call) => {
    const account = billerAccount(call);
    const offer = offerOf(call.person, account);
    if (!offer) throw new ApiError('G20000', 'There is no plan to change.');
    // Every type other than PAY_IN_FULL counts as a split and uses the whole credit line.
    const isFull = text(call.body, 'paymentPlanType') === 'PAY_IN_FULL';
    offer.creditUtilizationAmount = isFull ? 0 : offer.creditLimitAmount;
    replan(call.person, account, call.now());
  },

  getAutopayStatus: (call) => ({
    status: billerAccount(call).autopay,
  }),
  setAutopayStatus: (call) => {
    billerAccount(call).autopay = onOff(call.body);
  },
  getRepaymentAutopayStatus: ({ person }) => ({
    status: person.repaymentAutopay,
  }),
  setRepaymentAutopayStatus: ({ person, body }) => {
    person.repaymentAutopay = onOff(body);
  },
  getRentReportingStatus: ({ person }) => ({
    status: person.rentReporting,
  }),
  setRentReportingStatus: ({ person, body }) => {
    person.rentReporting = onOff(body);
  },

  getMmfEnforcement: (call) => {
    const fees = owedFees(call.person, billerAccount(call).id).map(feeRecord);
    // A single unpaid fee is listed but not enforced; enforcement starts with the second.
    return {
      isEnforced: fees.length > 1,
      unpaidMmfs: fees,
      allUnpaidMmfs: fees,
      unpaidMmfCount: fees.length,
    };
  },
  getOwedMmfs: (call) => {
    const fees = owedFees(call.person, billerAccount(call).id).map(feeRecord);
    return { unpaidMmfs: fees, unpaidMmfCount: fees.length };
  },

  getSubscriptions: ({ person }) => ({
    ...person.subscriptions,
  }),
  updateSubscriptions: ({ person, body }) => {
    const channel = text(body, 'channel');
    // An own property is required, so an unknown channel is refused rather than added, and
    // inherited names such as "toString" do not pass.
    if (!Object.hasOwn(person.subscriptions, channel)) {
      throw new ApiError('G20000', 'There is no such channel.');
    }
    person.subscriptions[channel] = body.enabled === true;
  },
  generateChatbotToken: () => ({ token: newId('chat') }),
  surveyResponse: () => ({}),
} satisfies Partial<Handlers>;
