/*
 * Joins the resolved template with the experiment, the viewed month's payments and the click
 * handlers, and gives home the props of the card plus the signals that change other sections. The
 * template is only resolved for the treatment group. A service issue then removes the card but not
 * the template, so values taken from the template, such as the details row, outlive the card,
 * while values taken from the card do not.
 */
import { HomeEvent } from '@qvo/analytics/eventValues';
import { useHomeRentStatusCardExperiment } from '@qvo/experimentation/eligibility/useHomeRentStatusCardExperiment';
import { router } from '@qvo/navigation/router';
import { Screens } from '@qvo/navigation/types';
import { PaymentStatusFullCategory } from '@qvo/providers/api/codegen/schemas/paymentStatusFullCategory';

import { canPayNow } from '../payments/paymentActions';
import { useViewedMonth } from '../state/useViewedMonth';
import type { RentStatusCardProps } from './RentStatusCard';
import { useRentStatusCardCta } from './useRentStatusCardCta';
import { useRentStatusCardTemplate } from './useRentStatusCardTemplate';

interface Options {
  hasServiceIssue: boolean;
  openExtendedBpWindowModal: () => void;
}

/** The rent status card and the "Rent details" row, and what they take over from the rest of home. */
export function useRentStatusGroup({ hasServiceIssue, openExtendedBpWindowModal }: Options) {
  const { isTreatment, isVariantB } = useHomeRentStatusCardExperiment();
  const { bill, payments } = useViewedMonth();
  const { navigateToCTA, logClick } = useRentStatusCardCta();
  const { template, translationOptions, showNeedMoreTimeCTA, showLearnMoreCTA, showRentDetails } =
    useRentStatusCardTemplate({ enabled: isTreatment });

  // Wraps an action so that the click is logged before the action runs. It returns the handler and
  // runs nothing itself.
  const press = (ctaType: string, act: () => void) => () => {
    logClick(ctaType);
    act();
  };
  // Without a template, or with one that pays nothing, this falls back to the down payment. The
  // flag below also requires a paying template, so that fallback alone never enables the button.
  const payment =
    template?.pays === PaymentStatusFullCategory.REPAYMENT
      ? payments.repayment
      : payments.downPayment;
  // This follows the template and not the card, so it can be true while a service issue hides the
  // card. The suppressed category reads the card, and so stays undefined in that case.
  const showRentStatusCardCta = Boolean(template?.pays) && canPayNow(payment);

  const onRentStatusCardCtaPress = () => {
    if (payment) navigateToCTA(payment, bill.currentBpDate);
  };
  const onRentStatusCardNeedMoreTimePress = press(HomeEvent.NEED_MORE_TIME, () =>
    router.navigate(Screens.NEED_MORE_TIME_EXTEND_BP),
  );
  const onRentStatusCardLearnMorePress = press(HomeEvent.LEARN_MORE, openExtendedBpWindowModal);

  // A service issue takes the card's place.
  const card = hasServiceIssue ? undefined : template;
  // Each handler is passed only when its flag holds, so the card can tell from a missing handler
  // that the action is not on offer.
  const rentStatusCardProps: RentStatusCardProps | undefined = card && {
    template: card,
    translationOptions,
    isVariantB,
    onCtaPress: showRentStatusCardCta ? onRentStatusCardCtaPress : undefined,
    onNeedMoreTimePress: showNeedMoreTimeCTA ? onRentStatusCardNeedMoreTimePress : undefined,
    onLearnMorePress: showLearnMoreCTA ? onRentStatusCardLearnMorePress : undefined,
    logClick,
  };

  return {
    isRentStatusCardTreatment: isTreatment,
    isRentStatusCardEnabled: Boolean(card),
    rentStatusCardProps,
    /** The payment list drops the button that the card already offers. */
    rentStatusCardSuppressedCategory:
      showRentStatusCardCta || showNeedMoreTimeCTA || showLearnMoreCTA ? card?.pays : undefined,
    /** The row replaces the bill status. */
    showRentDetails,
    onRentDetailsPress: press(HomeEvent.BALANCE_DETAILS, () =>
      router.navigate(Screens.BILL_DETAILS),
    ),
  };
}
