export interface BankLinkError {
  errorCode?: string;
}

export interface BankLinkEvent {
  /** In upper case, for example "ERROR" or "EXIT". */
  name: string;
  errorCode?: string;
  errorMessage?: string;
  errorType?: string;
  linkSessionId?: string;
}

export interface BankLinkHandlers {
  onSuccess: () => void;
  /** Without an error the user has closed the link. */
  onExit: (error?: BankLinkError) => void;
}

/** Lets the user link bank accounts. Nothing here throws; a failure is reported as an exit. */
export interface BankLink {
  /** Prepares the link for a token from the server. */
  create(options: { token: string }): void;
  /**
   * Shows the link, as often as wanted for one token. Exactly one of the handlers is called, when it
   * has closed.
   */
  open(handlers: BankLinkHandlers): void;
  /** Returns the unsubscribe function. */
  onEvent(listener: (event: BankLinkEvent) => void): () => void;
}
