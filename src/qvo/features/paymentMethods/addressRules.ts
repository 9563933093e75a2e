/*
 * Holds the address fields of a form schema and the check that goes with them. The fields accept
 * missing values, and `checkAddress` reports each problem under its field's path.
 */
import { z } from 'zod';

/**
 * Accepts `12207` and `12207-1234`, but not nine digits without the hyphen.
 */
const US_ZIP = /^\d{5}(-\d{4})?$/;
const STATE_CODE_LENGTH = 2;

/** Optional on their own, so that `checkAddress` can report every problem in one pass. */
export const addressFields = {
  addressLineOne: z.string().optional(),
  addressLineTwo: z.string().optional(),
  city: z.string().optional(),
  zip: z.string().optional(),
  state: z.string().optional(),
};

export type AddressValues = z.infer<z.ZodObject<typeof addressFields>>;

export function checkAddress(
  { addressLineOne, city, zip, state }: AddressValues,
  context: Pick<z.RefinementCtx, 'addIssue'>,
  messages: { missing: string; invalidZip: string },
): void {
  const check = (path: keyof AddressValues, isValid: boolean, message = messages.missing) => {
    if (!isValid) context.addIssue({ code: 'custom', path: [path], message });
  };
  check('addressLineOne', Boolean(addressLineOne));
  check('city', Boolean(city));
  // An absent zip is tested as an empty string, so it gets the invalid message, not the missing
  // one.
  check('zip', US_ZIP.test(zip ?? ''), messages.invalidZip);
  // Looks at the length alone: `NY` passes and `New York` fails.
  check('state', state?.length === STATE_CODE_LENGTH);
}
