/*
 * Feeds pairs of instruction and offer state straight to the function and compares the verdict,
 * with no rendering, timers or network.
 */
import { judgeIncomeEvaluation } from './judgeIncomeEvaluation';
import type { Evaluation } from './useDecisionPolling';

it.each([
  [undefined, 'APPROVED', 'wait'],
  ['PENDING', 'APPROVED', 'wait'],
  ['NEEDS_FURTHER_VERIFICATION', 'DENIED', 'wait'],
  ['IN_PROGRESS', 'ACTIVE', 'wait'],
  ['IN_PROGRESS', 'APPROVED', 'approved'],
  ['IN_PROGRESS', 'DENIED', 'denied'],
  ['EVALUATION_COMPLETED', 'PENDING', 'wait'],
  ['EVALUATION_COMPLETED', 'DENIED', 'denied'],
  ['MANUAL_REVIEW', 'PENDING', 'manualReview'],
  ['SOMETHING_NEW', 'PENDING', 'manualReview'],
  ['ERROR_STATE', 'PENDING', 'techIssue'],
  ['RESUBMIT', 'PENDING', 'techIssue'],
  ['EXPIRED', 'PENDING', 'techIssue'],
])('%s with an offer that is %s means %s', (instruction, offerState, verdict) => {
  // The cast lets plain strings through, among them SOMETHING_NEW, which has to reach the default
  // branch.
  const evaluation = { instruction, riskOffer: { offerState } } as Evaluation;
  expect(judgeIncomeEvaluation(evaluation)).toBe(verdict);
});
