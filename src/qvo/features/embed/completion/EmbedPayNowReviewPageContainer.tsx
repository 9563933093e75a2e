/*
 * Loads the current bill and its payment schedule, shows them for review, and passes the chosen
 * payment on to the payment screen. useEmbedBlockingScreens runs first: it replaces this screen if
 * the user or the bill rules a payment out, and its isEmbedEligible result is handed to the bill
 * lookup. The balance from that bill then feeds the payment status request, so the schedule is
 * built on the same amount that is shown as rent.
 */
import { AnalyticsV2 } from '@varno/analytics';
import { useTranslation } from 'react-i18next';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { useHowDidYouHearAboutUs } from '@qvo/experimentation';
import { router } from '@qvo/navigation/router';
import { Screens } from '@qvo/navigation/types';
import { useAccount } from '@qvo/providers/api/hooks/useAccount';
import { useBillStatus } from '@qvo/providers/api/hooks/useBillStatus';
import { usePaymentStatus } from '@qvo/providers/api/hooks/usePaymentStatus';
import { formatDollarAmount } from '@qvo/utils/money';
import { useHasOnboardedInSession } from '@qvo/providers/embed/useHasOnboardedInSession';

import { EmbedPayNowReviewLoading } from '../EmbedPayNowReviewLoading';
import { EmbedPayNowReviewPage } from '../EmbedPayNowReviewPage';
import { useEmbedBlockingScreens } from '../routing/useEmbedBlockingScreens';

const { EmbedReviewPaymentsClickedAnalyticsEvent } = AnalyticsV2.EmbedEvents;

/** Shows an embedded renter this month's rent and its payments before the first one is made. */
export function EmbedPayNowReviewPageContainer() {
  const { t } = useTranslation('embedPayNowReview');
  const { logEvent } = useAnalytics();
  const { isHDYHAUEmbedEnabled } = useHowDidYouHearAboutUs();
  const { hasOnboardedInSession } = useHasOnboardedInSession();
  // This call also navigates: while the screen is focused, a blocking reason replaces it with
  // another page. Removing it would drop those checks along with the loading flag.
  const { isLoading, isEmbedEligible } = useEmbedBlockingScreens();
  const { billerAccountPublicId } = useAccount();
  // A null balance becomes undefined, so the code below deals with a single kind of missing
  // amount.
  const balanceAmount = useBillStatus(isEmbedEligible).balanceAmount ?? undefined;
  const { downPayment, nonMembershipPayments, isFetching } = usePaymentStatus(
    { billerAccountPublicId },
    {
      overrideEstimatedBillAmountCent: balanceAmount,
      generalizedSchedule: true,
      isEnableOverlimitPreview: true,
    },
  );

  // Carries the reviewed amount and the down payment's id to the payment screen, along with the
  // route to open on success. Both conditions must hold for the survey: with the experiment on but
  // no onboarding in this session, the user goes straight to EMBED_PAYMENT_STARTED. The overlimit
  // flag is the text 'true' because it travels as a route parameter, and it matches the option
  // used for the schedule above.
  const goOn = () => {
    void logEvent(EmbedReviewPaymentsClickedAnalyticsEvent());
    router.push({
      pathname: Screens.EMBED_MAKE_PAYMENT,
      params: {
        paymentId: downPayment?.id,
        rentAmount: balanceAmount,
        isEnableOverlimitPreview: 'true',
        redirectOnSuccessRoute:
          isHDYHAUEmbedEnabled && hasOnboardedInSession
            ? Screens.EMBED_HOW_DID_YOU_HEAR_ABOUT_US
            : Screens.EMBED_PAYMENT_STARTED,
      },
    });
  };

  // isFetching is part of the condition, so the schedule is hidden while payment data is being
  // requested and the button cannot pass on a payment that is about to change.
  if (isLoading || isFetching) return <EmbedPayNowReviewLoading />;
  return (
    <EmbedPayNowReviewPage
      title={t('title')}
      productHeader={t('productHeader')}
      rentAmount={formatDollarAmount(balanceAmount)}
      paymentSchedule={t('paymentSchedule')}
      nonMembershipPayments={nonMembershipPayments}
      handleContinueToMakePayment={goOn}
      cta={t('cta')}
    />
  );
}
