/*
 * Stores the schedule step in sequence: autopay into the onboarding data, then the repayment day
 * into the offer, then onNext. Each store function turns its outcome into a boolean, and the first
 * false ends the chain, so the step is left only after both are saved. A retry runs the whole
 * chain again, autopay included.
 */
import { AnalyticsV2 } from '@varno/analytics';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { useCommonModal } from '@qvo/design-system/sheets/ModalProvider';
import { useAccountOnboardingData } from '@qvo/providers/api/hooks/useAccountOnboardingData';
import { useBusyUntilAway } from '@qvo/navigation/useBusyUntilAway';
import { useAccount } from '@qvo/providers/api/hooks/useAccount';
import type { DateTime } from '@qvo/utils/dates';
import { getLogger } from '@qvo/utils/logger';

import { useUpdateOffer } from '../useUpdateOffer';
import { getRepaymentDay } from './repaymentDay';

const { SetOnboardingDataFailureAnalyticsEvent, SetOnboardingDataSuccessAnalyticsEvent } =
  AnalyticsV2.RentAutopayEvents;
const saved = { data_saved: 'autopayStatus' };

const logger = getLogger('CustomizeYourSchedulePage');

interface Options {
  onNext: () => Promise<void> | void;
  dates: readonly DateTime[];
}

interface Choice {
  day: number;
  isAutopayOn: boolean;
}

/** Saves autopay first, because accepting the offer reads it. */
export function useSubmitSchedule({ onNext, dates }: Options) {
  const { logEvent } = useAnalytics();
  const { openErrorModal } = useCommonModal();
  const { offerId } = useAccount();
  const { isFetchingOnboardingData, mergeOnboardingData } = useAccountOnboardingData({
    refetchOnMount: true,
  });
  const { updateOffer } = useUpdateOffer();
  const { isBusy, run } = useBusyUntilAway();

  // Resolves to false instead of throwing, so submit can chain it with &&. The value sent under
  // autopayOptOut says whether autopay is on, so false is the opt-out.
  const storeAutopay = async (isOn: boolean): Promise<boolean> => {
    try {
      await mergeOnboardingData({ autopayOptOut: { autopay_enabled: isOn } });
    } catch {
      void logEvent(SetOnboardingDataFailureAnalyticsEvent(saved));
      openErrorModal();
      return false;
    }
    void logEvent(SetOnboardingDataSuccessAnalyticsEvent(saved));
    return true;
  };

  const storeDay = async (repaymentDay: number): Promise<boolean> => {
    // Set only by onSuccess, so a request that ends in any other way counts as not stored.
    let isStored = false;
    const request = updateOffer({
      offerId,
      data: { repaymentDay },
      onSuccess: () => {
        isStored = true;
      },
      onError: (error) => {
        logger.error('UpdateOffer failed', undefined, error);
        openErrorModal();
      },
    });
    // The error is handled in onError; catching the rejection here lets the function return false
    // rather than throw into run.
    await request.catch(() => {});
    return isStored;
  };

  const submit = ({ day, isAutopayOn }: Choice) =>
    run(async () => {
      // The right side of && is not evaluated when autopay fails, so no offer request goes out.
      // The day is fitted to the window here, at the last moment: 30 with a window from 8 January
      // to 7 February 2026 is sent as 28.
      const isStored =
        (await storeAutopay(isAutopayOn)) && (await storeDay(getRepaymentDay(day, dates)));
      if (!isStored) return false;
      await onNext();
      return true;
    });

  // While isPreparing is true the form holds back the page, so autopay is not merged before the
  // stored data has been fetched.
  return { submit, isSubmitting: isBusy, isPreparing: isFetchingOnboardingData };
}
