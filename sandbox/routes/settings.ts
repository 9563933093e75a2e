/*
 * Serves the settings of a customer: cancelling, deleting, the payment plan, autopay, rent
 * reporting, owed fees and notifications. Values that belong to one bill are read from its biller
 * account or offer, the rest from the person. A switch is stored as ENABLED or DISABLED after
 * onOff has checked it. Whatever alters the rent or the plan first writes to the offer and then
 * calls replan, which derives the payments from it.
 */
import { offerOf, owedFees, replan } from '../billing';
import { ApiError } from '../errors';
import { connectionOfBiller, newId, newPerson } from '../state';
import type { OnOff, Payment } from '../types';
import { text, type RouteTable } from '../wire';
import { billerAccount } from './billers';

/**
 * Throws on anything but the two known words, so a refused request leaves the old setting in
 * place.
 */
const onOff = (body: Record<string, unknown>): OnOff => {
  const status = text(body, 'status');
  if (status !== 'ENABLED' && status !== 'DISABLED') {
    throw new ApiError('G20000', 'There is no such status.');
  }
  return status;
};

/**
 * Picks three fields of a payment and renames the total to baseAmountCents. Both routes for owed
 * fees use it, so their records look alike.
 */
const feeRecord = ({ dueDate, totalAmountCents, userPaymentPublicId }: Payment) => ({
  dueDate,
  baseAmountCents: totalAmountCents,
  userPaymentPublicId,
});

