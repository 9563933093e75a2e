/** A failure of the identity service. */
export class AuthenticationError extends Error {
  /** The service's own code, for example "auth/invalid-phone-number". */
  readonly code?: string;

  constructor(cause: unknown) {
    const { message, code } = (cause ?? {}) as { message?: string; code?: string };
    super(message || 'Something went wrong', { cause });
    this.code = code;
  }
}
