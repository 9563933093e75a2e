/*
 * Picks the property name for co-branding and decides whether its banner shows. A usable link
 * param wins over the stored name, and the banner also needs the treatment variant.
 */
import { useGlobalSearchParams } from 'expo-router';
import { useEffect } from 'react';

import { containsUnprocessedTemplate } from '@qvo/analytics/campaign/marketingCampaignData';
import {
  QvoPropertyCobrandingExperiment,
  QvoPropertyCobrandingExperimentVariantValues,
  useExperimentation,
} from '@qvo/experimentation';
import { PersistKey, usePersistentState } from '@qvo/utils/storage/usePersistentState';

/** The property from the current link, or else the stored one. */
export function useCobranding() {
  const { property_name: parameter } = useGlobalSearchParams();
  // A repeated param arrives as an array and counts as absent, as do an empty one and one with an
  // unfilled template.
  const linkValue =
    typeof parameter === 'string' && parameter && !containsUnprocessedTemplate(parameter)
      ? parameter
      : undefined;
  const [stored, setStored] = usePersistentState({
    key: PersistKey.PROPERTY_COBRANDING,
    initialValue: linkValue,
  });
  const value = linkValue ?? stored ?? '';

  // The link value has already been checked, so this can only be true for a stored name. That name
  // is hidden at once and then cleared from storage.
  const isTemplate = containsUnprocessedTemplate(value);
  useEffect(() => {
    if (isTemplate) void setStored('');
  }, [isTemplate, setStored]);

  const variant = useExperimentation().getExperimentAssignedVariant(
    QvoPropertyCobrandingExperiment,
  );
  const propertyName = (!isTemplate && value) || undefined;
  return {
    linkValue,
    propertyName,
    shouldRenderBanner:
      Boolean(propertyName) && variant === QvoPropertyCobrandingExperimentVariantValues.Treatment,
  };
}
