/*
 * Takes a customer's offer from the first estimate through the credit decision to its acceptance,
 * changing the Person that comes with the call. An offer and its product connection are tied by
 * offerId, and the connection leads on to the biller account, so handlers walk from one to the
 * next. The decision comes from evaluate or, for household bills with an installment plan, from
 * evaluateBill, and its state is copied to the connection. Acceptance needs an approved offer; it
 * then activates the product, starts coverage and may charge the first payment.
 */
import type { StoredOnboardingData } from '@qvo/providers/api/codegen/models';

import { acceptAgreements, onboardingAgreements } from '../agreements';
import { defaultCard, householdFees, replan, rowsOf, startCoverage } from '../billing';
import { addDays, dayOf } from '../calendar';
import { charge, owed, refuseFailingCard } from '../charges';
import { ApiError } from '../errors';
import { approveBill, evaluateBill } from '../householdBills';
import { INTEREST_RATE } from '../interest';
import { approve, attachOffer, newOffer, requireVerification } from '../offers';
import { FEES } from '../paymentRow';
import {
  completeStep,
  connectionFor,
  isBillCategory,
  lookUp,
  newId,
  stepsOf,
  type BillerAccount,
  type Person,
} from '../state';
import type { Offer, ProductConnection } from '../types';
import { cents, text, type CustomerCall, type Handlers } from '../wire';
import { moveToProperty } from '../secondApplications';

/**
 * Goes from the offer back to its connection. An offer that no connection points to any more, for
 * instance after another took its place, ends in a 404.
 */
const connectionOfOffer = (person: Person, offer: Offer): ProductConnection => {
  const connection = person.connections.find((entry) => entry.offerId === offer.offerId);
  if (!connection) throw new ApiError('G20000', 'The offer belongs to no product.', 404);
  return connection;
};

const offerAsked = ({ person, param }: CustomerCall): Offer => {
  const offer = lookUp(person.offers, param('offerId'));
  if (!offer) throw new ApiError('G20000', 'There is no such offer.', 404);
  return offer;
};

const accountOf = (person: Person, connection: ProductConnection): BillerAccount | undefined =>
  lookUp(person.billerAccounts, connection.billerConnection?.billerAccountPublicId ?? '');

/** Starts an offer for the amount, or changes the amount of the one still being applied for. */
function initiate({ person, category, body }: CustomerCall): Offer {
  const amount = cents(body, 'estimatedBillAmountCent');
  // Refused before a connection is created, so a zero amount leaves the person unchanged.
  if (amount === 0) throw new ApiError('G20000', 'The amount must be above zero.');
  // The check for undefined matters: without it, a request that names no bill would match the
  // first connection that has no biller connection yet.
  const named = person.connections.find(
    (entry) =>
      body.billerAccountPublicId !== undefined &&
      entry.billerConnection?.billerAccountPublicId === body.billerAccountPublicId,
  );
  // A bill named in the request wins over the connection of the route's category. Only when
  // neither exists is a new one added.
  let connection = named ?? connectionFor(person, category);
  if (!connection) {
    connection = {
      categoryType: category,
      productType: body.productType === 'MULTI_BILL' ? 'MULTI_BILL' : 'RENT',
      status: 'PENDING',
      isOfferBlockingDenial: false,
    };
    person.connections.push(connection);
  }
  // A connection added just above is PENDING, so this only stops requests for a product that is
  // already running.
  if (connection.status === 'ACTIVE') {
    throw new ApiError('G20000', 'This product already has an offer.');
  }
  const offer = newOffer(amount);
  // Whoever moves keeps the day of the second payments.
  const home = person.connections.find(
    ({ categoryType, status }) => categoryType === 'SPLIT_RENT' && status === 'ACTIVE',
  );
  // The home found here is always another connection, since an ACTIVE one was refused above.
  // Someone whose current rent has repaymentDay 20 therefore starts the new rent offer with 20 as
  // well.
  const former = lookUp(person.offers, home?.offerId ?? '');
  if (former && connection.categoryType === 'SPLIT_RENT') offer.repaymentDay = former.repaymentDay;
  attachOffer(person, connection, offer);
  completeStep(person, connection.categoryType, 'ESTIMATE_RENT');
  return offer;
}

/** Nobody is checked again after the approval, so a bill that is estimated anew keeps it. */
function reestimateApprovedBill({ person, body }: CustomerCall): Offer | undefined {
  const connection = person.connections.find(
    ({ productType, billerConnection }) =>
      productType === 'MULTI_BILL' &&
      billerConnection?.billerAccountPublicId === body.billerAccountPublicId,
  );
  const offer = lookUp(person.offers, connection?.offerId ?? '');
  // Returning undefined hands the request on to initiate. An APPROVED bill must not get that far,
  // because it would receive a new offer and lose its approval.
  if (offer?.offerState !== 'APPROVED') return undefined;
  offer.estimatedBillAmountCent = cents(body, 'estimatedBillAmountCent');
  // The new amount has to be stored first, so that the renewed approval works with it. The second
  // argument is false for an offer that is paid in full.
  approveBill(offer, !offer.isPifOffer);
  return offer;
}

