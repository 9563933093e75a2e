import type { OnboardingScreens } from '@qvo/navigation/useOnboardingScreens';
import { Screens } from '@qvo/navigation/types';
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
} from './instructionRoutes';

/** What the service says about an application that is not decided yet. */
export interface Evaluation {
  riskOffer?: RiskOffer;
  instruction?: VerificationEvaluationInstruction;
}

export interface StageInput {
  connection?: Pick<ProductConnection, 'offerState' | 'offerStateLegacy'>;
  /** Absent while it is being asked for, null when there is none to be had. */
  evaluation?: Evaluation | null;
  canVerifyDocument: boolean;
  canVerifyIncome: boolean;
  /** Whether the user may qualify by bank data. */
  isCfuPrimary: boolean;
  isReapply: boolean;
  screens: OnboardingScreens;
}

export type StageDecision =
  | { action: 'wait' }
  | { action: 'completeStep' }
  | { action: 'open'; screen: string; level: 'info' | 'warn' | 'error'; reason: string };

const { APPROVED, DENIED, PENDING } = RiskOfferOfferState;

/** Whether the service still judges the application, or waits for the user with that. */
export const isPendingEvaluation = (connection: StageInput['connection']): boolean =>
  connection?.offerStateLegacy === ProductConnectionOfferStateLegacy.PENDINGEVALUATE &&
  connection.offerState === PENDING;

/** Where a user has to go who comes back to an unfinished credit check. */
export function decideStage(input: StageInput): StageDecision {
  const { connection, evaluation, canVerifyDocument, canVerifyIncome, screens } = input;
  const open = (
    screen: string,
    reason: string,
    level: 'info' | 'warn' | 'error' = 'info',
  ): StageDecision => ({ action: 'open', screen, reason, level });
  const giveUp = (reason: string) => open(screens.ONBOARDING_TECH_ISSUE, reason, 'error');

  if (!connection?.offerState) return giveUp('Product connection not found.');
  const canVerify = canVerifyDocument || canVerifyIncome;
  if (!canVerify || !isPendingEvaluation(connection)) {
    return open(
      getDecidedScreen(connection.offerState, screens),
      'Non-verification flow: routing to screen',
    );
  }
  if (evaluation === undefined) return { action: 'wait' };
  if (!evaluation) return giveUp('continueEvaluation failed or returned no data.');

  const { offerState, currentEvaluationStep: step } = evaluation.riskOffer ?? {};
  const isIncomeStep = step === EvaluationStep.INCOME;
  const isDocumentStep = step === EvaluationStep.IDENTITY_DOCUMENT;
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
  if (offerState === APPROVED) return { action: 'completeStep' };
  if (!isIncomeStep && !isDocumentStep) {
    return giveUp('In verification flow but no valid step found');
  }
  return open(getVerificationScreen(evaluation, input), `${step}: routing to screen`);
}

function getDecidedScreen(offerState: string, screens: OnboardingScreens): string {
  if (offerState === APPROVED) return screens.ONBOARDING_APPROVED;
  return offerState === DENIED ? screens.ONBOARDING_DENIED : screens.ONBOARDING_SOFT_CREDIT_CHECK;
}

function getVerificationScreen(
  { riskOffer, instruction }: Evaluation,
  { isCfuPrimary, isReapply, screens }: StageInput,
): string {
  const isIncomeStep = riskOffer?.currentEvaluationStep === EvaluationStep.INCOME;
  // Without an instruction nothing has been begun. The service may learn new ones before the app does.
  const key = instruction ?? VerificationEvaluationInstruction.PENDING;
  const isCfu = riskOffer?.evaluationMethod === RiskOfferEvaluationMethod.CFU;
  if (isIncomeStep && isCfu && isCfuPrimary) {
    return screens[`ONBOARDING_${cfuPrimaryIncomeInstructionRoutes[key] ?? 'TECH_ISSUE'}`];
  }
  const routes = isIncomeStep ? incomeInstructionRoutes : documentInstructionRoutes;
  const name = routes[key] ?? 'TECH_ISSUE';
  return isReapply ? Screens[`REAPPLY_${name}`] : screens[`ONBOARDING_${name}`];
}
