/*
 * Turns a search hit into what a row shows, plus the ids needed once it is chosen.
 */
import type { PropertySearchHit } from '@qvo/providers/api/codegen/models';

import { formatPlace, formatStreet } from '../formatAddress';

/**
 * Picked from the server's type, so a change to these fields there shows up here as a type error.
 */
type HitIds = Pick<
  PropertySearchHit,
  'integrationType' | 'billerPropertyId' | 'pmcId' | 'propertyId'
>;

export interface PropertySearchResult {
  resultId: HitIds & { resultIdx: number };
  title?: string;
  addressLine1: string;
  addressLine2: string;
}

/**
 * `formatPlace` is given the postal code as `zipCode`, the name under which the hit doesn't carry
 * it.
 */
export const toPropertySearchResult = (
  hit: PropertySearchHit,
  resultIdx: number,
): PropertySearchResult => {
  const { integrationType, billerPropertyId, pmcId, propertyId } = hit;
  return {
    resultId: { resultIdx, integrationType, billerPropertyId, pmcId, propertyId },
    title: hit.propertyName,
    addressLine1: formatStreet(hit),
    addressLine2: formatPlace({ ...hit, zipCode: hit.postalCode }),
  };
};