/** After so many checks the credit file is no longer frozen. */
const TIMES_FROZEN = 2;
const SLOW_CHECK_MS = 50_000;

/** What the credit check finds, by the last four digits of the identity number. */
function evaluate(person: Person, offer: Offer, ssn: string): Offer {
  // A denial is final: a later attempt with other digits gets the same denied offer back.
  if (offer.offerState === 'DENIED') return offer;
  const connection = connectionOfOffer(person, offer);
  const lastFour = ssn.slice(-4);
  // Clears the reason left by an earlier frozen attempt, so that it doesn't outlive a later
  // result.
  connection.creditDenialReason = undefined;
  // The count is kept on the person, not on the offer. With TIMES_FROZEN at 2, the first two
  // attempts with 0005 raise the count to 1 and 2 and throw; the third skips this block, matches
  // none of the digits below and is approved.
  if (lastFour === '0005' && (person.timesFrozen ?? 0) < TIMES_FROZEN) {
    person.timesFrozen = (person.timesFrozen ?? 0) + 1;
    connection.creditDenialReason = 'FROZEN';
    throw new ApiError('O80002', 'Your credit file is frozen. Unfreeze it and try again.');
  }
  // Thrown before the offer is touched, so its state and evaluation step stay as they were and the
  // customer can try again.
  if (lastFour === '0006') {
    throw new ApiError('O80004', 'We could not find a credit file under this name.');
  }
  offer.currentEvaluationStep = undefined;
  if (lastFour === '0002') {
    offer.offerState = 'DENIED';
  } else if (lastFour === '0003') {
    offer.offerState = 'PENDING';
    offer.currentEvaluationStep = 'VerifyIncome';
    // The ??= keeps a verification that was already requested. Repeating the check thus returns
    // the same id instead of opening a second verification.
    offer.onboardingIncomeVerificationId ??= requireVerification(person, 'BANK_INCOME');
  } else if (lastFour === '0004') {
    offer.offerState = 'PENDING';
    offer.currentEvaluationStep = 'IdentityDocumentVerification';
    offer.onboardingIdentityDocumentVerification ??= {
      verificationId: requireVerification(person, 'IDENTITY_DOCUMENT'),
    };
  } else {
    // Digits without a case of their own end here, which makes approval the default result.
    if (connection.productType === 'MULTI_BILL') approveBill(offer, !offer.isPifOffer);
    else approve(offer);
    completeStep(person, connection.categoryType, 'CREDIT_CHECK');
    // Rent that is paid at once leaves no second payment to schedule.
    if (offer.isPifOffer && connection.categoryType === 'SPLIT_RENT') {
      completeStep(person, connection.categoryType, 'SCHEDULE_REPAYMENT');
    }
  }
  // The connection holds its own copy of the state. Whatever changes offer.offerState has to
  // update it too, as acceptOffer also does.
  connection.offerState = offer.offerState;
  connection.offerStateLegacy = offer.offerState === 'PENDING' ? 'PENDINGEVALUATE' : undefined;
  return offer;
}

/**
 * Keeps only the last four digits of the number, which is all that evaluate reads, so a later
 * check can run from the mask. A date such as 1988-04-02 is stored as 1988, and a missing one as
 * 1990. Each call replaces the profile and its id.
 */
const rememberProfile = (person: Person, ssn: string, dateOfBirth: unknown): void => {
  person.customer.hasSsn = true;
  person.customer.hasDob = true;
  person.riskProfile = {
    riskProfileId: newId('risk'),
    dobYear: String(dateOfBirth ?? '1990').slice(0, 4),
    ssnMask: ssn.slice(-4),
  };
};

function paymentFees(person: Person, offerId: string) {
  // Uses find instead of connectionOfOffer, so that an unknown offer gets the general FEES and not
  // an error. Only a MULTI_BILL product with a known account has fees of its own.
  const connection = person.connections.find((entry) => entry.offerId === offerId);
  const account = connection?.productType === 'MULTI_BILL' && accountOf(person, connection);
  return account ? householdFees(account) : FEES;
}

/** The choice that comes with an acceptance is for a bill, or for the installments of a loan. */
function saveAutopayChoice({ person, body }: CustomerCall, account: BillerAccount): void {
  // No choice in the request leaves the setting alone, whereas any value other than true turns
  // autopay off.
  if (body.repaymentAutopayEnabled === undefined) return;
  const autopay = body.repaymentAutopayEnabled === true ? 'ENABLED' : 'DISABLED';
  if (isBillCategory(account.categoryType)) account.autopay = autopay;
  else person.repaymentAutopay = autopay;
}