/** Membership, autopay, plan and what else the settings change. */
export function settingsRoutes(routes: RouteTable): void {
  routes.customer('GET', '/account/cancel/eligibility', () => ({ eligible: true, reasons: [] }));
  routes.customer('GET', '/account/delete/eligibility', ({ person }) => {
    // One ACTIVE connection is enough to refuse; pending and cancelled ones do not count.
    const isMember = person.connections.some((connection) => connection.status === 'ACTIVE');
    return { eligible: !isMember, reasons: isMember ? ['ACCOUNT_NOT_CANCELLED'] : [] };
  });
  routes.customer('POST', '/account/cancel', ({ person, body }) => {
    const ids = body.billerAccountPublicIds;
    // Leaving the ids out and sending an empty list are different things. Without ids the rent
    // connections are cancelled below; an empty list, null or a single string is refused.
    if (ids !== undefined && (!Array.isArray(ids) || ids.length === 0)) {
      throw new ApiError('G20000', 'The bill to remove is missing.');
    }
    // Cancelled connections stay in the list with a new status. An id that matches none of them is
    // ignored.
    person.connections
      .filter(({ productType, billerConnection }) =>
        Array.isArray(ids)
          ? ids.includes(billerConnection?.billerAccountPublicId)
          : productType === 'RENT',
      )
      .forEach((connection) => (connection.status = 'CANCELED'));
  });
  routes.customer('POST', '/account/delete', ({ state, person }) => {
    // A fresh person takes the old one's place under the same id and phone, so the customer can be
    // found again and begins from the start.
    state.people[person.id] = newPerson(person.id, person.phone);
  });
  routes.customer('POST', '/account/request-call', () => ({}));

  routes.customer('POST', '/account/:ba/unsuspend', (call) => {
    const connection = connectionOfBiller(call.person, billerAccount(call).id);
    if (connection) connection.status = 'ACTIVE';
  });
  routes.customer(
    'GET',
    '/account/:ba/unconfirmed-changes',
    (call) => billerAccount(call).unconfirmedChanges,
  );
  routes.customer('POST', '/account/:ba/unconfirmed-changes', (call) => {
    const { person, body, now } = call;
    const account = billerAccount(call);
    const ids = Array.isArray(body.issueIds) ? body.issueIds : [];
    // The two changes are confirmed independently: the ids may name one, both or neither, and one
    // that is not named stays open.
    const { rentAmountChange, addressChange } = account.unconfirmedChanges;
    const offer = offerOf(person, account);
    if (rentAmountChange && ids.includes(rentAmountChange.id) && offer) {
      // The estimate has to be written before replan runs, since replan is given no amount.
      // Without an offer this block is skipped and the change remains unconfirmed.
      offer.estimatedBillAmountCent = rentAmountChange.rentAmountCents;
      account.unconfirmedChanges.rentAmountChange = undefined;
      replan(person, account, now());
    }
    const biller = connectionOfBiller(person, account.id)?.billerConnection;
    if (addressChange && ids.includes(addressChange.id) && biller) {
      // Takes the id of the change off, so that the biller's address holds nothing but the
      // address.
      const { id: _, ...address } = addressChange;
      biller.billerAddress = address;
      account.unconfirmedChanges.addressChange = undefined;
    }
  });

  routes.customer('GET', '/account/:ba/payment-plan-options', (call) => {
    const offer = offerOf(call.person, billerAccount(call));
    const total = offer?.estimatedBillAmountCent ?? 0;
    // The credit line is the second payment and the first is the rest: a total of 200,000 with a
    // line of 100,000 gives 100,000 and 100,000. Without an offer both values are 0.
    const line = offer?.creditLimitAmount ?? 0;
    // The plan follows from the credit in use. Some in use means a split; none in use means paying
    // in full if there is a line, and NO_CREDIT_LINE_PIF if the line is 0.
    const isSplit = (offer?.creditUtilizationAmount ?? 0) > 0;
    return {
      isPifEligible: true,
      currentPlan: isSplit ? 'SPLIT_RENT' : line > 0 ? 'PAY_IN_FULL' : 'NO_CREDIT_LINE_PIF',
      payInFullOption: {
        totalAmountCent: total,
        billPayFeePercent: 1,
        payments: [{ label: 'Payment', amountCent: total }],
      },
      splitRentOption: {
        totalAmountCent: total,
        billPayFeePercent: 1,
        payments: [
          { label: '1st payment', amountCent: total - line },
          { label: '2nd payment', amountCent: line },
        ],
      },
    };
  });
  routes.customer('POST', '/account/:ba/payment-plan', (call) => {
    const account = billerAccount(call);
    const offer = offerOf(call.person, account);
    if (!offer) throw new ApiError('G20000', 'There is no plan to change.');
    const isFull = text(call.body, 'paymentPlanType') === 'PAY_IN_FULL';
    // A split uses the whole line, paying in full uses none of it. The options route above reads
    // this field back to name the current plan, and any type other than PAY_IN_FULL counts as a
    // split.
    offer.creditUtilizationAmount = isFull ? 0 : offer.creditLimitAmount;
    replan(call.person, account, call.now());
  });

  routes.customer('GET', '/account/:ba/autopay/status', (call) => ({
    status: billerAccount(call).autopay,
  }));
  routes.customer('POST', '/account/:ba/autopay/status', (call) => {
    billerAccount(call).autopay = onOff(call.body);
  });
  routes.customer('GET', '/account/repayment-autopay/status', ({ person }) => ({
    status: person.repaymentAutopay,
  }));
  routes.customer('POST', '/account/repayment-autopay/status', ({ person, body }) => {
    person.repaymentAutopay = onOff(body);
  });
  routes.customer('GET', '/account/rent-reporting/status', ({ person }) => ({
    status: person.rentReporting,
  }));
  routes.customer('POST', '/account/rent-reporting/status', ({ person, body }) => {
    person.rentReporting = onOff(body);
  });

  routes.customer('GET', '/account/:ba/mmf/enforcement', (call) => {
    // A single owed fee is enough for isEnforced. The same list fills both fields of the answer.
    const fees = owedFees(call.person, billerAccount(call).id).map(feeRecord);
    return {
      isEnforced: fees.length > 0,
      unpaidMmfs: fees,
      allUnpaidMmfs: fees,
      unpaidMmfCount: fees.length,
    };
  });
  routes.customer('GET', '/account/:ba/mmf/owed', (call) => {
    const fees = owedFees(call.person, billerAccount(call).id).map(feeRecord);
    return { unpaidMmfs: fees, unpaidMmfCount: fees.length };
  });

  routes.customer('GET', '/account/notifications/subscriptions', ({ person }) => ({
    ...person.subscriptions,
  }));
  routes.customer('POST', '/account/notifications/subscriptions', ({ person, body }) => {
    const channel = text(body, 'channel');
    // Only channels the person already has can be switched. Looking at own keys refuses inherited
    // names such as "toString".
    if (!Object.hasOwn(person.subscriptions, channel)) {
      throw new ApiError('G20000', 'There is no such channel.');
    }
    // Anything but a literal true switches the channel off, a missing value included.
    person.subscriptions[channel] = body.enabled === true;
  });
  routes.customer('POST', '/account/chatbot-token', () => ({ token: newId('chat') }));
  routes.customer('GET', '/account/incentives', () => ({
    creditPerReferralCent: 5000,
    creditForRefereeCent: 2500,
    creditAnnualLimitCent: 50_000,
    eligibility: { eligible: true },
  }));
  routes.customer('POST', '/account/incentives/register', () => ({}));
  routes.customer('POST', '/account/survey-response', () => ({}));
}
