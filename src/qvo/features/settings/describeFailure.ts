import { OrvaError } from '@qvo/providers/api/errors';
import { getErrorMessage } from '@qvo/utils/getErrorMessage';

/** A failed request as analytics properties. Only the server's own refusals have a code. */
export const describeFailure = (error: unknown) => ({
  message: getErrorMessage(error),
  code: error instanceof OrvaError ? error.code : undefined,
});
