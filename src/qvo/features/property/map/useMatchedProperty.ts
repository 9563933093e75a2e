/*
 * Chains three queries: the address gives a property ID, the ID gives the property, and a directly
 * integrated property gives its units. The combined result tells the screen whether to wait, what
 * went unanswered and where to put the marker.
 */
import {
  useFindProperty,
  useListUnits,
  useMatchProperty,
} from '@qvo/providers/api/codegen/billers/billers';
import type { Unit } from '@qvo/providers/api/codegen/models';
import { getUnanswered } from '@qvo/providers/api/reads';
import { parseId } from '@qvo/navigation/useTextParams';

const retry = { retryOnMount: true };

interface TypedAddress {
  addressLine1?: string;
  city?: string;
  state?: string;
  postalCode?: string;
}

/**
 * Keeps the first entry for each unit value: in 1A, 1B, 1A the third is found at index 0, not 2,
 * and is dropped.
 */
const withoutRepeated = (units: readonly Unit[]): Unit[] =>
  units.filter(({ unit }, index) => units.findIndex((other) => other.unit === unit) === index);

/** Matches an address to a property. Picking the address again retries what has failed. */
export function useMatchedProperty(address: TypedAddress) {
  const match = useMatchProperty(address, { query: retry });
  const { matched, billerPropertyId, latitude, longitude } = match.data ?? {};
  // An ID is used only with a match, whereas the coordinates still place the marker without one.
  const propertyIdText = matched ? billerPropertyId : undefined;
  const propertyId = parseId(propertyIdText);

  const property = useFindProperty({ propertyId }, { query: retry });
  const isOrvaVozezare = property.data?.integrationType === 'ORVA_VOZEZARE';
  // Stays false until the property has loaded, which holds back the units query.
  const isDirect = Boolean(property.data) && !isOrvaVozezare;
  const units = useListUnits({ propertyId }, { query: { ...retry, enabled: isDirect } });

  return {
    isBusy: match.isPending || property.isLoading || units.isLoading,
    /** If the server refuses one of them, that counts as no match. */
    unread: getUnanswered(match, property, units),
    propertyIdText,
    property: property.data,
    isOrvaVozezare,
    isDirect,
    units: withoutRepeated(units.data ?? []),
    markerLocation:
      latitude === undefined || longitude === undefined ? undefined : { latitude, longitude },
  };
}
