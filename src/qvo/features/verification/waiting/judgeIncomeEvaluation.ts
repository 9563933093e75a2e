/*
 * Reduces one response of the evaluation to a single verdict, without side effects. The
 * instruction is looked at first, and the offer has a say under two of the instructions only.
 */
import { RiskOfferOfferState } from '@qvo/providers/api/codegen/schemas/riskOfferOfferState';
import { VerificationEvaluationInstruction } from '@qvo/providers/api/codegen/schemas/verificationEvaluationInstruction';

import type { Evaluation } from './useDecisionPolling';

type Verdict = 'wait' | 'approved' | 'denied' | 'manualReview' | 'techIssue';

export function judgeIncomeEvaluation({ instruction, riskOffer }: Evaluation): Verdict {
  switch (instruction) {
    case undefined:
    case null:
    case VerificationEvaluationInstruction.PENDING:
    case VerificationEvaluationInstruction.NEEDS_FURTHER_VERIFICATION:
      return 'wait';
    case VerificationEvaluationInstruction.IN_PROGRESS:
    case VerificationEvaluationInstruction.EVALUATION_COMPLETED:
      // An APPROVED offer under PENDING still waits, because that case has returned before. Here a
      // missing offer, or a state such as ACTIVE, ends in wait as well, so the next poll can
      // decide.
      if (riskOffer?.offerState === RiskOfferOfferState.APPROVED) return 'approved';
      if (riskOffer?.offerState === RiskOfferOfferState.DENIED) return 'denied';
      return 'wait';
    case VerificationEvaluationInstruction.ERROR_STATE:
    case VerificationEvaluationInstruction.RESUBMIT:
    case VerificationEvaluationInstruction.EXPIRED:
      return 'techIssue';
    default:
      // Manual review, or an instruction that this version doesn't know.
      return 'manualReview';
  }
}
