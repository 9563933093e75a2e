import { z } from 'zod';

import { useRawParams } from '@qvo/navigation/useTextParams';

// Missing and repeated params are both treated as absent.
const linkSchema = z.object({
  token: z.string().min(1).optional().catch(undefined),
  // Ends up in a request path, so it must look like an ID.
  cid: z
    .string()
    .regex(/^[\w-]+$/)
    .optional()
    .catch(undefined),
});

/** The one-time token and customer ID from the email link. */
export const useMailedLink = () => linkSchema.parse(useRawParams());
