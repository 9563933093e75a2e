interface ErrorEnvelope {
  code: string;
  message: string;
  /** Fields that depend on the code. */
  data?: Record<string, unknown>;
}

/** An error response with a server error code. */
export class OrvaError extends Error {
  readonly code: string;
  readonly data?: Record<string, unknown>;

  constructor({ code, message, data }: ErrorEnvelope) {
    super(message);
    this.code = code;
    this.data = data;
  }
}

/** An error response with only an HTTP status. */
export class HttpError extends Error {
  constructor(
    readonly status: number,
    readonly statusText: string,
  ) {
    super();
  }
}

export const GeneralApiErrorCodes = Object.freeze({
  RATE_LIMIT: 'G20002',
});

export const AccountErrorCode = Object.freeze({
  MagicLinkInvalid: 'A40003',
  MagicLinkTokenExpired: 'A40004',
  InvalidPhoneNumber: 'A40007',
  AccountNotFound: 'A40012',
  EmailAlreadyInUse: 'A40017',
  EmailInvalid: 'A40021',
});

export const BillerConnectionErrorCode = Object.freeze({
  AlreadyConnected: 'Y60004',
});
