/** A failure of the identity service. */
export class AuthenticationError extends Error {
  /** The identity service's error code, for example "auth/invalid-phone-number". */
  readonly code?: string;

  constructor(cause: unknown) {
    const { message, code } = (cause ?? {}) as { message?: string; code?: string };
    super(message || 'Something went wrong', { cause });
    this.code = code;
  }
}
