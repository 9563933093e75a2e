import type { ContentfulStatusCode } from 'hono/utils/http-status';

/** A failure that the app gets as the envelope's error. */
export class ApiError extends Error {
  constructor(
    readonly code: string,
    message: string,
    readonly status: ContentfulStatusCode = 400,
    readonly data?: Record<string, unknown>,
  ) {
    super(message);
  }
}
