/*
 * Decides where a user with an unfinished credit check goes next, without side effects: the caller
 * navigates and logs. The checks run from general to specific, first the connection, then whether
 * a verification applies, then the evaluation's offer state and step. Only a pending offer with a
 * step that the user can verify reaches the instruction routes. The order matters, because several
 * checks overlap and the first match wins.
 */
import type { OnboardingScreens } from '@qvo/navigation/useOnboardingScreens';
import type { ProductConnection, RiskOffer } from '@qvo/providers/api/codegen/models';
import { ProductConnectionOfferStateLegacy } from '@qvo/providers/api/codegen/schemas/productConnectionOfferStateLegacy';
import { RiskOfferEvaluationMethod } from '@qvo/providers/api/codegen/schemas/riskOfferEvaluationMethod';
import { RiskOfferOfferState } from '@qvo/providers/api/codegen/schemas/riskOfferOfferState';
import { VerificationEvaluationInstruction } from '@qvo/providers/api/codegen/schemas/verificationEvaluationInstruction';

import { EvaluationStep } from '../shared/evaluationStep';
import {
  cfuPrimaryIncomeInstructionRoutes,
  documentInstructionRoutes,
  incomeInstructionRoutes,
  nonVerificationFlowRoutes,
  reapplyDocumentInstructionRoutes,
  reapplyIncomeInstructionRoutes,
} from './instructionRoutes';

/**
 * Both fields may be missing. Without a risk offer there is neither an offer state nor a step, so
 * the decision is the tech issue screen.
 */
export interface Evaluation {
  riskOffer?: RiskOffer;
  instruction?: VerificationEvaluationInstruction;
}

export interface StageInput {
  connection?: Pick<ProductConnection, 'offerState' | 'offerStateLegacy'>;
  /** Undefined while loading, null if the request failed or returned nothing. */
  evaluation?: Evaluation | null;
  canVerifyDocument: boolean;
  canVerifyIncome: boolean;
  /** Whether the user may qualify by bank data. */
  isCfuPrimary: boolean;
  isReapply: boolean;
  screens: OnboardingScreens;
}

/**
 * Only 'open' carries a screen. Its level and reason are meant for the caller's log entry.
 */
export type StageDecision =
  | { action: 'wait' }
  | { action: 'completeStep' }
  | { action: 'open'; screen: string; level: 'info' | 'warn' | 'error'; reason: string };

const { APPROVED, DENIED, PENDING } = RiskOfferOfferState;

/** Whether the offer is still being evaluated or needs a verification. */
export const isPendingEvaluation = (connection: StageInput['connection']): boolean =>
  connection?.offerStateLegacy === ProductConnectionOfferStateLegacy.PENDINGEVALUATE &&
  connection.offerState === PENDING;

export function decideStage(input: StageInput): StageDecision {
  const { connection, evaluation, canVerifyDocument, canVerifyIncome, screens } = input;
  const open = (
    screen: string,
    reason: string,
    level: 'info' | 'warn' | 'error' = 'info',
  ): StageDecision => ({ action: 'open', screen, reason, level });
  // These failures share one screen, so the logged reason is what tells them apart.
  const giveUp = (reason: string) => open(screens.ONBOARDING_TECH_ISSUE, reason, 'error');

  if (!connection?.offerState) return giveUp('Product connection not found.');
  const canVerify = canVerifyDocument || canVerifyIncome;
  // Here the connection's offer state alone picks the screen. A state without an entry in the
  // table falls back to the soft credit check.
  if (!canVerify || !isPendingEvaluation(connection)) {
    return open(
      nonVerificationFlowRoutes(screens)[connection.offerState] ??
        screens.ONBOARDING_SOFT_CREDIT_CHECK,
      'Non-verification flow: routing to screen',
    );
  }
  // Has to come before the next check, which would also match undefined and show a tech issue
  // while the evaluation is still loading.
  if (evaluation === undefined) return { action: 'wait' };
  if (!evaluation) return giveUp('continueEvaluation failed or returned no data.');

  const { offerState, currentEvaluationStep: step } = evaluation.riskOffer ?? {};
  const isIncomeStep = step === EvaluationStep.INCOME;
  const isDocumentStep = step === EvaluationStep.IDENTITY_DOCUMENT;
  // Comes before the approval check on purpose of order: an 'APPROVED' offer whose step is income,
  // for a user with canVerifyIncome false, is denied rather than completed.
  if (
    offerState === DENIED ||
    (isIncomeStep && !canVerifyIncome) ||
    (isDocumentStep && !canVerifyDocument)
  ) {
    return open(
      screens.ONBOARDING_DENIED,
      'Routing to DENIED based on continueEvaluation response or ineligibility.',
      'warn',
    );
  }
  // Comes before the step check because an approved offer may have no step left, and would
  // otherwise end as a tech issue.
  if (offerState === APPROVED) return { action: 'completeStep' };
  if (!isIncomeStep && !isDocumentStep) {
    return giveUp('In verification flow but no valid step found');
  }
  return open(getVerificationScreen(evaluation, input), `${step}: routing to screen`);
}

function resolveVerifyIncomeStepVerificationScreenMapping(
  isReapply: boolean,
  isCfuPrimary: boolean,
  isCfuEvaluation: boolean,
  screens: OnboardingScreens,
) {
  // Both conditions are needed, and they win over isReapply: a reapplying user with a CFU
  // evaluation and isCfuPrimary gets the CFU routes.
  if (isCfuEvaluation && isCfuPrimary) return cfuPrimaryIncomeInstructionRoutes(screens);
  return isReapply ? reapplyIncomeInstructionRoutes : incomeInstructionRoutes(screens);
}

function getVerificationScreen(
  { riskOffer, instruction }: Evaluation,
  { isCfuPrimary, isReapply, screens }: StageInput,
): string {
  const isCfu = riskOffer?.evaluationMethod === RiskOfferEvaluationMethod.CFU;
  const documentRoutes = isReapply
    ? reapplyDocumentInstructionRoutes
    : documentInstructionRoutes(screens);
  // decideStage lets only the income and document steps through to here, so whatever isn't income
  // is a document step. A third step would need its own branch.
  const routes =
    riskOffer?.currentEvaluationStep === EvaluationStep.INCOME
      ? resolveVerifyIncomeStepVerificationScreenMapping(isReapply, isCfuPrimary, isCfu, screens)
      : documentRoutes;
  // No instruction means nothing has started. One that this version doesn't know is an error.
  const { PENDING: NOT_STARTED, ERROR_STATE } = VerificationEvaluationInstruction;
  // A missing instruction is looked up as PENDING, so a fresh income step opens iv-income-amount.
  // An instruction without a route, such as one newly added by the server, yields undefined and
  // takes the ERROR_STATE route.
  return routes[instruction ?? NOT_STARTED] ?? routes[ERROR_STATE];
}
