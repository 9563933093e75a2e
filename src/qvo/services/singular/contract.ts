type Texts = Record<string, string>;

/** A marketing link: its own params, and the deep link that it resolves to. */
export interface ResolvedLink {
  singular: { linkParams: Texts };
  deeplink: { full: string; path: string; params: Texts; isOrvaDeeplink: boolean };
}

export type LinkHandler = (link: ResolvedLink) => void;

/** Events sent before the start are queued. No call fails. */
export interface SingularService {
  start(onLink: LinkHandler): void;
  setCustomUserId(userId: string): void;
  unsetCustomUserId(): void;
  event(name: string): void;
  eventWithArgs(name: string, args: Record<string, unknown> | undefined): void;
}
