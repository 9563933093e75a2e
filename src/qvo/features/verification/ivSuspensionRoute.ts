/*
 * Maps the server's suspension status to the screen that should be shown, without navigating
 * itself. Screens that need the verification id get it as a param, and the error screen takes
 * their place when the id is missing. The outcome of a completed evaluation is decided separately
 * in getOutcomeScreen, so it can be used without a full status.
 */
import { Screens } from '@qvo/navigation/types';
import type { ResponseOf } from '@qvo/providers/api/codegen/endpoints';
import { VerificationEvaluationInstruction } from '@qvo/providers/api/codegen/schemas/verificationEvaluationInstruction';
import { VerificationEvaluationTerminalStatus } from '@qvo/providers/api/codegen/schemas/verificationEvaluationTerminalStatus';
import { getLogger } from '@qvo/utils/logger';

const logger = getLogger('incomeVerification');

export type SuspensionStatus = ResponseOf<'suspensionVerificationStatus'>;

export interface IVSuspensionRoute {
  pathname: string;
  params?: { verificationId: string };
}

/** The route for the server's verification status. */
export function getIVSuspensionRoute({
  instruction,
  verificationId,
  terminalStatus,
}: SuspensionStatus): IVSuspensionRoute {
  // PENDING with the id v-1 gives the about screen and that id; PENDING alone gives the error
  // screen without params.
  const withId = (pathname: string): IVSuspensionRoute =>
    verificationId
      ? { pathname, params: { verificationId } }
      : { pathname: Screens.IV_SUSPENSION_ERROR };

  switch (instruction) {
    case VerificationEvaluationInstruction.PENDING:
      return withId(Screens.IV_SUSPENSION_ABOUT);
    case VerificationEvaluationInstruction.NEEDS_FURTHER_VERIFICATION:
    case VerificationEvaluationInstruction.RESUBMIT:
      return withId(Screens.IV_SUSPENSION_BANK_LINK);
    case VerificationEvaluationInstruction.IN_PROGRESS:
    case VerificationEvaluationInstruction.MANUAL_REVIEW:
      return { pathname: Screens.IV_SUSPENSION_MANUAL_REVIEW };
    case VerificationEvaluationInstruction.EVALUATION_COMPLETED:
      // Only warns: a missing outcome is not an approval, so the next line sends it to manual
      // review.
      if (!terminalStatus) {
        logger.warn(
          'IV Suspension: EVALUATION_COMPLETED but terminalStatus is not set, routing to manual review',
          { verificationId },
        );
      }
      return { pathname: getOutcomeScreen(terminalStatus) };
    case VerificationEvaluationInstruction.EXPIRED:
      return { pathname: Screens.IV_SUSPENSION_EXPIRED };
    // Takes in ERROR_STATE as well as a missing or unknown instruction. Here both branches of
    // withId lead to the error screen; the id is added if there is one.
    default:
      return withId(Screens.IV_SUSPENSION_ERROR);
  }
}

/** Anything but an approval goes to manual review. */
export const getOutcomeScreen = (terminalStatus: SuspensionStatus['terminalStatus']) =>
  terminalStatus === VerificationEvaluationTerminalStatus.APPROVED
    ? Screens.IV_SUSPENSION_APPROVED
    : Screens.IV_SUSPENSION_MANUAL_REVIEW;
