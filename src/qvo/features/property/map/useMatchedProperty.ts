import {
  useFindProperty,
  useListUnits,
  useMatchProperty,
} from '@qvo/providers/api/codegen/billers/billers';
import type { Unit } from '@qvo/providers/api/codegen/models';
import { parseId } from '@qvo/navigation/useTextParams';

interface TypedAddress {
  addressLine1?: string;
  city?: string;
  state?: string;
  postalCode?: string;
}

const withoutRepeated = (units: readonly Unit[]): Unit[] =>
  units.filter(({ unit }, index) => units.findIndex((other) => other.unit === unit) === index);

/** Matches an address to a property. A failed request counts as no match. */
export function useMatchedProperty(address: TypedAddress) {
  const match = useMatchProperty(address);
  const { matched, billerPropertyId, latitude, longitude } = match.data ?? {};
  const propertyIdText = matched ? billerPropertyId : undefined;
  const propertyId = parseId(propertyIdText);

  const property = useFindProperty({ propertyId });
  const isOrvaVozezare = property.data?.integrationType === 'ORVA_VOZEZARE';
  const isDirect = Boolean(property.data) && !isOrvaVozezare;
  const units = useListUnits({ propertyId }, { query: { enabled: isDirect } });

  return {
    isBusy: match.isPending || property.isLoading || units.isLoading,
    propertyIdText,
    property: property.data,
    isOrvaVozezare,
    isDirect,
    units: withoutRepeated(units.data ?? []),
    markerLocation:
      latitude === undefined || longitude === undefined ? undefined : { latitude, longitude },
  };
}
