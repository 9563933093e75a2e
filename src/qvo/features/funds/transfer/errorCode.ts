import { OrvaError } from '@qvo/providers/api/errors';

export const getErrorCode = (error: unknown) =>
  error instanceof OrvaError && error.code ? error.code : undefined;

/** The properties of a failure's analytics event: none without a code. */
export function toErrorProperties(error: unknown) {
  const code = getErrorCode(error);
  return code ? { error_code: code } : undefined;
}
