/*
 * Gathers the state of the whole home page into one object for rendering. The viewed month, the
 * account status and the service issue are read first, since they decide which of the other
 * sections may show, and the sections' props are then left out or filled to match. Loading state
 * from several sources is merged into a single readiness flag, which holds back view events,
 * automatic sheets and the rescheduling request until the month is there. Redirects, the survey
 * and the notifications run from here too, as hooks without a visible result.
 */
import { Analytics } from '@varno/analytics';
import { useState } from 'react';

import { AccountStatusErrorCode, ObjectType } from '@qvo/analytics/eventValues';
import { ENABLE_DEV_MENU } from '@qvo/config/environment';
import { useModalRef } from '@qvo/design-system/sheets/useModalRef';
import {
  LDServiceIssueTilePaleYellowUpdateExperiment as PaleYellowExperiment,
  useExperiment,
  useNotificationSystemV1Mar2026Experiment,
} from '@qvo/experimentation';
import { useReferrals } from '@qvo/features/referrals/useReferrals';
import { ServiceIssueTemplateSideEffect as SideEffect } from '@qvo/features/serviceIssues/ServiceIssueTemplateSideEffect';
import { useServiceIssueTemplate } from '@qvo/features/serviceIssues/useServiceIssueTemplate';
import { router } from '@qvo/navigation/router';
import { Screens } from '@qvo/navigation/types';
import { BillStatusBillStatus } from '@qvo/providers/api/codegen/schemas/billStatusBillStatus';
import { ProductConnectionStatus } from '@qvo/providers/api/codegen/schemas/productConnectionStatus';
import { useAccount } from '@qvo/providers/api/hooks/useAccount';
import { useRefetchQueries } from '@qvo/providers/api/hooks/useRefetchQueries';
import { hasFailed } from '@qvo/providers/api/reads';
import { useProduct } from '@qvo/providers/product/ProductProvider';
import { isSameMonth } from '@qvo/utils/dates';

import { useHomeBannerTemplate } from '../banners/useHomeBannerTemplate';
import { useHomeCardTemplate } from '../banners/useHomeCardTemplate';
import { useOAPortalReminder } from '../cards/useOAPortalReminder';
import { useMoveInHome } from '../moveIn/useMoveInHome';
import { useHomeNotificationTemplate } from '../notifications/useHomeNotificationTemplate';
import { useP3Notifications } from '../notifications/useNotifications';
import { usePopulateP3Notifications } from '../notifications/usePopulateP3Notifications';
import { usePostBpSurvey } from '../prompts/usePostBpSurvey';
import { useBillStatusHero } from '../rentStatus/useBillStatusHero';
import { useRentStatusGroup } from '../rentStatusCard/useRentStatusGroup';
import { useHomeSheets } from '../sheets/useHomeSheets';
import { useAccountStatusPage } from './useAccountStatusPage';
import { useForegroundRedirects } from './useForegroundRedirects';
import { useHomeParam } from './useHomeParam';
import { useViewedMonth } from './useViewedMonth';
import { useViewEvent, useWhenFocused } from './useWhenFocused';

/**
 * Derived from the hook, so a new returned field reaches the components that take this type
 * without a second declaration.
 */
export type HomeState = ReturnType<typeof useHomePage>;

const handleNavigateToDevMenu = () => router.navigate(Screens.DEV);

