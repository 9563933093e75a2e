/*
 * Declares three name-only events whose factories keep the shortened spelling, as in
 * `CancelMbrshpWithdrawFundsCtaClkdAnalyticsEvent`.
 */
import { newAnalyticsEventGroup } from '../newAnalyticsEventGroup';

export const CancelMembershipEvents = newAnalyticsEventGroup({
  cancel_mbrshp_withdraw_funds_shown: 'none',
  cancel_mbrshp_withdraw_funds_cta_clkd: 'none',
  cancel_mbrshp_withdraw_funds_cncl_clkd: 'none',
});
