/*
 * Builds the button actions that the template rows share. Each exported action is wrapped in
 * tileAction, so a press is logged before the router or a modal callback runs. The target is
 * chosen at press time from the context: the autopay status decides between reviewing and paying,
 * and the guided flag decides between the guided intro and a single screen.
 */
import { router } from '@qvo/navigation/router';
import { Screens, type ScreenPath } from '@qvo/navigation/types';

import { logServiceIssueTileCtaClick } from './clickAnalytics';
import { hasAutopay, type ServiceIssueAction } from './rowBuilders';

/** Logs the tile click, then runs the action. */
export const tileAction =
  (action: ServiceIssueAction): ServiceIssueAction =>
  (context) => {
    // Logging comes first, so the click is recorded even if the action throws.
    logServiceIssueTileCtaClick(context);
    action(context);
  };

/**
 * Takes a bare screen and sends no params with it.
 */
export const pushAction = (screen: ScreenPath) => tileAction(() => router.push(screen));

/** The route to a screen that resolves the issue and then returns home. */
export const serviceIssueRoute = (
  pathname: ScreenPath,
  params: Record<string, string | undefined> = {},
) => ({
  pathname,
  params: { isServiceIssue: 'true', redirectOnSuccessRoute: Screens.HOME, ...params },
});

export const reviewPaymentsRoute = (paymentId: string | undefined) => ({
  pathname: Screens.REVIEW_PAYMENTS,
  params: { paymentId, redirectOnSuccessRoute: Screens.HOME },
});

/** Without autopay there is no schedule yet, so the user reviews one before paying. */
const reviewOrPush = (screen: ScreenPath) =>
  tileAction((context) => {
    const { paymentId } = context;
    // Only an explicit DISABLED leads to the review. A bill without an autopay status goes to the
    // given screen, with the payment id and the params that return the user home.
    if (hasAutopay('DISABLED')(context)) router.navigate(reviewPaymentsRoute(paymentId));
    else router.push(serviceIssueRoute(screen, { paymentId }));
  });

const guidedOrPush = (screen: ScreenPath) =>
  tileAction(({ isGuidedServiceIssueFlow }) =>
    router.push(isGuidedServiceIssueFlow ? Screens.GUIDED_SERVICE_ISSUES_INTRO : screen),
  );

export const firstPaymentAction = reviewOrPush(Screens.MAKE_PAYMENT);
export const changeCardAction = reviewOrPush(Screens.CHANGE_CARD);
export const guidedAction = pushAction(Screens.GUIDED_SERVICE_ISSUES_INTRO);
export const confirmRentAction = guidedOrPush(Screens.SERVICE_ISSUES_CONFIRM_RENT);
export const updateRentAction = guidedOrPush(Screens.SERVICE_ISSUES_UPDATE_RENT);
/**
 * The modal callback is optional in the context; without it the press is logged and nothing opens.
 */
export const learnMoreAction = tileAction((context) => context.openExtendedBpWindowModal?.());
export const needMoreTimeAction = pushAction(Screens.NEED_MORE_TIME_EXTEND_BP);
export const relinkAction = tileAction(() =>
  router.push({ pathname: Screens.RELINK_PROPERTY_SEARCH, params: { isServiceIssueFlow: 'true' } }),
);
