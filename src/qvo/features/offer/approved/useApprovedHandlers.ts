/*
 * Puts analytics in front of the approved page's Continue and tells which kind of biller the
 * renter has. The caller supplies the navigation and the event type, and gets back the handlers
 * that the page takes.
 */
import { Analytics } from '@varno/analytics';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { BillerConnectionBillerType } from '@qvo/providers/api/codegen/schemas/billerConnectionBillerType';
import useProductConnection from '@qvo/providers/api/hooks/useProductConnection';
import { getLogger } from '@qvo/utils/logger';

/** The `type` property of the continue event. */
export const ApproveConfirmationEvent = Object.freeze({ P2P: 'P2P', DEFAULT: 'default' });
type ApproveConfirmationEvent =
  (typeof ApproveConfirmationEvent)[keyof typeof ApproveConfirmationEvent];

const logger = getLogger('useApprovedHandlers');

/**
 * Both flags are false while there is no product connection, so callers treat the renter as the
 * default case until it is there.
 */
export function useApprovedBillerType() {
  const billerType = useProductConnection().productConnection?.billerConnection?.billerType;
  return {
    isP2P: billerType === BillerConnectionBillerType.P2P,
    isOA: billerType === BillerConnectionBillerType.ORVA_VOZEZARE,
  };
}

interface Handlers {
  flow: string;
  approveConfirmationType: ApproveConfirmationEvent;
  onContinue: () => unknown;
  onError?: (error: Error) => void;
  /** Not awaited, and a failure is only logged. */
  onTrackContinue?: () => Promise<unknown>;
}

/** Adds analytics to the approved page's Continue in every route tree. */
export function useApprovedHandlers({
  flow,
  approveConfirmationType,
  onContinue,
  onError,
  onTrackContinue,
}: Handlers) {
  const { logEvent } = useAnalytics();
  return {
    onContinue: () => {
      // Not awaited, so logging does not hold up the navigation.
      void logEvent(Analytics.Events.APPROVED_SCREEN_CONTINUE_PRESSED, {
        flow,
        type: approveConfirmationType,
      });
      // Without a tracker the optional call skips the catch as well, so nothing is thrown.
      onTrackContinue?.().catch((error) =>
        logger.warn('The acceptance was not tracked', undefined, error),
      );
      // Returned so that a caller can wait for an asynchronous continuation, as useApprovedProps
      // does.
      return onContinue();
    },
    onError,
  };
}
