import { z } from 'zod';

import { isValidTLD } from './isValidTLD';

/** `t` translates keys of the `createAccount` namespace. */
export const buildEmailSchema = (t: (key: string) => string) =>
  z
    .string()
    .min(1, t('emailRequired'))
    .regex(z.regexes.email, t('invalidEmail'))
    .refine(isValidTLD, t('invalidEmail'))
    .transform((email) => email.trim());
