/*
 * Forwards a fixed list of conversions to Singular and drops other events without an error. Screen
 * views take the same path as events, so a screen is reported only when its name is in the list.
 */
import { useMemo } from 'react';

import type { AnalyticsService } from '../types';
import { useSingularClient } from './useSingularClient';

/** The conversions that marketing is measured by; the service gets no other events. */
export const SingularSupportedEvents: ReadonlySet<string> = new Set([
  'screen_signin_phone_number',
  'phone_verified',
  'customer_account_created',
  'bill_connected',
  'underwriting_requested',
  'customer_accepted_loan',
  'payment_connected',
  'signup_completed',
  'signup_completed_oon',
  'bills_phone_verified',
  'bills_customer_account_created',
  'bills_bill_connected',
  'bills_underwriting_requested',
  'bills_customer_accepted_loan',
  'bills_payment_connected',
  'bills_signup_completed',
]);

export function useSingularAnalyticsService() {
  const client = useSingularClient();

  return useMemo(() => {
    const logEvent: AnalyticsService['logEvent'] = async (event, properties) => {
      // Both call forms become one record. A plain name without properties gets no properties key
      // at all, and that absence selects the call without arguments below.
      const record =
        typeof event === 'string' ? { event, ...(properties && { properties }) } : event;
      if (!SingularSupportedEvents.has(record.event)) return;
      if ('properties' in record) client.logEventWithArgs(record.event, record.properties);
      else client.logEvent(record.event);
    };

    return {
      setDeeplinkHandler: client.setDeeplinkHandler,
      // A change to no user logs out, because the client has separate calls for the two cases.
      onUserChanged: async ({ user }) =>
        user ? client.onUserLogIn(user.id) : client.onUserLogOut(),
      logEvent,
      logScreenView: logEvent,
    } satisfies AnalyticsService & Record<string, unknown>;
  }, [client]);
}
