/*
 * Turns the bill's service issue into the texts and handlers of the landing page. The variant is
 * chosen first, because its next step decides whether payments are read at all. The variant's
 * action names are then looked up in two tables of handlers, which log before they navigate.
 * Asking for more time can be either the second button or a link in the description.
 */
import { AnalyticsV2 } from '@varno/analytics';

import { useExtendBPWindowGAFF } from '@qvo/features/serviceIssues/useExtendBPWindowGAFF';
import { router } from '@qvo/navigation/router';
import { Screens, type ScreenPath } from '@qvo/navigation/types';
import { useAccount } from '@qvo/providers/api/hooks/useAccount';
import { useBillStatus } from '@qvo/providers/api/hooks/useBillStatus';
import { usePaymentStatus } from '@qvo/providers/api/hooks/usePaymentStatus';
import { formatLocalDate, getEasternDay } from '@qvo/utils/dates';
import { formatDollarAmount } from '@qvo/utils/money';
import { getCurrentAmount } from '@qvo/utils/payments/getCurrentAmount';

import { getLandingVariant, type LandingAction } from './landingVariants';
import { useGuidedEvents } from './useGuidedEvents';

const {
  GuidedSiLandingNextClickedAnalyticsEvent,
  GuidedSiLandingSecondaryCtaClickedAnalyticsEvent,
} = AnalyticsV2.GuidedServiceIssueEvents;

/** The texts and actions of the landing page for the bill's service issue. */
export function useGuidedLandingPageConfig() {
  const { billerAccountPublicId } = useAccount();
  const bill = useBillStatus();
  const guided = useGuidedEvents();
  const { eligibleForBPExtension } = useExtendBPWindowGAFF();
  // An error in the guided state counts as no right to overwrite, so a zero balance then leads
  // home and not to entering a rent.
  const variant = getLandingVariant(bill.serviceIssueCode, guided.canOverwrite && !guided.hasError);
  const { contentKey, next, secondary } = variant;
  const payments = usePaymentStatus(
    { billerAccountPublicId },
    {},
    { enabled: next === 'makePayment' },
  );

  // An additional down payment takes precedence over the regular one. With neither, paymentId is
  // undefined.
  const paymentId = (payments.additionalDownPayment ?? payments.downPayment)?.id;
  const params = { paymentId, redirectOnSuccessRoute: Screens.HOME };
  const pushForIssue = (pathname: ScreenPath) =>
    router.push({ pathname, params: { ...params, isServiceIssue: 'true' } });
  // An episodic bill goes to the payment review without the isServiceIssue flag; other bills go to
  // the payment page with it.
  const actions: Record<LandingAction, () => void> = {
    reviewRent: () => router.push(Screens.GUIDED_SERVICE_ISSUES_REVIEW_RENT),
    updateRent: () => router.push(Screens.GUIDED_SERVICE_ISSUES_UPDATE_RENT),
    goHome: () => router.dismissTo(Screens.HOME),
    makePayment: () =>
      bill.isEpisodic
        ? router.navigate({ pathname: Screens.REVIEW_PAYMENTS, params })
        : pushForIssue(Screens.MAKE_PAYMENT),
  };

  // Builds the handler only. The ctaType tells the button and the inline link apart in the logged
  // event.
  const secondaryAction = (ctaType: string, navigate: () => void) => () => {
    guided.log(GuidedSiLandingSecondaryCtaClickedAnalyticsEvent, { cta_type: ctaType });
    navigate();
  };
  // Returns undefined when no extension can be offered, and the page leaves out the button or link
  // on that basis.
  const askForMoreTime = (ctaType: string) =>
    eligibleForBPExtension && !bill.isOrvaVozezare
      ? secondaryAction(ctaType, () => router.push(Screens.GUIDED_SERVICE_ISSUES_NEED_MORE_TIME))
      : undefined;
  const secondaryActions = {
    needMoreTime: askForMoreTime('extend_bp_need_more_time'),
    changeCard: secondaryAction('change_card', () => pushForIssue(Screens.CHANGE_CARD)),
  };
  // Example: for UPDATE_DEBIT_CARD with an extension on offer, the button changes the card, the
  // link asks for time, and the key becomes "landingPageUpdateDebitCard.descriptionWithExtension".
  // With "needMoreTime" the button already asks for time, so there is no link.
  const onInlineLink =
    secondary === 'changeCard' ? askForMoreTime('extend_bp_request_extension') : undefined;

  return {
    variant,
    descriptionI18nKey: `${contentKey}.${onInlineLink ? 'descriptionWithExtension' : 'description'}`,
    onNext: () => {
      if (!next) return;
      guided.log(GuidedSiLandingNextClickedAnalyticsEvent);
      actions[next]();
    },
    onSecondaryCta: secondary && secondaryActions[secondary],
    onInlineLink,
    isLoading: bill.isLoading || guided.isLoading || payments.isLoading,
    serviceIssueCode: bill.serviceIssueCode,
    transValues: {
      month: bill.month,
      actualBalance: formatDollarAmount(bill.actualBalance, { showCents: false }),
      estimatedBalance: formatDollarAmount(bill.estimatedBalance, { showCents: false }),
      bpEndDate: formatLocalDate(getEasternDay(bill.data?.bpEndDate)),
      time: '3:00 PM ET',
      downpaymentAmount: formatDollarAmount(getCurrentAmount(payments.downPayment)),
      downPaymentMethod: payments.downPaymentMethod,
    },
  };
}
