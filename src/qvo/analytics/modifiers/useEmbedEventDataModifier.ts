/*
 * Adds the client id as the embed property to a fixed set of events while the app is embedded.
 * Other records come back as the same object. Events and screen views share one function, which is
 * recreated when the embed state changes.
 */
import { useMemo } from 'react';

import { useEmbed } from '@qvo/providers/embed/EmbedProvider';

import type { AnalyticsEventRecord, EventDataModifier } from '../types';

/**
 * Names must match exactly, prefix included: 'move_in_hdyhau_skipped' would not match
 * 'hdyhau_skipped'.
 */
export const EventNamesToAttachEmbedContext: ReadonlySet<string> = new Set([
  'help_menu_opened',
  'help_menu_closed',
  'help_menu_help_center_clicked',
  'help_menu_restart_account_setup_clicked',
  'help_menu_log_out_clicked',
  'prefills_get_match_resident',
  'prefills_get_match_resident_error',
  'prefills_get_match_resident_succ',
  'prefills_match_unit_fail',
  'direct_integration_confirm_restart_cta',
  'biller_connection_start',
  'biller_connection_success',
  'biller_connection_fail',
  'rent_amount_cta_clicked',
  'rent_amount_cta_error',
  'confirm_schedule_cta_clicked',
  'accept_offer_success',
  'accept_offer_fail',
  'hdyhau_skipped',
  'hdyhau_response_failed',
  'hdyhau_response_successful',
  'hdyhau_option_clicked',
  'screen_hdyhau_viewed',
]);

/** Adds the partner whose page embeds the app. */
export function useEmbedEventDataModifier(): EventDataModifier {
  const { isEmbed, clientId } = useEmbed();
  return useMemo(() => {
    // The record is copied, not changed, and embed is spread last, so it replaces a property of
    // that name.
    const attach = async (record: AnalyticsEventRecord) =>
      isEmbed && EventNamesToAttachEmbedContext.has(record.event)
        ? { event: record.event, properties: { ...record.properties, embed: clientId } }
        : record;
    return { logEvent: attach, logScreenView: attach };
  }, [isEmbed, clientId]);
}
