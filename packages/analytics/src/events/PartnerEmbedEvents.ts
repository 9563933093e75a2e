/*
 * Declares quick embed events from opening through plan selection and offer details to blocking
 * and warning states; every one takes properties, including the plain views.
 */
import { newAnalyticsEventGroup } from '../newAnalyticsEventGroup';

export const PartnerEmbedEvents = newAnalyticsEventGroup({
  quick_embed_application_open: 'properties',
  quick_embed_plan_selection_viewed: 'properties',
  quick_embed_plan_selection_clicked: 'properties',
  quick_embed_offer_details_viewed: 'properties',
  quick_embed_offer_details_clicked: 'properties',
  quick_embed_blocking_state_viewed: 'properties',
  quick_embed_outside_bp_warning_viewed: 'properties',
  quick_embed_outside_bp_warning_cta_clicked: 'properties',
  quick_embed_outside_bp_banner_viewed: 'properties',
});
