/*
 * Opens the payment screen for a membership fee; the caller's params come last and override the
 * two defaults.
 */
import { router } from '@qvo/navigation/router';
import { Screens } from '@qvo/navigation/types';

export function openMembershipFeePayment(params: Record<string, string | undefined>) {
  router.push({
    pathname: Screens.MAKE_PAYMENT,
    params: { forceTemplateExperience: 'true', redirectOnSuccessRoute: Screens.HOME, ...params },
  });
}