/** Everything that home shows and does. A section whose props are absent does not show. */
export function useHomePage() {
  const { categoryType } = useProduct();
  const { customerAddress, billerType, productStatus } = useAccount();
  const { billerAccountPublicId, bill, payments, virtualCard, dda, ...month } = useViewedMonth();
  const { currentBpDate, originalBpDate, handleMonthChange } = bill;
  const accountStatusPage = useAccountStatusPage();
  const { accountStatus, isNotCoveredState, shouldShowAccountStatus } = accountStatusPage;
  // Reads from the month and from the account status are reported together, so a failure in either
  // shows up as one unread month.
  const unread = [...month.unread, ...accountStatus.unread];
  const moveIn = useMoveInHome();
  const { isLoading, hasLoadedAnyMonth } = useFirstLoadOfMonth(
    currentBpDate,
    accountStatus.isLoading ||
      moveIn.isAutopayStatusLoading ||
      virtualCard.isLoading ||
      dda.isLoading,
  );

  // The ref and its opener are created here because they go separate ways: the opener to the
  // service issue and the rent status card, the ref to the sheet itself.
  const { modalRef: extendedBpWindowModalRef, openModal: openExtendedBpWindowModal } =
    useModalRef();
  // The side effects and the view event are taken out, so that what remains can be passed on as
  // the props of the service issue card.
  const {
    sideEffects: serviceIssueSideEffects,
    fireViewAnalytics,
    ...serviceIssue
  } = useServiceIssueTemplate({
    openExtendedBpWindowModal,
    isPaleYellowEnabled:
      useExperiment(PaleYellowExperiment) === PaleYellowExperiment.variantValues.Treatment,
  });
  // The presence of texts is the sign of a service issue. This also hides the home notification
  // and the rent status card, even in cases where the service issue card itself is held back by
  // the conditions below.
  const hasServiceIssue = Boolean(serviceIssue.translationKeys);
  const hasSideEffect = (effect: SideEffect) => Boolean(serviceIssueSideEffects?.includes(effect));
  // The rent that still goes out after a cancellation needs its payment.
  const isLastRentUnpaid =
    productStatus === ProductConnectionStatus.CANCELED &&
    bill.billStatus === BillStatusBillStatus.SERVICE_ISSUE;
  // An account status page normally hides this card, but a canceled product whose bill has a
  // service issue keeps it. A month that is not covered needs the matching side effect as well,
  // and that holds for the canceled case too.
  const shouldRenderServiceIssueCard =
    hasServiceIssue &&
    (!shouldShowAccountStatus || isLastRentUnpaid) &&
    (!isNotCoveredState || hasSideEffect(SideEffect.SHOW_SERVICE_ISSUE_CARD_IN_NOT_COVERED_STATE));

  const rentStatusGroup = useRentStatusGroup({ hasServiceIssue, openExtendedBpWindowModal });
  const hero = useBillStatusHero({
    hideStatusDescription: rentStatusGroup.isRentStatusCardTreatment && hasServiceIssue,
  });
  // The request stays set until the payment list reports that it has handled it, which is what
  // clears it. The list only sees it once home is ready.
  const rescheduleRequest = useHomeParam('openLatestPaymentForRescheduling');
  const homeNotification = useHomeNotificationTemplate();
  const homeCard = useHomeCardTemplate();
  const banner = useHomeBannerTemplate();

  // Under the new notification system, promotions move from the banner and the card to the carousel.
  const { isNotificationSystemV1Enabled } = useNotificationSystemV1Mar2026Experiment();
  const isPromotionalBanner = banner.intent.startsWith('promo_');
  // Either reason is enough to hide a promotion. A banner whose intent starts with promo_ then
  // disappears, while any other banner with a message still shows.
  const hidesPromotions = isNotificationSystemV1Enabled || shouldShowAccountStatus;
  const showBanner = Boolean(banner.message) && !(hidesPromotions && isPromotionalBanner);
  const { showReferralCard, onPressReferAFriendCTA } = useReferrals();
  const { notifications } = useP3Notifications();
  usePopulateP3Notifications();

  const isReady = !isLoading;
  // The value stays falsy until home is ready, so a view is not reported while the page is still
  // loading.
  useViewEvent(isReady && accountStateViewed(accountStatus.analytics?.error_code));
  useViewEvent(
    isReady && isNotCoveredState && accountStateViewed(AccountStatusErrorCode.NOT_COVERED),
  );
  useViewEvent(isReady && showBanner && banner.viewAnalytics);
  useViewEvent(isReady && homeCard.viewedAnalytics);
  useViewEvent(isReady && hero.oaCardViewEvent);
  // The function is part of the condition as well as the callback, so nothing is called when the
  // service issue supplies none.
  useWhenFocused(isReady && shouldRenderServiceIssueCard && fireViewAnalytics, fireViewAnalytics);

  useForegroundRedirects();
  // The survey is told whether the user is looking at the current period, since the payments
  // passed here belong to the viewed month and change with the month navigation.
  usePostBpSurvey({
    categoryType,
    downPaymentStatus: payments.downPayment?.status,
    repaymentStatus: payments.repayment?.status,
    isViewingCurrentPeriod: isSameMonth(currentBpDate, originalBpDate),
  });

  // The spreads come first, so a field written out below them, such as isLoading, wins over one of
  // the same name from a hook.
  return {
    ...useRefetchQueries(),
    ...useHomeSheets(isReady),
    ...accountStatusPage,
    ...moveIn,
    ...rentStatusGroup,
    ...hero,
    isLoading,
    hasLoadedAnyMonth,
    /** Only what has failed: the spinner covers the month while it loads. */
    unreadMonth: !isLoading && hasFailed(unread) ? unread : [],
    billerType,
    currentBpDate,
    handleMonthChange,
    bpEndDate: bill.data?.bpEndDate ?? '',
    OAPayType: bill.payType,
    billTransactionId: bill.billTransactionId,
    downPaymentId: payments.downPayment?.id,
    extendedBpWindowModalRef,
    monthNavProps: {
      customerAddress,
      currentBpDate,
      originalBpDate,
      isOrvaVozezare: bill.isOrvaVozezare,
      isBillStatusLoading: bill.isInitialLoading,
      handleMonthChange,
      isNotCoveredState,
      onDevMenuPress: ENABLE_DEV_MENU ? handleNavigateToDevMenu : undefined,
    },
    homeBanner: showBanner ? banner : undefined,
    homeCardProps: homeCard.cardProps,
    portalReminderProps: useOAPortalReminder(),
    serviceIssueProps: shouldRenderServiceIssueCard ? serviceIssue : undefined,
    homeNotificationProps: hasServiceIssue ? undefined : homeNotification,
    shouldHideOAMessagingCard: hasSideEffect(SideEffect.HIDE_OA_MESSAGING_CARD),
    paymentItemsProps: {
      billerAccountPublicId,
      overrideBpMonth: currentBpDate,
      hideDownPaymentCta: hasSideEffect(SideEffect.HIDE_DOWNPAYMENT_PAY_NOW_CTA),
      rentStatusCardSuppressedCategory: rentStatusGroup.rentStatusCardSuppressedCategory,
      openLatestPaymentForRescheduling: isReady && rescheduleRequest.isSet,
      onOpenLatestPaymentForReschedulingHandled: rescheduleRequest.clear,
    },
    showReferralCard: showReferralCard && !isNotificationSystemV1Enabled,
    onPressReferAFriendCTA,
    promotionalNotifications: isNotificationSystemV1Enabled ? notifications : [],
  };
}

