import { z } from 'zod';

/** What the amount field holds: cents, or an empty string while it is empty. */
export const typedAmount = z.custom<number | ''>();
