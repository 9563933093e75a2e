/*
 * Supplies the card's click logging and its payment navigation. Both payment properties and route
 * are derived from the same pay situation, and each click carries the experiment variant.
 */
import { Analytics } from '@varno/analytics';

import { HomeEvent } from '@qvo/analytics/eventValues';
import { useAnalytics } from '@qvo/analytics/useAnalytics';
import { useHomeRentStatusCardExperiment } from '@qvo/experimentation/eligibility/useHomeRentStatusCardExperiment';
import { router } from '@qvo/navigation/router';
import type { PaymentStatusFull } from '@qvo/providers/api/codegen/models';

import { getCtaProperties, getPayRoute, usePaySituation } from '../payments/paymentActions';

export function useRentStatusCardCta() {
  const { logEvent } = useAnalytics();
  const { variant } = useHomeRentStatusCardExperiment();
  const situation = usePaySituation();

  // Extra properties are spread first, so the card's own fields win over any of the same name.
  const logClick = (cta_type: string, properties = {}) =>
    void logEvent(Analytics.Events.HOME_CLICKED, {
      ...properties,
      object_name: HomeEvent.RENT_STATUS_CARD_CTA,
      cta_type,
      rent_status_card_variant: variant,
    });
  const navigateToCTA = (payment: PaymentStatusFull, overrideBpMonth: string | undefined) => {
    logClick(HomeEvent.MAKE_PAYMENT, getCtaProperties(payment, situation));
    // overrideBpMonth comes after the spread and so replaces any value in situation, even when it
    // is undefined.
    router.navigate(getPayRoute(payment, { ...situation, overrideBpMonth }));
  };
  return { navigateToCTA, logClick };
}
