/*
 * Declares P2P update, confirmation, banner and card events. Only the two confirmation screens,
 * for address and rent amount, take properties.
 */
import { newAnalyticsEventGroup } from '../newAnalyticsEventGroup';

/**
 * Only the first letter of each word is raised, so `p2p_kyc_failure_cta_clicked` gives
 * `P2pKycFailureCtaClickedAnalyticsEvent`.
 */
export const P2PEvents = newAnalyticsEventGroup({
  p2p_update_property_cta_clicked: 'none',
  p2p_update_rent_cta_clicked: 'none',
  p2p_update_address_cta_clicked: 'none',
  p2p_kyc_failure_cta_clicked: 'none',
  screen_p2p_confirm_address: 'properties',
  p2p_confirm_address_cta_clicked: 'none',
  screen_p2p_confirm_rent_amount: 'properties',
  p2p_confirm_rent_amount_cta_clicked: 'none',
  banner_p2p_invite_sent: 'none',
  banner_p2p_invite_sent_clicked: 'none',
  card_p2p_viewed: 'none',
  card_p2p_property_update_clicked: 'none',
  card_oa_p2p_reapply_clicked: 'none',
  card_oa_p2p_relink_clicked: 'none',
  card_oa_p2p_retarget_reapply_viewed: 'none',
  card_oa_p2p_retarget_relink_viewed: 'none',
});
