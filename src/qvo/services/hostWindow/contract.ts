export interface HostMessageEvent {
  data: unknown;
  origin: string;
}

/** The channel to a partner's page or web view that embeds the app. */
export interface HostWindow {
  /** Whether a native host's web view has injected its messaging bridge. */
  hasNativeBridge(): boolean;
  postToParent(message: object, targetOrigin: string): void;
  postToBridge(text: string): void;
  /** Listens on both the window and the document. Returns the function that stops listening. */
  onMessage(listener: (event: HostMessageEvent) => void): () => void;
}
