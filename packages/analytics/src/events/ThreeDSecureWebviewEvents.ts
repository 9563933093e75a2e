/*
 * Declares webview and authentication results with optional properties; the spelling `chlnged`
 * carries over into the factory names that callers use.
 */
import { newAnalyticsEventGroup } from '../newAnalyticsEventGroup';

export const ThreeDSecureWebviewEvents = newAnalyticsEventGroup({
  three_d_secure_webview_loaded: 'optional',
  three_d_secure_webview_chlnged_completed: 'optional',
  three_d_secure_webview_chlnged_failed: 'optional',
  three_d_secure_complete_auth_success: 'optional',
  three_d_secure_complete_auth_failure: 'optional',
});
