/*
 * Returns callbacks that report the stages of adding a card: its success or failure, the result
 * modal and the end of a bank challenge. Callers don't wait, since the promises are dropped or
 * caught here. The onboarding flag, the experiment and the variant decide which events go out, so
 * one call may log several events or, for the modal, none.
 */
import { Analytics, AnalyticsV2 } from '@varno/analytics';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { VARIANT_TO_MULTI_CARD_ACTION } from '@qvo/analytics/eventValues';
import { useOnboardingFunnelEvents } from '@qvo/analytics/funnel/useOnboardingFunnelEvents';
import { useMultiCardsPhaseOne } from '@qvo/experimentation/eligibility/useMultiCardsPhaseOne';
import { ThreeDSecureWebviewOrigin } from '@qvo/features/payments/threeDSecureWebviewOrigin';
import type { WalletCard } from '@qvo/providers/api/codegen/models';
import { useIsPifUser } from '@qvo/providers/api/hooks/useIsPifUser';
import { getLogger } from '@qvo/utils/logger';

import type { AddCardFailureReason } from './addCardFailure';
import type { AddOrUpdateCardContentVariant } from './contentVariants';
import { formatBrand } from './formatBrand';

const { CARD_REGISTER_FAILURE, CARD_REGISTER_SUCCESSFUL, CHANGE_CARD_ERROR } = Analytics.Events;
const {
  AddUpdateCardFormSubmittedAnalyticsEvent,
  MultiCardErrorModalViewedAnalyticsEvent,
  MultiCardSuccessModalViewedAnalyticsEvent,
} = AnalyticsV2.MultiCardsEvents;

const logger = getLogger('useCardRegistrationLog');
const {
  ThreeDSecureCompleteAuthFailureAnalyticsEvent,
  ThreeDSecureCompleteAuthSuccessAnalyticsEvent,
} = AnalyticsV2.ThreeDSecureWebviewEvents;

interface Options {
  isOnboarding: boolean;
  variant?: AddOrUpdateCardContentVariant;
}

/** Tells analytics how adding a card went. Nothing waits for it, and no failure of it shows. */
export function useCardRegistrationLog({ isOnboarding, variant }: Options) {
  const { logEvent } = useAnalytics();
  const { isMultiCardsPhaseOneEnabled } = useMultiCardsPhaseOne();
  // Enabled only for onboarding, because `customer` below is the one reader of the answer and uses
  // it only then.
  const pif = useIsPifUser({ enabled: isOnboarding });
  const { trackPaymentConnected } = useOnboardingFunnelEvents({ resolveBillAmount: isOnboarding });

  // Spreading `false` adds nothing, so `is_pif` is left out until the lookup is ready instead of
  // being sent as a wrong value. Until then an onboarding event carries just `isOnboarding: true`.
  const customer = { isOnboarding, ...(isOnboarding && pif.isReady && { is_pif: pif.isPif }) };

  const logFormSubmitted = (result: {
    isSuccess: boolean;
    markPrimaryAsBackup?: boolean;
    errorCode?: string;
  }) => {
    // The form event belongs to the experiment. With it off, success and failure still log their
    // general events.
    if (!isMultiCardsPhaseOneEnabled) return;
    void logEvent(AddUpdateCardFormSubmittedAnalyticsEvent({ variant, ...result }));
  };

  return {
    success: ({ cardType, brand }: WalletCard, markPrimaryAsBackup?: boolean) => {
      void logEvent(CARD_REGISTER_SUCCESSFUL, {
        funding: cardType,
        brand: formatBrand(brand),
        ...customer,
      });
      // A rejection ends in the logger, so the caller can go straight on to the success modal.
      if (isOnboarding) {
        trackPaymentConnected(brand).catch((error) =>
          logger.error('The new card could not be reported to analytics', undefined, error),
        );
      }
      logFormSubmitted({ isSuccess: true, markPrimaryAsBackup });
    },

    failure: (reason: AddCardFailureReason, markPrimaryAsBackup?: boolean) => {
      const errorCode = reason.toLowerCase();
      // Outside onboarding a failure goes out under two names, as an error of changing a card and
      // as a failed registration. During onboarding only the second applies. Both carry the same
      // lower-case code, as does the form event.
      if (!isOnboarding) void logEvent(CHANGE_CARD_ERROR, { error_code: errorCode });
      void logEvent(CARD_REGISTER_FAILURE, { error_code: errorCode, ...customer });
      logFormSubmitted({ isSuccess: false, markPrimaryAsBackup, errorCode });
    },

    modalViewed: (isSuccess: boolean) => {
      // The event is named after the variant's action, so without a variant there is nothing to
      // report.
      if (!isMultiCardsPhaseOneEnabled || !variant) return;
      const toEvent = isSuccess
        ? MultiCardSuccessModalViewedAnalyticsEvent
        : MultiCardErrorModalViewedAnalyticsEvent;
      void logEvent(toEvent({ object_name: VARIANT_TO_MULTI_CARD_ACTION[variant] }));
    },

    challengeCompleted: (isPassed: boolean) => {
      const toEvent = isPassed
        ? ThreeDSecureCompleteAuthSuccessAnalyticsEvent
        : ThreeDSecureCompleteAuthFailureAnalyticsEvent;
      // The origin keeps challenges met during onboarding apart from those met when a card is
      // added or updated later.
      const origin = isOnboarding
        ? ThreeDSecureWebviewOrigin.ADD_CARD_ONBOARDING
        : ThreeDSecureWebviewOrigin.ADD_OR_UPDATE_CARD;
      void logEvent(toEvent({ origin }));
    },
  };
}
