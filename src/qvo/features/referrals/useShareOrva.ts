/*
 * Wraps the basic share action with the friend's credit, result callbacks and error handling. The
 * credit goes into the link both when sharing and when only the link is wanted. A share ends in
 * one of three callbacks, each given the same analytics data, and a failure also opens the error
 * modal.
 */
import { useCommonModal } from '@qvo/design-system/sheets/ModalProvider';
import { getLogger } from '@qvo/utils/logger';
import { useSingleFlight } from '@qvo/utils/useSingleFlight';

import {
  useSingularReferral,
  type UseSingularReferralHookProps,
  type UseSingularReferralHookReturn,
} from './share';
import { useIncentives } from './useIncentives';

export type ReferralAnalyticsData = UseSingularReferralHookReturn['analyticsData'];

interface Options extends UseSingularReferralHookProps {
  onShareSheetShared?: (data: ReferralAnalyticsData) => void;
  onShareSheetDismissed?: (data: ReferralAnalyticsData) => void;
  onShareSheetError?: (data: ReferralAnalyticsData, error: unknown) => void;
}

const logger = getLogger('useShareOrva');

/** Shares the referral link with the friend's credit in it. `getLink` rejects; sharing does not. */
export function useShareOrva({
  onShareSheetShared,
  onShareSheetDismissed,
  onShareSheetError,
  ...referralOptions
}: Options) {
  const { openErrorModal } = useCommonModal();
  const { analyticsData, ...referral } = useSingularReferral(referralOptions);
  // The amount is the cent value as text: 2500 gives '2500', 0 gives '0', and unknown terms give
  // ''.
  const amount = String(useIncentives().creditForRefereeCent ?? '');

  const share = useSingleFlight(async () => {
    try {
      const result = await referral.showShareSheet(amount);
      // Any result other than 'shared' counts as dismissed. The callback runs inside the try, so
      // one that throws is handled as a failed share.
      (result === 'shared' ? onShareSheetShared : onShareSheetDismissed)?.(analyticsData);
    } catch (error) {
      const { message } = error as Error;
      logger.error(`error resolving Singular Referral Details - ${message}`, undefined, error);
      onShareSheetError?.(analyticsData, error);
      openErrorModal();
    }
  });

  return { showShareSheet: () => void share(), getLink: () => referral.getLink(amount) };
}
