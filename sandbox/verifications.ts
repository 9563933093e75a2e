import type { VerificationEvaluationInstruction } from '@qvo/providers/api/codegen/schemas/verificationEvaluationInstruction';

import { approve } from './offers';
import { completeStep, connectionFor, lookUp, type Person, type Verification } from './state';
import type { CategoryType, Offer } from './types';

/** How long it takes to look at an income or at linked accounts. */
const REVIEW_MS = 8_000;
const SUFFICIENT_INCOME_DOLLARS = 60_000;

/** Incomes that are not judged by their height. */
const DENIED_INCOME_DOLLARS = 1;
const DOUBTFUL_INCOME_DOLLARS = 99_999_999;

interface Finding {
  instruction: VerificationEvaluationInstruction;
  outcome?: 'APPROVED' | 'DENIED';
}

export function judge(check: Verification, now: Date): Finding {
  if (check.type === 'IDENTITY_DOCUMENT') {
    // The first picture is always too dark.
    if (check.captures === 0) return { instruction: 'IN_PROGRESS' };
    if (check.captures === 1) return { instruction: 'RESUBMIT' };
    return { instruction: 'EVALUATION_COMPLETED', outcome: 'APPROVED' };
  }
  const { submittedAt, incomeDollars } = check;
  if (submittedAt === undefined) {
    return { instruction: incomeDollars === undefined ? 'PENDING' : 'NEEDS_FURTHER_VERIFICATION' };
  }
  if (incomeDollars === DOUBTFUL_INCOME_DOLLARS) return { instruction: 'MANUAL_REVIEW' };
  if (now.getTime() - submittedAt < REVIEW_MS) return { instruction: 'IN_PROGRESS' };
  return {
    instruction: 'EVALUATION_COMPLETED',
    outcome: incomeDollars === DENIED_INCOME_DOLLARS ? 'DENIED' : 'APPROVED',
  };
}

/** Takes the income that the customer states; tells whether linked accounts have to confirm it. */
export function reportIncome(check: Verification, dollars: number, now: Date): boolean {
  check.incomeDollars = dollars;
  const isEnough = dollars >= SUFFICIENT_INCOME_DOLLARS || dollars === DENIED_INCOME_DOLLARS;
  check.submittedAt = isEnough ? now.getTime() : undefined;
  return !isEnough;
}

/** What the bank link or the document service reports once the customer is through with it. */
export function takeVendorReport(check: Verification, now: Date): void {
  if (check.type === 'IDENTITY_DOCUMENT') check.captures += 1;
  else check.submittedAt = now.getTime();
}

export const currentOffer = (person: Person, category: CategoryType): Offer | undefined =>
  lookUp(person.offers, connectionFor(person, category)?.offerId ?? '');

/** Decides an application once the check that it waits for has an outcome. */
export function followApplication(
  person: Person,
  category: CategoryType,
  now: Date,
): VerificationEvaluationInstruction {
  const offer = currentOffer(person, category);
  const checkId =
    offer?.currentEvaluationStep === 'VerifyIncome'
      ? offer.onboardingIncomeVerificationId
      : offer?.onboardingIdentityDocumentVerification?.verificationId;
  const check = lookUp(person.verifications, checkId ?? '');
  if (!offer?.currentEvaluationStep || !check) return 'EVALUATION_COMPLETED';

  const { instruction, outcome } = judge(check, now);
  if (!outcome) return instruction;
  if (outcome === 'APPROVED') {
    approve(offer);
    completeStep(person, category, 'CREDIT_CHECK');
  } else {
    offer.offerState = outcome;
    offer.currentEvaluationStep = undefined;
  }
  const connection = connectionFor(person, category);
  if (connection) {
    connection.offerState = outcome;
    connection.offerStateLegacy = undefined;
  }
  return instruction;
}
