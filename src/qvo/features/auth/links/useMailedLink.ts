import { z } from 'zod';

import { useRawParams } from '@qvo/navigation/useTextParams';

// A parameter that is missing, or given twice, counts as none.
const linkSchema = z.object({
  token: z.string().min(1).optional().catch(undefined),
  // Goes into the path of a request, so only what can be an id is taken.
  cid: z
    .string()
    .regex(/^[\w-]+$/)
    .optional()
    .catch(undefined),
});

/** The one-time token of the link that opened the screen, and the customer it was made for. */
export const useMailedLink = () => linkSchema.parse(useRawParams());
