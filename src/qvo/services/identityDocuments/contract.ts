export interface CaptureHandlers {
  /** The pictures have reached the document service. */
  onSuccess: () => void;
  /** Also called when the user cancels. */
  onError: () => void;
}

/**
 * Photographs an identity document and its owner for the token's verification. Exactly one of the
 * handlers is called at the end.
 */
export type CaptureIdentityDocument = (token: string, handlers: CaptureHandlers) => void;
