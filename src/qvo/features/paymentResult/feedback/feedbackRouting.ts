/*
 * Decides where the payer goes from the result page. The checks in `handleRouting` run in order of
 * precedence, so moving one changes the destination. Closing a success modal and paying the
 * remaining fees have their own functions.
 */
import { goBackOr, router } from '@qvo/navigation/router';
import { Screens } from '@qvo/navigation/types';

import { openMembershipFeePayment } from '../membershipFees/openMembershipFeePayment';
import { THREE_D_SECURE_DECLINED } from './feedbackContent';
import type { PaymentFeedback } from './readPaymentFeedback';

/** Leaves the result page. A failure without a route of its own goes where a success would. */
export function handleRouting(params: PaymentFeedback, target?: string) {
  const { errorCode, redirectOnErrorDefaultRoute: errorRoute, redirectOnSuccessRoute } = params;
  // Comes first, so this failure returns to the previous screen even when the params name an error
  // route.
  if (errorCode === THREE_D_SECURE_DECLINED) return goBackOr(Screens.HOME);
  if (errorCode && errorRoute) {
    return errorRoute === Screens.BILLS ? router.dismissTo(errorRoute) : router.replace(errorRoute);
  }
  // A given target outranks the success route, but not an error route. It also applies to a
  // failure that has no route.
  if (target) return router.replace(target);
  // Home is told about the reactivation only here; with any other success route the flag is not
  // passed on.
  if (params.isReactivationFlow && redirectOnSuccessRoute === Screens.HOME) {
    return router.replace({
      pathname: Screens.HOME,
      params: { showMembershipReactivated: 'true' },
    });
  }
  if (redirectOnSuccessRoute === Screens.MEMBERSHIP) return router.dismissTo(Screens.MEMBERSHIP);
  return router.replace(redirectOnSuccessRoute);
}

/**
 * Accepts only a route that equals one of the `Screens` values exactly. A path with a query added,
 * for instance, matches none and leads to Home.
 */
export function leaveSuccessModal({ redirectOnSuccessRoute }: PaymentFeedback) {
  const screen = Object.values(Screens).find((path) => path === redirectOnSuccessRoute);
  router.dismissTo(screen ?? Screens.HOME);
}

/** Opens the payment again for the membership fees that a partial success left unpaid. */
export function payRemainingFees(params: PaymentFeedback) {
  // Manual payment outranks reactivation, which outranks encouragement, so just one flag is sent.
  // Flags travel as the text 'true', the way route params do.
  const { isMmfManualPay, mmfManualPayCount, isReactivationFlow } = params;
  const flow = isReactivationFlow ? { isReactivationFlow: 'true' } : { isMmfEncouragement: 'true' };
  openMembershipFeePayment(isMmfManualPay ? { isMmfManualPay: 'true', mmfManualPayCount } : flow);
}
