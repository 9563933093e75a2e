/*
 * Decides on a press whether the offer must be evaluated before the bank link opens. The link is
 * not opened here: the hook raises linkAttempt and a loading flag, and its caller mounts the
 * launcher from them. An evaluation that fails leaves both untouched, so the next press can start
 * over.
 */
import { useState } from 'react';

import { useCommonModal } from '@qvo/design-system/sheets/ModalProvider';
import { evaluateOffer } from '@qvo/features/credit/identityRequests';
import { useBusyUntilAway } from '@qvo/navigation/useBusyUntilAway';
import { useTextParams } from '@qvo/navigation/useTextParams';
import { EvaluateOfferRequestEvaluationMethod } from '@qvo/providers/api/codegen/schemas/evaluateOfferRequestEvaluationMethod';
import { useProduct } from '@qvo/providers/product/ProductProvider';
import { getLogger } from '@qvo/utils/logger';

import { useApplication } from '../useApplication';

const logger = getLogger('CFUBankLinkPage');

/** Evaluates the offer with CFU, then opens the bank link. */
export function useBankDataCheck() {
  const { openErrorModal } = useCommonModal();
  const { categoryType } = useProduct();
  const { skipEvaluateOffer } = useTextParams();
  const { offerId, refetchOffer } = useApplication();
  const { isBusy, run } = useBusyUntilAway();
  const [isLinkLoading, setIsLinkLoading] = useState(false);
  const [linkAttempt, setLinkAttempt] = useState(0);

  const openLink = () => {
    setLinkAttempt((attempt) => attempt + 1);
    // Nothing in this hook lowers the flag again. The caller has to do so through the returned
    // setIsLinkLoading.
    setIsLinkLoading(true);
  };

  const check = async () => {
    if (!offerId) {
      logger.error('CFU Bank Link: No offerId available');
      openErrorModal();
      return false;
    }
    if (skipEvaluateOffer === 'true') {
      logger.info('CFU Bank Link: Initiating Plaid Connect without evaluateOffer');
      openLink();
      return false;
    }
    try {
      await evaluateOffer(offerId, {
        categoryType,
        evaluationMethod: EvaluateOfferRequestEvaluationMethod.CFU,
      });
      // Must come before openLink: if the evaluation has already decided the offer, the link's own
      // hook then sees that decision and leads on instead of opening the link.
      await refetchOffer();
      openLink();
    } catch (error) {
      logger.error('CFU Bank Link: evaluateOffer failed', undefined, error);
    }
    return false;
  };

  return {
    isBusy: isBusy || isLinkLoading,
    check: () => void run(check),
    /** Counts the presses that opened the link. The launcher remounts for each. */
    linkAttempt,
    setIsLinkLoading,
  };
}
