/*
 * Tracks screen views for the app's router by handing the shared tracker its two inputs: the full
 * map from path to screen view, and the set of screens whose view also reports the screen before
 * it. The component keeps no state of its own; lookup and logging happen in
 * AnalyticsScreenTracking.
 */
import { Screens } from '@qvo/navigation/types';

import { AnalyticsScreenTracking } from './AnalyticsScreenTracking';
import { PATH_TO_SCREEN_MAP } from './pathToScreenMap';

/**
 * Membership adds a previous_screen property to the view. Opening add-funds from home logs
 * previous_screen "screen_home_viewed", while settings, which is not listed, logs its path alone.
 * A listed screen still goes without the property when there is no earlier name to give, as with
 * home on app start.
 */
const SCREENS_WITH_PREVIOUS_SCREEN: ReadonlySet<string> = new Set([
  Screens.ADD_FUNDS,
  Screens.WITHDRAW_FUNDS,
  Screens.ORVA_FUNDS_EDUCATION,
  Screens.ORVA_FUNDS_EDUCATION_REFRESH,
  Screens.PAYMENT_METHODS,
  Screens.SETTINGS_PAYMENT_METHODS,
  Screens.CHANGE_CARD,
  Screens.MAKE_PAYMENT,
  Screens.CHANGE_INSTALLMENTS,
  Screens.REVIEW_PAYMENTS,
  Screens.TRANSACTION_DETAILS,
  Screens.RENT_TRANSACTION_DETAILS,
  Screens.SERVICE_ISSUES_CONFIRM_RENT,
  Screens.BILL_DETAILS,
  Screens.HOME,
  Screens.NEED_HELP_DDA,
]);

/** Mounted once in the root layout; tracks the whole app. */
export function RouterScreenTracking({ disabled }: { disabled?: boolean }) {
  // Both inputs are module constants, so they keep the same identity across renders. An omitted
  // disabled is passed on as undefined.
  return (
    <AnalyticsScreenTracking
      screenMap={PATH_TO_SCREEN_MAP}
      screensWithPreviousScreen={SCREENS_WITH_PREVIOUS_SCREEN}
      disabled={disabled}
    />
  );
}
