/*
 * Answers a fixed list of endpoints with an empty object and leaves the state alone, so that a
 * request to one of them still gets a regular answer.
 */
import type { RouteTable } from '../wire';

/** Endpoints that nothing on the phone calls, or whose answer no screen reads. */
export function unusedRoutes(routes: RouteTable): void {
  for (const path of [
    '/external/chat-bot',
    '/account/qvo/eligibility',
    '/account/cookie-consents',
    '/biller/:ba/match-status',
    '/biller/pre-connection',
    '/biller/prefills',
    '/biller/embed/prefill',
    '/onboarding-data',
    '/payment/:ba/status/:paymentId/comparison',
    '/payment/statuses',
    '/payment/partial-repayment/eligibility',
  ]) {
    // Registered through customer, like the POST list below, whereas the last route is open. Two
    // paths stand in both lists, once for each method.
    routes.customer('GET', path, () => ({}));
  }
  for (const path of [
    '/account/auth/token',
    '/account/partner/token',
    '/account/embed/quick-onboarding',
    '/account/biller-account/create',
    '/account/onboarding/log-action',
    '/account/onboarding/complete-evaluation',
    '/account/notifications/jwt',
    '/account/cookie-consents',
    '/biller/pre-connection/waitlist',
    '/biller/:ba/p2p-connection-status',
    '/biller/embed/token',
    '/onboarding-data',
    '/payment/charge/mmf',
  ]) {
    routes.customer('POST', path, () => ({}));
  }
  routes.open('POST', '/account/partner/token/validate', () => ({}));
}
