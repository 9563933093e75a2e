/*
 * Declares modal events; only the backdrop click has the 'properties' kind, the others may omit
 * them.
 */
import { newAnalyticsEventGroup } from '../newAnalyticsEventGroup';

export const ModalNavigationEvents = newAnalyticsEventGroup({
  modal_close_button_clicked: 'optional',
  modal_backdrop_clicked: 'properties',
  generic_error_modal_viewed: 'optional',
  generic_error_modal_closed: 'optional',
});
