/*
 * Supplies a predicate that tells whether a unit's own address is complete enough to connect with.
 * A feature flag sets how strict it is: all four address fields when the property fallback is
 * enabled, otherwise just the state. A rejected address is logged with the names of its missing
 * fields, and the caller gets false.
 */
import { useCallback } from 'react';

import { AmplitudeFeatureFlag, useFeatureFlag } from '@qvo/experimentation';
import type { Unit } from '@qvo/providers/api/codegen/models';
import { getLogger } from '@qvo/utils/logger';

const logger = getLogger('useDirectIntegrationUtil');

const ALL_FIELDS = ['addressLine1', 'city', 'state', 'zipCode'] as const;
const STATE_ONLY = ['state'] as const;

export type ShouldUseUnitAddress = (
  unit: Unit | undefined,
  unitId: string | undefined,
  propertyId: number | undefined,
) => boolean;

/** Whether to connect with the unit's address or fall back to the property's. */
export function useDirectIntegrationUtil() {
  const isPropertyAddressFallbackEnabled = useFeatureFlag(
    AmplitudeFeatureFlag.PropertyAddressFallback,
  );

  // The callback changes identity only with the flag, so memoised values that depend on it are
  // recomputed when the flag flips.
  const shouldUseUnitAddress = useCallback<ShouldUseUnitAddress>(
    (unit, unitId = '', propertyId) => {
      // Having no unit is an ordinary case, so it returns false without a warning.
      if (!unit?.unit) return false;
      const needed = isPropertyAddressFallbackEnabled ? ALL_FIELDS : STATE_ONLY;
      // An empty string counts as missing. With only state filled in, the flag on gives
      // addressLine1, city and zipCode as missing and the result is false; with the flag off
      // nothing is missing and the result is true.
      const missing = needed.filter((field) => !unit.address?.[field]);
      if (!missing.length) return true;
      logger.warn('Missing fields from unit address, falling back to property address', {
        missingFields: missing.join(', '),
        unitId,
        propertyId,
        isPropertyAddressFallbackEnabled,
      });
      return false;
    },
    [isPropertyAddressFallbackEnabled],
  );
  return { shouldUseUnitAddress };
}
