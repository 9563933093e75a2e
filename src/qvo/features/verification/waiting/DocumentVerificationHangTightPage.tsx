/*
 * Shows a waiting screen while document verification is being decided, then navigates according to
 * the answer. The polling hook receives the callbacks and returns leave, through which each
 * navigation here passes. A result leads to resubmission, approval, denial or the longer-wait
 * screen, or is ignored so the page keeps waiting. A timeout also ends on the longer-wait screen,
 * while a failure only opens an error modal.
 */
import { Analytics } from '@varno/analytics';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { useCommonModal } from '@qvo/design-system/sheets/ModalProvider';
import { HangTightScreen } from '@qvo/features/credit/HangTightScreen';
import { router } from '@qvo/navigation/router';
import { RiskOfferOfferState } from '@qvo/providers/api/codegen/schemas/riskOfferOfferState';
import { VerificationEvaluationInstruction } from '@qvo/providers/api/codegen/schemas/verificationEvaluationInstruction';
import { useUserOnboardingFlow } from '@qvo/providers/api/hooks/useUserOnboardingFlow';
import { getLogger } from '@qvo/utils/logger';

import { useApprovedMove, useDecisionPolling, type Evaluation } from './useDecisionPolling';

interface Props {
  deniedScreen: string;
  justALittleLongerScreen: string;
  resubmitScreen: string;
}

const { EVALUATION_COMPLETED, RESUBMIT } = VerificationEvaluationInstruction;
const { DOCV_CONTINUE_EVALUATION_FAILURE, DOCV_CONTINUE_EVALUATION_SUCCESS } = Analytics.Events;

const logger = getLogger('DocumentVerificationHangTightPage');

export function DocumentVerificationHangTightPage({
  deniedScreen,
  justALittleLongerScreen,
  resubmitScreen,
}: Props) {
  const { logEvent } = useAnalytics();
  const { userOnboardingFlow } = useUserOnboardingFlow();
  const { openErrorModal } = useCommonModal();
  const moveOn = useApprovedMove();

  // Reads leave when called, not when created. The hook call further down must have returned
  // before this or cover runs, since leave is a const declared there.
  const park = () => leave(() => router.replace(justALittleLongerScreen));
  // Gives leave both a push and a replace for the same screen, whereas park offers only a replace.
  const cover = (screen: string) =>
    leave(
      () => router.push(screen),
      () => router.replace(screen),
    );

  const onResult = ({ instruction, riskOffer }: Evaluation) => {
    void logEvent(DOCV_CONTINUE_EVALUATION_SUCCESS, { userOnboardingFlow });
    // Other instructions carry no outcome yet, so the page stays put. The success event above is
    // still logged for them.
    if (instruction !== EVALUATION_COMPLETED && instruction !== RESUBMIT) return;
    const offerState = riskOffer?.offerState;
    logger.info('handleVerificationEvaluation', { instruction, offerState });
    // RESUBMIT wins before the offer is looked at. For EVALUATION_COMPLETED the offer state
    // decides, and a missing riskOffer gives undefined, which ends in park.
    if (instruction === RESUBMIT) cover(resubmitScreen);
    else if (offerState === RiskOfferOfferState.APPROVED) leave(() => void moveOn());
    else if (offerState === RiskOfferOfferState.DENIED) cover(deniedScreen);
    else {
      logger.info(
        'handleVerificationEvaluation: falling back with redirect to just a little longer',
      );
      park();
    }
  };

  const { leave } = useDecisionPolling({
    pollingInterval: 5_000,
    pageTimeoutDuration: 30_000,
    onResult,
    // Does not call leave, so a failed poll by itself never navigates away from this page.
    onFailure: (error) => {
      void logEvent(DOCV_CONTINUE_EVALUATION_FAILURE, { userOnboardingFlow });
      logger.error('Error polling ContinueEvaluation', undefined, error);
      openErrorModal();
    },
    onTimeout: () => {
      logger.info('Document verification polling page timeout reached.');
      park();
    },
  });

  return <HangTightScreen translationNamespace="onboardingHangTight" />;
}
