/*
 * Requests the resident's prefill matches for the current product and variant, then uses the
 * answer in two ways. An effect copies each matched property and unit into the query cache under
 * the keys of the find-property and find-unit requests, while a memo maps the matches for display.
 * The caller gets the original query result with its data replaced by the mapped list.
 */
import { useQueryClient } from '@tanstack/react-query';
import { useEffect, useMemo } from 'react';

import {
  getFindPropertyQueryKey,
  getFindUnitQueryKey,
  useGetResidentPrefillMatches,
} from '@qvo/providers/api/codegen/billers/billers';
import { extendResult } from '@qvo/providers/api/extendResult';
import { useProduct } from '@qvo/providers/product/ProductProvider';
import { useOnboardingPrefills } from '@qvo/navigation/onboarding/OnboardingPrefillsProvider';

import { mapAddressMatchToGetResidentPrefillMultiAddressMatch } from './addressMatch';
import { useDirectIntegrationUtil } from './useDirectIntegrationUtil';

/** The matched addresses. Also seeds the cache, so the next screens need no request. */
export function useGetResidentPrefillMultiAddressMatches() {
  const queryClient = useQueryClient();
  const { categoryType } = useProduct();
  const { GetResidentPrefillMatchesVariant: variant } = useOnboardingPrefills();
  const { shouldUseUnitAddress } = useDirectIntegrationUtil();
  const query = useGetResidentPrefillMatches({ categoryType, variant });
  const addresses = query.data?.addresses;

  // Runs after the render that first has the addresses, and again only if that array or the client
  // changes.
  useEffect(() => {
    addresses?.forEach(({ property, unit }) => {
      const { propertyId } = property;
      queryClient.setQueryData(getFindPropertyQueryKey({ propertyId }), property);
      // A match can be for a property alone, in which case no unit entry is written. The unit's
      // key must hold both IDs, since it has to equal the key that a later lookup builds.
      if (unit) {
        queryClient.setQueryData(getFindUnitQueryKey({ propertyId, unitId: unit.unit }), unit);
      }
    });
  }, [addresses, queryClient]);

  // Stays undefined until addresses arrive, so loading differs from an empty match list. It is
  // also recomputed when the address rule changes, without a new request.
  const data = useMemo(
    () =>
      addresses?.map((match) =>
        mapAddressMatchToGetResidentPrefillMultiAddressMatch(shouldUseUnitAddress, match),
      ),
    [addresses, shouldUseUnitAddress],
  );
  return extendResult(query, { data });
}
