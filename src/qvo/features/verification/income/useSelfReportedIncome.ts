/*
 * Sends the stated income to the server and chooses the next screen by the response. The
 * verification id is either given by the caller or taken from the offer, which is read on demand
 * if it is not loaded yet. On failure the error modal opens and the user stays on the page. The
 * promise passed to run yields true after a push and false when nothing was navigated to.
 */
import { Analytics } from '@varno/analytics';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { useCommonModal } from '@qvo/design-system/sheets/ModalProvider';
import { useBusyUntilAway } from '@qvo/navigation/useBusyUntilAway';
import { router } from '@qvo/navigation/router';
import { useSelfReportIncome } from '@qvo/providers/api/codegen/account/account';
import { useUserOnboardingFlow } from '@qvo/providers/api/hooks/useUserOnboardingFlow';
import { getLogger } from '@qvo/utils/logger';

import { useApplication } from '../useApplication';
import { useRefreshSuspensionStatus } from '../useRefreshSuspensionStatus';

export interface SelfReportedIncomeOptions {
  /** Pushed when the server needs further verification. */
  redirectToBankLink: string;
  /** Pushed otherwise. */
  redirectToHangTight: string;
  /** Defaults to the offer's income verification. */
  verificationId?: string;
  /** Called with true when the request starts, and with false if it fails. */
  onSendingChange?: (isSending: boolean) => void;
}

const { IV_SELF_REPORT_INCOME_FAILURE, IV_SELF_REPORT_INCOME_SUCCESS } = Analytics.Events;

const logger = getLogger('IncomeAmountPage');

/** Submits the income and navigates by the response. */
export function useSelfReportedIncome({
  redirectToBankLink,
  redirectToHangTight,
  verificationId: givenId,
  onSendingChange,
}: SelfReportedIncomeOptions) {
  const { logEvent } = useAnalytics();
  const { userOnboardingFlow } = useUserOnboardingFlow();
  const { openErrorModal } = useCommonModal();
  const { mutateAsync: selfReportIncome } = useSelfReportIncome();
  const refreshSuspensionStatus = useRefreshSuspensionStatus();
  // A given id makes the offer unnecessary, so it is not fetched then.
  const { offer, isFetching, readOffer } = useApplication({ enabled: !givenId });
  const { isBusy, run } = useBusyUntilAway();
  const knownId = givenId ?? offer?.onboardingIncomeVerificationId;

  const handleSelfReportIncome = async (amountInCents: number): Promise<boolean> => {
    const verificationId = knownId ?? (await readOffer())?.onboardingIncomeVerificationId;
    if (!verificationId) {
      logger.error('There is no verification to report an income for');
      openErrorModal();
      return false;
    }
    // Comes after the id check, so a run that stops there never signals a start that would have to
    // be taken back.
    onSendingChange?.(true);
    try {
      // The request takes dollars while callers pass cents: 7,000,000 becomes 70,000.
      const response = await selfReportIncome({
        pathParams: { verificationId },
        data: { annualIncomeDollar: amountInCents / 100 },
      });
      void logEvent(IV_SELF_REPORT_INCOME_SUCCESS, { userOnboardingFlow });
      // Awaited before the push, so the suspension status is refreshed before the next screen
      // opens. Without a given id this step is skipped.
      if (givenId) await refreshSuspensionStatus();
      // A missing response or flag counts as no further verification.
      if (response?.needFurtherVerification) {
        // Passes on only an id the caller gave; one found through the offer is not put into the
        // route.
        router.push({ pathname: redirectToBankLink, params: { verificationId: givenId } });
      } else {
        router.push(redirectToHangTight);
      }
      return true;
    } catch (error) {
      void logEvent(IV_SELF_REPORT_INCOME_FAILURE, { userOnboardingFlow });
      logger.error('Error during self report income request', undefined, error);
      // Only failure takes the signal back. After success it stays true while the screen is being
      // left.
      onSendingChange?.(false);
      openErrorModal();
      return false;
    }
  };

  // Loading the offer counts as busy only as long as no id is known.
  return {
    isBusy: isBusy || (!knownId && isFetching),
    report: (amountInCents: number) => void run(() => handleSelfReportIncome(amountInCents)),
  };
}
