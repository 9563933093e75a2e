/*
 * Declares four cookie consent events with optional properties, so a call without arguments still
 * yields `properties: {}`.
 */
import { newAnalyticsEventGroup } from '../newAnalyticsEventGroup';

export const CookieConsentManagementEvents = newAnalyticsEventGroup({
  customer_cookie_consent_initialized: 'optional',
  customer_cookie_consent_selected: 'optional',
  customer_cookie_consent_prompted: 'optional',
  customer_cookie_consent_dismissed: 'optional',
});
