export interface CaptureHandlers {
  /** The pictures have reached the document service. */
  onSuccess: () => void;
  /** Also when the user gives up. */
  onError: () => void;
}

/**
 * Photographs an identity document and its owner, for the verification that the token stands for.
 * Exactly one of the handlers is called, when that is over.
 */
export type CaptureIdentityDocument = (token: string, handlers: CaptureHandlers) => void;