export const offerHandlers = {
  // The order matters: an approved bill is only repriced, and everything else goes through
  // initiate.
  initiateOffer: (call) => reestimateApprovedBill(call) ?? initiate(call),
  initiateEvaluateOffer: (call) => {
    const offer = initiate(call);
    const connection = connectionOfOffer(call.person, offer);
    const account = accountOf(call.person, connection);
    // Household bills with a plan type are decided here without evaluate, so the state has to be
    // copied to the connection by hand.
    if (account && connection.productType === 'MULTI_BILL' && call.body.installmentPlanType) {
      evaluateBill(account, offer, call.body.installmentPlanType === 'SPLIT_2');
      connection.offerState = offer.offerState;
      return offer;
    }
    offer.isPifOffer =
      call.body.evaluationMethod === 'PIF' || call.body.installmentPlanType === 'FULL';
    return evaluate(call.person, offer, '');
  },
  getRiskProfile: ({ person }) => {
    if (!person.riskProfile) throw new ApiError('G20000', 'There is no risk profile.', 404);
    return person.riskProfile;
  },
  getOffer: offerAsked,
  getPricingOffer: ({ person, param }) => {
    const { processing, creditCard } = paymentFees(person, param('offerId'));
    // The credit card percentage is the full fee and the surcharge is only its extra part. With
    // processing at 1 and creditCard at 2, a debit card shows 1, a credit card 3 and the surcharge
    // 2.
    return {
      debitCardFeePercent: processing,
      creditCardFeePercent: processing + creditCard,
      creditCardFeeSurcharge: creditCard,
      creditUtilizationFeePercent: person.paysInterest ? INTEREST_RATE : null,
      creditUtilizationAnnualFeePercent: person.paysInterest ? INTEREST_RATE * 12 : undefined,
      drawFeePercent: FEES.draw,
      drawAnnualFeePercent: FEES.draw * 12,
      newCreditUtilizationFeeUx: false,
    };
  },

  updateOffer: (call) => {
    const { person, body, now } = call;
    const offer = offerAsked(call);
    const connection = connectionOfOffer(person, offer);
    if (body.estimatedBillAmountCent !== undefined) {
      offer.estimatedBillAmountCent = cents(body, 'estimatedBillAmountCent');
      // An approval was worked out for the old amount and is redone for the new one. In any other
      // state the amount is just stored for the coming check.
      if (offer.offerState === 'APPROVED') approve(offer);
      completeStep(person, connection.categoryType, 'ESTIMATE_RENT');
    }
    if (body.creditUtilizationAmount !== undefined) {
      const amount = cents(body, 'creditUtilizationAmount');
      // An offer without a credit limit counts as having a limit of 0, so any amount above zero is
      // refused.
      if (amount > (offer.creditLimitAmount ?? 0)) {
        throw new ApiError('G20000', 'The amount is above the credit line.');
      }
      offer.creditUtilizationAmount = amount;
    }
    if (body.repaymentDay !== undefined) {
      const day = Number(body.repaymentDay);
      // Days 1 to 31 pass whatever the month's length; 0, 32 and 1.5 are refused, as is text that
      // is no number.
      if (!Number.isInteger(day) || day < 1 || day > 31) {
        throw new ApiError('G20000', 'There is no such day of the month.');
      }
      offer.repaymentDay = day;
      completeStep(person, connection.categoryType, 'SCHEDULE_REPAYMENT');
    }
    if (body.installmentOption !== undefined) {
      offer.selectedInstallmentOption = text(body, 'installmentOption');
      completeStep(person, connection.categoryType, 'SCHEDULE_REPAYMENT');
    }
    const account = accountOf(person, connection);
    // Runs after all fields are set, so that the payment plan is rebuilt once from the final
    // values. Before a bill is linked there is no plan to rebuild.
    if (account) replan(person, account, now());
    return offer;
  },

  evaluateOffer: async (call) => {
    const { person, body } = call;
    const offer = offerAsked(call);
    if (body.evaluationMethod === 'CFU') {
      // Decided by the linked bank accounts, which come next.
      offer.evaluationMethod = 'CFU';
      // The fixed digits lead evaluate into its VerifyIncome branch, so the offer waits as PENDING
      // whatever number was sent. One already denied stays denied.
      return evaluate(person, offer, '0003');
    }
    // Without a new number the stored four-digit mask stands in, which is enough because evaluate
    // compares only the last four digits.
    const ssn = typeof body.ssn === 'string' ? body.ssn : (person.riskProfile?.ssnMask ?? '');
    const hasIdentity = body.ssn !== undefined || body.riskProfileId !== undefined;
    // A request with neither a number nor a profile id is treated as paying in full, even if it
    // doesn't ask for that.
    offer.isPifOffer = body.evaluationMethod === 'PIF' || !hasIdentity;
    offer.evaluationMethod = offer.isPifOffer ? 'PIF' : 'SOFT_CREDIT_CHECK';
    // Saved before the check, so the profile remains even when evaluate throws for a frozen or
    // missing credit file.
    if (body.ssn !== undefined) rememberProfile(person, ssn, body.dateOfBirth);
    if (hasIdentity && ssn.endsWith('0007')) {
      // Holds the answer back for 50 seconds. Afterwards 0007 has no case in evaluate, so an offer
      // not yet denied is approved.
      await new Promise((resolve) => setTimeout(resolve, SLOW_CHECK_MS));
    }
    // Without an identity nobody looks at the credit file, but the service may still refuse.
    return evaluate(person, offer, hasIdentity || ssn.endsWith('0002') ? ssn : '');
  },
  verifySsn: (call) => {
    const ssn = text(call.body, 'ssn');
    rememberProfile(call.person, ssn, undefined);
    return evaluate(call.person, offerAsked(call), ssn);
  },

  acceptOffer: (call) => {
    const { person, body, now, state, origin } = call;
    const offer = offerAsked(call);
    const connection = connectionOfOffer(person, offer);
    const account = accountOf(person, connection);
    if (!account || !['APPROVED', 'ACTIVE'].includes(offer.offerState)) {
      throw new ApiError('O80006', 'This offer can no longer be accepted.');
    }
    // Leaves before coverage and charging, so accepting twice neither starts a second bill nor
    // takes a second payment.
    if (offer.offerState === 'ACTIVE') {
      // A loan is accepted again after its first payment was declined, perhaps with another choice.
      saveAutopayChoice(call, account);
      return {};
    }
    const steps = stepsOf(person, connection.categoryType);
    const isPaidToLandlord = connection.billerConnection?.billerType === 'P2P';
    if (isPaidToLandlord && steps.P2P_PROPERTY_CONFIRMATION !== 'COMPLETE') {
      throw new ApiError('O80007', 'Your landlord has not confirmed yet.');
    }
    if (!defaultCard(person)) throw new ApiError('O80006', 'Add a card first.');
    // With the newer payment flow the app pays by itself right after this request.
    const paysNow =
      body.paymentAmount !== undefined && !state.flags.flags['move-in-new-payment-flow'];
    // Comes before the first change to the offer and the connection, so that a refusal here leaves
    // both unaccepted.
    if (paysNow) refuseFailingCard(person);

    // Has to run while the connection is not yet ACTIVE. Its result also tells a mover from a new
    // renter: a mover's stored opt-out is ignored below.
    const formerHome = moveToProperty(person, connection, offer, now());
    offer.offerState = 'ACTIVE';
    connection.offerState = 'ACTIVE';
    connection.status = 'ACTIVE';
    // Who signs up to pay in full makes the choice on an earlier screen, which only stores it.
    const stored = person.storedData as StoredOnboardingData;
    const isStoredOff =
      connection.categoryType === 'SPLIT_RENT' &&
      !formerHome &&
      stored.autopayOptOut?.autopay_enabled === false;
    account.autopay = body.autopayOptOut === true || isStoredOff ? 'DISABLED' : 'ENABLED';
    account.landlord = { step: null };
    // Runs after the default above and can overrule it: for a bill, autopayOptOut true together
    // with repaymentAutopayEnabled true ends as ENABLED.
    saveAutopayChoice(call, account);
    acceptAgreements(person, onboardingAgreements(connection.categoryType));
    acceptAgreements(person, body.agreements);
    const bill = startCoverage(person, account, now());
    // New renters pay in a portal from a bank account, which exists as soon as they may use it.
    if (bill.billerType === 'ORVA_VOZEZARE' && connection.categoryType === 'SPLIT_RENT') {
      bill.orvaVozezarePayType = 'EARLY_PAY_DDA';
    }
    // Moves the start of the period to tomorrow, so coverage that begins on 3 May gets 4 May.
    if (person.joins === 'EARLY') bill.bpStartDate = addDays(dayOf(now()), 1);
    if (person.joins === 'LATE') bill.serviceIssueCode = 'OA_BP_LATE_ONBOARD';
    // `paymentAmount` is the whole cost before fees. Only the first payment is charged.
    const [first] = rowsOf(person, bill);
    // paymentAmount only signals that a payment is wanted. The sum charged is what the first row
    // owes, and a bill without rows charges nothing.
    if (paysNow && first)
      charge({ state, person, origin, now: now() }, first, { amount: owed(first) });
    completeStep(person, connection.categoryType, 'ACCEPT_OFFER');
    return {};
  },
} satisfies Partial<Handlers>;