/**
 * Builds the view event for an error code, or gives undefined without one so that there is nothing
 * to log. Both the template's code and the not covered code go through it.
 */
function accountStateViewed(error_code: string | undefined) {
  if (!error_code) return undefined;
  return {
    event: Analytics.Events.HOME_ACCOUNT_STATE_CARD_VIEWED,
    properties: { error_code, object_type: ObjectType.CTA },
  };
}

/** Repeating a request that failed counts as loading too, but must not hide a month already shown. */
function useFirstLoadOfMonth(bpDate: string | undefined, isAnyLoading: boolean) {
  // Holds the last month that finished loading. It is an object, so that a month finished with an
  // undefined date still differs from nothing loaded yet.
  const [shown, setShown] = useState<{ bpDate?: string }>();
  const isShown = shown !== undefined && shown.bpDate === bpDate;
  // State is set during rendering, which makes React render again at once. The check on isShown
  // ends this, because the stored month then equals the viewed one.
  if (!isAnyLoading && !isShown) setShown({ bpDate });
  // While March first loads, isLoading is true and hasLoadedAnyMonth false. Once March is stored,
  // a refetch leaves isLoading false. Moving to April while something loads makes it true again,
  // now with hasLoadedAnyMonth true. Only one month is remembered, so going back to March can show
  // loading once more.
  return { isLoading: isAnyLoading && !isShown, hasLoadedAnyMonth: shown !== undefined };
}
