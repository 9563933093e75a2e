/*
 * Gathers what the last onboarding page needs, namely the first payment's month and whether the
 * user pays in full, and logs the screen view with that same answer. The page is held back until
 * both reads are in.
 */
import { AnalyticsV2 } from '@varno/analytics';

import { useFocusedScreenView } from '@qvo/analytics/screenViews/useFocusedScreenView';
import { useOnboardingScreens } from '@qvo/navigation/useOnboardingScreens';
import { PageNotLoaded } from '@qvo/providers/api/NotLoaded';
import { useAccount } from '@qvo/providers/api/hooks/useAccount';
import { useIsPifUser } from '@qvo/providers/api/hooks/useIsPifUser';
import { usePaymentStatus } from '@qvo/providers/api/hooks/usePaymentStatus';
import { getUnread } from '@qvo/providers/api/reads';
import { getMonthNameFromDate } from '@qvo/utils/dates';

import { ReadyToGoPage } from './ReadyToGoPage';

const { ScreenOnboardingReadyToGoAnalyticsEvent } = AnalyticsV2.OnboardingEvents;

export function OnboardingReadyToGoContainer() {
  const { ONBOARDING_HOW_DID_YOU_HEAR_ABOUT_US } = useOnboardingScreens();
  const { billerAccountPublicId } = useAccount();
  const schedule = usePaymentStatus({ billerAccountPublicId });
  const pif = useIsPifUser();
  // False means either not pay in full or not known yet, so the view key below stays undefined
  // until the answer is in, to keep the two apart.
  const isPif = pif.isReady && pif.isPif;

  useFocusedScreenView(pif.isReady ? String(isPif) : undefined, ({ path }) =>
    ScreenOnboardingReadyToGoAnalyticsEvent({ path, is_pif: isPif }),
  );

  // The pay-in-full reads are reported first; the schedule is checked only once they are ready.
  const unread = pif.isReady ? getUnread(schedule) : pif.reads;
  if (unread.length > 0) return <PageNotLoaded reads={unread} />;
  // The month is worked out from the first ten characters of billPayMonth, the length of a
  // YYYY-MM-DD date, and is undefined without a down payment.
  return (
    <ReadyToGoPage
      startingMonth={getMonthNameFromDate(schedule.downPayment?.billPayMonth?.slice(0, 10))}
      howDidYouHearScreen={ONBOARDING_HOW_DID_YOU_HEAR_ABOUT_US}
      isPif={isPif}
    />
  );
}
