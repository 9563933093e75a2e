/*
 * Sorts the answer to an offer evaluation into one of five outcomes. It is a pure function: the
 * caller supplies the conditions and acts on the result.
 */
import type { RiskOffer } from '@qvo/providers/api/codegen/models';
import { RiskOfferOfferState } from '@qvo/providers/api/codegen/schemas/riskOfferOfferState';

import { EvaluationStep } from '../shared/evaluationStep';

export type CreditCheckOutcome =
  'approved' | 'denied' | 'needsDocument' | 'needsIncome' | 'unexpected';

interface Conditions {
  /** Whether an application for this product may wait for a verification. */
  mayBePending: boolean;
  canVerifyDocument: boolean;
  canVerifyIncome: boolean;
}

const { APPROVED, DENIED, PENDING } = RiskOfferOfferState;

/** An applicant who needs a verification that is switched off is denied. */
export function getCreditCheckOutcome(
  { offerId, offerState, currentEvaluationStep }: RiskOffer,
  { mayBePending, canVerifyDocument, canVerifyIncome }: Conditions,
): CreditCheckOutcome {
  // Comes first, so even an APPROVED answer without an offer id is unexpected.
  if (!offerId) return 'unexpected';
  if (offerState === APPROVED) return 'approved';
  if (offerState === DENIED) return 'denied';
  // Past this line the offer is pending and is allowed to be.
  if (offerState !== PENDING || !mayBePending) return 'unexpected';

  switch (currentEvaluationStep) {
    case EvaluationStep.IDENTITY_DOCUMENT:
      return canVerifyDocument ? 'needsDocument' : 'denied';
    case EvaluationStep.INCOME:
      return canVerifyIncome ? 'needsIncome' : 'denied';
    // An unknown step, or none at all, gives no way to go on.
    default:
      return 'unexpected';
  }
}
