/*
 * Takes a person through the checks behind an offer or a suspension: it starts a verification,
 * accepts a stated income and reports the outcome. The judging itself is left to the verifications
 * module; the handlers pick the check, pass on the time and store what follows.
 */
import { allPayments } from '../billing';
import { ApiError } from '../errors';
import { lookUp, newId, type Verification } from '../state';
import { currentOffer, followApplication, judge, reportIncome } from '../verifications';
import type { CustomerCall, Handlers } from '../wire';

const checkAsked = ({ person, param }: CustomerCall): Verification => {
  const check = lookUp(person.verifications, param('verificationId'));
  if (!check) throw new ApiError('G20000', 'There is no such verification.', 404);
  return check;
};

export const verificationHandlers = {
  continueEvaluation: ({ person, category, now }) => {
    // Runs before the offer is read, so the answer carries the offer as it stands after this step.
    const instruction = followApplication(person, category, now());
    const riskOffer = currentOffer(person, category);
    if (!riskOffer) throw new ApiError('G20000', 'There is no offer to evaluate.', 404);
    return { riskOffer, instruction };
  },
  startVerification: (call) => {
    const check = checkAsked(call);
    if (call.body.verificationType !== check.type) {
      throw new ApiError('G20000', 'This verification is of another type.');
    }
    // A new token takes the place of the one before.
    check.token = newId(check.type === 'BANK_INCOME' ? 'link-sandbox' : 'docv-sandbox');
    return check.type === 'BANK_INCOME'
      ? { linkToken: check.token }
      : { socureDocvTransactionToken: check.token };
  },
  selfReportIncome: (call) => {
    const dollars = call.body.annualIncomeDollar;
    // The negated comparison also catches NaN, which is a number by type; 0 is accepted.
    if (typeof dollars !== 'number' || !(dollars >= 0)) {
      throw new ApiError('G20000', '"annualIncomeDollar" must be an amount.');
    }
    return { needFurtherVerification: reportIncome(checkAsked(call), dollars, call.now()) };
  },
  suspensionVerificationStatus: ({ person, now }) => {
    const { suspension } = person;
    const check = suspension && lookUp(person.verifications, suspension.verificationId);
    // Without a suspension or its check there is nothing to wait for, so the answer is approval.
    if (!check) return { instruction: 'EVALUATION_COMPLETED', terminalStatus: 'APPROVED' };
    const { instruction, outcome } = judge(check, now());
    // Until approval the person stays suspended and nothing is changed here.
    if (outcome !== 'APPROVED') return { ...suspension, instruction };
    // Called for its effect, as the result is dropped, and while pausedFrom is still set.
    for (const account of Object.values(person.billerAccounts)) allPayments(person, account, now());
    person.pausedFrom = undefined;
    person.customer.status = 'ACTIVE';
    person.customer.blockedReason = undefined;
    return { ...suspension, instruction, terminalStatus: outcome };
  },
} satisfies Partial<Handlers>;
