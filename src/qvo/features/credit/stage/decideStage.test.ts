/*
 * Checks the routing of decideStage as a plain function, without rendering anything. Each table
 * row overrides a few defaults and names the expected screen or action. The first table covers
 * outcomes that need no evaluation or lack one, the second those that depend on the evaluation's
 * offer state, step, instruction and method.
 */
import { getOnboardingScreens } from '@qvo/navigation/useOnboardingScreens';

import { decideStage, type Evaluation, type StageInput } from './decideStage';

const STAGE = '/onboarding/credit-check-stage';
/**
 * isPendingEvaluation needs both values. The row below with only offerState 'PENDING' therefore
 * leads to the soft credit check instead of a verification.
 */
const judged = { offerState: 'PENDING', offerStateLegacy: 'PENDINGEVALUATE' } as const;

/**
 * The defaults allow both verifications, so a row states only what differs. The result is the
 * screen for 'open' and the action's name otherwise; the log level and reason aren't compared.
 */
const decide = (input: Partial<StageInput>) => {
  const decision = decideStage({
    connection: judged,
    canVerifyDocument: true,
    canVerifyIncome: true,
    isCfuPrimary: false,
    isReapply: false,
    screens: getOnboardingScreens(STAGE),
    ...input,
  });
  return decision.action === 'open' ? decision.screen : decision.action;
};

/**
 * With both verifications off, even the pending default connection takes the non-verification
 * routes.
 */
const none = { canVerifyDocument: false, canVerifyIncome: false };
it.each<[string, Partial<StageInput>]>([
  ['/onboarding/tech-issue', { connection: undefined }],
  ['/onboarding/soft-credit-check', none],
  ['/onboarding/approved', { ...none, connection: { offerState: 'APPROVED' } }],
  ['/onboarding/denied', { connection: { offerState: 'DENIED' } }],
  ['/onboarding/soft-credit-check', { connection: { offerState: 'PENDING' } }],
  ['wait', { evaluation: undefined }],
  ['/onboarding/tech-issue', { evaluation: null }],
])('goes to %s without an evaluation', (screen, input) => {
  expect(decide(input)).toBe(screen);
});

type Step = 'VerifyIncome' | 'IdentityDocumentVerification';
/**
 * The extra fields are spread last so that they can replace the 'PENDING' offer state, as the
 * denied and approved rows do.
 */
const waitingFor = (
  currentEvaluationStep: Step | undefined,
  instruction?: Evaluation['instruction'],
  more?: Evaluation['riskOffer'],
): Evaluation => ({
  instruction,
  riskOffer: { offerState: 'PENDING', currentEvaluationStep, ...more },
});
const INCOME = 'VerifyIncome';
const DOCUMENT = 'IdentityDocumentVerification';
/**
 * The method alone changes no route: 'MANUAL_REVIEW' with it still gives iv-manual-review, and
 * gives iv-hang-tight only when isCfuPrimary is set as well.
 */
const cfu = { evaluationMethod: 'CFU' } as const;

// The cast in the 'A_NEW_ONE' row gets an instruction without a route past the type check, to
// reach the fallback to the error route.
it.each<[string, Evaluation, Partial<StageInput>?]>([
  ['/onboarding/denied', waitingFor(INCOME, undefined, { offerState: 'DENIED' })],
  [
    '/onboarding/denied',
    waitingFor(INCOME, undefined, { offerState: 'APPROVED' }),
    { canVerifyIncome: false },
  ],
  ['/onboarding/denied', waitingFor(DOCUMENT), { canVerifyDocument: false }],
  ['completeStep', waitingFor(INCOME, undefined, { offerState: 'APPROVED' })],
  ['/onboarding/tech-issue', waitingFor(undefined, 'PENDING')],
  ['/onboarding/iv-income-amount', waitingFor(INCOME)],
  ['/onboarding/iv-bank-link', waitingFor(INCOME, 'NEEDS_FURTHER_VERIFICATION')],
  ['/onboarding/iv-manual-review', waitingFor(INCOME, 'MANUAL_REVIEW')],
  ['/onboarding/iv-manual-review', waitingFor(INCOME, 'MANUAL_REVIEW', cfu)],
  ['/onboarding/tech-issue', waitingFor(INCOME, 'A_NEW_ONE' as 'PENDING')],
  ['/onboarding/iv-hang-tight', waitingFor(INCOME, 'MANUAL_REVIEW', cfu), { isCfuPrimary: true }],
  ['/onboarding/cfu-waiting', waitingFor(INCOME, 'IN_PROGRESS', cfu), { isCfuPrimary: true }],
  ['/onboarding/verify-identity', waitingFor(DOCUMENT)],
  ['/onboarding/docv-resubmit', waitingFor(DOCUMENT, 'RESUBMIT')],
  ['/onboarding/docv-just-a-little-longer', waitingFor(DOCUMENT, 'MANUAL_REVIEW')],
  ['/reapply/(reapply)/verify-identity', waitingFor(DOCUMENT), { isReapply: true }],
  ['/reapply/(reapply)/tech-issue', waitingFor(INCOME, 'EXPIRED'), { isReapply: true }],
])('goes to %s with the evaluation %j', (screen, evaluation, input = {}) => {
  expect(decide({ evaluation, ...input })).toBe(screen);
});
