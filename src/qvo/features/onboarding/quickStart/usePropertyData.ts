/*
 * Turns a property descriptor into the request that connects a biller. A descriptor for a property
 * the user picked already carries its request and passes through. A prefilled one is looked up by
 * id, together with its unit, and the request is assembled from the records. The result is
 * memoised on the descriptor's reference, so callers should keep that stable.
 */
import { useMemo } from 'react';

import { useFindProperty, useFindUnit } from '@qvo/providers/api/codegen/billers/billers';
import type { ConnectBillerRequest, Property } from '@qvo/providers/api/codegen/models';
import { useProduct } from '@qvo/providers/product/ProductProvider';

import { toFullAddress } from '../addressMatch';
import { useDirectIntegrationUtil } from '../useDirectIntegrationUtil';

/** A prefilled property, or one the user picked earlier. */
export type PropertyDescriptor =
  | { isDirectIntegration: true; propertyId?: number; propertyName?: string; unit?: string }
  | { isDirectIntegration?: undefined; connectBillerRequest: ConnectBillerRequest };

export interface PropertyData {
  request: ConnectBillerRequest;
  forProperty?: Property;
  unitLabel?: string;
}

interface PropertyResult {
  isLoading: boolean;
  data?: PropertyData;
  error?: Error;
}

/** Builds the connect request for a property. */
export function useRemoteQuickStartPrefillsPropertyData(
  descriptor: PropertyDescriptor | undefined,
): PropertyResult {
  const { categoryType } = useProduct();
  const { shouldUseUnitAddress } = useDirectIntegrationUtil();
  // Hooks can't be called conditionally, so for other descriptors the ids stay undefined and both
  // queries are disabled.
  const known = descriptor?.isDirectIntegration ? descriptor : undefined;
  const { propertyId, unit: unitId } = known ?? {};
  const property = useFindProperty({ propertyId }, { query: { enabled: Boolean(propertyId) } });
  const unit = useFindUnit(
    { propertyId, unitId },
    { query: { enabled: Boolean(propertyId && unitId) } },
  );
  const { data: propertyRecord, error, isLoading } = property;
  const { data: unitRecord } = unit;

  return useMemo(() => {
    if (!descriptor) return { isLoading: false };
    if (!descriptor.isDirectIntegration) {
      return { isLoading: false, data: { request: descriptor.connectBillerRequest } };
    }
    // Without a record there is no data, just the loading state and the error. A record that is
    // present wins over an error.
    if (isLoading || !propertyRecord) return { isLoading, error: error ?? undefined };

    // The unit's own address is used when shouldUseUnitAddress agrees. Otherwise the property's
    // address goes out, still with unitId as the unit.
    const isUnitAddress =
      Boolean(unitId) && shouldUseUnitAddress(unitRecord, unitId, descriptor.propertyId);
    const address = isUnitAddress ? unitRecord?.address : propertyRecord.address;
    return {
      isLoading: false,
      data: {
        request: {
          billerId: propertyRecord.identityBillerId,
          billerPublicId: propertyRecord.publicId ?? '',
          unit: unitId,
          ...toFullAddress(address),
          categoryType,
        },
        forProperty: propertyRecord,
        ...(isUnitAddress && { unitLabel: unitRecord?.label }),
      },
    };
  }, [
    descriptor,
    propertyRecord,
    unitRecord,
    unitId,
    error,
    isLoading,
    categoryType,
    shouldUseUnitAddress,
  ]);
}
