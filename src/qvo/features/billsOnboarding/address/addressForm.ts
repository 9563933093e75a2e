/*
 * Defines the address fields once, as a schema, the form type inferred from it and the mapping
 * that fills the form from a prefilled property.
 */
import { z } from 'zod';

import type { ResponseOf } from '@qvo/providers/api/codegen/endpoints';
import { isValidZipCode } from '@qvo/utils/validators';

export const buildBillsAddressSchema = (t: (key: string) => string) =>
  z.object({
    address: z.string().min(1, t('addressRequiredError')),
    unit: z.string(),
    city: z.string().min(1, t('cityRequiredError')),
    state: z.string().min(1, t('stateRequiredError')),
    zipCode: z.string().refine(isValidZipCode, t('zipCodeInvalidError')),
  });

export type BillsAddress = z.infer<ReturnType<typeof buildBillsAddressSchema>>;

/**
 * Missing parts become blank text, so a required field fails with its own message instead of a
 * type error. The second address line stands in for the unit when that is null or undefined.
 */
export const toAddressValues = (
  property: ResponseOf<'getEmbedResidentPrefill'>['property'],
): BillsAddress => ({
  address: property?.addressLine1 ?? '',
  unit: property?.unit ?? property?.addressLine2 ?? '',
  city: property?.city ?? '',
  state: property?.state ?? '',
  zipCode: property?.zip ?? '',
});
