/*
 * Loads what the pay-in-full approval page shows, and saves the autopay choice before moving on to
 * adding a card. Until the schedule and the stored-choice reads are in, a not-loaded page takes
 * the place of the content, with a redirect for the refused case. The choice lives in local state,
 * which the danger modal changes and the page only displays. Pressing continue writes that state
 * to the onboarding data first and navigates only if the write succeeds.
 */
import { Analytics, AnalyticsV2 } from '@varno/analytics';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { useCommonModal } from '@qvo/design-system/sheets/ModalProvider';
import { useModalRef } from '@qvo/design-system/sheets/useModalRef';
import { useLoggedScreenView } from '@qvo/analytics/screenViews/useLoggedScreenView';
import { getMembershipFeeDay } from '@qvo/features/fees/membershipFeeDate';
import { Redirect } from '@qvo/navigation/Redirect';
import { PageNotLoaded } from '@qvo/providers/api/NotLoaded';
import { useAccountOnboardingData } from '@qvo/providers/api/hooks/useAccountOnboardingData';
import { useBusyUntilAway } from '@qvo/navigation/useBusyUntilAway';
import { router } from '@qvo/navigation/router';
import { useOnboardingScreens } from '@qvo/navigation/useOnboardingScreens';
import { useGetPricingOffer } from '@qvo/providers/api/codegen/offers/offers';
import { LineItemLineItemType } from '@qvo/providers/api/codegen/schemas/lineItemLineItemType';
import { ProductConnectionCategoryType } from '@qvo/providers/api/codegen/schemas/productConnectionCategoryType';
import { useAccount } from '@qvo/providers/api/hooks/useAccount';
import { useOfferSchedule } from '@qvo/providers/api/hooks/useOfferSchedule';
import { getUnread } from '@qvo/providers/api/reads';
import { getLogger } from '@qvo/utils/logger';
import { formatDollarAmount } from '@qvo/utils/money';

import { getLineAmount } from '../approved/approvedFigures';
import { RentAutopayDangerModal } from '../autopay/RentAutopayDangerModal';
import { RentAutopayModalSource } from '../autopay/useAutopayToggle';
import { useAutopayToAccept } from '../useAutopayToAccept';
import { PifApprovalPage } from './PifApprovalPage';
import { usePifAutopayChoice } from './usePifAutopayChoice';

const { AutopayOptOutPifModalViewedAnalyticsEvent } = AnalyticsV2.PaymentPlanEvents;
const { PifApprovalContinueClickedAnalyticsEvent } = AnalyticsV2.PayInFullOnboardingEvents;
const { PROCESSING_FEE, PROPERTY_PASSTHROUGH_FEE } = LineItemLineItemType;

const logger = getLogger('PifApprovalContainer');

/** The first month's costs and the autopay choice for pay-in-full users. */
export function PifApprovalContainer() {
  const { logEvent } = useAnalytics();
  const { openErrorModal } = useCommonModal();
  const { ONBOARDING_ADD_CARD, ONBOARDING_TECH_ISSUE } = useOnboardingScreens();
  useLoggedScreenView(Analytics.Screens.ONBOARDING_PIF_APPROVAL);

  // The account is fetched again on each mount, even when a cached copy exists, and its two ids
  // feed the schedule and pricing requests below.
  const { billerAccountPublicId, offerId } = useAccount({ refetchOnMount: 'always' });
  const schedule = useOfferSchedule({ billerAccountPublicId }, {}, { retryOnMount: true });
  const { downPayment, membershipPayment } = schedule;
  // The request waits for an offer id. Pricing is not among the reads that hold back the page, so
  // the percentages can still be undefined when the page is shown.
  const { data: pricing } = useGetPricingOffer(
    { offerId },
    { categoryType: ProductConnectionCategoryType.SPLIT_RENT },
    { query: { enabled: Boolean(offerId) } },
  );
  const { currentAccountOnboardingData, mergeOnboardingData } = useAccountOnboardingData();
  // Only the reads are used here, to hold the page back until they are in; the value on screen
  // comes from the onboarding data below.
  const storedChoice = useAutopayToAccept({ enabled: true });
  // With nothing stored the choice starts as on. A stored value that arrives or changes later
  // replaces the local one, while a refetch of the same value leaves the user's toggle alone.
  const [isAutopayOn, setIsAutopayOn] = usePifAutopayChoice(
    currentAccountOnboardingData?.storedData?.autopayOptOut?.autopay_enabled,
  );
  const { modalRef, openModal, closeModal } = useModalRef();
  const { run } = useBusyUntilAway();

  const proceed = async () => {
    // Logged without waiting and before the save, so a press whose save fails is counted too, and
    // a retry counts again.
    void logEvent(PifApprovalContinueClickedAnalyticsEvent({ autopay_enabled: isAutopayOn }));
    try {
      // The save must finish before the push below; otherwise the user could move on to the card
      // with a choice that was never stored.
      await mergeOnboardingData({ autopayOptOut: { autopay_enabled: isAutopayOn } });
    } catch (error) {
      logger.error('Failed to save autopay status', undefined, error);
      openErrorModal();
      // The user stays on this page with the error modal and can press again; the true further
      // down is returned only once the push was made.
      return false;
    }
    router.push(ONBOARDING_ADD_CARD);
    return true;
  };

  // This check comes after the hooks above, since an earlier return would change how many hooks
  // run between renders.
  const unread = getUnread(schedule, ...storedChoice.reads);
  if (unread.length > 0) {
    return <PageNotLoaded reads={unread} refused={<Redirect href={ONBOARDING_TECH_ISSUE} />} />;
  }

  // The down payment total includes the processing fee, so rent is what remains after taking it
  // off: 90900 cents with a fee of 900 gives $900.00 rent, $9.00 fee and $909.00 in all. A missing
  // down payment or fee line counts as 0.
  const total = downPayment?.totalAmountCents ?? 0;
  const fee = getLineAmount(downPayment, PROCESSING_FEE) ?? 0;
  return (
    <>
      <PifApprovalPage
        rentTotalAmount={formatDollarAmount(total)}
        rentAmount={formatDollarAmount(total - fee)}
        bpFee={formatDollarAmount(fee)}
        membershipFeeAmount={formatDollarAmount(membershipPayment?.totalAmountCents)}
        autopayEnabled={isAutopayOn}
        debitCardFeePercent={pricing?.debitCardFeePercent}
        creditUtilizationFeePercent={pricing?.creditUtilizationFeePercent}
        mmfTotalAmountCents={membershipPayment?.totalAmountCents}
        mmfDay={membershipPayment && getMembershipFeeDay(schedule.payments)}
        propertyPassthroughFeeAmountCents={getLineAmount(downPayment, PROPERTY_PASSTHROUGH_FEE)}
        onContinue={() => void run(proceed)}
        onAutopayPress={() => {
          // Pressing the autopay card changes nothing yet; it records the view and opens the
          // modal, whose toggle sets the choice.
          void logEvent(AutopayOptOutPifModalViewedAnalyticsEvent());
          openModal();
        }}
      />
      <RentAutopayDangerModal
        ref={modalRef}
        autopayStatus={isAutopayOn}
        onPressToggleAutopay={setIsAutopayOn}
        onPressClose={closeModal}
        source={RentAutopayModalSource.ONBOARDING}
      />
    </>
  );
}
