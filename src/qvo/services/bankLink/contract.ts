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

/** Lets the user show bank accounts to the service. Nothing here fails; a failure is an exit. */
export interface BankLink {
  /** Prepares the link for a token of the service. */
  create(options: { token: string }): void;
  /**
   * Shows the link, as often as wanted for one token. Exactly one of the handlers is called, when it
   * has closed.
   */
  open(handlers: BankLinkHandlers): void;
  /** Gives the function that ends the listening. */
  onEvent(listener: (event: BankLinkEvent) => void): () => void;
}
