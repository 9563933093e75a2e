/*
 * Takes the user from the button press to the submitted pictures. A run looks up the verification
 * id, asks the server to start that verification, and launches the capture with the token from the
 * response. The capture then reports back through callbacks, after the run itself has ended:
 * success pushes the waiting screen, failure opens the error modal. The promise given to run
 * yields true once the capture is launched and false when the run stopped earlier.
 */
import { useQueryClient } from '@tanstack/react-query';
import { Analytics } from '@varno/analytics';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { useCommonModal } from '@qvo/design-system/sheets/ModalProvider';
import { useBusyUntilAway } from '@qvo/navigation/useBusyUntilAway';
import { router } from '@qvo/navigation/router';
import {
  getContinueEvaluationQueryKey,
  useStartVerification,
} from '@qvo/providers/api/codegen/account/account';
import type { RiskOffer } from '@qvo/providers/api/codegen/models';
import { StartVerificationRequestVerificationType } from '@qvo/providers/api/codegen/schemas/startVerificationRequestVerificationType';
import { useUserOnboardingFlow } from '@qvo/providers/api/hooks/useUserOnboardingFlow';
import { useProduct } from '@qvo/providers/product/ProductProvider';
import { captureIdentityDocument } from '@qvo/services/identityDocuments/identityDocuments';
import { getLogger } from '@qvo/utils/logger';

import { useApplication } from '../useApplication';

const { IDENTITY_DOCUMENT: verificationType } = StartVerificationRequestVerificationType;
const {
  DOCV_CTA_CLICKED,
  DOCV_DOCUMENTATION_SUBMITTED,
  DOCV_START_VERIFICATION_FAILURE,
  DOCV_START_VERIFICATION_SUCCESS,
} = Analytics.Events;

const logger = getLogger('VerifyIdentityPage');

/**
 * Undefined when there is no offer or the offer has no document verification.
 */
const getVerificationId = (offer?: RiskOffer) =>
  offer?.onboardingIdentityDocumentVerification?.verificationId;

/** Starts the verification and launches the document capture. */
export function useDocumentCapture(hangTightScreen: string) {
  const { logEvent } = useAnalytics();
  const { userOnboardingFlow } = useUserOnboardingFlow();
  const { categoryType } = useProduct();
  const { openErrorModal } = useCommonModal();
  const queryClient = useQueryClient();
  const { mutateAsync: startVerification } = useStartVerification();
  const { offer, isFetching, readOffer } = useApplication();
  const { isBusy, run } = useBusyUntilAway();
  const knownId = getVerificationId(offer);

  // The order matters: the cached evaluation is reset before the push, so the waiting screen does
  // not mount on the old answer.
  const onSuccess = () => {
    void logEvent(DOCV_DOCUMENTATION_SUBMITTED, { userOnboardingFlow });
    // A cached RESUBMIT from the last capture would end the waiting screen right away.
    void queryClient.resetQueries({ queryKey: getContinueEvaluationQueryKey({ categoryType }) });
    router.push(hangTightScreen);
  };

  // Returns false so that the catch below can pass it straight on as the result of the run.
  const fail = (message: string, error?: unknown) => {
    void logEvent(DOCV_START_VERIFICATION_FAILURE, { userOnboardingFlow });
    logger.error(message, undefined, error);
    openErrorModal();
    return false;
  };

  const capture = async () => {
    void logEvent(DOCV_CTA_CLICKED, { userOnboardingFlow });
    // An id from the loaded offer is used at once; only without one is the offer read and awaited.
    const verificationId = knownId ?? getVerificationId(await readOffer());
    if (!verificationId) {
      logger.error('There is no verification to start');
      openErrorModal();
      return false;
    }
    try {
      const response = await startVerification({
        pathParams: { verificationId },
        data: { verificationType },
      });
      void logEvent(DOCV_START_VERIFICATION_SUCCESS, { userOnboardingFlow });
      const token = response?.socureDocvTransactionToken;
      // The start may succeed and still bring no token, and the capture cannot be launched without
      // one.
      if (!token) {
        logger.error('startVerification gave no transaction token');
        openErrorModal();
        return false;
      }
      // Nothing is awaited here, so true means launched, not submitted. A later failure arrives
      // through onError, outside this try block.
      captureIdentityDocument(token, { onSuccess, onError: () => fail('socure launch failure') });
      return true;
    } catch (error) {
      return fail('startVerification - onError', error);
    }
  };

  // A fetch counts as busy only while no id is known. With a known id, a refetch in the background
  // does not make the button show as loading.
  return {
    isBusy: isBusy || (!knownId && isFetching),
    capture: () => void run(capture),
  };
}
