/*
 * Marks events with the product category and, for move-in, also works the category into the event
 * name. Names on the exempt list come back untouched, without the category property. Events and
 * screen views share one function and differ just in how a name is changed. A new category leads
 * to a new modifier.
 */
import { useMemo } from 'react';

import { ProductConnectionCategoryType } from '@qvo/providers/api/codegen/schemas/productConnectionCategoryType';
import { useProduct } from '@qvo/providers/product/ProductProvider';

import type { AnalyticsEventRecord, EventDataModifier } from '../types';

const SCREEN_PREFIX = 'screen_';

/** Marketing and consent reports expect these under their plain names for every product. */
export const EventNamesToNotModify: ReadonlySet<string> = new Set([
  'phone_verified',
  'customer_account_created',
  'bill_connected',
  'underwriting_requested',
  'customer_accepted_loan',
  'payment_connected',
  'signup_completed',
  'customer_cookie_consent_initialized',
  'customer_cookie_consent_selected',
  'customer_cookie_consent_prompted',
  'customer_cookie_consent_dismissed',
  'launchdarkly_flag_exposure',
]);

export function useProductCategoryTypeEventDataModifier(): EventDataModifier {
  const { categoryType } = useProduct();
  return useMemo(() => createCategoryModifier(categoryType), [categoryType]);
}

function createCategoryModifier(categoryType: string | undefined): EventDataModifier {
  // With the empty prefix both rename functions return the name as it was.
  const prefix = categoryType === ProductConnectionCategoryType.MOVE_IN ? 'move_in_' : '';

  // An undefined category spreads to nothing, but properties still becomes an object.
  const modify = (
    record: AnalyticsEventRecord,
    rename: (name: string) => string,
  ): AnalyticsEventRecord =>
    EventNamesToNotModify.has(record.event)
      ? record
      : {
          event: rename(record.event),
          properties: {
            ...record.properties,
            ...(categoryType && { product_category_type: categoryType }),
          },
        };

  // The prefix goes behind 'screen_', so screen_home_viewed becomes screen_move_in_home_viewed and
  // still starts like a screen. A name without that start is left alone here, whereas renameEvent
  // turns home_clicked into move_in_home_clicked.
  const renameScreen = (name: string) =>
    name.startsWith(SCREEN_PREFIX)
      ? `${SCREEN_PREFIX}${prefix}${name.slice(SCREEN_PREFIX.length)}`
      : name;
  const renameEvent = (name: string) =>
    name.startsWith(SCREEN_PREFIX) ? renameScreen(name) : `${prefix}${name}`;

  return {
    logScreenView: async (record) => modify(record, renameScreen),
    logEvent: async (record) => modify(record, renameEvent),
  };
}
