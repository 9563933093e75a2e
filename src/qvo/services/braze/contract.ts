export interface PushEvent {
  /** "push_opened" when the user tapped the notification. */
  payload_type: string;
  url?: string | null;
}

export interface PushPermissionOptions {
  alert: boolean;
  sound: boolean;
  badge: boolean;
  provisional: boolean;
}

/** The optional Android module that passes notification links to the link service. */
export interface BrazeDeeplinkModule {
  getInitialPushURL?(): string | null | undefined;
  dispatchDeepLink?(url: string): boolean;
}

/** Only `initialize` and `requestPushPermission` throw. The other calls log their failures. */
export interface BrazeService {
  initialize(key: string, endpoint: string): void;
  requestPushPermission(options: PushPermissionOptions): void;
  enableSDK(): void;
  disableSDK(): void;
  changeUser(id: string): void;
  setEmail(email: string): void;
  getInitialPushPayload(callback: (payload: { url?: string | null } | null) => void): void;
  addListener(
    event: 'pushNotificationEvent',
    listener: (event: PushEvent) => void,
  ): { remove(): void };
  getDeeplinkModule(): BrazeDeeplinkModule | undefined;
}
