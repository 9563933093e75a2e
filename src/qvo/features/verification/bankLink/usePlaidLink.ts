/*
 * Joins the offer, the link token and the navigation into one function that a button or launcher
 * can call. The offer names the verification unless an id is given, and a decided offer replaces
 * the link with a move to the next step. Otherwise a token is taken or requested, the link opens,
 * and its handlers either push the next screen or report the error. The calling component must
 * stay mounted while a token is requested, or the link is not opened.
 */
import { Analytics } from '@varno/analytics';
import { useEffect, useState } from 'react';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { useCommonModal } from '@qvo/design-system/sheets/ModalProvider';
import { router } from '@qvo/navigation/router';
import { useUserOnboardingFlow } from '@qvo/providers/api/hooks/useUserOnboardingFlow';
import { bankLink } from '@qvo/services/bankLink/bankLink';
import type { BankLinkError } from '@qvo/services/bankLink/contract';
import { getLogger } from '@qvo/utils/logger';

import { useApplication } from '../useApplication';
import { useRefreshSuspensionStatus } from '../useRefreshSuspensionStatus';
import { useFollowDecision } from './useFollowDecision';
import { useLinkToken } from './useLinkToken';
import { VerificationType } from './verificationType';

export interface PlaidLinkOptions {
  /** Pushed after a successful link. */
  redirectToScreen: string;
  /** Defaults to the offer's income verification. */
  verificationId?: string;
}

const { IV_PLAID_LINK_ERROR, IV_PLAID_LINK_EXIT, IV_PLAID_LINK_SUCCESS } = Analytics.Events;
const LOGGED_EVENTS = ['ERROR', 'EXIT', 'FAIL_OAUTH'];

const logger = getLogger('usePlaidLink');

/** Links bank accounts to verify the user's income. */
export function usePlaidLink({ redirectToScreen, verificationId: givenId }: PlaidLinkOptions) {
  const { logEvent } = useAnalytics();
  const { openErrorModal } = useCommonModal();
  const { userOnboardingFlow } = useUserOnboardingFlow();
  const refreshSuspensionStatus = useRefreshSuspensionStatus();
  const { offer, isFetching, readOffer } = useApplication({ enabled: !givenId });
  const verificationId = givenId ?? offer?.onboardingIncomeVerificationId;
  const decision = useFollowDecision(offer);
  // No token is wanted once the offer is decided, which also stops the automatic retries.
  const token = useLinkToken(verificationId, !decision.isDecided);
  const [isFinishing, setIsFinishing] = useState(false);
  useLoggedFailures();

  const properties = {
    verificationType: VerificationType.BANK_ACCOUNT,
    userOnboardingFlow,
  };

  const onSuccess = async () => {
    void logEvent(IV_PLAID_LINK_SUCCESS, properties);
    if (givenId) {
      setIsFinishing(true);
      // Awaited before the push, so the next screen opens after the refresh. isFinishing keeps the
      // caller's loading state on meanwhile.
      await refreshSuspensionStatus();
      setIsFinishing(false);
    }
    router.push(redirectToScreen);
  };

  const onExit = (error?: BankLinkError) => {
    // An exit without an error code means the user closed the link. The token is kept, so the next
    // press opens the link without a new request.
    if (!error?.errorCode) {
      void logEvent(IV_PLAID_LINK_EXIT, properties);
      return;
    }
    void logEvent(IV_PLAID_LINK_ERROR, properties);
    logger.error('Plaid Link Exit Error', { errorCode: error.errorCode });
    // The token may have expired.
    token.forget();
    openErrorModal();
  };

  const openPlaidLink = async () => {
    if (decision.isDecided) {
      logger.warn('Conditions not met to start verification.', { offerState: offer?.offerState });
      return decision.follow();
    }
    // A press can come before the offer has loaded, so the offer is read here when no id is known
    // yet.
    const id = verificationId ?? (await readOffer())?.onboardingIncomeVerificationId;
    // Uses the result of start, because isTokenCreated still holds the value from the render in
    // which the call began.
    if (token.isTokenCreated || (id && (await token.start(id)))) {
      bankLink.open({ onSuccess, onExit });
      return;
    }
    logger.error('Plaid link token not created. Cannot open Plaid Link.');
    if (token.isMounted.current) openErrorModal();
  };

  // A pending offer counts as loading only while the id is unknown. If the offer arrives without
  // an id, loading ends and a press reports the error.
  return {
    isPlaidLinkLoading: token.isStarting || isFinishing || (!verificationId && isFetching),
    isPlaidLinkTokenCreated: token.isTokenCreated,
    openPlaidLink,
  };
}

function useLoggedFailures() {
  // onEvent returns its unsubscribe function, which the effect passes on as its cleanup.
  useEffect(
    () =>
      bankLink.onEvent(({ name, errorCode, errorMessage, errorType, linkSessionId }) => {
        if (!LOGGED_EVENTS.includes(name)) return;
        logger.error(
          `Plaid Error: Code ${errorCode} - Message ${errorMessage} - Type ${errorType} - LinkSessionId ${linkSessionId}`,
        );
      }),
    [],
  );
}
